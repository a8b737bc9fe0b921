import { pageBridge } from '../app/platform/webPages/pageBridge';

/** Where the app runs in the browser. */
export const appAddress =
  process.env.APP_ADDRESS ?? `http://localhost:${process.env.APP_PORT || 8081}`;

/** For pages that the app shows there. */
export const appBridge = pageBridge(appAddress);
