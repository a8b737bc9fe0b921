import { useEffect, useEffectEvent, useState } from 'react';

import { OptimizelyManager } from '@/core/featureFlags/OptimizelyManager';
import { fetchUserActivity } from '@/core/treatment/surveys';
import { readSurvey } from './surveyRules';
import type { SurveyRecord } from './surveyRules';

export type SurveyId = string | number;
export type SurveyUser = { readonly id?: string; readonly countryName?: string };

export type HeldSurvey =
  | { status: 'loading' }
  /** It is being loaded again when `isTrying`. */
  | { status: 'failed'; isTrying: boolean }
  | { status: 'held'; survey: SurveyRecord; isNewLook: boolean };

type Loaded = { key: string; held: HeldSurvey };

/** The survey's record, loaded before it is asked for and again after `renew`. */
export const useSurvey = (id: SurveyId | undefined, type: string, user: SurveyUser) => {
  const [turn, setTurn] = useState(0);
  const [isTrying, setIsTrying] = useState(false);
  const [loaded, setLoaded] = useState<Loaded>();
  const key = id !== undefined && id !== '' && type ? `${turn} ${type} ${id}` : '';

  const hasNewLook = useEffectEvent(
    () =>
      type === 'NPS_SURVEY' &&
      OptimizelyManager.isFeatureEnabled('show_new_survey_ui', user.id, {
        user_country: user.countryName,
      }),
  );

  useEffect(() => {
    if (!key || id === undefined) return;
    let isWanted = true;
    const isNewLook = hasNewLook();
    void fetchUserActivity(id, type).then((answer) => {
      if (!isWanted) return;
      const survey = readSurvey(answer);
      setLoaded({
        key,
        held: survey
          ? { status: 'held', survey, isNewLook }
          : { status: 'failed', isTrying: false },
      });
    });
    return () => {
      isWanted = false;
    };
  }, [id, key, type]);

  const load = (isAsked: boolean) => {
    setTurn((current) => current + 1);
    setIsTrying(isAsked);
  };
  const pending: HeldSurvey = isTrying ? { status: 'failed', isTrying } : { status: 'loading' };
  const held = key && loaded?.key === key ? loaded.held : pending;
  return { held, key, renew: () => load(false), tryAgain: () => load(true) };
};
