import { useState } from 'react';

import { OptimizelyManager } from '@/core/featureFlags/OptimizelyManager';
import { useLoad } from '@/core/requests/useLoad';
import { fetchUserActivity } from '@/core/treatment/surveys';

import { readSurvey } from './surveyRules';
import type { SurveyRecord } from './surveyRules';

export type SurveyId = string | number;
export type SurveyUser = { readonly id?: string; readonly countryName?: string };

type HeldSurvey =
  | { status: 'loading' }
  /** It is being loaded again when `isTrying`. */
  | { status: 'failed'; isTrying: boolean }
  | { status: 'held'; survey: SurveyRecord; isNewLook: boolean };

const loadSurvey = async (id: SurveyId, type: string, user: SurveyUser) => {
  const isNewLook =
    type === 'NPS_SURVEY' &&
    OptimizelyManager.isFeatureEnabled('show_new_survey_ui', user.id, {
      user_country: user.countryName,
    });
  const survey = readSurvey(await fetchUserActivity(id, type));
  return survey ? { survey, isNewLook } : undefined;
};

/** The survey's record, loaded before it is asked for and again after `renew`. */
export const useSurvey = (id: SurveyId | undefined, type: string, user: SurveyUser) => {
  const [{ turn, isTrying }, setAttempt] = useState({ turn: 0, isTrying: false });
  // Every turn is a load of its own: the record before it no longer says what was answered.
  const subject = id !== undefined && id !== '' && type ? ([id, type, turn] as const) : null;
  const { status, body } = useLoad(
    (asked: SurveyId, kind: string, _turn: number) => loadSurvey(asked, kind, user),
    subject,
  );

  const hasFailed = status === 'failed';
  const missing: HeldSurvey =
    hasFailed || isTrying ? { status: 'failed', isTrying: !hasFailed } : { status: 'loading' };
  const held: HeldSurvey = body ? { status: 'held', ...body } : missing;

  const load = (isAsked: boolean) =>
    setAttempt((last) => ({ turn: last.turn + 1, isTrying: isAsked }));
  return { held, key: subject?.join(' '), renew: () => load(false), tryAgain: () => load(true) };
};
