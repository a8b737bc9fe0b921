import type * as Phone from './isScrolledUnder';

/** Whether something under the finger can be scrolled back: the browser does, and tells the touch all the same. */
export const isScrolledUnder: typeof Phone.isScrolledUnder = ({ target }) => {
  const touched: unknown = target;
  let element = touched instanceof Element ? touched : null;
  while (element && element.scrollTop <= 0) element = element.parentElement;
  return element !== null;
};
