import { resolve } from 'node:path';

import { runTestFiles, testFiles } from './testFiles';
import { buildForWeb, serveFolder } from './webBuild';

const webFolder = resolve('dist/web');

export const buildForJourneys = () => buildForWeb(webFolder);

/** All journeys through the built app, or those whose path and title hold given words. */
export const runJourneys = async (browser: string, words?: string[], titles?: string) => {
  const app = await serveFolder(webFolder);
  Object.assign(process.env, { APP_ADDRESS: app.address, CHROMIUM_PATH: browser });
  const result = await runTestFiles(testFiles(/\.(journey|walk)\.ts$/, words), titles);
  app.stop();
  return result;
};
