/*
 * Checks that closing with an outdated request number leaves a newer dialog open.
 */
import { useStoreModal } from "./modal";

const modal = () => useStoreModal.getState();

test("an answer closes only the request to which it was given", () => {
  modal().openModalAlert({ title: "First", subtitle: "Old text" });
  const answered = modal().requestId;
  modal().openModalAlert({ title: "Raised by the answer" });
  modal().closeModal(answered);
  expect(modal()).toMatchObject({ visible: true, propsAlert: { title: "Raised by the answer" } });

  // Without a number it closes whatever is open and blanks the texts.
  modal().closeModal();
  expect(modal()).toMatchObject({ visible: false, type: undefined, propsAlert: { title: "", subtitle: "" } });
});
