/*
 * Draws one pressable tile with an icon and a label, and swaps both for a spinner while
 * `isLoading` is set. Presses pass through a throttle that drops a second one coming within
 * `DOUBLE_TAP` milliseconds, so the caller's handler runs once for a double tap. The content turns
 * from a row into a column when the window reports large text.
 */
import type { ComponentType } from 'react';
import { ActivityIndicator, Pressable, Text } from 'react-native';

import type { IconProps } from '@/components/icons/Icon';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../referralLook';
import { DOUBLE_TAP, useThrottled } from './useThrottled';

type Props = {
  icon: ComponentType<IconProps>;
  text: string;
  onPress: () => void;
  /**
   * Dims the tile as well as blocking it, whereas `isLoading` blocks it without dimming.
   */
  disabled?: boolean;
  isLoading?: boolean;
};

/** One way of sharing, in a row with others. */
export const ShareTile = ({
  icon: Icon,
  text,
  onPress,
  disabled = false,
  isLoading = false,
}: Props) => {
  // With large text the icon goes above the label, which then has the tile's whole width, less the
  // padding.
  const isStacked = useAppWindow().hasLargeText;
  return (
    <Pressable
      role="button"
      aria-label={text}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={useThrottled(onPress, DOUBLE_TAP)}
      style={({ pressed }) => [
        styles.tile,
        isStacked && styles.stacked,
        pressed && look.pressed,
        disabled && look.disabled,
      ]}
    >
      {isLoading ? (
        <ActivityIndicator aria-hidden color={Colors.LIGHT_BLUE} />
      ) : (
        <>
          <Icon width={moderateScale(22)} />
          <Text style={[typography.smallStrong, styles.text]}>{text}</Text>
        </>
      )}
    </Pressable>
  );
};

const styles = ScaledSheet.create({
  tile: {
    flex: 1,
    alignSelf: 'stretch',
    minHeight: '52@ms',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: Colors.GRAY_90,
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
  },
  stacked: { flexDirection: 'column', paddingHorizontal: 4 },
  text: { flexShrink: 1, textAlign: 'center' },
});
