import { useState } from 'react';

import { SurveyContainer } from '@/components/survey/SurveyContainer';
import { navigateTo } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/hooks';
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
    if (isGood && surveyDetails.type === 'NPS_SURVEY' && user.countryId !== 'ID')
      navigateTo('ReferAFriend', { comingFrom: 'TMHome' });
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
