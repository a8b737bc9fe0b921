import { fork } from 'node:child_process';

import { readSettings } from '../settings/settings';
import { endWith, isPortFree } from './commands';

const appPort = Number(process.env.APP_PORT || 8081);

const start = async () => {
  readSettings();
  if (!(await isPortFree(appPort))) {
    throw new Error(`Port ${appPort} is taken: stop what uses it, or set APP_PORT.`);
  }
  console.log(`The app opens at http://localhost:${appPort}`);

  // Not by way of npx, which ends without what it has started.
  const backend = fork('backend/start.ts');
  const expo = require.resolve('expo/bin/cli');
  const app = fork(expo, ['start', '--web', '--port', String(appPort)], {
    execArgv: [],
    env: { ...process.env, EXPO_NO_TELEMETRY: '1' },
  });
  // One without the other is of no use, and the one that ended has said why.
  backend.on('exit', () => app.kill());
  app.on('exit', () => backend.kill());
};

start().catch(endWith);
