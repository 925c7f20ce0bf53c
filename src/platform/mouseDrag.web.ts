/** Movements up to this are a click on the spot. */
const clickRoom = 16;

/** Runs an action, once, when the mouse is drawn down with its button held; where it began, nothing is pressed. */
export function followMouseDown(start: PointerEvent, distance: number, onDrag: () => void) {
  if (start.pointerType !== "mouse" || start.button !== 0) return;
  const ended = new AbortController();
  const { signal } = ended;
  let isClick = true;

  const follow = ({ buttons, clientX, clientY }: PointerEvent) => {
    const down = clientY - start.clientY;
    const isSideways = Math.abs(clientX - start.clientX) > Math.abs(down) + 10;
    // A menu that opened meanwhile keeps the release to itself.
    if (!buttons || isSideways) return ended.abort();
    if (isClick && down > clickRoom) {
      isClick = false;
      // As for a finger that begins to scroll: no long press comes in between.
      start.target?.dispatchEvent(new PointerEvent("pointercancel", { bubbles: true }));
    }
    if (down < distance) return;
    ended.abort();
    addEventListener("click", swallow, { capture: true });
    addEventListener("pointerup", () => setTimeout(() => removeEventListener("click", swallow, true)), {
      once: true,
    });
    onDrag();
  };
  addEventListener("pointermove", follow, { signal });
  addEventListener("pointerup", () => ended.abort(), { signal });
  // Fields keep their selection.
  addEventListener("selectstart", leaveTexts, { signal });
}

const swallow = (event: Event) => event.stopPropagation();

function leaveTexts(event: Event) {
  if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
}
