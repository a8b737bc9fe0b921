import { useState } from 'react';

import { SurveyContainer } from '@/components/survey/SurveyContainer';
import { navigateTo } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/hooks';
import { leadsToReferral } from '@/core/treatment/rights';
import { useTimeout } from '@/platform/device/useTimeout';

import type { SurveyDetails } from './overlayRules';

/** The screen is seen for a moment before the sheet covers it. */
const DELAY = 500;

type Props = { surveyDetails: SurveyDetails; onSurveyHide: () => void };

export const HomeSurvey = ({ surveyDetails, onSurveyHide }: Props) => {
  const user = useAppSelector(({ auth }) => auth.user);
  const [showSurvey, setShowSurvey] = useState(false);
  useTimeout(() => setShowSurvey(true), DELAY, true);

  const leadOn = (isGood: boolean) => {
    if (leadsToReferral(surveyDetails.type, isGood, user)) navigateTo('ReferAFriend');
  };

  return (
    <SurveyContainer
      surveyDetails={surveyDetails}
      showSurvey={showSurvey}
      setShowSurvey={setShowSurvey}
      user={user}
      leadOn={leadOn}
      onSurveyHide={onSurveyHide}
    />
  );
};
