import type { Page } from 'playwright-core';

import { backendPort } from '../settings/settings';
import { askBackend, journey } from './app';
import { tapPush as tapVisitPush } from './appointments/steps';
import { goToScene, guided, tapPush } from './dashboard/dashboardSteps';
import { withSkyTrail } from './home/steps';
import { arrivesAt, browserBack, click, press, sees, text } from './steps';

const stored = { ...guided, tm_progress_guided: 'true', tm_appointment_guided: 'true' };

/** How it is opened, what it says, and where each Back is pressed on the way home: once more for each pop-up. */
type Way = [open: (page: Page) => Promise<unknown>, says: string | RegExp, screens: string[]];

const follow = async (page: Page, ways: readonly Way[]) => {
  await arrivesAt(page, 'NewHome');
  for (const [open, says, screens] of ways) {
    await open(page);
    for (const [index, screen] of screens.entries()) {
      await arrivesAt(page, screen);
      if (index === 0) await sees(page, says);
      const dialogs = await page.getByRole('dialog').elementHandles();
      await browserBack(page);
      // Another may take its place.
      for (const dialog of dialogs) await dialog.waitForElementState('hidden');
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
/** Back from the request for the photo asks when it is to come again. */
const putPhotoOff = async (page: Page) => {
  await inScene('four days to the switch', 'PHOTO-LATER-REMINDER')();
  await sees(page, 'Flash your smile!');
  await browserBack(page);
};
const aboutVisit = (type: string, visit: number) => () => tapVisitPush(type, `visit-wira-${visit}`);
const link = (name: string) => () =>
  askBackend('POST', '/dev/deep-link', { deep_link_value: name });

const push = (type: string, more?: object) => () => tapPush(type, more);
const surveyPush = (person: string, type: string) => async () => {
  const { id } = await askBackend('POST', '/dev/survey', { person, type });
  await tapPush(type, { context: JSON.stringify({ survey: { surveyId: id } }) });
};
const tap =
  (...names: (string | RegExp)[]) =>
  async (page: Page) => {
    for (const name of names) await press(page, name);
  };
const inboxRow =
  (type: string, ...buttons: string[]) =>
  async (page: Page) => {
    await askBackend('POST', '/dev/inbox-row', { person: 'wira', title: `About ${type}`, type });
    await tap('Profile', /^Notifications/)(page);
    await click(text(page, `About ${type}`));
    await tap(...buttons)(page);
  };

const tile = 'My DorvikClear™ journey';
const recommend = 'How likely are you to recommend us';
const satisfied = 'How satisfied are you';
const website = 'BACK TO APP';
const reviewRequest = {
  ids: '[1]',
  metaData: '[{"productName":"Dorvik Sonic","count":1}]',
  url: `http://localhost:${backendPort()}/website/oral-care`,
};

type Group = { who?: string; setUp?: () => Promise<unknown>; ways: Way[] };

// prettier-ignore
const groups: Record<string, Group> = {
  'pushes about visits and reviews': { ways: [
    [aboutVisit('APPOINTMENT_RESCHEDULE', 2), 'Dr. Grace Lim', ['TMAppointments']],
    [aboutVisit('SELECT_APPOINTMENT_SLOT', 3), 'My preferred slots', ['TMRescheduleAppointment', 'MyProfile']],
    [aboutVisit('LUM_CLEAR_APPOINTMENT_CPC', 2), 'What you need to know', ['TMAppointmentDetails', 'MyProfile']],
    [inScene('review photos due', 'OFFBOARDING_PHOTO_REMINDER'), 'Dentist review', ['DentistReview']],
    [inScene('refinement needed', 'OFFBOARDING_REVIEW_VERDICT'), 'Review outcome', ['StatusScreen']],
    [inScene('refinement arrived', 'REFINEMENT_START'), 'Your dream smile is coming together!', ['StatusScreen']],
    // It opens the dashboard, which has nothing to show before the start.
    [inScene('short treatment to start', 'LUM_CLEAR_APPOINTMENT_REMINDER'), 'One dream smile', ['StatusScreen', 'MyProfile']],
  ] },
  'pushes that the dashboard answers': { ways: [
    [putPhotoOff, 'Remind me in', ['TMHome', 'TMHome']],
    [inScene('LumStage floss test due', 'LUMSTAGE_ALIGNER_SWITCH_LAST_DAY_PATIENT'), /floss/i, ['TMHome', 'TMHome']],
    [inScene('last aligner', 'IPR_APPOINTMENT'), 'your final aligner set', ['TMHome', 'TMHome', 'TMHome']],
    [inScene('after-sales treatment ordered', 'TREATMENT_STATUS_ALIGNERS_ORDERED'), /aligners/i, ['StatusScreen']],
  ] },
  'surveys from the inbox and from pushes': { ways: [
    [inboxRow('NPS_SURVEY', 'START SURVEY'), recommend, ['TMHome', 'TMHome', 'Notifications', 'MyProfile']],
    [surveyPush('wira', 'LP_CC_CSAT_SURVEY'), satisfied, ['TMHome', 'TMHome']],
    [link('nps-survey'), recommend, ['TMHome', 'TMHome', 'MyProfile']],
  ] },
  'surveys after the treatment': { who: 'winnie', ways: [
    [surveyPush('winnie', 'CC_CSAT_SURVEY'), satisfied, ['TMMyProgress', 'TMMyProgress']],
  ] },
  'pushes about a plan that waits and about a purchase': { who: 'arjun', ways: [
    [push('REVIEW_COLLECTION', reviewRequest), website, ['AuthLoading']],
    [push('TPV_GET_CUSTOMER_APPROVAL'), 'the slight shift of your lower midline', ['TMRefinementPlan', 'MyProfile']],
  ] },
  links: { ways: [
    [link('your-journey'), 'Zazir Journey', ['YourJourney', 'TMHome', 'MyProfile']],
    [link('dentist-csat-survey'), 'Dr. Grace Lim', ['TMAppointments', 'TMHome', 'MyProfile']],
    [link('checkout'), 'Cart', ['Cart']],
    [link('aligner-kit'), 'Aligner Care Kit', ['ProductListing']],
  ] },
  // From the second on, the profile tab has shown its menu before.
  'the home screen and the dashboard': { ways: [
    [tap(tile), 'Time to switch!', ['TMHome']],
    [tap(tile, 'Appointments'), 'Dr. Grace Lim', ['TMAppointments', 'TMHome']],
    [tap(tile, 'Progress'), /\d{4} - \d\d \w+ \d{4}$/, ['TMMyProgress', 'TMHome']],
    [tap(/My Retainers Journey/), 'Get your Dorvik retainers!', ['RetainerJourney', 'MyProfile']],
  ] },
  'pushes, links and rows with the website’s treatment pages on': { setUp: () => withSkyTrail('wira'), ways: [
    [push('IPR_APPOINTMENT'), website, ['NewHome']],
    [inboxRow('APPOINTMENT_RESCHEDULE'), website, ['Notifications', 'Notifications', 'MyProfile']],
    [link('retainer-journey'), /retainers/i, ['RetainerJourney', 'MyProfile']],
    [link('your-journey'), 'Zazir Journey', ['YourJourney', 'MyProfile']],
    [link('photo_module'), /photo/i, ['Camera']],
  ] },
};

for (const [name, { who = 'wira', setUp, ways }] of Object.entries(groups))
  journey(
    `${name}: each opens its screen, and Back leads home with the profile menu in reach`,
    (page) => follow(page, ways),
    { signedInAs: who, stored, setUp },
  );
