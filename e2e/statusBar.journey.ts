import assert from 'node:assert/strict';

import { journey, openRoute } from './app';
import { boxOf } from './steps';

/** As high as that of a phone with a large cut-out for its camera. */
const STATUS_BAR = 62;

// One route for each kind of header, with a text of the loaded screen.
const routesOf = {
  wira: [
    ['EditProfile', 'Account information'],
    ['TMFaq', 'How do I clean my aligners?'],
    ['TMHome', 'Start and pause timer'],
    ['ReferAFriend', 'Track your referrals'],
    ['HabitSelector', 'Floss every day'],
    ['OnBoardingWithMedia', 'Skip'],
  ],
  winnie: [
    ['RetainerJourney', 'What you need to know'],
    ['InvisibleBraces', 'A smile that feels like you'],
  ],
  linh: [['AppointmentDetailsScreen', 'Hi Linh']],
  meiling: [['QRCodeScanner', 'scan your Dorvik device QR code']],
  drlim: [
    ['Patients', 'Wira Tan'],
    ['Filter', 'Current Aligner'],
  ],
} as const;

for (const [signedInAs, routes] of Object.entries(routesOf))
  journey(
    `the way back lies clear of a tall status bar on ${routes.map(([name]) => name).join(', ')}`,
    async (page) => {
      const browser = await page.context().newCDPSession(page);
      await browser.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: STATUS_BAR } });
      for (const [name, text] of routes) {
        await openRoute(page, { name });
        await page.getByText(text).filter({ visible: true }).first().waitFor();
        const arrow = await boxOf(page.getByLabel(/^Back/).filter({ visible: true }));
        assert.ok(Math.round(arrow.y) >= STATUS_BAR, `${name}: the arrow is at ${arrow.y}`);
      }
    },
    { signedInAs },
  );
