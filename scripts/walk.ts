import { parseArgs } from 'node:util';

import { endWith, step } from './commands';
import { buildForPhones, walkOnPhones } from './phoneWalk';

const walk = async () => {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: { title: { type: 'string', short: 't' } },
  });
  const isBuilt = await step("the phones' bundles", buildForPhones());
  const isWalked = isBuilt && (await step('the walk', walkOnPhones(positionals[0], values.title)));
  if (!isWalked) process.exitCode = 1;
};

walk().catch(endWith);
