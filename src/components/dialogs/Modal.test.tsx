/*
 * Drives the real dialog layer through the store and through presses on labelled controls, then
 * checks which callbacks ran and what the store shows. Each test gets a freshly mounted screen
 * over a closed store.
 */
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { type AlertRequest, useStoreModal } from "@/core/stores";
import { Modal } from "./Modal";

// Jest lifts these calls above the imports, so the factories fetch their modules with require.
jest.mock("@/platform/timerSound", () => ({}));
jest.mock("@/platform/fontFiles", () => ({ fontFiles: {} }));
jest.mock(
  "react-native-safe-area-context",
  () => require("react-native-safe-area-context/jest/mock").default,
);
jest.mock("react-native-keyboard-controller", () => require("react-native-keyboard-controller/jest"));

const Screen = () => useStoreModal((state) => state.visible) && <Modal />;

let screen: ReactTestRenderer;
const open = (request: AlertRequest) => act(() => useStoreModal.getState().openModalAlert(request));
/**
 * find throws unless exactly one node matches, so a control that isn't there fails the test; the
 * last test relies on that.
 */
const control = (label: string) =>
  screen.root.find((node) => node.props.accessibilityLabel === label && node.props.onPress);
const press = (label: string) => act(() => control(label).props.onPress());
const shownTitle = () => useStoreModal.getState().propsAlert.title;
const isOpen = () => useStoreModal.getState().visible;

beforeEach(() => {
  // The store outlives a single test, so it is closed before the screen is mounted.
  act(() => {
    useStoreModal.getState().closeModal();
    screen = create(<Screen />);
  });
});
afterEach(() => act(() => screen.unmount()));

test.each([
  { pressed: "Yes", ran: ["confirm"] },
  { pressed: "No", ran: ["cancel"] },
  { pressed: "close modal", ran: [] },
  { pressed: "Reset?", ran: [] },
])("a question closes on $pressed after running $ran", ({ pressed, ran }) => {
  const actions: string[] = [];
  const note = (action: string) => () => {
    // An action must run before the dialog closes, not after.
    expect(isOpen()).toBe(true);
    actions.push(action);
  };
  open({ title: "Reset?", onConfirmPress: note("confirm"), onCancelPress: note("cancel") });
  press(pressed);
  expect(isOpen()).toBe(false);
  expect(actions).toEqual(ran);
});

test("an answer pressed twice runs once, and the alert that it raises stays", () => {
  const confirm = jest.fn(() => useStoreModal.getState().openModalAlert({ title: "Not saved" }));
  open({ title: "Save?", onConfirmPress: confirm });
  // Both calls use the handler of the first drawing, with no redraw between them. The first raises
  // "Not saved"; the second must neither confirm again nor close that new alert.
  const { onPress } = control("Yes").props;
  act(() => {
    onPress();
    onPress();
  });
  expect(confirm).toHaveBeenCalledTimes(1);
  expect(shownTitle()).toBe("Not saved");
  expect(control("Not saved")).toBeDefined();
});

test("an alert replaces the dialog on screen", () => {
  act(() => useStoreModal.getState().openModalHelp({ title: "Clocks", text: "" }));
  open({ title: "Error", subtitle: "Unreadable" });
  expect(control("Error")).toBeDefined();
  expect(() => control("Clocks")).toThrow();
});
