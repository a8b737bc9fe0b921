import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { COMPLETED } from '@/core/constants/statuses';
import type { GuideStep } from '@/core/navigation/guideSteps';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { useAppSelector } from '@/core/store/hooks';
import { useWearTimer } from '@/treatment/wearTime/timer/useWearTimer';
import { isDue, reviewStatusOf } from '@/core/treatment/rules/facts';
import { getPresentJourneyStage } from '@/core/treatment/rules/journeyStage';

import { usePhotoFlows } from './flows/usePhotoFlows';
import { useReminderFlows } from './flows/useReminderFlows';
import { useSwitchFlows } from './flows/useSwitchFlows';
import { handleIncomingNotifications } from './offers/incomingNotifications';
import { isSurveyType } from './offers/surveyChoice';
import { useGuides } from './offers/useGuides';
import { useOffers } from './offers/useOffers';
import { useFront } from './offers/useFront';
import { useReferral } from './screen/useReferral';
import { useTreatment } from './useTreatment';
import { useStay } from './useStay';

/** Everything that the dashboard knows and can do; its parts only draw. */
export const useDashboard = (screen: ScreenProps<'TMHome'>) => {
  const { navigation, route } = screen;
  const isFocused = useIsFocused();
  const skyTrail = useAppSelector(({ featureFlag }) => featureFlag.skyTrail);
  const allTreatment = useAppSelector(({ auth }) => auth.allTreatment);
  const isChatRemoved = useIsChatRemoved();
  const [currentGuide, setCurrentGuide] = useState<GuideStep>('EMPTY');

  const state = useTreatment(navigation);
  const { treatment, isLoading } = state;
  const front = useFront();
  const activities = useStay(screen, state, front.isOpen('survey'));
  const referral = useReferral(state.now);
  const photos = usePhotoFlows(navigation, state, front);
  const switching = useSwitchFlows(navigation, state, front, photos);
  const reminders = useReminderFlows(state, front, photos);
  const timer = useWearTimer(treatment, { isEnabled: !skyTrail, reloadsOnReturn: !photos.camera });

  const guides = useGuides(front, {
    isCampaignRunning: referral.isCampaignRunning,
    isTreatmentOver:
      !isLoading && reviewStatusOf(treatment) === COMPLETED && isDue(state.progressType),
  });
  useOffers({
    ...screen,
    front,
    state,
    activities,
    isInView: isFocused && !photos.camera && !skyTrail,
    isReady: guides.areChecked && !isLoading && treatment.id !== undefined,
    isPhotoInQuestion: photos.isPhotoInQuestion,
    photoPromptShown: photos.photoPromptShown,
  });

  const handleOnPressYourJourney = () => {
    const daysLeft = Math.max(state.totalDaysToWear - state.daysWore, 0);
    const refinementList = Math.max((allTreatment?.length ?? 0) - 1, 0);
    logEvent(events.journey_clicked.id);
    // With the website's treatment pages on, the dashboard is an empty page: Back is not to uncover it.
    navigation[skyTrail ? 'replace' : 'navigate']('YourJourney', {
      ...getPresentJourneyStage({ ...state.evaluation, refinementList, skyTrail }),
      customText: {
        Yourjourney_on_last_aligner_set: daysLeft,
        Yourjourney_on_last_refinements_aligner_set: daysLeft,
        Yourjourney_review_outcome: daysLeft,
      },
    });
  };

  // What the patient has come for is judged on the treatment as it is now, so after its load.
  const { notificationType, comingFrom, goTo } = route.params ?? {};
  const notified = isSurveyType(notificationType) ? undefined : notificationType;
  const hasSentPhotos = comingFrom === 'TMCamera';
  const followArrival = useEffectEvent(() => {
    if (notified) {
      navigation.setParams({ notificationType: undefined });
      void handleIncomingNotifications(notified, { ...state, ...front, ...photos });
    }
    if (hasSentPhotos) {
      navigation.setParams({ comingFrom: undefined });
      reminders.setIsPhotoResubmission(false);
      switching.handleSubmitPhotos();
    }
    if (goTo) {
      navigation.setParams({ goTo: undefined });
      handleOnPressYourJourney();
    }
  });
  useEffect(() => {
    if (!isLoading) followArrival();
  }, [goTo, hasSentPhotos, isLoading, notified]);

  return {
    ...screen,
    state,
    front,
    photos,
    switching,
    reminders,
    timer,
    referral,
    skyTrail,
    isChatRemoved,
    treatmentStartDate: allTreatment?.[0]?.start_date,
    showGuide: front.isOpen('guide'),
    showReferralCampaignGuide: front.isOpen('campaignGuide'),
    currentGuide: front.isOpen('guide') ? currentGuide : 'EMPTY',
    setCurrentGuide,
    replayGuides: guides.replay,
    handleOnPressYourJourney,
  };
};

export type Dashboard = ReturnType<typeof useDashboard>;
