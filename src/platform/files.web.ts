import { getDocumentAsync } from "expo-document-picker";
import type { Picked, Shared } from "./files.types";

/** A browser downloads the file, which counts as the share. */
export const shareTextFile = async (name: string, text: string): Promise<Shared> => {
  const address = URL.createObjectURL(new Blob([text], { type: "application/json" }));
  const link = document.createElement("a");
  link.href = address;
  link.download = name;
  link.click();
  // The download has begun by then; revoking the address sooner would end it.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
  return "shared";
};

export const pickTextFile = async (maxBytes: number): Promise<Picked> => {
  const { assets } = await getDocumentAsync({ type: "application/json", base64: false });
  const file = assets?.[0]?.file;
  if (!file) return "cancelled";
  return file.size > maxBytes ? "tooLarge" : { text: await file.text() };
};
