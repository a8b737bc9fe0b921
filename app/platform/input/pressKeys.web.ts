import type * as Phone from './pressKeys';

const pressed = ['checkbox', 'radio', 'switch', 'tab', 'option', 'combobox', 'menuitem'];
const selector = pressed.map((role) => `[role=${role}]:not(input)`).join();

/** React Native for the browser lets the space bar press buttons, and nothing else that people press by it. */
const pressBySpace = (event: KeyboardEvent) => {
  const { target, key } = event;
  if (key !== ' ' || event.defaultPrevented) return;
  if (!(target instanceof HTMLElement) || !target.matches(selector)) return;
  // The page would scroll instead.
  event.preventDefault();
  if (!event.repeat) target.click();
};

/**
 * What nobody has seen yet, or is closing, and the buttons under the guard of `ModalHost`. In a list that has
 * just opened, the keys go on at once.
 */
const takesNoFinger = (target: HTMLElement) =>
  getComputedStyle(target).pointerEvents === 'none' ||
  (target instanceof HTMLButtonElement &&
    document.querySelector('[data-testid="press-guard"]') !== null);

/** A button keeps the focus while it waits: a second press, or a key still held, would do what comes next. */
const refuseKey = (event: KeyboardEvent) => {
  const { target, key, repeat } = event;
  if (key !== 'Enter' && key !== ' ') return;
  if (!(target instanceof HTMLElement) || !target.matches(`button, ${selector}`)) return;
  if ((repeat && key === 'Enter') || takesNoFinger(target)) event.preventDefault();
};

export const followPressKeys: typeof Phone.followPressKeys = () => {
  document.addEventListener('keydown', pressBySpace);
  // On the way down: buttons let no key bubble up.
  document.addEventListener('keydown', refuseKey, true);
  return () => {
    document.removeEventListener('keydown', pressBySpace);
    document.removeEventListener('keydown', refuseKey, true);
  };
};
