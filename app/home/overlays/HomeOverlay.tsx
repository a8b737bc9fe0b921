import type { ReactNode, RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { lazyPart } from '@/components/layout/lazyPart';
import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { navigateTo } from '@/core/navigation/navigationService';
import { Storage } from '@/core/storage/Storage';

import { ONCE_FLAGS } from './overlayRules';
import type { Overlay } from './overlayRules';

const CampaignGuide = lazyPart(async () => (await import('./CampaignGuide')).CampaignGuide);
const HomeSurvey = lazyPart(async () => (await import('./HomeSurvey')).HomeSurvey);
const SmileJourneyModal = lazyPart(
  async () => (await import('./SmileJourneyModal')).SmileJourneyModal,
);
const CameraFeaturePopup = lazyPart(
  async () => (await import('./CameraFeaturePopup')).CameraFeaturePopup,
);

type Props = {
  overlay: Overlay;
  scroll: RefObject<ScrollViewInstance | null>;
  onClose: () => void;
};

export const HomeOverlay = ({ overlay, scroll, onClose }: Props) => {
  if (overlay.kind === 'survey')
    return <HomeSurvey surveyDetails={overlay.surveyDetails} onSurveyHide={onClose} />;

  const { kind } = overlay;
  const closeForGood = () => {
    onClose();
    void Storage._storeDataItem(ONCE_FLAGS[kind], true);
  };
  const shownOnce: Record<typeof kind, ReactNode> = {
    referralGuide: <CampaignGuide scroll={scroll} onClose={onClose} />,
    smileJourney: (
      <SmileJourneyModal
        isSmileJourneyModalVisible
        setIsSmileJourneyModalVisible={onClose}
        onSmileJourneyModalClose={closeForGood}
        onClickSetUpNow={() => {
          closeForGood();
          navigateToProfileStack('MyProfile');
        }}
      />
    ),
    cameraFeature: (
      <CameraFeaturePopup
        visible
        onClose={closeForGood}
        onGoNow={() => {
          closeForGood();
          navigateTo('Camera');
        }}
      />
    ),
  };
  return shownOnce[kind];
};
