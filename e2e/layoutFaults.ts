/**
 * Runs in the page. Says what a player would stumble over on the screen as it is drawn now: controls that
 * are too small for a finger or beside the screen, and texts that are cut or lie over one another.
 */
export function layoutFaults(): string[] {
  /** The part of a box that its scrolled surroundings and the screen leave visible. */
  const visiblePart = (element: Element, { left, right, top, bottom }: DOMRect) => {
    const part = { left, right, top: Math.max(top, 0), bottom: Math.min(bottom, innerHeight) };
    for (let around = element.parentElement; around; around = around.parentElement) {
      if (!/auto|scroll/.test(getComputedStyle(around).overflow)) continue;
      const frame = around.getBoundingClientRect();
      part.top = Math.max(part.top, frame.top);
      part.bottom = Math.min(part.bottom, frame.bottom);
    }
    const isDrawn = element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    return isDrawn && right > left && part.bottom > part.top ? part : undefined;
  };

  const controls = [...document.querySelectorAll("[role=button], [role=tab], input")].flatMap((control) => {
    const box = control.getBoundingClientRect();
    if (!visiblePart(control, box)) return [];
    const name = control.ariaLabel ?? control.getAttribute("placeholder");
    return [
      Math.min(box.width, box.height) < 31 && `${name}: only ${box.width} x ${box.height}`,
      (box.left < -1 || box.right > innerWidth + 1) && `${name}: beside the screen`,
    ];
  });

  const texts = [...document.querySelectorAll("[dir=auto]")].flatMap((element) => {
    const text = element.textContent.trim();
    const range = document.createRange();
    range.selectNodeContents(element);
    const part = visiblePart(element, range.getBoundingClientRect());
    // Icons are letters of their own fonts, and are laid over one another on purpose.
    return part && /[\p{L}\p{N}]/u.test(text) ? [{ element, text, ...part }] : [];
  });
  const cutTexts = texts
    .filter(({ element }) => element.scrollWidth > element.clientWidth + 1)
    .map(({ text }) => `${text}: cut`);
  const coveredTexts = texts.flatMap((one, index) =>
    texts
      .slice(index + 1)
      .filter(
        (other) =>
          !one.element.contains(other.element) &&
          one.text !== other.text &&
          Math.min(one.right, other.right) - Math.max(one.left, other.left) > 3 &&
          Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top) > 6,
      )
      .map((other) => `${other.text}: over ${one.text}`),
  );

  return [...controls, ...cutTexts, ...coveredTexts].filter((fault) => fault !== false);
}
