import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { askBackend } from '../app';
import { waitForRequests } from '../requests';
import { click, press } from '../steps';

/** Somebody who has been through the introduction and the consent. */
export const introduced = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };
export const guided = { ...introduced, tm_appointment_guided: 'true' };

export const UPDATE = 'PUT /control-panel/v1/treatment/appointment/*';
export const SURVEYS = 'GET /control-panel/v1/treatment/appointment/surveys/*';
export const LIST = 'GET /control-panel/v1/treatment/appointments';

export const card = (page: Page, text: string) =>
  page.getByTestId('appointment-card').filter({ hasText: text, visible: true });

export const changeVisit = (id: string, appointment: object) =>
  askBackend('POST', '/dev/appointment', { person: id.split('-')[1], id, appointment });

export const hoursFromNow = async (hours: number) =>
  new Date((await askBackend('GET', '/dev/clock')).now + hours * 3_600_000).toISOString();

export const tapPush = (type: string, appointmentId: string) =>
  askBackend('POST', '/dev/push-tap', {
    type,
    context: JSON.stringify({ appointment: { appointmentId } }),
  });

/** Every change of a visit that the back-end has got, as its id and the fields. */
export const assertUpdates = async (expected: [id: string, fields: object][]) => {
  const updates = await waitForRequests(UPDATE, expected.length);
  assert.deepEqual(
    updates.map(({ path, body }) => [path.split('/').at(-1), body]),
    expected,
  );
};

export const answerSurvey = async (page: Page) => {
  await click(page.getByRole('radio', { name: '9', exact: true }));
  await press(page, 'Submit');
};
