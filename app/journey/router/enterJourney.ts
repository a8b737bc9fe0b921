import { showToast } from '@/core/messages/showToast';
import { navigateAndReset } from '@/core/navigation/navigationService';
import type { Activity } from '@/core/records/Activity';
import { isBody } from '@/core/requests/answers';
import { loadPendingActivities } from '@/core/requests/CoreApi';
import { fetchLeadDetails } from '@/core/requests/leadRequests';
import { Storage } from '@/core/storage/Storage';
import { OBT_CLEAR, OBT_SOURCE_UPDATE } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import dayjs from '@/localization/dayjs';
import { translations } from '@/localization/translations';

import { navigateToStatusPage } from './journeyNavigation';
import { isSurveyDue, sourcesOf } from './leadRules';
import { openAssessmentPage, openStep } from './openStep';

const FAILURE_STAYS = 4000;

const pendingSurvey = async () => {
  const pending = await loadPendingActivities();
  return isBody(pending)
    ? pending.find(({ type, complete }) => type === 'CLINIC_CSAT_SURVEY' && !complete)
    : undefined;
};

type Entry = {
  source?: string;
  isWanted: () => boolean;
  /** Takes the place of going on: the survey comes first. */
  askSurvey: (survey: Activity) => void;
};

const enterAsGuest = async ({ isWanted }: Entry) => {
  const hasFinished = await Storage._retrieveDataItem('OBT_completed');
  if (!isWanted()) return;
  if (hasFinished) navigateToStatusPage('good_to_see_you_again');
  else await openAssessmentPage();
};

const enterSignedIn = async ({ source, isWanted, askSurvey }: Entry) => {
  const survey = await pendingSurvey();
  const hasShownUp = Boolean(await Storage.retrieveShowClinicFeedbackSurvey());
  if (!isWanted()) return;
  const answer = await fetchLeadDetails();
  if (!isWanted()) return;
  const lead = isBody(answer) ? answer.data : undefined;
  store.dispatch({ type: OBT_SOURCE_UPDATE, data: sourcesOf(source, lead?.opportunity_source) });

  if (isBody(answer)) {
    const { appointmentDate } = store.getState().alignerAcquisition;
    if (survey && isSurveyDue(hasShownUp, appointmentDate, dayjs())) askSurvey(survey);
    else await openStep(source, isWanted);
  } else if (answer?.statusCode === 404) {
    await Storage.clearOBTData();
    store.dispatch({ type: OBT_CLEAR });
    await openAssessmentPage();
  } else {
    showToast({ type: 'error', content: translations.something_went_wrong }, FAILURE_STAYS);
    navigateAndReset('NewHome');
  }
};

/** Finds out where the person stands, and leads there. */
export const enterJourney = (entry: Entry) =>
  store.getState().auth.token ? enterSignedIn(entry) : enterAsGuest(entry);
