import type { ReactNode } from 'react';
import { Image, Pressable, Text, View } from 'react-native';
import type {
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { TouchReach } from '../buttons/TouchReach';
import { typography } from '../text/typography';

type Props = {
  isChecked: boolean;
  /** The owner turns its own flag over. */
  toggleChecked: () => void;
  disabled?: boolean;
  checkIcon?: ImageSourcePropType;
  checkboxStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  textStyle?: StyleProp<TextStyle>;
} & (
  | { text?: string; accessibilityLabel?: string }
  // Links in such a text keep their own presses, and screen readers need it in plain words.
  | { text: ReactNode; accessibilityLabel: string }
);

const REACH = 14;

export const AcknowledgementText = ({
  isChecked,
  toggleChecked,
  text = '',
  disabled = false,
  checkIcon = global_images.icon_tick_white,
  checkboxStyle,
  containerStyle,
  iconStyle,
  textStyle,
  accessibilityLabel = typeof text === 'string' ? text : undefined,
}: Props) => (
  <View style={[styles.row, containerStyle]}>
    <Pressable
      role="checkbox"
      aria-checked={isChecked}
      aria-disabled={disabled}
      aria-label={accessibilityLabel}
      disabled={disabled}
      onPress={toggleChecked}
      hitSlop={REACH}
      style={[styles.box, isChecked && styles.ticked, disabled && styles.disabled, checkboxStyle]}
    >
      <TouchReach by={REACH} />
      <Image source={checkIcon} resizeMode="contain" style={[styles.tick, iconStyle]} />
    </Pressable>
    {/* The box speaks for both; the text only makes it easier to hit. */}
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={toggleChecked}
      style={styles.textFrame}
    >
      <Text style={[typography.small, textStyle]}>{text}</Text>
    </Pressable>
  </View>
);

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: '10@ms' },
  box: {
    width: '16@s',
    height: '16@s',
    marginTop: '2@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.GREY,
    borderRadius: '4@ms',
    backgroundColor: Colors.WHITE,
  },
  ticked: { borderWidth: 0, backgroundColor: Colors.LIGHT_BLUE },
  disabled: { opacity: 0.5 },
  tick: { width: '10@s', height: '10@s' },
  textFrame: { flex: 1, cursor: 'auto' },
});
