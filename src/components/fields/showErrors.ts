const separator = "-".repeat(57);

export const AddSeparatorInTerminal = () => console.log(separator);

/** Tells a developer which fields of a form are wrong. */
export function showErrors(errors: object) {
  if (Object.keys(errors).length === 0) return;
  AddSeparatorInTerminal();
  console.log(JSON.stringify(errors, null, 2));
  AddSeparatorInTerminal();
}
