import { useRef, useState } from 'react';

import { Survey } from '@/components/survey/Survey';
import { useScreenTime } from '@/core/analytics/useScreenTime';
import type { Activity } from '@/core/records/Activity';
import { isBody } from '@/core/requests/answers';
import { updateClinicVisit } from '@/core/requests/leadRequests';
import { Storage } from '@/core/storage/Storage';
import { DISPLAY_ALERT } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

import { withOpportunity } from './withOpportunity';

const endFeedback = () => Storage._clearDataItem('showClinicFeedbackSurvey');

const recordFeedback = async () => {
  const answer = await withOpportunity((id) =>
    updateClinicVisit(id, { feedback_submitted: true }, endFeedback),
  );
  if (isBody(answer)) await endFeedback();
};

type Props = {
  survey: Activity;
  /** The sheet is gone, and the lead in the store knows of its answer. */
  onOver: () => void;
};

/** Asks how the first visit to the clinic was. */
export const ClinicSurvey = ({ survey, onOver }: Props) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.user);
  const [isShown, setIsShown] = useState(true);
  const recording = useRef(Promise.resolve());
  useScreenTime(isShown ? 'ZUZ Clinic CSAT' : undefined);

  return (
    <Survey
      surveyDetails={survey}
      showSurvey={isShown}
      setShowSurvey={setIsShown}
      user={user}
      swipeDirection={null}
      onSurveyComplete={(isSaved) => {
        if (isSaved) recording.current = recordFeedback();
      }}
      onSurveyHide={() => void recording.current.then(onOver)}
      // An expired survey opens no sheet, whose closing could lead on.
      displayAlert={(payload) => {
        dispatch({ type: DISPLAY_ALERT, payload });
        onOver();
      }}
    />
  );
};
