declare global {
  /** What a page notes while the app runs. Times are in milliseconds since it opened. */
  var notes: {
    /** When the first button could be pressed. */
    usable: number;
    /** Time spent on reading what was saved. */
    reading: number;
    /** When the app saved, and for how long nothing else could happen. */
    saves: { at: number; took: number }[];
    /** When the customer last pressed something. */
    pressed: number;
    /** When the last of the app's deliberate pauses ended. */
    paused: number;
  };
}

/** Runs in the page, before the app. */
export const takeNotes = () => {
  globalThis.notes = { usable: 0, reading: 0, saves: [], pressed: 0, paused: 0 };
  performance.setResourceTimingBufferSize(10_000);
  addEventListener('click', () => (notes.pressed = performance.now()), true);
  new MutationObserver((_, watching) => {
    if (!document.querySelector('[role=button],button')) return;
    watching.disconnect();
    requestAnimationFrame(() => console.info('usable', (notes.usable = performance.now())));
  }).observe(document, { subtree: true, childList: true });

  const { getItem, setItem } = Storage.prototype;
  const { parse } = JSON;
  const { setTimeout: later } = window;
  const unread = new Set<string | null>();
  let writes = 0;

  Storage.prototype.getItem = function (name) {
    const start = performance.now();
    const text = getItem.call(this, name);
    notes.reading += performance.now() - start;
    unread.add(text);
    return text;
  };
  JSON.parse = (text, ...rest) => {
    const start = performance.now();
    const value: unknown = parse(text, ...rest);
    if (unread.delete(text)) notes.reading += performance.now() - start;
    return value;
  };
  Storage.prototype.setItem = function (name, text) {
    writes += 1;
    setItem.call(this, name, text);
  };
  const timed = (does: () => void, wait = 0) =>
    later(() => {
      const [start, earlier] = [performance.now(), writes];
      does();
      const end = performance.now();
      if (writes > earlier) notes.saves.push({ at: start, took: end - start });
      else if (wait >= 500) notes.paused = end;
    }, wait);
  Object.assign(window, { setTimeout: timed });
};

/** Runs in the page, before the app: pauses and movements take a tenth of their time. */
export const hurry = () => {
  const { setTimeout: later } = window;
  const { now } = Date;
  const start = now();
  Object.assign(window, { setTimeout: (does: () => void, wait = 0) => later(does, wait / 10) });
  Date.now = () => start + (now() - start) * 10;
};
