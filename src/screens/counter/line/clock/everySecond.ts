const second = 1000;

/**
 * Calls back for every second that has passed, and returns what stops it. Each is due one second after the
 * last one was due, however late that came: after a long sleep the seconds missed come in one call.
 */
export function everySecond(onSeconds: (count: number) => void): () => void {
  let due = Date.now() + second;
  let timer = setTimeout(follow, second);

  function follow() {
    const now = Date.now();
    const count = Math.max(1, Math.floor((now - due) / second) + 1);
    due += count * second;
    // The device's own clock was set back: it must not hold the players' clocks.
    if (due > now + 2 * second) due = now + second;
    timer = setTimeout(follow, due - now);
    onSeconds(count);
  }

  return () => clearTimeout(timer);
}
