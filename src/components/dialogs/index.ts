export { DialogTitle } from "./DialogTitle";
export { type Dialogs, Modal } from "./Modal";
export { useClose } from "./useClose";
