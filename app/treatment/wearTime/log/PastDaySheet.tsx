import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Sheet } from '@/components/dialogs/Sheet';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import {
  boundOf,
  NO_DURATION,
  pauseChangeOf,
  resolveDurationForHour,
} from '../editing/durationRules';
import type { DayBalance, Duration, EditMode } from '../editing/durationRules';
import { DurationWheels } from '../editing/DurationWheels';

const MODES = [
  ['plus', 'add_wear_time'],
  ['minus', 'minus_wear_time'],
] as const;

type Props = {
  isVisible: boolean;
  balance: DayBalance | undefined;
  onClose: () => void;
  /** Gives whether the server took it; where it did not, the choice is kept for another try. */
  onSave: (pausedSeconds: number) => Promise<boolean>;
};

/** Adds wear time to a past day, or takes it away. */
export const PastDaySheet = ({ isVisible, balance, onClose, onSave }: Props) => {
  const [mode, setMode] = useState<EditMode>('plus');
  /** What was picked by one figure of the day says nothing about another. */
  const [picked, setPicked] = useState<{ duration: Duration; paused: number | undefined }>();
  const bound = balance ? boundOf(balance, mode) : 0;
  const paused = balance?.paused;
  const duration =
    picked && picked.paused === paused
      ? picked.duration
      : resolveDurationForHour(NO_DURATION, bound);

  const begin = (wanted: EditMode) => {
    setMode(wanted);
    setPicked(undefined);
  };

  const navigateOnSave = async () => {
    logEvent(mode === 'plus' ? events.add_wear_time.id : events.subtract_wear_time.id);
    onClose();
    if (await onSave(pauseChangeOf(resolveDurationForHour(duration, bound), mode))) begin('plus');
  };

  return (
    <Sheet canSwipe={false} extendForTabBar isVisible={isVisible} onClose={onClose}>
      <Text role="heading" style={styles.title}>
        {translations.Dashboard_WeeklyCalendar_edit_your_wear_time}
      </Text>
      <View role="radiogroup" style={styles.modes}>
        {MODES.map(([each, text]) => (
          <Pressable
            key={each}
            role="radio"
            aria-checked={each === mode}
            onPress={() => each !== mode && begin(each)}
            style={({ pressed }) => [
              styles.mode,
              each === mode && styles.chosen,
              pressed && styles.pressed,
            ]}
          >
            <Text
              maxFontSizeMultiplier={1.3}
              style={[styles.modeText, each === mode && typography.onDark]}
            >
              {translations[text]}
            </Text>
          </Pressable>
        ))}
      </View>
      <DurationWheels
        key={mode}
        bound={bound}
        value={duration}
        onChange={(chosen) => setPicked({ duration: chosen, paused })}
      />
      <ActionButton
        text={translations.save_changes}
        disabled={!isVisible || bound < 60}
        onPress={() => void navigateOnSave()}
        style={styles.save}
      />
    </Sheet>
  );
};

const styles = ScaledSheet.create({
  title: { ...typography.section, textAlign: 'center' },
  modes: {
    flexDirection: 'row',
    padding: 4,
    borderRadius: '12@ms',
    backgroundColor: Colors.WHITE_SMOKE_1,
  },
  mode: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: '9@ms',
  },
  chosen: { backgroundColor: Colors.JAGUAR },
  pressed: { opacity: 0.7 },
  modeText: {
    ...typography.smallStrong,
    textAlign: 'center',
  },
  save: { minHeight: '48@mvs' },
});
