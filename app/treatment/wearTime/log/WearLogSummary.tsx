import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScrollViewInstance, ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomBlurView } from '@/components/layout/CustomBlurView';
import { Page } from '@/components/layout/Page';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { AppConfig } from '@/core/config/AppConfig';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAskAgain } from '@/core/requests/failedLoads';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { useAppSelector } from '@/core/store/hooks';

import { LogCalendar } from './calendar/LogCalendar';
import { yesterday } from './data/days';
import { useWearLog } from './data/useWearLog';
import { DaySummary } from './DaySummary';
import { SampleCalendar, useWearLogGuide, WearLogGuide } from './WearLogGuide';
import { WeekLogSummary } from './week/WeekLogSummary';

/** The past days of the treatment: a week row over one day's summary, or the calendar. */
export const WearLogSummary = ({ route }: ScreenProps<'WearLogSummary'>) => {
  const { treatmentStartDate } = route.params;
  const timer = useAppSelector(({ auth }) => auth.wear_time);
  const noOfAligner = useAppSelector(({ auth }) => auth.treatment?.clubbed_set_aligner_count ?? 0);
  const [date, setDate] = useState(yesterday);
  const [showCalender, setShowCalender] = useState(false);
  const [guideScreen, setGuideScreen] = useWearLogGuide();
  const isGuide = guideScreen !== undefined;

  const { days, ...log } = useWearLog(treatmentStartDate, timer);
  // A day may have been corrected on another device: by its old figure it would be corrected twice.
  useReloadOnReturn(log.reload);
  const isLoading = log.isLoading && !isGuide;
  const hasFailed = !log.isLoading && !isGuide && !days.isPageLoaded(date);

  const tryAgain = useAskAgain(hasFailed, () => log.loadWeek(date));

  const choose = (day: string) => {
    setDate(day);
    if (!days.isPageLoaded(day)) void log.loadWeek(day);
  };

  const scroll = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    if (guideScreen === 1) scroll.current?.scrollTo({ y: 0 });
    if (guideScreen === 2) scroll.current?.scrollToEnd();
  }, [guideScreen]);

  const weekView = useRef<ViewInstance>(null);
  const [weekHeight, setWeekHeight] = useState(0);
  const isWeekOverContent = AppConfig.IS_ANDROID && !isGuide;
  const footRoom = 24 + useSafeAreaInsets().bottom;

  const week = (
    <View
      ref={weekView}
      collapsable={false}
      onLayout={({ nativeEvent }) => setWeekHeight(nativeEvent.layout.height)}
    >
      <WeekLogSummary
        date={date}
        week={days.getWeekSummary(date)}
        treatmentStartDate={treatmentStartDate}
        noOfAligner={noOfAligner}
        setDate={choose}
        onPressCalender={() => {
          logEvent(events.past_wear_calendar_clicked.id);
          setShowCalender(true);
        }}
        isGuide={isGuide}
        isLoading={isLoading}
      />
    </View>
  );

  const summary = (
    <>
      {isWeekOverContent ? (
        <CustomBlurView blurAmount={16} customStyle={styles.overContent}>
          {week}
        </CustomBlurView>
      ) : (
        week
      )}
      <ScrollView
        ref={scroll}
        showsVerticalScrollIndicator={false}
        onContentSizeChange={() => {
          if (guideScreen === 2) scroll.current?.scrollToEnd({ animated: false });
        }}
        contentContainerStyle={[
          styles.content,
          { paddingTop: isWeekOverContent ? weekHeight : 0, paddingBottom: footRoom },
        ]}
      >
        <DaySummary
          key={date}
          day={days.day(date)}
          noOfAligner={noOfAligner}
          average={days.getPast7daysAverage(date)}
          isLoading={isLoading}
          isCardExplained={guideScreen === 2}
          onTryAgain={hasFailed ? () => void tryAgain() : undefined}
          onCorrect={(treatmentId, seconds) => log.correct(treatmentId, date, seconds)}
        />
      </ScrollView>
    </>
  );

  return (
    <Page
      scrolls={false}
      isLoading={isLoading && !showCalender}
      onBack={showCalender ? () => setShowCalender(false) : undefined}
    >
      {guideScreen === 3 ? (
        <SampleCalendar ref={weekView} />
      ) : showCalender ? (
        <LogCalendar
          date={date}
          treatmentStartDate={treatmentStartDate}
          marks={days.marks()}
          loadMonths={log.loadMonths}
          onChoose={(day) => {
            logEvent(events.past_wear_date_clicked.id);
            choose(day);
            setShowCalender(false);
          }}
        />
      ) : (
        summary
      )}
      {isGuide && (
        <WearLogGuide screen={guideScreen} setScreen={setGuideScreen} explained={weekView} />
      )}
    </Page>
  );
};

const styles = StyleSheet.create({
  overContent: { top: 0, bottom: 'auto' },
  content: { flexGrow: 1 },
});
