import { findBrowser } from './browser';
import { buildForJourneys, runJourneys } from './browserJourneys';
import { endWith, step } from './commands';
import { askedFor } from './testFiles';

const journeys = async () => {
  const browser = await findBrowser();
  const isBuilt = await step('web build', buildForJourneys());
  const isWalked = isBuilt && (await step('journeys', runJourneys(browser, ...askedFor())));
  if (!isWalked) process.exitCode = 1;
};

journeys().catch(endWith);
