/*
 * Drives the slot picker through its calendar and its slot sheet, checking which days open, what
 * can be added or changed, and what is saved and logged. Zone and clock are fixed, as closed days
 * and the default month depend on today, which is Wednesday 5 June 2024 at 10:00. The picker gets
 * its slots as props and reports changes to mocked handlers, so a saved slot does not appear in
 * the list during a test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { ModalHost } from '@/platform/modals/ModalHost';
import { setZone } from '@/platform/testZone';

import { slotTextsOf } from '../slots/slotPickerConfig';
import { MultiDateTimePicker } from './MultiDateTimePicker';
import { newDraft } from './slotDraft';

jest.mock('@/core/analytics/analytics');

// The zone has to be set before a date is built from local parts, as in the clock below.
beforeAll(() => setZone('Asia/Singapore'));
afterAll(() => setZone());
beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2024, 5, 5, 10) });
  // Call lists would otherwise carry over from one test to the next.
  jest.mocked(logEvent).mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * The day is pasted in without padding, so it has to have two digits.
 */
const onDay = (day: number): PreferredSlot => newDraft(`2024-06-${day}`, 'ZUZ');

/**
 * The texts follow the type under test. The host's mocks can be overridden by `props`, yet the
 * originals are returned.
 */
const draw = async (props: Partial<ComponentProps<typeof MultiDateTimePicker>>) => {
  const host = { onSaveSlot: jest.fn(), onDeleteSlot: jest.fn(), setCalendarMonth: jest.fn() };
  render(
    <ModalHost>
      <MultiDateTimePicker texts={slotTextsOf(props.type ?? 'ZUZ')} {...host} {...props} />
    </ModalHost>,
  );
  await act(async () => jest.advanceTimersByTime(500));
  return host;
};

/**
 * Gives null when there is no such button, for checking absence; `press` throws instead.
 */
const button = (name: string | RegExp) => screen.queryByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const day = (date: string) => screen.getByTestId(`day-${date}`);

const close = async () => {
  press('Close');
  await act(async () => jest.advanceTimersByTime(500));
};

/**
 * Wednesday has hours and Thursday is a working day without any, which tells the two conditions
 * apart. The times are in UTC: 00:00 to 10:00 is 08:00 to 18:00 in Singapore.
 */
const doctor = {
  type: 'TMA',
  maxSlots: 3,
  doctorsAvailability: [
    {
      day: 'WEDNESDAY',
      is_working: true,
      available_hours: [{ start_time: '00:00:00', end_time: '10:00:00' }],
    },
    { day: 'THURSDAY', is_working: true, available_hours: [] },
  ],
} as const;

// Five of the six places are taken. The press logs number 6, the place being filled, and the plus
// goes because none is left after it.
test('the last free place shows as a plus, and once that is pressed as a blank', async () => {
  await draw({ preferredSlots: [10, 11, 12, 13, 14].map(onDay) });
  expect(screen.queryByTestId('blank-slot')).toBeNull();
  press('Add time');
  expect(screen.getByTestId('blank-slot')).toBeTruthy();
  expect(button('Add time')).toBeNull();
  expect(jest.mocked(logEvent).mock.calls).toEqual([
    ['appointment_slot_selected', { booking_type: 'ZUZ', slot_no: 6 }],
  ]);
});

// 20 June holds no slot, so with six taken it neither opens nor logs. 12 June holds the third.
test('a full list takes no further day, but its slots can be changed', async () => {
  const { onSaveSlot } = await draw({ preferredSlots: [10, 11, 12, 13, 14, 15].map(onDay) });
  fireEvent.press(day('2024-06-20'));
  expect(button('Save')).toBeNull();
  expect(logEvent).not.toHaveBeenCalled();

  fireEvent.press(day('2024-06-12'));
  press('Edit, Slot 3');
  fireEvent.press(screen.getByRole('switch'));
  press('Save');
  // The handler gets the index from zero, 2, while the label and the event count from one, 3. A
  // whole day is logged without start and end times.
  expect(onSaveSlot.mock.calls).toEqual([[{ ...onDay(12), allDay: true }, 2, 'edit-add']]);
  expect(logEvent).toHaveBeenLastCalledWith('appointment_slot_edit_time_saved', {
    booking_type: 'ZUZ',
    slot_no: 3,
    appt_date: '12/06/2024',
    all_day: 'yes',
    start_time: null,
    end_time: null,
  });
});

// A fitting expected in July begins there, in month 6 counted from zero, and the week before it is
// closed. Both July dates are Wednesdays, so the hours are not what closes the first. An expected
// date already gone falls back to the current month, and IPR ignores the expected date for this.
test.each([
  ['FITTING', '2024-07-17', 6, '2024-07-10', '2024-07-17'],
  ['FITTING', '2024-05-01', 5, undefined, '2024-06-05'],
  ['IPR', '2024-07-17', 5, undefined, '2024-06-05'],
])(
  'a %s expected on %s begins in month %i',
  async (appointmentType, expectedDate, currentMonth, closed, open) => {
    const { setCalendarMonth } = await draw({ ...doctor, appointmentType, expectedDate });
    expect(setCalendarMonth.mock.calls).toEqual([[expect.objectContaining({ currentMonth })]]);
    expect(day(open)).toBeEnabled();
    if (closed) expect(day(closed)).toBeDisabled();
  },
);

// 12 June is a Wednesday with hours, so loading alone keeps it shut.
test('no day opens while the leave of its month is on its way', async () => {
  await draw({ ...doctor, isDoctorLoading: true });
  fireEvent.press(day('2024-06-12'));
  expect(button('Save')).toBeNull();
});

// Two of three places are taken, so the limit is not what hides the button on the 12th. The 19th
// has a timed slot: another time may join it, but the whole-day switch is gone.
test('a whole day shares its date with no other slot; without hours a day is closed', async () => {
  const preferredSlots = [{ ...onDay(12), allDay: true }, onDay(19)];
  await draw({ ...doctor, preferredSlots });
  fireEvent.press(day('2024-06-12'));
  expect(button('Add new time')).toBeNull();
  await close();

  fireEvent.press(day('2024-06-19'));
  press('Add new time');
  expect(screen.queryByRole('switch')).toBeNull();
  await close();

  // A Thursday: marked as working, but with no hours.
  expect(day('2024-06-20')).toBeDisabled();
});

// At 18 the day itself still opens, as the date on the sheet shows; just the whole-day switch is
// missing.
test.each([
  [17, true],
  [18, false],
])('at %i o’clock, with hours until 18, all of today is offered: %s', async (hour, isOffered) => {
  // Set before drawing, so that the first render already sees this hour.
  jest.setSystemTime(new Date(2024, 5, 5, hour));
  await draw(doctor);
  fireEvent.press(day('2024-06-05'));
  expect(screen.getByText('05/06/2024')).toBeTruthy();
  expect(screen.queryByRole('switch') !== null).toBe(isOffered);
});
