import assert from 'node:assert/strict';

import { checkAccessibility } from '../accessibility';
import { journey, leaveFor, passTime } from '../app';
import { dayCell, daysAfter, save, todayOf } from '../appointments/calendar';
import { introduced } from '../appointments/steps';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  boxOf,
  browserBack,
  button,
  click,
  dismissAlert,
  goBack,
  hitAtOnce,
  holdTimers,
  press,
  sees,
  seesNo,
  storedItem,
} from '../steps';
import { LEAD, nadia, openRouter, ROUTER, setLead, UPDATE } from './prospect';

/** So long after its last move, in milliseconds. */
const SCROLL_ENDS = 100;

journey(
  'a booked visit: the clinic on its map, what to expect, and the consent form to read',
  async (page) => {
    await sees(page, '45 Le Duan, Ben Nghe');
    await sees(page, 'the consultation is on us');
    await checkAccessibility(page);
    const [map] = await waitForRequests('GET /outside/maps/*');
    assert.match(String(map?.query.center), /^45 Le Duan/);

    await press(page, /Nha Khoa Sài Gòn/);
    const maps = page.waitForEvent('popup');
    await press(page, 'Yes');
    await (await maps).waitForURL('**/website/clinics/saigon');
    await (await maps).close();

    const topic = button(page, /^Prepare for your dental visit/);
    // The app hears of a scroll at once, and of its end when the next page lies over it.
    const { timeUp, letGo } = await holdTimers(page, SCROLL_ENDS);
    await topic.scrollIntoViewIfNeeded();
    await click(topic);
    await press(page, '4 / 4');
    await timeUp();
    await letGo();
    await sees(page, 'Proceed to the reception');
    await checkAccessibility(page);
    await goBack(page);
    await press(page, /^What’s next\?/);
    await press(page, '2 / 3');
    await sees(page, 'Monthly installments.');
    await press(page, '3 / 3');
    await page.getByRole('link', { name: 'reach out to us' }).waitFor();
    await goBack(page);
    const { y } = await boxOf(page.getByRole('heading', { name: 'Welcome!' }));
    assert.ok(y < 0, 'the header has come back over what was read');

    const form = button(page, 'Vietnam_ConsentFormPreview.pdf');
    await fail('GET /website/files/*', { times: 1 });
    await click(form);
    await sees(page, 'Download failed');
    const download = page.waitForEvent('download');
    await click(form);
    assert.equal((await download).suggestedFilename(), 'Vietnam_ConsentFormPreview.pdf');
    await click(form);
    await arrivesAt(page, 'PDFViewer');
    await browserBack(page);
    await arrivesAt(page, 'AppointmentDetailsScreen');
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
    await waitForEvents('Google Maps Opened');
  },
  {
    signedInAs: 'linh',
    path: ROUTER,
    stored: { ...introduced, '@language': 'en', isLanguageSet: 'true' },
  },
);

const CHANGED = 'Your appointment has changed';

const times = {
  start: { hr: '08', min: '00', ampm: 'am' },
  end: { hr: '10', min: '00', ampm: 'am' },
};
const picked = [
  { date: '2099-06-05', ...times },
  { date: '2099-06-07', ...times, allDay: true },
];
const allPicked = JSON.stringify(picked);

journey(
  'whoever goes home while the slots are sent hears of it, and is not asked for them again',
  async (page) => {
    const answer = await hang(UPDATE);
    await press(page, 'Confirm');
    await waitForRequests(UPDATE);
    await goBack(page);
    await arrivesAt(page, 'NewHome');
    await answer();
    await sees(page, 'We’ve received your preferred slots!');
    await arrivesAt(page, 'NewHome');
    await openRouter(page);
    await button(page, 'Back to home').waitFor();
  },
  {
    ...nadia('visitMissed'),
    stored: { ...introduced, appointment_slots: allPicked },
  },
);

journey(
  'slots that were picked and not sent are edited and confirmed, also after being offline',
  async (page) => {
    await sees(page, '07/06/2099, All day');
    await checkAccessibility(page);
    await goBack(page);
    await button(page, /^Slot 2, 07\/06\/2099/).waitFor();
    await press(page, 'Submit');
    await hitAtOnce(page, button(page, 'Confirm'));
    await arrivesAt(page, 'SlotSummaryHome');
    assert.deepEqual(await requestsTo(UPDATE), []);
    await goBack(page);
    await arrivesAt(page, 'RescheduleAppointment');
    await goBack(page);
    await arrivesAt(page, 'NewHome');

    await openRouter(page);
    await sees(page, '05/06/2099, 08:00 AM - 10:00 AM');
    await fail(UPDATE, { times: 1 });
    await press(page, 'Confirm');
    await dismissAlert(page);
    // Without the lead nobody knows whether the slots are still wanted.
    const reconnect = await fail(LEAD);
    await press(page, 'Confirm');
    await dismissAlert(page);
    assert.equal((await requestsTo(UPDATE)).length, 1);
    assert.match((await storedItem(page, 'appointment_slots')) ?? '', /2099-06-05/);

    await reconnect();
    await press(page, 'Confirm');
    await sees(page, 'We’ve received your preferred slots!');
    const [, sent] = await requestsTo(UPDATE);
    assert.deepEqual(sent?.body, {
      reschedule_appt_slots: '05/06/2099 - 08:00 AM to 10:00 AM, 07/06/2099 - All time slot',
      clinic_checkin: false,
      action: 'RESCHEDULE_APPOINTMENT',
    });
    assert.equal(await storedItem(page, 'appointment_slots'), '""');
    await press(page, 'Back to home');
    await arrivesAt(page, 'NewHome');
  },
  {
    ...nadia('visitMissed'),
    stored: { ...introduced, appointment_slots: allPicked },
    setUp: async () => {
      await setLead('visitMissed');
      // Neither does this keep anybody from their page.
      await fail('GET /control-panel/v1/users/activity/pending');
    },
  },
);

journey(
  'slots that were picked for a missed visit lapse with it: the next one is checked in to',
  async (page) => {
    const checkIn = () => sees(page, 'Swipe to check in');
    const pick = async () => {
      await click(await dayCell(page, daysAfter(await todayOf(page), 3)));
      await save(page);
      await press(page, 'Submit');
    };
    await press(page, 'Reschedule appointment');
    await pick();
    await hitAtOnce(page, button(page, 'Confirm'));
    await arrivesAt(page, 'SlotSummaryHome');
    // The page stays open until the day has passed.
    await passTime(page, { days: 5 });
    await press(page, 'Confirm');
    await pick();
    await arrivesAt(page, 'SlotSummaryHome');
    await openRouter(page);
    await arrivesAt(page, 'SlotSummaryHome');

    // The page stays open without a connection, and the clinic calls and books another time.
    const refuse = await hang(UPDATE, { times: 1, status: 500 });
    await press(page, 'Confirm');
    await waitForRequests(UPDATE);
    const reconnect = await fail(LEAD);
    await refuse();
    await dismissAlert(page);
    await goBack(page);
    await press(page, 'Submit');
    await arrivesAt(page, 'SlotSummaryHome');
    await setLead('visitToday');
    await reconnect();
    await press(page, 'Confirm');
    await dismissAlert(page, CHANGED);
    await checkIn();
    await openRouter(page);
    await checkIn();
    // These do not say for which visit.
    await page.evaluate((slots) => localStorage.setItem('appointment_slots', slots), allPicked);
    await openRouter(page);
    await checkIn();
    assert.equal((await requestsTo(UPDATE)).length, 1);
  },
  nadia('visitMissed'),
);

journey(
  'slots for a visit that the clinic has taken out are not sent, and lead on to what comes next',
  async (page) => {
    await arrivesAt(page, 'SlotSummaryHome');
    // Nothing comes next for a status that the app does not know.
    await setLead('accepted', { status: 'Purchased' });
    await press(page, 'Confirm');
    await dismissAlert(page, CHANGED);
    await seesNo(page.locator('iframe'));
    await arrivesAt(page, 'SlotSummaryHome');

    await setLead('accepted');
    await press(page, 'Confirm');
    await dismissAlert(page, CHANGED);
    await sees(page, 'Schedule a call');
    assert.deepEqual(await requestsTo(UPDATE), []);
  },
  { ...nadia('visitMissed'), stored: { ...introduced, appointment_slots: allPicked } },
);

journey(
  'over a page for the slots of one missed visit, those of the next can be confirmed',
  async (page) => {
    await arrivesAt(page, 'SlotSummaryHome');
    await setLead('visitToday');
    await press(page, 'Confirm');
    await dismissAlert(page, CHANGED);
    await sees(page, 'Swipe to check in');
    await passTime(page, { until: '20:00' });
    await press(page, 'I couldn’t make it');
    await press(page, 'Skip');
    await press(page, 'Reschedule appointment');
    await click(await dayCell(page, daysAfter(await todayOf(page), 3)));
    await save(page);
    await press(page, 'Submit');
    await press(page, 'Confirm');
    await sees(page, 'We’ve received your preferred slots!');
  },
  { ...nadia('visitMissed'), stored: { ...introduced, appointment_slots: allPicked } },
);

journey(
  'whoever comes back to the page of a first visit finds its new date, or the page that takes its place',
  async (page) => {
    const movedTo = (date: string) =>
      setLead('visitBooked', { opportunity: { appointment: { appt_date: date } } });
    await arrivesAt(page, 'AppointmentDetailsScreen');
    await movedTo('2099-06-05T04:00:00Z');
    const loads = (await requestsTo(LEAD)).length;
    const arrive = await hang(LEAD);
    await leaveFor(page, { minutes: 10 });
    await waitForRequests(LEAD, loads + 1);
    await seesNo(page.getByRole('progressbar'));
    await sees(page, 'What you need to know');
    await arrive();
    await sees(page, 'Friday, 5 June, 12:00 PM');

    await movedTo('2099-06-06T04:00:00Z');
    const mend = await fail(LEAD);
    await leaveFor(page, { minutes: 10 });
    await seesNo(page.getByRole('alertdialog'));
    await sees(page, 'Friday, 5 June, 12:00 PM');
    await mend();
    await passTime(page, { days: 1 });
    await sees(page, 'Saturday, 6 June, 12:00 PM');

    // One that came after this version of the app.
    await setLead('visitBooked', { status: 'Purchased' });
    await leaveFor(page, { minutes: 10 });
    await sees(page, 'What you need to know');
    await setLead('accepted', { status: 'Purchased' });
    await leaveFor(page, { minutes: 10 });
    await button(page, 'Try again').waitFor();
    await seesNo(page.locator('iframe'));

    await setLead('accepted');
    await leaveFor(page, { minutes: 10 });
    await button(page, 'Schedule a call').waitFor();
    await setLead('visitToday');
    await leaveFor(page, { minutes: 10 });
    await sees(page, 'Swipe to check in');
  },
  nadia('visitBooked'),
);

const ROUTED = 'GET /control-panel/v1/users/activity/pending';

journey(
  'Back leads home from a visit that was called off, however slow what comes next is',
  async (page) => {
    const isWaiting = () => page.waitForURL('**/AlignerAcquisition');
    await arrivesAt(page, 'AppointmentDetailsScreen');
    await setLead('accepted');
    const answerFirst = await hang(ROUTED);
    await leaveFor(page, { minutes: 10 });
    await isWaiting();
    await browserBack(page);
    await arrivesAt(page, 'AppointmentDetailsScreen');

    await press(page, 'Try again');
    await isWaiting();
    const loads = (await requestsTo(LEAD)).length;
    const answer = await hang(LEAD);
    await answerFirst();
    await waitForRequests(LEAD, loads + 1);
    await browserBack(page);
    await answer();
    await button(page, 'Try again').waitFor();
    await browserBack(page);
    await arrivesAt(page, 'NewHome');
  },
  nadia('visitBooked'),
);

journey(
  'whoever was led on at one return stays where she is at the next',
  async (page) => {
    await button(page, 'Schedule a call').waitFor();
    await passTime(page, { days: 1 });
    const appointment = { reschedule_appt_slots: '05/06/2099 - All time slot' };
    await setLead('visitToday', { opportunity: { appointment } });
    await leaveFor(page, { minutes: 10 });
    await sees(page, 'We’ve received your preferred slots!');
    const routed = (await requestsTo(ROUTED)).length;
    await leaveFor(page, { minutes: 10 });
    await sees(page, 'We’ve received your preferred slots!');
    assert.equal((await requestsTo(ROUTED)).length, routed);
  },
  nadia('accepted'),
);
