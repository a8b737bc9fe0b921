import { TouchableOpacity, View } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { LargeDecrementIcon } from '@/components/icons/LargeDecrementIcon';
import { PauseIcon } from '@/components/icons/PauseIcon';
import { PlayIcon } from '@/components/icons/PlayIcon';
import { PlusIconBlack } from '@/components/icons/PlusIconBlack';
import { Colors } from '@/core/constants/Colors';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import type { EditMode } from './durationRules';

export const TIMER_BUTTONS_HEIGHT = moderateScale(64);

type Props = {
  isPlaying: boolean;
  isToggleDisabled?: boolean;
  isEditDisabled?: boolean;
  onToggle?: () => void;
  onEdit?: (mode: EditMode) => void;
};

/** Minus, play or pause, and plus. */
export const TimerButtons = ({
  isPlaying,
  isToggleDisabled = false,
  isEditDisabled = false,
  onToggle,
  onEdit,
}: Props) => {
  const ToggleIcon = isPlaying ? PauseIcon : PlayIcon;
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
        {...controlProps(isPlaying ? 'wear_time_pause_button' : 'wear_time_play_button')}
        activeOpacity={0.6}
        disabled={isToggleDisabled}
        onPress={onToggle}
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
