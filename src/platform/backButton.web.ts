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

/** What the router notes with each entry of the browser's history, and whether our guard lies on top of it. */
type EntryState = { id?: string; isGuarded?: boolean } | null;
const entryState = (): EntryState => window.history.state;

/** A second entry for the page shown. Without it, back could leave the application unasked. */
let guard: { id?: string; address?: string } | undefined;
let step: "idle" | "returning" | "leaving" | "removing" = "idle";

function addGuard() {
  if (guard) return;
  const state = entryState();
  guard = { id: state?.id };
  window.history.replaceState({ ...state, isGuarded: true }, "");
  window.history.pushState(state, "");
}

/** Nobody is asked any more, so the next back must not end on the same page. */
function removeGuard() {
  const state = entryState();
  const isOnGuard = guard && state?.id === guard.id && !state?.isGuarded;
  if (!isOnGuard || handlers.length > 0 || step !== "idle") return;
  step = "removing";
  // The router may have put another page in its place.
  guard = { id: state?.id, address: window.location.href };
  window.history.back();
}

/** The browser has already gone back when it tells: go forward again, then ask the handlers. */
window.addEventListener(
  "popstate",
  (event) => {
    if (step === "removing") {
      event.stopImmediatePropagation();
      window.history.replaceState({ id: guard?.id }, "", guard?.address);
      guard = undefined;
      step = "idle";
      if (handlers.length > 0) addGuard();
    } else if (step === "returning") {
      event.stopImmediatePropagation();
      const isHandled = askHandlers();
      step = isHandled ? "idle" : "leaving";
      if (!isHandled) window.history.back();
    } else if (step === "idle" && handlers.length > 0) {
      event.stopImmediatePropagation();
      step = "returning";
      window.history.forward();
    } else {
      step = "idle";
      if (entryState()?.isGuarded) guard = undefined;
      setTimeout(removeGuard);
    }
  },
  { capture: true },
);

export function onBackButton(handler: () => boolean) {
  handlers.push(handler);
  addGuard();
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
    // Another handler may follow at once, and so may another page.
    setTimeout(removeGuard);
  };
}
