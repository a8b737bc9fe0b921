import { readUser } from '@/core/records/User';
import type { User } from '@/core/records/User';
import { fieldOf, textOr } from '@/core/records/readRecord';
import {
  DELETE_STATUS_FAIL,
  DELETE_STATUS_INIT,
  DELETE_STATUS_SUCCESS,
  EDIT_PROFILE_FAIL,
  EDIT_PROFILE_INIT,
  EDIT_PROFILE_SUCCESS,
} from '@/core/store/ActionTypes';

import { apiCall } from './apiCall';
import { silent, withAlert } from './onFailure';

/** The reply of the requests that give a profile. */
export const readProfile = (body: unknown): { data?: User } => ({
  data: readUser(fieldOf(body, 'data')),
});

export const editProfile = (fields: Readonly<Record<string, unknown>>) =>
  apiCall(
    {
      API_CALL: { method: 'PATCH', data: fields },
      TYPES: {
        requestType: EDIT_PROFILE_INIT,
        successType: EDIT_PROFILE_SUCCESS,
        failureType: EDIT_PROFILE_FAIL,
      },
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
      TYPES: {
        requestType: DELETE_STATUS_INIT,
        successType: DELETE_STATUS_SUCCESS,
        failureType: DELETE_STATUS_FAIL,
      },
      url: '/users/state',
      ifNone: {},
      extraPayload: silent,
    },
    (body) => ({ state: textOr(fieldOf(body, 'state'), undefined) }),
  );
