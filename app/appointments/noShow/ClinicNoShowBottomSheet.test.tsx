/*
 * Draws the sheet with mocked handlers and checks two things: that its controls are dead while a
 * request runs, and which analytics event a submit logs. Fake timers fix the clock, which the
 * logged time difference depends on, and let the tests run past the opening of the sheet.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { ModalHost } from '@/platform/modals/ModalHost';

import { NO_SHOW_REASONS } from '../appointmentConstants';
import { ClinicNoShowBottomSheet } from './ClinicNoShowBottomSheet';

jest.mock('@/core/analytics/analytics');

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-06-05T10:00:00Z') });
  jest.mocked(logEvent).mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * The mocks are spread before `props`, so a test can override any of them, but what comes back are
 * the original mocks.
 */
const draw = async (props: Partial<ComponentProps<typeof ClinicNoShowBottomSheet>>) => {
  const caller = { handleSubmit: jest.fn(), handleSkip: jest.fn(), setSelectedReason: jest.fn() };
  render(
    <ModalHost>
      <ClinicNoShowBottomSheet
        isVisible
        showReasons
        heading="Feedback"
        title="Hi"
        description="Why?"
        reasons={NO_SHOW_REASONS}
        selectedReason="BUSY"
        otherReason=""
        inputPlaceholder="Tell us more"
        buttonLabel="Submit"
        skipLabel="Skip"
        {...caller}
        {...props}
      />
    </ModalHost>,
  );
  // Runs the timers of the opening sheet inside act, so that its updates are done before a test
  // presses anything.
  await act(async () => jest.advanceTimersByTime(300));
  return caller;
};

// Covers the button that is loading as well as the other one, the handle labelled "Close" and a
// reason chip.
test.each(['submit', 'skip'] as const)('nothing else is sent while "%s" runs', async (action) => {
  const caller = await draw({ loadingAction: action });
  for (const name of ['Submit', 'Skip', 'Close']) fireEvent.press(screen.getByLabelText(name));
  fireEvent.press(screen.getByText('I forgot'));
  for (const handler of Object.values(caller)) expect(handler).not.toHaveBeenCalled();
});

// "Others" without a text logs nothing, while any other reason needs no text.
test.each([
  ['Others', '', []],
  ['Others', 'Too far', [['no_show_reason_submitted', expect.anything()]]],
  [
    'BUSY',
    '',
    [['no_show_reason_submitted', { booking_type: 'ZUZ', timediff_from_appt_date: '-0.33' }]],
  ],
])('Submit with %s and "%s" logs %j', async (selectedReason, otherReason, events) => {
  // The visit is 20 minutes and 45 seconds ahead. The difference is cut to -20 whole minutes, and
  // -20 / 60 gives '-0.33'.
  const date = '2024-06-05T10:20:45Z';
  const { handleSubmit } = await draw({ selectedReason, otherReason, date, type: 'ZUZ' });
  fireEvent.press(screen.getByText('Submit'));
  expect(handleSubmit).toHaveBeenCalledTimes(1);
  // The mock's calls are compared as a whole, so an extra event would fail the test too.
  expect(jest.mocked(logEvent).mock.calls).toEqual(events);
});
