import type { Page } from 'playwright-core';

import { askBackend, journey } from './app';
import { tapPush as tapVisitPush } from './appointments/steps';
import { goToScene, guided, tapPush } from './dashboard/dashboardSteps';
import { arrivesAt, browserBack, press, sees } from './steps';

const stored = { ...guided, tm_progress_guided: 'true', tm_appointment_guided: 'true' };

/** How it is opened, what it says, and the screens from it back to the home screen. */
type Way = [open: () => Promise<unknown>, says: string | RegExp, screens: string[]];

const follow = async (page: Page, ways: readonly Way[]) => {
  await arrivesAt(page, 'NewHome');
  for (const [open, says, screens] of ways) {
    await open();
    for (const [index, screen] of screens.entries()) {
      await arrivesAt(page, screen);
      if (index === 0) await sees(page, says);
      await browserBack(page);
    }
    await arrivesAt(page, 'NewHome');
    await press(page, 'Profile');
    await arrivesAt(page, 'MyProfile');
    await press(page, 'Home');
  }
};

const inScene = (scene: string, type: string) => async () => {
  await goToScene(scene);
  await tapPush(type);
};
const aboutVisit = (type: string, visit: number) => () => tapVisitPush(type, `visit-wira-${visit}`);
const link = (name: string) => () =>
  askBackend('POST', '/dev/deep-link', { deep_link_value: name });

// prettier-ignore
const pushes: Way[] = [
  [aboutVisit('APPOINTMENT_RESCHEDULE', 2), 'Dr. Grace Lim', ['TMAppointments']],
  [aboutVisit('SELECT_APPOINTMENT_SLOT', 3), 'My preferred slots', ['TMRescheduleAppointment', 'MyProfile']],
  [aboutVisit('LUM_CLEAR_APPOINTMENT_CPC', 2), 'What you need to know', ['TMAppointmentDetails', 'MyProfile']],
  [inScene('review photos due', 'OFFBOARDING_PHOTO_REMINDER'), 'Dentist review', ['DentistReview']],
  [inScene('refinement needed', 'OFFBOARDING_REVIEW_VERDICT'), 'Review outcome', ['StatusScreen']],
  [inScene('refinement arrived', 'REFINEMENT_START'), 'Your dream smile is coming together!', ['StatusScreen']],
  // It opens the dashboard, which has nothing to show before the start.
  [inScene('short treatment to start', 'LUM_CLEAR_APPOINTMENT_REMINDER'), 'One dream smile', ['StatusScreen', 'MyProfile']],
];

// prettier-ignore
const links: Way[] = [
  [link('your-journey'), 'Zazir Journey', ['YourJourney', 'TMHome', 'MyProfile']],
  [link('dentist-csat-survey'), 'Dr. Grace Lim', ['TMAppointments', 'TMHome', 'MyProfile']],
  [link('checkout'), 'Cart', ['Cart']],
];

for (const [kind, ways] of Object.entries({ pushes, links }))
  journey(
    `${kind} open their screens, and Back leads home with the profile menu in reach`,
    (page) => follow(page, ways),
    { signedInAs: 'wira', stored },
  );

journey(
  'the home screen opens what lies in the profile tab, also once that tab has shown its menu',
  (page) => {
    const tap =
      (...names: (string | RegExp)[]) =>
      async () => {
        for (const name of names) await press(page, name);
      };
    const tile = 'My DorvikClear™ journey';
    // prettier-ignore
    return follow(page, [
      [tap(tile), 'Time to switch!', ['TMHome']],
      [tap(tile, 'Appointments'), 'Dr. Grace Lim', ['TMAppointments', 'TMHome']],
      [tap(/My Retainers Journey/), 'Get your Dorvik retainers!', ['RetainerJourney', 'MyProfile']],
    ]);
  },
  { signedInAs: 'wira', stored },
);
