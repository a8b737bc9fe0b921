import { useEffect, useEffectEvent, useState } from 'react';
import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { Bubble } from '@/components/guides/Bubble';
import { StepLayer } from '@/components/guides/StepLayer';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import type { GuideStep } from '@/core/navigation/guideSteps';
import { Storage } from '@/core/storage/Storage';
import { translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { Instructions } from '@/treatment/hints/Instructions';
import { WearCard } from '@/treatment/wearTime/cards/WearCard';
import { TimerButtons } from '@/treatment/wearTime/editing/TimerButtons';
import type { Wear } from '@/treatment/wearTime/timer/useWear';

import { SwitchAlignerCard } from '../switchCard/SwitchAlignerCard';
import { plainTour, reviewedTour } from './guideTour';
import type { TourStep } from './guideTour';

const stepNames = ['GUIDE_1', 'GUIDE_2', 'GUIDE_3', 'GUIDE_4', 'GUIDE_5', 'GUIDE_6'] as const;

const Copy = ({ of, wear }: { of: TourStep['copy']; wear: Wear }) => {
  switch (of) {
    case 'timerButtons':
      return <TimerButtons isPlaying />;
    case 'wearCard':
      return <WearCard time={wear} hasWearIcon />;
    case 'statusRow':
      return (
        <Instructions
          instructionType="status-update"
          instruction={translations.LumSmartS2_Guide_keep_your_current_aligners_on}
          instructionStyle={styles.status}
        />
      );
    default:
      return <SwitchAlignerCard theme={of} disabled />;
  }
};

type Props = {
  /** Called with false when the guide is skipped or finished. */
  guideHandler: (isShown: false) => void;
  /** The dashboard leaves a gap where the step's element is. */
  setCurrentGuide: (step: GuideStep) => void;
  /** The dashboard behind the guide. */
  scroll: RefObject<Pick<ScrollViewInstance, 'scrollTo' | 'scrollToEnd'> | null>;
  /** Today's reading, which ticks while the timer runs. */
  currentWearTime: Wear;
  isLumSmartStream2?: boolean;
};

/** The dashboard's tour: each step draws one of its elements again, beside a bubble. */
export const TMHomeGuide = ({
  guideHandler,
  setCurrentGuide,
  scroll,
  currentWearTime,
  isLumSmartStream2 = false,
}: Props) => {
  const [index, setIndex] = useState(0);
  const tour = isLumSmartStream2 ? reviewedTour : plainTour;
  const { copy, heading, text } = tour[index] ?? tour[0];
  const isLast = index >= tour.length - 1;

  const report = useEffectEvent((at: number) => setCurrentGuide(stepNames[at] ?? 'EMPTY'));
  useEffect(() => {
    report(index);
  }, [index]);

  const handleScroll = (to: number) => {
    if (tour[to]?.copy === 'wearCard') scroll.current?.scrollToEnd({ animated: true });
    else scroll.current?.scrollTo({ y: 0, animated: true });
  };

  const skipHandler = async () => {
    logEvent(events.onboarding_tooltip_skipped.id, { tooltip: `tooltip ${index + 1}` });
    await Storage._storeDataItem('tm_home_guided', true);
    guideHandler(false);
  };

  const nextHandler = () => {
    handleScroll(index + 1);
    if (isLast) void skipHandler();
    else setIndex(index + 1);
  };

  const handleGoBack = () => {
    handleScroll(index - 1);
    setIndex(Math.max(0, index - 1));
  };

  const isCopyAbove = copy === 'timerButtons' || copy === 'statusRow';
  return (
    <Modal onRequestClose={handleGoBack}>
      <StepLayer
        isCopyAbove={isCopyAbove}
        copy={<Copy of={copy} wear={currentWearTime} />}
        bubble={
          <Bubble
            arrowDirection={isCopyAbove ? 'up' : 'down'}
            heading={translations[heading]}
            content={translations[text]}
            activeSlide={index}
            dotsLength={tour.length}
            doneText={isLast && isLumSmartStream2}
            skipHandler={() => void skipHandler()}
            buttonPressHandler={nextHandler}
          />
        }
      />
    </Modal>
  );
};

const styles = StyleSheet.create({ status: { color: Colors.JAGUAR } });
