import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { logScreenViewedEvent } from '@/core/analytics/screenTracking';
import { isFeatureOn } from '@/core/featureFlags/featureForPerson';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { Activity } from '@/core/records/Activity';
import { Storage } from '@/core/storage/Storage';
import { useAppSelector } from '@/core/store/hooks';
import { currentTreatment } from '@/core/treatment/keeper';
import { flagsOf, offers, TM_MODAL_TYPES } from '@/core/treatment/offers';
import { alignerKeyOf } from '@/core/treatment/rules/aligners';
import { useIsCovered } from '@/platform/modals/useIsCovered';

import type { TreatmentState } from '../useTreatment';
import { duePopUps, isRetainerPopUpOutdated } from './popUpRules';
import type { PopUpFlags } from './popUpRules';
import { handleSurvey, isSurveyType } from './surveyChoice';
import { useIsPageOver } from './useIsPageOver';
import type { DashboardFront } from './useFront';

const readFlags = async (): Promise<PopUpFlags> =>
  Object.fromEntries(
    await Promise.all(
      flagsOf(offers).map(async (key) => [key, await Storage._retrieveDataItem(key)]),
    ),
  );

/** What the phone remembers of earlier pop-ups: read anew each time that the dashboard comes to rest. */
const usePopUpFlags = (isAtRest: boolean) => {
  const [flags, setFlags] = useState<PopUpFlags>();
  useEffect(() => {
    if (!isAtRest) return;
    let isCurrent = true;
    void readFlags().then((read) => {
      if (isCurrent) setFlags(read);
    });
    return () => {
      isCurrent = false;
      setFlags(undefined);
    };
  }, [isAtRest]);
  return isAtRest ? flags : undefined;
};

type Options = ScreenProps<'TMHome'> & {
  front: DashboardFront;
  state: TreatmentState;
  /** The dashboard itself is what the patient sees. */
  isInView: boolean;
  /** The guides are checked, and nothing is loading. */
  isReady: boolean;
  /** The patient may be about to be asked for a switch photo, which goes before every offer. */
  isPhotoInQuestion: boolean;
  photoPromptShown: boolean;
  /** Nothing until they have been asked for on this visit. */
  activities: readonly Activity[] | undefined;
};

/** Tells what lies over the dashboard, and which pop-ups and survey are due. */
export const useOffers = ({ navigation, route, front, state, isInView, ...options }: Options) => {
  const { isPhotoInQuestion, photoPromptShown, activities } = options;
  const { dispatch } = front;
  const { showing, modalType } = front.state;
  const { evaluation, asksForReview } = state;
  const { notificationType, notificationSurveyId } = route.params ?? {};
  const isHereForSurvey = isSurveyType(notificationType);
  const country = useAppSelector(({ auth }) => auth.user.countryName);
  const isUnderPage = useIsPageOver();
  const isCovered = useIsCovered() || isUnderPage;
  const isFree = isInView && options.isReady && !isCovered;

  const flags = usePopUpFlags(isFree && !showing && !front.isAnswering && !isPhotoInQuestion);
  const facts = useMemo(
    () =>
      flags && {
        ...evaluation,
        flags,
        asksForReview,
        isHereForSurvey,
        photoPromptShown,
        hasRetainerPage: isFeatureOn('show_retainer_landing_page', country),
      },
    [asksForReview, country, evaluation, flags, isHereForSurvey, photoPromptShown],
  );
  const isOutdated = facts !== undefined && isRetainerPopUpOutdated(facts);
  useEffect(() => {
    if (isOutdated) void Storage._storeDataItem('show_retainers_last_aligner_popup', 'seen');
  }, [isOutdated]);

  const aligner = alignerKeyOf(evaluation.treatment);
  useEffect(() => {
    const due = facts && duePopUps(facts);
    dispatch({ type: 'see', view: { isInView, isUnderPage, isFree, due, aligner } });
  }, [aligner, dispatch, facts, isFree, isInView, isUnderPage]);

  // Each list is looked at once: it still holds the survey that the patient has just put away.
  const lookedAt = useRef<readonly Activity[]>(undefined);
  const offerSurvey = useEffectEvent((pending: readonly Activity[]) => {
    if (lookedAt.current === pending && !isHereForSurvey) return;
    lookedAt.current = pending;
    const survey = handleSurvey(pending, route.params);
    dispatch({ type: 'ask', for: { survey } });
    if (!survey && isHereForSurvey) navigation.setParams({ notificationType: undefined });
  });
  useEffect(() => {
    if (activities && isInView) offerSurvey(activities);
  }, [activities, isInView, notificationType, notificationSurveyId]);

  const isAskingForReview =
    showing === 'offer' && modalType === TM_MODAL_TYPES.TakePictureForClinicReview;
  useEffect(() => {
    if (isAskingForReview)
      logScreenViewedEvent(new Date(), 'Treatment Offboarding Photo Initiated', {
        treatment_type: getTreatmentTypeForTracking(currentTreatment()),
      });
  }, [isAskingForReview]);
};
