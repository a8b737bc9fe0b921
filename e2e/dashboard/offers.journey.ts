import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { makeSurvey } from '../../backend/activities';
import { checkAccessibility } from '../accessibility';
import { askBackend, journey, openRoute } from '../app';
import { fail, hang, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  browserBack,
  button,
  click,
  hitAtOnce,
  holdTimers,
  press,
  sees,
  seesCount,
  seesNo,
  storedItem,
} from '../steps';
import {
  giveVerdict,
  goToScene,
  guided,
  inScene,
  LOADS,
  onDashboard,
  seesAligner,
  seesNothingOver,
  tapPush,
} from './dashboardSteps';
import { changeTreatment, dayFromToday, returning } from './startSteps';

/** It is the only thing that lies over the dashboard, seen or covered. */
const seesAlone = async (page: Page, text: string) => {
  await sees(page, text);
  await seesCount(page.getByRole('dialog', { includeHidden: true }).filter({ visible: true }), 1);
};

const QUESTION = 'How likely are you to recommend us';

/** yuting has a survey pending; here she has the app's own dashboard. */
const withSurvey = async (scene: string) => {
  await askBackend('POST', '/dev/web-application', { person: 'yuting', enabled: false });
  await askBackend('POST', '/dev/treatment-scene', { person: 'yuting', scene });
};

const runCampaign = async () => {
  const referral_campaign = {
    start_date_phase_one: await dayFromToday(-1),
    end_date_phase_one: await dayFromToday(7),
    end_date_phase_two: await dayFromToday(14),
    first_prize: 'S$5,000',
  };
  await fail('GET */banners-ads/*', {
    status: 200,
    body: { REFERRAL_BANNER: { referral_campaign } },
  });
};

journey(
  'a first visit: the guide, then the survey, then the pop-up, one at a time',
  async (page) => {
    await seesAlone(page, 'Start and pause timer');
    await checkAccessibility(page);
    // The copy above the bubble has buttons too.
    for (const stop of ['Skip', 'Next', 'Skip']) {
      await page.keyboard.press('Tab');
      await button(page, stop).and(page.locator(':focus')).waitFor();
    }
    await press(page, 'Next');
    await page.getByRole('dialog', { name: 'History of wear time' }).waitFor();
    await press(page, 'Skip');
    await seesAlone(page, QUESTION);
    await press(page, 'Close');
    await seesAlone(page, 'Do you have your Lum-stage aligners?');
    await press(page, 'Yes');
    await sees(page, 'Swipe to start LumStages');

    // The survey is still pending; a happy answer leads to the referral page.
    await tapPush('NPS_SURVEY', {
      context: JSON.stringify({ survey: { surveyId: 'survey-yuting-1' } }),
    });
    await click(page.getByRole('radio', { name: '9', exact: true }));
    await press(page, 'Next');
    await sees(page, 'What could we do better?');
    await page.getByRole('textbox').fill('Nothing');
    await press(page, 'Submit');
    await arrivesAt(page, 'ReferAFriend');

    await fail('GET */activity/pending', { status: 200, body: [] });
    await openRoute(page, { name: 'TMHome', params: { notificationType: 'NPS_SURVEY' } });
    await seesNothingOver(page);
  },
  {
    ...onDashboard,
    signedInAs: 'yuting',
    stored: returning,
    setUp: () => withSurvey('LumStages to start'),
  },
);

journey(
  'a survey that has expired, or does not load, holds nothing up',
  async (page) => {
    await press(page, 'Got it!');
    await press(page, 'OK');
    await seesAlone(page, 'You’re almost there!');

    await withSurvey('switch due');
    await hang('GET */users/activity');
    await openRoute(page, { name: 'TMHome' });
    await waitForRequests('GET */users/activity', 2);
    await press(page, 'Remind me later');
    await seesAlone(page, 'Remind me in');
  },
  {
    ...onDashboard,
    signedInAs: 'yuting',
    route: { name: 'TMHome', params: { notificationType: 'NPS_SURVEY' } },
    setUp: async () => {
      await withSurvey('last aligner');
      const body = { ...makeSurvey('survey-yuting-1', 'NPS_SURVEY'), expired: true };
      await fail('GET */users/activity', { status: 200, body, times: 1 });
    },
  },
);

journey(
  'a notification waits for the guide and the campaign; the menu plays both again',
  async (page) => {
    await seesAlone(page, 'Start and pause timer');
    await press(page, 'Skip');
    await sees(page, 'Refer friends and win!');
    await seesNo(page.getByText('Time for your next aligner set'));
    await checkAccessibility(page);
    const firstMoment = await holdTimers(page, 500);
    await press(page, 'OK');
    await hitAtOnce(page, button(page, 'I’ve already switched'));
    await seesAlone(page, 'Time for your next aligner set');
    await firstMoment.letGo();
    await firstMoment.timeUp();
    await press(page, 'I’ve already switched');
    await seesAlone(page, 'When did you switch aligner sets?');
    await page.keyboard.press('Escape');

    await press(page, 'Three Dots Menu Icon');
    await checkAccessibility(page);
    await press(page, 'Tool tip');
    await press(page, 'Skip');
    await press(page, 'OK');
    await press(page, /S\$5,000 prize for grabs!/);
    await arrivesAt(page, 'ReferralCampaign');
  },
  {
    signedInAs: 'wira',
    stored: returning,
    route: { name: 'TMHome', params: { notificationType: 'SWITCH-LATER-REMINDER' } },
    setUp: async () => {
      await goToScene('switch overdue');
      await changeTreatment('wira', { is_skip_aligner: true });
      await runCampaign();
    },
  },
);

const verdicts = [
  ['LUM_SMART_MOVE_TO_NEXT_ALIGNER', 'MOVE_TO_NEXT_ALIGNER', 'Continue to next aligner'],
  ['LUM_SMART_CONTINUE_IN_CURRENT', 'CONTINUE_IN_CURRENT_ALIGNER', 'for 2 more days'],
  ['LUM_SMART_BOOK_APPOINTMENT', 'BOOK_APPOINTMENT', 'dental appointment'],
  ['LUM_SMART_OTHERS', 'OTHERS', '48 hours'],
] as const;

journey(
  'each push of a photo review or a LumStage opens its sheet or pop-up',
  async (page) => {
    await seesAligner(page, '5/12');
    for (const [type, instruction, text] of verdicts) {
      await giveVerdict(instruction, { last_instruction_args: { days_to_wear: 2 } });
      await tapPush(type);
      await page.getByRole('dialog').getByText(text).waitFor();
      await press(page, 'OK');
    }
    const viewed = await waitForEvents('LumSmart S2 Instructions Viewed', 4);
    assert.deepEqual(
      viewed.map((each) => each.lumsmart_flow),
      ['time to switch', 'no aligner switch', 'cc book appt', 'others'],
    );

    await giveVerdict('REQUEST_RESUBMISSION');
    await tapPush('LUM_SMART_REQUEST_RESUBMISSION');
    await seesAlone(page, 'Please reupload your photos');
    await goToScene('LumStage floss test due');
    await tapPush('LUMSTAGE_ALIGNER_SWITCH_LAST_DAY_PATIENT');
    await seesAlone(page, 'Time to switch aligners!');

    // A reminder of a switch that cannot be made offers none.
    await changeTreatment('wira', { is_skip_aligner: true });
    await openRoute(page, {
      name: 'TMHome',
      params: { notificationType: 'SWITCH-LATER-REMINDER' },
    });
    await seesNothingOver(page);

    // Nor does it while the card asks for the photo of the last switch.
    await goToScene('four days to the switch');
    await changeTreatment('wira', { is_skip_aligner: true, switch_photo_upload_skipped: true });
    await openRoute(page, {
      name: 'TMHome',
      params: { notificationType: 'SWITCH-LATER-REMINDER' },
    });
    await sees(page, 'Swipe to take a photo');
    await seesNothingOver(page);
  },
  inScene('four days to the switch', 'LumSmart 2'),
);

journey(
  'every card and icon leads to its screen, and back',
  async (page) => {
    const links = [
      [['Progress'], 'TMMyProgress'],
      [['Appointments'], 'TMAppointments'],
      [['Zazir Journey'], 'YourJourney'],
      [['My Retainers Journey'], 'RetainerJourney'],
      [['View Past Wear Time Icon'], 'WearLogSummary'],
      [['Referral Gift Icon'], 'ReferAFriend'],
      [[/^Give S\$100/], 'ReferAFriend'],
      [['Chat Icon'], 'IntercomChatInfo'],
      [['Three Dots Menu Icon', 'FAQ'], 'TMFaq'],
      [['Three Dots Menu Icon', 'Notification'], 'Notifications'],
    ] as const;
    for (const [presses, screen] of links) {
      for (const name of presses) await press(page, name);
      await arrivesAt(page, screen);
      await browserBack(page);
      await arrivesAt(page, 'TMHome');
    }

    const chatDot = button(page, 'Chat Icon').getByTestId('unread-dot');
    await seesNo(chatDot);
    await askBackend('POST', '/dev/chat-message', { text: 'How are the new aligners?' });
    await chatDot.waitFor();
  },
  {
    ...onDashboard,
    stored: {
      ...guided,
      tm_progress_guided: 'true',
      tm_appointment_guided: 'true',
      wear_log_guided: 'true',
    },
  },
);

journey(
  'a finished treatment shows no guide; in Indonesia there is no referral and no chat',
  async (page) => {
    await press(page, 'Three Dots Menu Icon');
    await page.keyboard.press('Escape');
    await sees(page, 'You did it!');
    await seesNo(button(page, /Referral Gift|Chat Icon|^Give /));
    assert.equal(await storedItem(page, 'tm_home_guided'), null);
  },
  {
    ...onDashboard,
    signedInAs: 'dewi',
    stored: returning,
    setUp: () =>
      askBackend('POST', '/dev/treatment-scene', { person: 'dewi', scene: 'ready to wrap up' }),
  },
);

journey(
  'a treatment that cannot be loaded is tried again; one that is gone leads away',
  async (page) => {
    await seesAligner(page, '8/20');
    const mend = await fail(LOADS);
    await press(page, 'Back Icon');
    await press(page, 'DorvikClear™ journey');
    await sees(page, 'Something went wrong.');
    await mend();
    await fail(LOADS, { status: 404 });
    await press(page, 'Try again');
    await arrivesAt(page, 'NoTreatment');
  },
  onDashboard,
);

journey(
  'with SkyTrail the dashboard is empty, and back ends on the profile menu',
  async (page) => {
    await browserBack(page);
    await arrivesAt(page, 'MyProfile');
    await button(page, 'DorvikClear™ journey').waitFor();
  },
  {
    ...onDashboard,
    signedInAs: 'yuting',
    route: { name: 'TMHome', params: { comingFrom: 'NewHome' } },
  },
);
