import { readUser } from '@/core/records/User';
import type { User } from '@/core/records/User';
import { fieldOf, textOr } from '@/core/records/readRecord';

import { apiCall } from './apiCall';
import { silent, withAlert } from './onFailure';
import { phasesOf } from './phasesOf';

/** The reply of the requests that give a profile. */
export const readProfile = (body: unknown): { data?: User } => ({
  data: readUser(fieldOf(body, 'data')),
});

export const editProfile = (fields: Readonly<Record<string, unknown>>) =>
  apiCall(
    {
      API_CALL: { method: 'PATCH', data: fields },
      TYPES: phasesOf('EDIT_PROFILE'),
      url: '/users/profile',
      service: 'UMS',
      extraPayload: withAlert,
    },
    readProfile,
  );

export const moEngageOnboarding = (fields: { syncedToMoEngage: boolean }) =>
  apiCall({
    API_CALL: { method: 'PATCH', data: fields },
    url: '/users/onboarding',
    service: 'UMS',
    extraPayload: withAlert,
  });

export const getUserDeleteStatus = () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('DELETE_STATUS'),
      url: '/users/state',
      ifNone: {},
      extraPayload: silent,
    },
    (body) => ({ state: textOr(fieldOf(body, 'state'), undefined) }),
  );
