import type { Page } from 'playwright-core';

/** What the page's own script is given to look with. Covered screens are hidden, and so left out. */
const looking = `
  const shown = (selector) => [...document.querySelectorAll(selector)].filter(
    (element) => element.checkVisibility() && !element.closest('[aria-hidden=true], [inert]'));
  const named = (element) =>
    (element.ariaLabel || element.innerText || element.outerHTML).slice(0, 80);
  const controls = 'button, a[href], input, textarea, ' +
    ['button', 'link', 'tab', 'checkbox', 'radio', 'switch', 'slider'].map((role) => '[role=' + role + ']');
  const isEnabled = (element) => !element.closest('[aria-disabled=true], :disabled');
`;

const look = <Found>(page: Page, script: string) =>
  page.evaluate<Found>(`(() => { ${looking}; return ${script}; })()`);

const stray =
  /\bundefined\b|\bnull\b|\bNaN|Invalid Date|\[object |\{\w+\}|<\/?[a-z]+[^>]*>|&\w+;|\b[A-Za-z]+(?:_[A-Za-z0-9]+)+\b(?![@.])/g;

/** Missing values, unfilled places, raw tags and keys, in what is read or read out. */
export const strayTexts = async (page: Page) => {
  const texts = await look<string[]>(
    page,
    `[document.body.innerText, ...shown('[aria-label]').map(named), ...shown('input').map(({ value }) => value)]`,
  );
  return texts.flatMap((text) => text.match(stray) ?? []);
};

/** What a finger or a mouse can press, and Tab never reaches. */
export const beyondTheKeyboard = (page: Page) =>
  look<string[]>(
    page,
    `shown('#root *, [aria-modal] *')
      .filter((element) => element.matches(controls) ||
        (getComputedStyle(element).cursor === 'pointer' &&
          getComputedStyle(element.parentElement).cursor !== 'pointer'))
      .filter((element) => isEnabled(element) && element.tabIndex < 0)
      .filter((element) => !element.querySelector('[tabindex="0"], input, button'))
      // Of a month's days Tab reaches one, and the arrow keys the others.
      .filter((day) => !(day.matches('[aria-pressed]') &&
        day.parentElement.parentElement.querySelector('[aria-pressed][tabindex="0"]')))
      .map(named)`,
  );

/** Arrows of the way back that stand elsewhere than on other pages, with where they do. */
export const strayArrows = (page: Page) =>
  look<string[]>(
    page,
    `shown('[aria-label="Back Icon"], [aria-label="Back"]')
      .map((button) => button.querySelector('svg, img')?.getBoundingClientRect())
      .filter((arrow) => arrow)
      .map(({ x, y, width, height }) => [x + width / 2, y + height / 2])
      .filter(([x, y]) => Math.hypot(x - 32.5, y - 55) > 2)
      .map((place) => place.join(', '))`,
  );

/** Spinners and skeletons; a bar that tells how far something is has a value. */
export const loaders = (page: Page) =>
  look<string[]>(page, `shown('[role=progressbar]:not([aria-valuenow])').map(named)`);

/** The controls that nothing lies over. */
export const withinReach = (page: Page) =>
  look<string[]>(
    page,
    `shown(controls).filter(isEnabled).filter((element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    }).map(named)`,
  );
