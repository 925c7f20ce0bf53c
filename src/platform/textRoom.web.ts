type TextInLayout = {
  element: HTMLElement;
  /** Draws it in its designed size, in which it takes all the room that it can have. */
  drawDesigned: () => void;
  drawFitted: (width: number) => void;
};

const texts = new Set<TextInLayout>();

// All texts are measured together, so that the page is laid out once and not for each of them.
const observer = new ResizeObserver((entries) => {
  const parents = new Set(entries.map((entry) => entry.target));
  const changed = [...texts].filter(({ element }) => parents.has(element.parentElement!));
  for (const text of changed) text.drawDesigned();
  const widths = changed.map(({ element }) => Number.parseFloat(getComputedStyle(element).width));
  changed.forEach((text, index) => {
    // A hidden text has no width, and is fitted when it shows.
    if (widths[index]! > 0) text.drawFitted(widths[index]!);
  });
});

/** Fits a text before it is first seen, and whenever the view around it changes its size. */
export function followRoom(text: TextInLayout) {
  const parent = text.element.parentElement!;
  texts.add(text);
  observer.observe(parent);
  return () => {
    texts.delete(text);
    if (![...texts].some(({ element }) => element.parentElement === parent)) observer.unobserve(parent);
  };
}
