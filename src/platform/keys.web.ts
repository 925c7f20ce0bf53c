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

/** Presses that may not move the focus to a button would also leave it, and what shows with it, on another. */
document.addEventListener(
  "pointerdown",
  ({ target }) => {
    const focused = document.activeElement;
    if (focused instanceof HTMLElement && focused.role === "button" && !focused.contains(target as Node)) {
      focused.blur();
    }
  },
  { capture: true },
);

const reachable = "button, input, [tabindex='0']";
/** Within it, whatever goes with a press has faded. */
const pause = 700;

/** Some controls go away when they are pressed: the focus passes to what is left beside them. */
function keepFocusNear(pressed: Element) {
  const around: Element[] = [];
  for (let element = pressed.parentElement; element; element = element.parentElement) around.push(element);
  setTimeout(() => {
    const isLost = document.activeElement === document.body && !pressed.checkVisibility();
    const place = isLost && around.find((element) => element.checkVisibility());
    const controls = place ? [...place.querySelectorAll<HTMLElement>(reachable)] : [];
    controls
      .find((control) => control.tabIndex === 0 && control.checkVisibility())
      ?.focus({ preventScroll: true });
  }, pause);
}

document.addEventListener(
  "keydown",
  ({ key, target }) => {
    if (key === "Enter" || key === " ") keepFocusNear(target as Element);
  },
  { capture: true },
);
