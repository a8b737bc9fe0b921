import { pageBridge } from '../app/platform/webPages/pageBridge';

/** For pages that the app shows in the browser. */
export const appBridge = pageBridge(
  process.env.APP_ADDRESS ?? `http://localhost:${process.env.APP_PORT || 8081}`,
);
