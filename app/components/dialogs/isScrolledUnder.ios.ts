import type * as Android from './isScrolledUnder';

type Place = { scrollTop: number; parentElement: Place | null };

/** Whether something under the finger can be scrolled back: iOS does, and tells the touch all the same. */
export const isScrolledUnder: typeof Android.isScrolledUnder = ({ target }) => {
  let element: Place | null = typeof target === 'number' ? null : (target ?? null);
  while (element && element.scrollTop <= 0) element = element.parentElement;
  return element !== null;
};
