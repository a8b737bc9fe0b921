import { useEffect, useState } from 'react';
import type { ReactNode, Ref, RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Bubble } from '@/components/guides/Bubble';
import { openGap } from '@/components/guides/GuideGap';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { dummyDotObj } from '@/core/constants/calendarLook';
import { Colors } from '@/core/constants/Colors';
import { useHiddenTabBar } from '@/core/navigation/useHiddenTabBar';
import { Storage } from '@/core/storage/Storage';
import { translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { COLUMN_WIDTH, ScaledSheet } from '@/platform/screen/scaledSizes';
import { usePlace } from '@/platform/screen/usePlace';

import { WearCard } from '../cards/WearCard';
import { CustomCalenderList } from './calendar/CustomCalenderList';
import { DayHeader } from './calendar/DayHeader';
import { CHOSEN_DAY } from './calendar/LogCalendar';

/** The week row, the wear card, the calendar. */
type GuideScreen = 1 | 2 | 3;

const STEPS = {
  1: ['Dashboard_WeeklyCalendar_weekly_view', 'Dashboard_WeeklyCalendar_navigate_through'],
  2: ['view_your_wear_time_history', 'this_tracks_hours'],
  3: ['Dashboard_WeeklyCalendar_calendar', 'Dashboard_WeeklyCalendar_access_all'],
} as const;

const SAMPLE_WEAR = 50_000;

/** The step that shows; none once the guide has been seen. */
export const useWearLogGuide = () => {
  const [screen, setScreen] = useState<GuideScreen>();
  useEffect(() => {
    void Storage._retrieveDataItem('wear_log_guided').then((isGuided) => {
      if (!isGuided) setScreen(1);
    });
  }, []);
  useHiddenTabBar(screen !== undefined);
  return [screen, setScreen] as const;
};

/** What the log shows behind the third step, in place of the patient's own days. */
export const SampleCalendar = ({ ref }: { ref: Ref<ViewInstance> }) => (
  <View ref={ref} collapsable={false} style={styles.calendar}>
    <DayHeader date="2022-07-14" />
    <CustomCalenderList
      showGuide
      dotedDates={dummyDotObj}
      markedDates={{ '2022-07-14': CHOSEN_DAY }}
      initialDate="2022-07-09"
      maxDate="2022-07-09"
    />
  </View>
);

/** The bubble and a sample card, which takes the place of the day's own. */
const OverWearCard = ({ bubble }: { bubble: ReactNode }) => {
  const { place, layerRef } = usePlace(openGap);
  return (
    <View
      ref={layerRef}
      collapsable={false}
      style={[StyleSheet.absoluteFill, styles.veil, !place && styles.unplaced]}
    >
      {/* On a small phone the card lies lower, so that the bubble's buttons stay in reach. */}
      <ScrollView
        bounces={false}
        contentContainerStyle={[
          styles.column,
          styles.over,
          place && { minHeight: place.top + place.height },
        ]}
      >
        {bubble}
        <WearCard time={SAMPLE_WEAR} />
      </ScrollView>
    </View>
  );
};

type Props = {
  screen: GuideScreen;
  setScreen: (screen: GuideScreen | undefined) => void;
  /** The week row, and then the calendar in its place. */
  explained: RefObject<ViewInstance | null>;
};

/** Three steps over the log, which leave clear what each of them explains. */
export const WearLogGuide = ({ screen, setScreen, explained }: Props) => {
  const skipHandler = () => {
    void Storage._storeDataItem('wear_log_guided', true);
    setScreen(undefined);
  };
  const nextHandler = () => (screen === 3 ? skipHandler() : setScreen(screen === 1 ? 2 : 3));
  const handleGoBack = () => setScreen(screen === 3 ? 2 : 1);

  const [heading, content] = STEPS[screen];
  const isOverCard = screen === 2;
  const { place, layerRef } = usePlace(explained);
  const { bottom } = useSafeAreaInsets();
  const { height } = useAppWindow();
  const bubble = (
    <Bubble
      arrowDirection={isOverCard ? 'down' : 'up'}
      heading={translations[heading]}
      content={translations[content]}
      activeSlide={screen - 1}
      dotsLength={3}
      skipHandler={skipHandler}
      buttonPressHandler={nextHandler}
    />
  );
  return (
    <Modal onRequestClose={handleGoBack}>
      <View
        ref={layerRef}
        collapsable={false}
        style={[StyleSheet.absoluteFill, !place && styles.unplaced]}
      >
        {isOverCard ? (
          <OverWearCard bubble={bubble} />
        ) : (
          <>
            <View style={[styles.veil, { height: place?.top }]} />
            <View style={[styles.gap, { height: place?.height }]} />
            <ScrollView
              bounces={false}
              style={[styles.veil, styles.rest, { maxHeight: height - (place?.top ?? 0) }]}
              contentContainerStyle={[styles.column, { paddingBottom: 8 + bottom }]}
            >
              {bubble}
            </ScrollView>
          </>
        )}
      </View>
    </Modal>
  );
};

const styles = ScaledSheet.create({
  calendar: { flex: 1 },
  unplaced: { opacity: 0 },
  veil: { backgroundColor: Colors.JAGUAR_MEDIUM },
  // It gives way to the bubble, whose buttons have to stay in reach.
  gap: { flexShrink: 1 },
  rest: { flexShrink: 0 },
  column: {
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    gap: 8,
    alignSelf: 'center',
    paddingTop: 8,
    paddingHorizontal: 20,
  },
  over: { justifyContent: 'flex-end' },
});
