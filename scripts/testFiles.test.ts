import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { runTestFiles } from './testFiles';

test('a run fails where no test has the title that was asked for', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'titles-'));
  const file = join(folder, 'one.test.js');
  writeFileSync(file, "require('node:test')('a cart is filled', () => {});");
  const outcomeOf = async (title: string) => (await runTestFiles([file], title)).succeeded;
  expect([await outcomeOf('cart'), await outcomeOf('card')]).toEqual([true, false]);
  rmSync(folder, { recursive: true });
});
