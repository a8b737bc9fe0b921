import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import type { AxeResults, NodeResult, RunOptions } from 'axe-core';
import type { Page } from 'playwright-core';

import { isBrandColouring } from './brandColours';
import { eventually } from './eventually';
import { checkLayout } from './layout/layoutFaults';
import { atRest } from './rest';

const options: RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  // A web page inside the app is somebody else's.
  iframes: false,
  resultTypes: ['violations'],
};

/** Half as long as `axe.source`. */
const axe = readFileSync('node_modules/axe-core/axe.min.js', 'utf8');

// Empty layers for toasts and dialogs lie over every screen, and axe judges no colour under a layer.
const runAxe = `(async () => {
  const isSeen = (element) => {
    const { backgroundColor, backgroundImage } = getComputedStyle(element);
    return backgroundColor !== 'rgba(0, 0, 0, 0)' || backgroundImage !== 'none';
  };
  const layers = [...document.querySelectorAll('div')].filter((layer) => {
    if (layer.textContent || layer.querySelector('img, svg, video, canvas, [role], [tabindex]')) return false;
    if (getComputedStyle(layer).pointerEvents !== 'none') return false;
    return ![layer, ...layer.querySelectorAll('*')].some(isSeen);
  });
  layers.forEach(({ style }) => (style.visibility = 'hidden'));
  const { violations } = await axe.run(${JSON.stringify(options)});
  layers.forEach(({ style }) => (style.visibility = ''));
  return violations;
})()`;

const coloursOf = ({ any }: NodeResult): { fgColor: string; bgColor: string } | undefined =>
  any.find(({ id }) => id === 'color-contrast')?.data;

/** By the browser's own protocol, which takes half the processor time of an `evaluate` for a script this long. */
const loadAxe = async (page: Page) => {
  if (await page.evaluate(`'axe' in window`)) return;
  const browser = await page.context().newCDPSession(page);
  await browser.send('Runtime.evaluate', { expression: axe });
  await browser.detach();
};

/** What breaks WCAG 2.2 AA in what shows now, each with its rule and element. */
export const accessibilityFaults = async (page: Page) => {
  await loadAxe(page);
  const violations = await page.evaluate<AxeResults['violations']>(runAxe);
  return violations.flatMap(({ id, help, nodes }) =>
    nodes.flatMap((node) => {
      const colours = coloursOf(node);
      if (colours && isBrandColouring(colours.fgColor, colours.bgColor)) return [];
      const fault = colours ? `${colours.fgColor} on ${colours.bgColor}` : help;
      return `${id}: ${fault}\n    ${node.html.replace(/ (class|style)="[^"]*"/g, '')}`;
    }),
  );
};

/**
 * Fails where there are any, or where phones lay the screen out otherwise. What is still fading in or out is given
 * the time to finish.
 */
export const checkAccessibility = async (page: Page) => {
  await atRest();
  await eventually(async () => {
    const faults = await accessibilityFaults(page);
    assert.ok(faults.length === 0, `${page.url()} is not accessible:\n${faults.join('\n')}`);
  });
  // In a desktop's window the app stands in a column, as on no phone.
  if ((page.viewportSize()?.width ?? 0) < 500) await checkLayout(page);
};
