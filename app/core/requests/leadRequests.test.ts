import { AppConfig } from '@/core/config/AppConfig';
import { store } from '@/core/store/store';
import { showSystemAlert } from '@/platform/modals/systemAlert';

import { addFailure } from '../../../backend/failures';
import { leadOf } from '../../../backend/leads';
import { appWithBackend, personNamed, signIn } from '../../../backend/testApp';
import {
  fetchCSOwnerName,
  fetchLeadDetails,
  rescheduleAppointment,
  updateClinicVisit,
} from './leadRequests';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));

const backend = appWithBackend('linh');
beforeAll(() => {
  jest.replaceProperty(AppConfig.baseApiURL, 'LUM_CAL', `${backend.address}/call-booking` as never);
});

const lead = () => store.getState().alignerAcquisition;
const opportunityId = () => leadOf(personNamed('linh'))?.opportunity?.opp_id ?? '';

test('after each change the store holds the lead as the server has it', async () => {
  await updateClinicVisit(opportunityId(), { clinic_checkin: true, action: 'CLINIC_CHECKED_IN' });
  expect(lead()).toMatchObject({ isLoading: false, checkedIn: true });
  await rescheduleAppointment(
    {
      action: 'RESCHEDULE_APPOINTMENT',
      clinic_checkin: false,
      reschedule_appt_slots: '05/03/2025 - All time slot',
    },
    opportunityId(),
  );
  expect(lead()).toMatchObject({ checkedIn: false });
});

test('a failed change gives its own error, and the lead is back all the same', async () => {
  addFailure({ path: '*/invisible-braces', status: 500, times: 1 });
  const answer = await updateClinicVisit(opportunityId(), { feedback_submitted: true });
  expect(answer).toMatchObject({ error: true, statusCode: 500 });
  expect(lead()).toMatchObject({ isLoading: false, oppCrmId: opportunityId() });
});

test('somebody who is no prospect is told from a failure, without an alert', async () => {
  await signIn('aisyah');
  expect(await fetchLeadDetails()).toMatchObject({ error: true, statusCode: 404 });
  expect(showSystemAlert).not.toHaveBeenCalled();
});

test('the call-booking service names who looks after the person', async () => {
  await fetchCSOwnerName({ countryCode: 'VN', email: 'linh@example.com', name: 'Linh Nguyen' });
  expect(lead().csOwnerName).toBe('farah.aziz');
});
