import { Platform, Text, TouchableOpacity, View } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { ArrowRight } from '@/components/icons/ArrowRight';
import { PauseIcon } from '@/components/icons/PauseIcon';
import { PlayIcon } from '@/components/icons/PlayIcon';
import { RetakeIcon } from '@/components/icons/RetakeIcon';
import { GradientSurface } from '@/components/layout/GradientSurface';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { wearText } from '../timer/timeFormatters';
import { useWear } from '../timer/useWear';
import type { Wear } from '../timer/useWear';
import type { WearTimer } from '../timer/useWearTimer';

type Props = { timer: WearTimer; onPressTimerWidget: () => void };

const Count = ({ time }: { time: Wear }) => (
  <Text
    role="timer"
    // A browser can't shrink it to fit, and would cut it.
    numberOfLines={Platform.OS === 'web' ? undefined : 1}
    adjustsFontSizeToFit
    style={styles.count}
  >
    {useWear(time, wearText)}
  </Text>
);

/** The home screen's wear timer. */
export const TimerWidget = ({ timer, onPressTimerWidget }: Props) => {
  const { play, isDisabled, isUnknown } = timer;
  const RunningIcon = play ? PauseIcon : PlayIcon;
  const ButtonIcon = isUnknown ? RetakeIcon : RunningIcon;

  const togglePauseButton = () => {
    logEvent(play ? events.pause_clicked.id : events.play_clicked.id, { widget: 'Yes' });
    void timer.togglePlay();
  };

  return (
    <GradientSurface colors={[Colors.DEEP_SEA, Colors.PERSIAN_GREEN]} style={styles.box}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={onPressTimerWidget}
        style={styles.headingRow}
      >
        <Text style={styles.heading}>{translations.my_dorvikclear_journey}</Text>
        <ArrowRight color={Colors.WHITE} width={14} />
      </TouchableOpacity>
      {timer.isLoading ? (
        <CustomSkeleton customStyle={styles.skeleton} />
      ) : (
        <View style={styles.timerRow}>
          <Count time={timer.reading} />
          <TouchableOpacity
            {...(isUnknown
              ? { role: 'button', 'aria-label': translations.try_again }
              : controlProps(play ? 'timer_widget_pause' : 'timer_widget_play'))}
            activeOpacity={0.7}
            disabled={isDisabled}
            onPress={isUnknown ? timer.askAgain : togglePauseButton}
            style={styles.touchArea}
          >
            <View style={[styles.button, isDisabled && styles.disabled]}>
              <ButtonIcon color={Colors.DEEP_SEA} />
            </View>
          </TouchableOpacity>
        </View>
      )}
    </GradientSurface>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const row = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
} as const;

const styles = ScaledSheet.create({
  box: { paddingHorizontal: '16@ms', paddingTop: 4, paddingBottom: '12@ms', borderRadius: '12@ms' },
  headingRow: { ...row, gap: 12, minHeight: 44, paddingVertical: 8 },
  heading: { ...typography.strong, color: Colors.WHITE, flexShrink: 1 },
  timerRow: { ...row, minHeight: '56@ms' },
  skeleton: { height: '56@ms', borderRadius: '8@ms' },
  count: {
    flexShrink: 1,
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '30@ms',
    fontVariant: ['tabular-nums'],
    color: Colors.WHITE,
  },
  touchArea: { ...centred, width: '56@ms', height: '56@ms', marginRight: '-4@ms' },
  button: {
    ...centred,
    width: '48@ms',
    height: '48@ms',
    borderRadius: '24@ms',
    backgroundColor: Colors.WHITE,
  },
  disabled: { opacity: 0.6 },
});
