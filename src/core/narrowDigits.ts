/** Digits and signs as East Asian keyboards type them, in the width that reads as a number: "１２" is "12". */
export const narrowDigits = (text: string) =>
  text.replace(/[０-９．，－＋]/g, (wide) => wide.normalize("NFKC"));
