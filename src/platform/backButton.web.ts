const handlers: (() => boolean)[] = [];

function askHandlers() {
  return [...handlers].reverse().some((handler) => handler());
}

// Text fields keep their key events to themselves, so ask before they do.
window.addEventListener(
  "keydown",
  (event) => {
    if (event.key === "Escape" && askHandlers()) event.preventDefault();
  },
  { capture: true },
);

let hasGuard = false;
let step: "idle" | "returning" | "leaving" = "idle";

/** Without an earlier page of ours, the browser's back would leave the application unasked. */
function addGuard() {
  if (hasGuard) return;
  hasGuard = true;
  window.history.pushState(window.history.state, "");
}

/** The browser has already gone back when it tells: go forward again, then ask the handlers. */
window.addEventListener(
  "popstate",
  (event) => {
    if (step === "idle" && handlers.length > 0) {
      event.stopImmediatePropagation();
      step = "returning";
      window.history.forward();
    } else if (step === "returning") {
      event.stopImmediatePropagation();
      const isHandled = askHandlers();
      step = isHandled ? "idle" : "leaving";
      if (!isHandled) window.history.back();
    } else step = "idle";
  },
  { capture: true },
);

export function onBackButton(handler: () => boolean) {
  handlers.push(handler);
  addGuard();
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
}
