import { useState } from 'react';

import type { SurveyProps } from '@/components/survey/Survey';
import { navigateTo } from '@/core/navigation/navigationService';
import type { FromNotification } from '@/core/navigation/params/dashboard';
import { fetchUserPendingActivities } from '@/core/requests/CoreApi';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { leadsToReferral } from '@/core/treatment/rights';

import { surveyToOffer } from './closingSurvey';
import type { SurveyDetails } from './closingSurvey';

/** The survey sheet of a completed journey. Each survey is offered once a visit. */
export const useClosingSurvey = (isCompleted: boolean, notification: FromNotification) => {
  const user = useAppSelector(({ auth }) => auth.user);
  const activities = useAppSelector(({ auth }) => auth.user_activities);
  useLoad(fetchUserPendingActivities, user.id ? [user.id] : null);

  const [offered, setOffered] = useState<readonly SurveyDetails[]>([]);
  const [showSurvey, setShowSurvey] = useState(false);
  const due = isCompleted ? surveyToOffer(activities, notification) : undefined;
  if (due && !showSurvey && !offered.some(({ id }) => id === due.id)) {
    setOffered([...offered, due]);
    setShowSurvey(true);
  }

  const surveyDetails = offered.at(-1);
  return {
    showSurvey,
    setShowSurvey,
    surveyDetails,
    leadOn: (isGood) => {
      if (leadsToReferral(surveyDetails?.type, isGood, user)) navigateTo('ReferAFriend');
    },
  } satisfies SurveyProps;
};
