import { getDocumentAsync } from "expo-document-picker";
import { File, Paths } from "expo-file-system";
import { isAvailableAsync, shareAsync } from "expo-sharing";
import { Platform } from "react-native";
import type { Picked, Shared } from "./files.types";

const json = "application/json";
/** Older Androids know no such documents and take them for any data. */
const pickedTypes = Platform.OS === "android" ? [json, "application/octet-stream"] : json;

/** Writes a text into the documents folder, replacing a file of that name, and offers it to others. */
export const shareTextFile = async (name: string, text: string): Promise<Shared> => {
  const file = new File(Paths.document, name);
  file.create({ overwrite: true });
  file.write(text);
  if (!(await isAvailableAsync())) return "unavailable";
  await shareAsync(file.uri, { mimeType: json, UTI: "public.json" });
  return "shared";
};

/** Lets the user pick a JSON document and reads it, unless it is larger than `maxBytes`. */
export const pickTextFile = async (maxBytes: number): Promise<Picked> => {
  const { assets } = await getDocumentAsync({ type: pickedTypes });
  const document = assets?.[0];
  if (!document) return "cancelled";
  const file = new File(document.uri);
  return file.size > maxBytes ? "tooLarge" : { text: await file.text() };
};
