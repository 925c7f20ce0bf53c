/*
 * Holds the search text in a form that starts empty and checks it against the schema on every
 * change, so that the header, list and toolbar inside can share it.
 */
import { zodResolver } from "@hookform/resolvers/zod";
import type { PropsWithChildren } from "react";
import { useForm } from "react-hook-form";
import { z } from "zod";
import { Form } from "@/components/fields";
import { shortText } from "@/core/checkMessages";

const searchInputSchema = z.object({ searchInputValue: shortText() });

/** The form around the history's search field. */
export function RhfProviderHistory({ children }: PropsWithChildren) {
  const form = useForm({
    mode: "onChange",
    defaultValues: { searchInputValue: "" },
    resolver: zodResolver(searchInputSchema),
  });
  return <Form form={form}>{children}</Form>;
}
