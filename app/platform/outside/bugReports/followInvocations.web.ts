export type Invocation = 'shake' | 'screenshot';

/** A computer is not shaken: Alt, Shift and R together take the place of every invocation. */
export const followInvocations = (_invokedBy: readonly Invocation[], onInvoke: () => void) =>
  document.addEventListener('keydown', (event) => {
    if (!event.altKey || !event.shiftKey || event.code !== 'KeyR' || event.repeat) return;
    event.preventDefault();
    onInvoke();
  });
