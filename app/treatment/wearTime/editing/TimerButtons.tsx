import { TouchableOpacity, View } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { LargeDecrementIcon } from '@/components/icons/LargeDecrementIcon';
import { PauseIcon } from '@/components/icons/PauseIcon';
import { PlayIcon } from '@/components/icons/PlayIcon';
import { PlusIconBlack } from '@/components/icons/PlusIconBlack';
import { RetakeIcon } from '@/components/icons/RetakeIcon';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import type { EditMode } from './durationRules';

export const TIMER_BUTTONS_HEIGHT = moderateScale(64);

type Props = {
  isPlaying: boolean;
  /** Where it is not known whether the timer runs, takes the place of play and pause. */
  onTryAgain?: () => void;
  isToggleDisabled?: boolean;
  isEditDisabled?: boolean;
  onToggle?: () => void;
  onEdit?: (mode: EditMode) => void;
};

/** Minus, play or pause, and plus. */
export const TimerButtons = ({
  isPlaying,
  onTryAgain,
  isToggleDisabled = false,
  isEditDisabled = false,
  onToggle,
  onEdit,
}: Props) => {
  const RunningIcon = isPlaying ? PauseIcon : PlayIcon;
  const ToggleIcon = onTryAgain ? RetakeIcon : RunningIcon;
  const editButton = (mode: EditMode) => (
    <TouchableOpacity
      {...controlProps(mode === 'plus' ? 'wear_time_plus_button' : 'wear_time_minus_button')}
      activeOpacity={0.6}
      disabled={isEditDisabled}
      onPress={() => onEdit?.(mode)}
    >
      <View style={[styles.edit, isEditDisabled && styles.disabled]}>
        {mode === 'plus' ? <PlusIconBlack /> : <LargeDecrementIcon />}
      </View>
    </TouchableOpacity>
  );

  return (
    <View style={styles.row}>
      {editButton('minus')}
      <TouchableOpacity
        {...(onTryAgain
          ? { role: 'button', 'aria-label': translations.try_again }
          : controlProps(isPlaying ? 'wear_time_pause_button' : 'wear_time_play_button'))}
        activeOpacity={0.6}
        disabled={isToggleDisabled}
        onPress={onTryAgain ?? onToggle}
      >
        <View style={[styles.toggle, isToggleDisabled && styles.disabled]}>
          <ToggleIcon color={Colors.WHITE} width={moderateScale(30)} />
        </View>
      </TouchableOpacity>
      {editButton('plus')}
    </View>
  );
};

const disc = (size: number) =>
  ({
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
  }) as const;

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: '24@ms' },
  edit: {
    ...disc(Math.max(44, moderateScale(44))),
    borderWidth: 1,
    borderColor: Colors.GRAY_92,
    backgroundColor: Colors.WHITE,
  },
  toggle: { ...disc(TIMER_BUTTONS_HEIGHT), backgroundColor: Colors.PERSIAN_GREEN },
  disabled: { opacity: 0.5 },
});
