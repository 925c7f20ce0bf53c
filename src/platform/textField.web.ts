/** Whether the focus is in a field that opens the on-screen keyboard. */
export function isTextFieldFocused() {
  const element = document.activeElement;
  return element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement;
}
