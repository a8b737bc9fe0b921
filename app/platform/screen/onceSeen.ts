/** A finger that is on its way, or taps twice, means what was there before. */
export const DOUBLE_TAP = 500;

/** On the arrow of a header: whoever wants to go back two pages is quick. */
export const ARROW_DOUBLE_TAP = 250;

/**
 * Calls `run` once what is being drawn has been on the screen for `delay` milliseconds; gives what calls it off.
 * An old phone may take longer than that to draw it: the first frame is there when the second begins.
 */
export const onceSeen = (run: () => void, delay = DOUBLE_TAP) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(() => {
      timer = setTimeout(run, delay);
    });
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
};
