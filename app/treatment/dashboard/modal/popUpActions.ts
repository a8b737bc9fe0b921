import type { Treatment } from '@/core/records/Treatment';
import type { User } from '@/core/records/User';
import { isBody } from '@/core/requests/answers';
import { store } from '@/core/store/store';
import { skipClinicReview } from '@/core/treatment/clinicReviewRequests';
import type { AlignerProgressType, TMBottomSheetType } from '@/core/treatment/dashboardConstants';
import { loadTreatment } from '@/core/treatment/keeper';
import { awaitsReviewPhotos } from '@/core/treatment/rules/facts';
import { externalUrlGenerator, WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { setBlogWebView } from '@/core/website/webViewActions';

import type { TreatmentLoad } from '../useTreatment';

/** What the pop-ups know of the dashboard, and can ask of it. */
export type PopUpDashboard = {
  progressType?: AlignerProgressType;
  totalDaysToWear?: number;
  /** The sheet comes when the pop-up is gone. */
  openSheet?: (type: TMBottomSheetType) => void;
  setIsPhotoResubmission?: (isResubmission: boolean) => void;
  setShouldShowSurvey?: (isWanted: boolean) => void;
  takePhotoForSwitchAligner?: () => unknown;
  switchAlignerAndTakePhoto?: () => unknown;
  takePhotosForLumsmartSwitch?: () => unknown;
  handleRemindMeLaterForPhotoUpload?: () => unknown;
  /** Reloads the treatment, unless it is given one that has just come. */
  callGetTreatments?: (load: TreatmentLoad) => unknown;
};

export type PopUpContext = PopUpDashboard & {
  treatment: Treatment;
  user: User;
  isChatRemoved: boolean;
};

export const alreadySwitchedAligner = ({ openSheet }: PopUpDashboard) => openSheet?.('datePicker');

export const skipReview = async ({ treatment, callGetTreatments }: PopUpContext) => {
  // The server skips also a review that was sent from another device since, and what a dentist has made of it.
  const now = await loadTreatment();
  // The review is due and leads to its photos all the same: there is nothing to tell.
  if (!now) return undefined;
  if (!awaitsReviewPhotos(now)) return callGetTreatments?.({ updatedTreatment: now });
  const answer = await skipClinicReview(treatment.id ?? '');
  if (isBody(answer) && answer.data) callGetTreatments?.({ updatedTreatment: answer.data });
  // They may be choosing a time by now.
  else callGetTreatments?.({ isUnnoticed: true });
};

export const openRetainerPage = async (campaign: string, { email, crmCode }: User) => {
  const page = await externalUrlGenerator(WEBVIEW_TYPES.Retainer);
  const url =
    `${page}&utm_campaign=${campaign}` +
    `&myemail=${encodeURIComponent(email ?? '')}&a_id=${encodeURIComponent(crmCode ?? '')}`;
  await store.dispatch(setBlogWebView({ url, toWebsite: WEBVIEW_TYPES.Retainer, visible: true }));
};
