import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { checkAccessibility } from '../accessibility';
import { journey, notStarted, openRoute } from '../app';
import { fail, hang, requestsTo, waitForEvents, waitForRequests } from '../requests';
import {
  arrivesAt,
  boxOf,
  button,
  click,
  dismissAlert,
  goBack,
  hitAtOnce,
  press,
  sees,
  seesDisabled,
  seesNo,
} from '../steps';
import { card, guided, LIST, tapPush, UPDATE } from './steps';
import { dayCell, daysAfter, freeMonday, save, setTime, todayOf, turn } from './calendar';

const LEAVES = 'GET /control-panel/v1/treatment/doctor-leaves/*';
const HOURS = 'GET /control-panel/v1/treatment/appointment-slot/*';

const slashed = (day: string) => day.split('-').reverse().join('/');

const isClosed = async (page: Page, day: string) => (await dayCell(page, day)).isDisabled();
const openDay = async (page: Page, day: string) => click(await dayCell(page, day));

const isRefused = async (page: Page, message: string) => {
  await press(page, 'Save');
  await sees(page.getByRole('dialog'), message);
};

const sentSlots = async (count = 1) =>
  Object((await waitForRequests(UPDATE, count)).at(-1)?.body).patient_preferred_slots_date_time;

const storedSlots = (page: Page) => page.evaluate(() => localStorage.getItem('appointment_slots'));

const wira = { signedInAs: 'wira', stored: guided };
const selection = {
  name: 'TMRescheduleAppointment',
  params: { type: 'TMA', appointmentId: 'visit-wira-3', submitNavigation: 'AppointmentBooking' },
} as const;

journey(
  'wira proposes three slots within the hours of her doctor, and sees them received',
  async (page) => {
    await press(page, 'Book appointment now');
    await press(page, 'Doctor’s availabilities:');
    await sees(page, '09:00 AM - 01:00 PM 02:00 PM - 06:00 PM');
    const [today, monday] = [await todayOf(page), await freeMonday(page)];
    const saturday = daysAfter(monday, 5);
    for (const day of [-1, 9, 10].map((days) => daysAfter(today, days)))
      assert.ok(await isClosed(page, day), day);
    assert.ok(await isClosed(page, daysAfter(monday, 6)), 'Sunday');
    await checkAccessibility(page);

    await openDay(page, monday);
    await isRefused(page, 'Doctor unavailable');
    await checkAccessibility(page);
    await setTime(page, '03:00 PM');
    await button(page, 'to 05:00 PM').waitFor();
    await save(page);
    await sees(page, 'You’ve successfully added a slot');

    await openDay(page, monday);
    await press(page, 'Add new time');
    await setTime(page, '02:00 PM');
    await press(page, 'to 04:00 PM');
    await setTime(page, '06:00 PM');
    await isRefused(page, 'Overlap time slot');
    await setTime(page, '12:00 PM');
    await press(page, /^Available from/);
    await setTime(page, '09:00 AM');
    await save(page);
    await seesDisabled(button(page, 'Submit'));

    await press(page, /^Slot 2, /);
    await checkAccessibility(page);
    await press(page, 'Edit, Slot 2');
    await turn(page, 'Min', '05');
    await button(page, 'to 12:00 PM').waitFor();
    await save(page);

    await openDay(page, saturday);
    await sees(page.getByRole('dialog'), 'Saturday:');
    await click(page.getByRole('switch', { name: 'All day' }));
    await save(page);
    await press(page, 'Submit');
    await hitAtOnce(page, button(page, 'Confirm'));
    await sees(page, `${slashed(monday)}, 09:05 AM - 12:00 PM`);
    await checkAccessibility(page);
    assert.equal(await storedSlots(page), null);

    await fail(UPDATE, { times: 1, noAnswer: true });
    await press(page, 'Confirm');
    await dismissAlert(page);
    await press(page, 'Confirm');
    await sees(page, 'We have received your appointment preferences');
    assert.deepEqual(await sentSlots(2), [
      { from: `${monday}T07:00:00Z`, to: `${monday}T09:00:00Z` },
      { from: `${monday}T01:05:00Z`, to: `${monday}T04:00:00Z` },
      { from: `${saturday}T01:00:00Z`, to: `${saturday}T05:00:00Z`, isAllDay: 'true' },
    ]);

    await press(card(page, 'Pending confirmation'), 'View submitted slots');
    await sees(page, `${slashed(monday)}, 03:00 PM - 05:00 PM`);
    await sees(page, `${slashed(saturday)}, All day`);
    await seesNo(button(page, 'Confirm'));

    const added = await waitForEvents('Slot Added Success', 3);
    assert.deepEqual(
      added.map((event) => [event.slot_no, event.day_selected, event.all_day, event.booking_type]),
      [
        [1, 'Mon', 'no', 'IPR'],
        [2, 'Mon', 'no', 'IPR'],
        [3, 'Sat', 'yes', 'IPR'],
      ],
    );
  },
  { ...wira, route: { name: 'TMAppointments' } },
);

journey(
  'west of UTC, from a push: slots late in the day keep their day, there and back',
  async (page) => {
    await arrivesAt(page, 'NewHome');
    await tapPush('SELECT_APPOINTMENT_SLOT', 'visit-wira-3');
    await arrivesAt(page, 'TMRescheduleAppointment');
    const monday = await freeMonday(page);
    const [tuesday, wednesday, thursday] = [1, 2, 3].map((days) => daysAfter(monday, days));
    assert.ok(
      await isClosed(page, daysAfter(monday, 5)),
      'Saturday, when it is Sunday at the clinic',
    );
    assert.ok(!(await isClosed(page, daysAfter(monday, 6))), 'Sunday, when it is Monday there');

    await openDay(page, monday);
    await sees(page.getByRole('dialog'), '03:00 PM - 07:00 PM 08:00 PM - 12:00 AM');
    await setTime(page, '09:59 PM');
    await save(page);
    await openDay(page, daysAfter(monday, 1));
    await setTime(page, '03:00 PM');
    await save(page);
    await openDay(page, daysAfter(monday, 2));
    await click(page.getByRole('switch'));
    await save(page);
    await press(page, 'Submit');
    await press(page, 'Confirm');
    assert.deepEqual(await sentSlots(), [
      { from: `${tuesday}T07:59:00Z`, to: `${tuesday}T09:59:00Z` },
      { from: `${wednesday}T01:00:00Z`, to: `${wednesday}T03:00:00Z` },
      { from: `${thursday}T01:00:00Z`, to: `${thursday}T10:00:00Z`, isAllDay: 'true' },
    ]);
    const [{ query } = assert.fail()] = await requestsTo(LEAVES);
    assert.match(JSON.stringify(query), /-01T00:00:00Z.*-(28|29|30|31)T23:59:59Z/);

    await press(page, 'View submitted slots');
    await sees(page, `${slashed(monday)}, 09:59 PM - 11:59 PM`);
    await goBack(page);
    await arrivesAt(page, 'TMAppointments');
    await goBack(page);
    await arrivesAt(page, 'NewHome');
  },
  { ...wira, device: { timezoneId: 'Pacific/Honolulu' } },
);

type Box = { x: number; y: number; width: number; height: number };

const isWithin = (box: Box, x: number, y: number) =>
  x > box.x && x < box.x + box.width && y > box.y && y < box.y + box.height;

const slotOn = (date: string) =>
  ({
    date,
    start: { hr: '09', min: '00', ampm: 'am' },
    end: { hr: '11', min: '00', ampm: 'am' },
  }) as const;

journey(
  'the leave of the month in view holds: after a failure, a late reply and a jump by a bubble',
  async (page) => {
    const today = await todayOf(page);
    const holiday = [40, 41, 42].map((days) => daysAfter(today, days));
    const onLeave = holiday.find((day) => new Date(day).getUTCDay() !== 0) ?? '';
    const monday = await freeMonday(page);

    await fail(HOURS, { times: 1 });
    const params = { ...selection.params, selectedSlots: [slotOn(onLeave)] };
    await openRoute(page, { ...selection, params });
    await dismissAlert(page);
    assert.ok(await isClosed(page, monday), 'no day is open while the week is not known');
    await press(page, 'Try again');
    await (await dayCell(page, monday)).click({ trial: true });
    await dayCell(page, today);
    await fail(LEAVES, { times: 1 });
    await click(page.getByTestId('next-month'));
    await dismissAlert(page);
    const open = page.locator('[data-testid^="day-"]:not([disabled], [aria-disabled="true"])');
    await seesNo(open);
    await press(page, 'Try again');
    await open.first().waitFor();
    await dayCell(page, today);

    const before = (await requestsTo(LEAVES)).length;
    const answerLate = await hang(LEAVES, { times: 1 });
    await click(page.getByTestId('previous-month'));
    await waitForRequests(LEAVES, before + 1);
    await press(page, /^Slot 1, /);
    await press(page, 'Close');
    assert.ok(await isClosed(page, onLeave));
    const arrived = page.waitForResponse('**/doctor-leaves/**');
    await answerLate();
    await arrived;

    await press(page, /^Slot 1, /);
    await press(page, 'Edit, Slot 1');
    await press(page, 'Delete');
    await sees(page, 'You’ve successfully deleted a slot');
    assert.ok(await isClosed(page, onLeave));
  },
  { ...wira, ...notStarted },
);

journey(
  'a double tap on Save does not open the day that lay underneath',
  async (page) => {
    // In a month without a leave, every week has open days.
    const day = `${daysAfter(await todayOf(page), 75).slice(0, 7)}-15`;
    const params = { ...selection.params, selectedSlots: [slotOn(day)] };
    await openRoute(page, { ...selection, params });
    await press(page, /^Slot 1, /);
    const saveBox = await boxOf(button(page, 'Save'));
    const days = await page.getByTestId(/^day-/).all();
    const centres = await Promise.all(
      days.map(async (each) => {
        const box = await each.boundingBox();
        const isOpen = box && !(await each.isDisabled());
        return isOpen ? [{ x: box.x + box.width / 2, y: box.y + box.height / 2 }] : [];
      }),
    );
    const under =
      centres.flat().find(({ x, y }) => isWithin(saveBox, x, y)) ??
      assert.fail('no open day lies under Save');
    await page.mouse.click(under.x, under.y);
    await page.waitForTimeout(150);
    await page.mouse.click(under.x, under.y);
    await seesNo(page.getByRole('dialog'));
    await page.waitForTimeout(500);
    await page.mouse.click(under.x, under.y);
    await page.getByRole('dialog').waitFor();
  },
  { ...wira, ...notStarted },
);

journey(
  'whoever steps back while the slots are sent hears of it, and finds them on the card',
  async (page) => {
    const monday = await freeMonday(page);
    const selectedSlots = [0, 1, 2].map((days) => slotOn(daysAfter(monday, days)));
    await openRoute(page, { ...selection, params: { ...selection.params, selectedSlots } });
    await press(page, 'Submit');
    const answer = await hang(UPDATE);
    await press(page, 'Confirm');
    await waitForRequests(UPDATE);
    await goBack(page);
    await arrivesAt(page, 'TMRescheduleAppointment');
    await fail(LIST);
    await answer();
    await sees(page, 'We have received your appointment preferences');
    await arrivesAt(page, 'TMRescheduleAppointment');

    await openRoute(page, { name: 'TMAppointments' });
    await dismissAlert(page);
    await button(card(page, 'Pending confirmation'), 'View submitted slots').waitFor();
  },
  { ...wira, ...notStarted },
);

journey(
  'the clinic visit before treatment: one slot a day from the day after tomorrow, kept on the phone',
  async (page) => {
    const today = await todayOf(page);
    const [tomorrow, first, kept] = [daysAfter(today, 1), daysAfter(today, 2), daysAfter(today, 5)];
    const selectedSlots = [slotOn(daysAfter(today, -1)), slotOn(kept)];
    await openRoute(page, { name: 'RescheduleAppointment', params: { selectedSlots } });
    await button(page, new RegExp(`^Slot 1, ${slashed(kept)}`)).waitFor();
    assert.ok(await isClosed(page, tomorrow));

    await openDay(page, first);
    await setTime(page, '06:30 PM');
    await isRefused(page, 'Unavailable clinic hours');
    await turn(page, 'Min', '00');
    await save(page);
    await checkAccessibility(page);
    await openDay(page, first);
    await sees(page.getByRole('dialog'), '06:00 PM - 08:00 PM');
    await seesNo(button(page, 'Add new time'));
    await save(page);

    await press(page, 'Submit');
    await arrivesAt(page, 'SlotSummaryHome');
    const stored: { date: string }[] = JSON.parse((await storedSlots(page)) ?? '');
    assert.deepEqual(
      stored.map(({ date }) => date),
      [kept, first],
    );
    assert.deepEqual(await requestsTo(LEAVES), []);
    const [refusal] = await waitForEvents('Appointmnet Slot Add Time Error');
    assert.equal(refusal?.error_reason, 'unavailable clinic hours');
  },
  { signedInAs: 'linh', stored: guided, ...notStarted },
);

journey(
  'an appointment id cannot change the path that is asked for',
  async () => {
    for (const requests of [HOURS, LEAVES] as const) {
      const [request] = await waitForRequests(requests);
      assert.equal(request?.query.a, undefined);
    }
  },
  {
    ...wira,
    route: { ...selection, params: { ...selection.params, appointmentId: '../ratings?a=' } },
  },
);
