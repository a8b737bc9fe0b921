import { SURVEY_TYPES } from '@/core/constants/kinds';
import type { FromNotification } from '@/core/navigation/params/dashboard';
import { surveysIn } from '@/core/records/Activity';
import type { Activity } from '@/core/records/Activity';
import type { Id } from '@/core/records/Id';
import { checkShouldShowSurvey } from '@/core/treatment/surveys';

export type SurveyDetails = { id: Id; type: string };

/** The survey that a notification names, or else a pending one that is not too old. */
export const surveyToOffer = (
  activities: readonly Activity[] | null,
  { notificationType, notificationSurveyId }: FromNotification,
): SurveyDetails | undefined => {
  if (notificationSurveyId && notificationType)
    return { id: notificationSurveyId, type: notificationType };

  const surveys = surveysIn(activities ?? []);
  const named = surveys.find(({ type }) => type === notificationType);
  // A notification of one survey never opens another.
  const { id, type, created_date } =
    named ?? (SURVEY_TYPES.includes(notificationType ?? '') ? undefined : surveys[0]) ?? {};
  if (!id || !type || (created_date && !checkShouldShowSurvey(created_date))) return undefined;
  return { id, type };
};
