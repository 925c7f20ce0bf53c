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
/** Within it, whatever goes with a press has faded, unless the device is busy. */
const shortestPause = 700;
const longestPause = 5600;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Some controls go away when they are pressed: the focus passes to what is left beside them. */
function keepFocusNear(pressed: Element) {
  const around: Element[] = [];
  for (let element = pressed.parentElement; element; element = element.parentElement) around.push(element);
  const look = (pause: number) => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      // A row that fades has lost the focus already.
      const isFocusElsewhere = ![pressed, document.body].includes(document.activeElement!);
      if (isFocusElsewhere) return;
      if (pressed.checkVisibility()) {
        if (pause < longestPause) look(2 * pause);
      } else {
        const place = around.find((element) => element.checkVisibility());
        const controls = place ? [...place.querySelectorAll<HTMLElement>(reachable)] : [];
        controls.find(isPlaceToGoOn)?.focus({ preventScroll: true });
      }
    }, pause);
  };
  look(shortestPause);
}

/** What only keys can press may show over other controls while it has the focus. */
const isPlaceToGoOn = (control: HTMLElement) =>
  control.tabIndex === 0 && control.checkVisibility() && getComputedStyle(control).pointerEvents !== "none";

document.addEventListener(
  "keydown",
  ({ key, target }) => {
    const isTyped = target instanceof HTMLInputElement && target.type === "text";
    const isPress = (key === "Enter" || key === " ") && target !== document.body && !isTyped;
    if (isPress) keepFocusNear(target as Element);
  },
  { capture: true },
);

/** What only keys can press is seen while it has the focus, and makes way for a pointer. */
document.addEventListener(
  "pointerdown",
  ({ target }) => {
    clearTimeout(timer);
    const focused = document.activeElement;
    if (focused instanceof HTMLElement && focused.dataset.onlyKeys && !focused.contains(target as Node)) {
      focused.blur();
    }
  },
  { capture: true },
);
