/** What browsers leave to the page for those who play with keys. */

/** Of themselves they press only their own buttons with the space bar. */
const pressedBySpace = "[role=checkbox], [role=tab]";

document.addEventListener("keydown", (event) => {
  const { key, repeat, target } = event;
  if (key !== " " || !(target instanceof HTMLElement) || !target.matches(pressedBySpace)) return;
  // It would scroll the page.
  event.preventDefault();
  if (!repeat) target.click();
});

const reachable = "button, input, [tabindex='0']";
/** Within it, whatever goes with a press has faded, unless the device is slow. */
const pause = 700;
const patience = 5000;

/** Some controls go away when they are pressed: the focus passes to what is left beside them. */
function keepFocusNear(pressed: Element) {
  const around: Element[] = [];
  for (let element = pressed.parentElement; element; element = element.parentElement) around.push(element);
  const end = Date.now() + patience;
  const look = () => {
    const hasFocusMoved = ![pressed, document.body].includes(document.activeElement!);
    if (hasFocusMoved || Date.now() > end) return;
    if (pressed.checkVisibility()) {
      setTimeout(look, 100);
      return;
    }
    const controls = around
      .find((element) => element.checkVisibility())
      ?.querySelectorAll<HTMLElement>(reachable);
    [...(controls ?? [])]
      .find((control) => control.tabIndex === 0 && control.checkVisibility())
      ?.focus({ preventScroll: true });
  };
  setTimeout(look, pause);
}

document.addEventListener(
  "keydown",
  ({ key, repeat, target }) => {
    if (!repeat && (key === "Enter" || key === " ")) keepFocusNear(target as Element);
  },
  { capture: true },
);
