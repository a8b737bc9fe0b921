import { readActivity } from '@/core/records/Activity';
import type { Id } from '@/core/records/Id';
import { apiCall } from '@/core/requests/apiCall';
import { silent, withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';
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
      TYPES: phasesOf('UPDATE_SURVEY'),
      url: '/users/activity/progress',
      extraPayload: withAlert,
    },
    readActivity,
  );

export const fetchUserActivity = (activityId: Id, type: string) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('GET_USER_ACTIVITY'),
      url:
        `/users/activity?activity_id=${encodeURIComponent(activityId)}` +
        `&type=${encodeURIComponent(type)}`,
      extraPayload: silent,
    },
    readActivity,
  );
