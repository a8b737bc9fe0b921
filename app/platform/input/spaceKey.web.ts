import type * as Phone from './spaceKey';

const pressed = ['checkbox', 'radio', 'switch', 'tab', 'option', 'combobox', 'menuitem'];
const selector = pressed.map((role) => `[role=${role}]:not(input)`).join();

const press = (event: KeyboardEvent) => {
  const { target, key } = event;
  if (key !== ' ' || event.defaultPrevented) return;
  if (!(target instanceof HTMLElement) || !target.matches(selector)) return;
  // The page would scroll instead.
  event.preventDefault();
  if (!event.repeat) target.click();
};

/** React Native for the browser lets the space bar press buttons, and nothing else that people press by it. */
export const followSpaceKey: typeof Phone.followSpaceKey = () => {
  document.addEventListener('keydown', press);
  return () => document.removeEventListener('keydown', press);
};
