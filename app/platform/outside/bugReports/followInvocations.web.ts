import type * as Phone from './followInvocations';

/** A computer is not shaken: Alt, Shift and R together take the place of every invocation. */
export const followInvocations: typeof Phone.followInvocations = (_invokedBy, onInvoke) =>
  document.addEventListener('keydown', (event) => {
    if (!event.altKey || !event.shiftKey || event.code !== 'KeyR' || event.repeat) return;
    event.preventDefault();
    onInvoke();
  });
