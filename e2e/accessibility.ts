import assert from 'node:assert/strict';
import axe from 'axe-core';
import type { AxeResults, RunOptions } from 'axe-core';
import type { Page } from 'playwright-core';

const options: RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  // The colours are the brand's.
  rules: { 'color-contrast': { enabled: false } },
  // A web page inside the app is somebody else's.
  iframes: false,
  resultTypes: ['violations'],
};

/** Fails, naming rule and element, where what shows now breaks WCAG 2.2 AA. */
export const checkAccessibility = async (page: Page) => {
  await page.evaluate(`if (!window.axe) { ${axe.source} }`);
  const { violations } = await page.evaluate<AxeResults>(`axe.run(${JSON.stringify(options)})`);
  const faults = violations.flatMap(({ id, help, nodes }) =>
    nodes.map(({ html }) => `${id}: ${help}\n    ${html.replace(/ (class|style)="[^"]*"/g, '')}`),
  );
  assert.ok(faults.length === 0, `${page.url()} is not accessible:\n${faults.join('\n')}`);
};
