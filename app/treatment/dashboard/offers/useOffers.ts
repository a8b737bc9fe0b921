import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { logScreenViewedEvent } from '@/core/analytics/screenTracking';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { Activity } from '@/core/records/Activity';
import { isFeatureOn } from '@/core/skyTrail/featureForPerson';
import { Storage } from '@/core/storage/Storage';
import { useAppSelector } from '@/core/store/hooks';
import { TM_MODAL_TYPES } from '@/core/treatment/dashboardConstants';
import { currentTreatment } from '@/core/treatment/keeper';

import { alignerKeyOf } from '@/core/treatment/rules/aligners';
import type { TreatmentState } from '../useTreatment';
import { duePopUps, isRetainerPopUpOutdated, POP_UP_FLAGS } from './popUpRules';
import type { PopUpFlags } from './popUpRules';
import { nextSurface } from './stage';
import { handleSurvey, isSurveyType } from './surveyChoice';
import type { DashboardStage } from './useStage';

/** A pressed button has stored its flags and opened its screen by then. */
const PAUSE_BETWEEN_OFFERS = 300;

const readFlags = async (): Promise<PopUpFlags> =>
  Object.fromEntries(
    await Promise.all(POP_UP_FLAGS.map(async (key) => [key, await Storage._retrieveDataItem(key)])),
  );

type Options = ScreenProps<'TMHome'> & {
  stage: DashboardStage;
  state: TreatmentState;
  /** The dashboard itself is what the patient sees. */
  isInView: boolean;
  /** The guides are checked, and nothing is loading. */
  isReady: boolean;
  photoPromptShown: boolean;
  /** Nothing until they have been asked for on this visit. */
  activities: readonly Activity[] | undefined;
};

/** Offers the pop-ups and the survey that are due, and brings on whatever waits, one after the other. */
export const useOffers = ({ navigation, route, stage, state, isInView, ...options }: Options) => {
  const { photoPromptShown, activities } = options;
  const { dispatch } = stage;
  const { showing, answered, modalType } = stage.state;
  const { evaluation, asksForReview } = state;
  const { notificationType, notificationSurveyId } = route.params ?? {};
  const isHereForSurvey = isSurveyType(notificationType);
  const country = useAppSelector(({ auth }) => auth.user.countryName);
  const isReady = isInView && options.isReady;

  const [areRulesAsked, setAreRulesAsked] = useState(false);
  const isPopUpOpen = showing === 'offer' || showing === 'popUp';
  useEffect(() => {
    if (!isReady || isPopUpOpen) return;
    let isCurrent = true;
    const askRules = async () => {
      const facts = {
        ...evaluation,
        flags: await readFlags(),
        asksForReview,
        isHereForSurvey,
        photoPromptShown,
        hasRetainerPage: isFeatureOn('show_retainer_landing_page', country),
      };
      if (!isCurrent) return;
      if (isRetainerPopUpOutdated(facts))
        void Storage._storeDataItem('show_retainers_last_aligner_popup', 'seen');
      const offer = duePopUps(facts).find((due) => !answered.includes(due));
      dispatch({ type: 'ask', for: { offer } });
      setAreRulesAsked(true);
    };
    const timer = setTimeout(() => void askRules(), PAUSE_BETWEEN_OFFERS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
      dispatch({ type: 'ask', for: { offer: undefined } });
    };
  }, [
    answered,
    asksForReview,
    country,
    dispatch,
    evaluation,
    isHereForSurvey,
    isPopUpOpen,
    isReady,
    photoPromptShown,
  ]);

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

  const next = nextSurface(stage.state);
  const mayComeOn = isReady && next !== undefined && (next !== 'survey' || areRulesAsked);
  useEffect(() => {
    if (mayComeOn) dispatch({ type: 'next' });
  }, [dispatch, mayComeOn, next]);

  useEffect(() => {
    if (isInView) return () => dispatch({ type: 'leave' });
  }, [dispatch, isInView]);

  const aligner = alignerKeyOf(evaluation.treatment);
  useEffect(() => dispatch({ type: 'newAligner' }), [aligner, dispatch]);

  const isAskingForReview =
    showing === 'offer' && modalType === TM_MODAL_TYPES.TakePictureForClinicReview;
  useEffect(() => {
    if (isAskingForReview)
      logScreenViewedEvent(new Date(), 'Treatment Offboarding Photo Initiated', {
        treatment_type: getTreatmentTypeForTracking(currentTreatment()),
      });
  }, [isAskingForReview]);
};
