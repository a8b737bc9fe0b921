import { readActivity } from '@/core/records/Activity';
import type { Id } from '@/core/records/Id';
import { apiCall } from '@/core/requests/apiCall';
import { silent, withAlert } from '@/core/requests/onFailure';
import * as types from '@/core/store/ActionTypes';
import { daysBetween } from '@/core/time/days';

/** Days after which a survey is no longer offered. */
export const TM_HOME_SURVEY_HIDING_TIME_LIMIT = 21;

export const checkShouldShowSurvey = (createdDate: string | Date) =>
  daysBetween(createdDate, new Date()) < TM_HOME_SURVEY_HIDING_TIME_LIMIT;

export type SurveyAnswer = {
  /** The question's number. */
  num: number;
  type: string;
  value?: string;
  emotive_text?: string;
  complete?: boolean;
};

type SurveyProgress = {
  type: string;
  progress: { id: Id; details: readonly SurveyAnswer[] };
};

export const updateSurvey = (data: SurveyProgress) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data },
      TYPES: {
        requestType: types.UPDATE_SURVEY_INIT,
        successType: types.UPDATE_SURVEY_SUCCESS,
        failureType: types.UPDATE_SURVEY_FAIL,
      },
      url: '/users/activity/progress',
      extraPayload: withAlert,
    },
    readActivity,
  );

export const fetchUserActivity = (activityId: Id, type: string) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        requestType: types.GET_USER_ACTIVITY_INIT,
        successType: types.GET_USER_ACTIVITY_SUCCESS,
        failureType: types.GET_USER_ACTIVITY_FAIL,
      },
      url:
        `/users/activity?activity_id=${encodeURIComponent(activityId)}` +
        `&type=${encodeURIComponent(type)}`,
      extraPayload: silent,
    },
    readActivity,
  );
