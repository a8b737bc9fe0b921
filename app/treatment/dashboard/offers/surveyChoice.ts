import { SURVEY_TYPES } from '@/core/constants/kinds';
import type { FromNotification } from '@/core/navigation/params/dashboard';
import { surveysIn } from '@/core/records/Activity';
import type { Activity } from '@/core/records/Activity';
import { checkShouldShowSurvey } from '@/core/treatment/surveys';

import type { SurveyDetails } from './front';

export const isSurveyType = (type: string | null | undefined): type is string =>
  SURVEY_TYPES.includes(type ?? '');

/** The survey that a notification names, or else the most important one that is pending and not too old. */
export const handleSurvey = (
  activities: readonly Activity[],
  { notificationType, notificationSurveyId }: FromNotification = {},
): SurveyDetails | undefined => {
  const isNotified = isSurveyType(notificationType);
  if (isNotified && notificationSurveyId)
    return { id: notificationSurveyId, type: notificationType };

  const surveys = surveysIn(activities);
  const priorityOf = ({ priority }: Activity) => Number(priority ?? 0);
  const highest = Math.max(...surveys.map(priorityOf));
  const chosen = surveys.find((survey) =>
    isNotified ? survey.type === notificationType : priorityOf(survey) === highest,
  );
  const isTooOld = chosen?.created_date && !checkShouldShowSurvey(chosen.created_date);
  return chosen && !isTooOld ? { id: chosen.id, type: chosen.type } : undefined;
};
