import { endWith, step } from './commands';
import { buildForPhones, walkOnPhones } from './phoneWalk';
import { askedFor } from './testFiles';

const walk = async () => {
  const isBuilt = await step("the phones' bundles", buildForPhones());
  const isWalked = isBuilt && (await step('the walk', walkOnPhones(...askedFor())));
  if (!isWalked) process.exitCode = 1;
};

walk().catch(endWith);
