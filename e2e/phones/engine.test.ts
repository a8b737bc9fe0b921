import assert from 'node:assert/strict';
import { test } from 'node:test';

import { faultsIn, scriptForEngine } from './engine/engine';
import type { TitledVisit } from './engine/visit';

/** A phone whose only text is what the engine makes of its link. */
const phone = `
  globalThis.phone = {
    attendToViews: () => false,
    reads: () => [String((0, eval)(outside.link))],
  };
`;

const visit = (expression: string): TitledVisit => ({
  title: expression,
  link: expression,
  ...{ system: 'android', stored: {}, secrets: {}, startedAt: 0, answers: [] },
  steps: [['settle']],
});

const runs = [
  '[1, 2].at(-1)',
  'Promise.allSettled([])',
  'new Date("2026-12-27T10:00:00Z")',
  'Intl.DateTimeFormat().resolvedOptions().timeZone',
];
const fails = [
  '[2, 1].toSorted()',
  'Object.groupBy([], String)',
  '[1].values().map(String)',
  'new Intl.PluralRules()',
  'new Date("27 December 2026")',
];

test('the engine runs what phones run, and fails for what they lack', async () => {
  const faults = await faultsIn(
    await scriptForEngine(phone),
    [...runs, ...fails].map((expression) => JSON.stringify(visit(expression))),
  );
  assert.deepEqual(
    faults.map((fault) => fails.find((expression) => fault.startsWith(`${expression}: `)) ?? fault),
    fails,
  );
});
