import type { Browser } from 'playwright-core';

import { clientFor } from '../../backend/testClient';
import { signedIn, slowPhone } from './visits';

export const PATIENTS = 1000;
/** Points a second: a brisk swipe, kept up. */
export const SPEED = 2000;
const FRAME = 1000 / 60;

type Scroll = { pauses: number[]; mostRows: number; inWindow: number };

// As text, because it runs in the page. It keeps its speed however long a frame takes, as a swipe does.
const scrollToLast = `new Promise((resolve, reject) => {
  const list = document.querySelector('[data-testid="patients-0"]');
  const rows = () => list.querySelectorAll('[data-testid="patient"]');
  const inWindow = Math.ceil(list.clientHeight / rows()[0].offsetHeight);
  const seen = new Set();
  const pauses = [];
  let mostRows = 0, before;
  setTimeout(() => reject(new Error('Only ' + seen.size + ' patients were drawn')), 600000);
  const move = (now) => {
    const pause = now - (before ?? now);
    if (before) pauses.push(pause);
    before = now;
    const drawn = rows();
    mostRows = Math.max(mostRows, drawn.length);
    for (const row of drawn) seen.add(row.textContent);
    if (seen.size >= ${PATIENTS}) return resolve({ pauses, mostRows, inWindow });
    // Never past the last row that is drawn: none is skipped.
    const room = drawn[drawn.length - 1].getBoundingClientRect().bottom - list.getBoundingClientRect().top;
    list.scrollTop += Math.min(pause * ${SPEED / 1000}, room);
    requestAnimationFrame(move);
  };
  requestAnimationFrame(move);
})`;

/** A doctor scrolls from the first patient to the last, while the list loads on. */
export const measureScrolling = async (browser: Browser, address: string, backend: string) => {
  await clientFor(backend).ask('POST', '/dev/patients', { count: PATIENTS });
  const { context, page } = await slowPhone(browser, await signedIn(address, backend, 'drlim'));
  await page.goto(`${address}/development/routes/Patients`, { waitUntil: 'networkidle' });
  await page.getByTestId('patients-0').getByTestId('patient').first().waitFor();
  const { pauses, mostRows, inWindow } = await page.evaluate<Scroll>(scrollToLast);
  await context.close();

  // A pause as long as three frames has cost two of them.
  const due = pauses.reduce((sum, pause) => sum + Math.max(Math.round(pause / FRAME), 1), 0);
  return {
    lateShare: (due - pauses.length) / due,
    longestPause: Math.max(...pauses),
    seconds: (due * FRAME) / 1000,
    mostRows,
    inWindow,
  };
};
