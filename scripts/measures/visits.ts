import type { Browser, BrowserContextOptions } from 'playwright-core';

import { clientFor } from '../../backend/testClient';

export type Visit = {
  address: string;
  /** What earlier visits left on the device. The browser's cache is always empty. */
  storageState?: BrowserContextOptions['storageState'];
};

const SLOWDOWN = 4;

const beenHere = {
  isOnboardingDisplayed: 'true',
  privacy_policy_accepted: 'true',
  instabug_guided: 'true',
  tm_home_guided: 'true',
};

/** Somebody who has seen the introduction, and has not signed in unless a session is stored. */
export const returning = (address: string, stored: Record<string, string> = {}): Visit => {
  const entries = Object.entries({ ...beenHere, ...stored });
  const localStorage = entries.map(([name, value]) => ({ name, value }));
  return { address, storageState: { cookies: [], origins: [{ origin: address, localStorage }] } };
};

export const signedIn = async (address: string, backend: string, person: string) => {
  const { body } = await clientFor(backend).ask('POST', '/dev/sign-in', { person });
  const session = { userToken: `Bearer ${body.idToken}`, refreshToken: body.refreshToken };
  return returning(address, { secure_storage: JSON.stringify(session) });
};

/** A patient in treatment who has used the app before. */
export const returningPatient = async (browser: Browser, address: string, backend: string) => {
  const { storageState: signIn } = await signedIn(address, backend, 'wira');
  const context = await browser.newContext({ storageState: signIn });
  const page = await context.newPage();
  await page.goto(address);
  await page.waitForFunction(() => localStorage.getItem('root')?.includes('treatment_status'));
  const storageState = await context.storageState();
  await context.close();
  return { address, storageState };
};

export const slowPhone = async (browser: Browser, { storageState }: Visit) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, storageState });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return { context, page, devtools };
};
