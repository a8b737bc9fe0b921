import { useId } from 'react';
import { Platform, Pressable, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { colorLabelOf, getColorLabel } from '@/core/shop/shopMappers';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { controlProps } from '../buttons/accessibilityProps';
import { currentProps } from '../buttons/currentProps';
import { describedProps } from '../buttons/describedProps';

type Look = {
  innerContainerStyle?: StyleProp<ViewStyle>;
  /** Sizes the ring; the circle inside follows. */
  outerContainerStyle?: StyleProp<ViewStyle>;
};

type Props = Look & {
  /** Colour codes; of a two-tone product two of them joined by "_". */
  colors: readonly string[];
  colorsNotAvailable?: readonly string[];
  selectedColor?: string;
  onChange?: (color: string) => void;
  /** The circles only show, and stand close together. */
  disabled?: boolean;
  accessibilityKey?: string;
};

type CircleProps = Look & { color: string; isSoldOut: boolean; isSelected: boolean };

const Circle = ({ color, isSoldOut, isSelected, ...look }: CircleProps) => {
  const edge = color.includes(Colors.WHITE) ? Colors.HAWKES_GRAY : Colors.WHITE;
  return (
    <View
      style={[styles.ring, trueColors, look.outerContainerStyle, isSelected && styles.selected]}
    >
      <View style={[styles.circle, { borderColor: edge }, look.innerContainerStyle]}>
        {color.split('_').map((tone, index) => (
          <View key={index} style={[styles.tone, { backgroundColor: tone }]} />
        ))}
        {isSoldOut &&
          ['45deg', '-45deg'].map((rotate) => (
            <View
              key={rotate}
              style={[styles.stroke, { backgroundColor: edge, transform: [{ rotate }] }]}
            />
          ))}
      </View>
    </View>
  );
};

export const ColorPicker = ({
  colors,
  colorsNotAvailable = [],
  selectedColor = '',
  onChange,
  disabled = false,
  accessibilityKey = '',
  ...look
}: Props) => {
  const id = useId();
  return (
    <View style={[styles.row, disabled && styles.close]}>
      {colors.map((color, index) => {
        const isSoldOut = colorsNotAvailable.includes(color);
        const isSelected = color === selectedColor && !isSoldOut;
        const name = getColorLabel(colorLabelOf(color));
        const spoken = isSoldOut ? `${name}, ${translations.sold_out}` : name;
        const identity = {
          ...controlProps('product_color_picker', `${accessibilityKey}_${color}`),
          ...describedProps(`${id}${index}`, spoken),
        };
        const content = (
          <>
            <Circle {...{ color, isSoldOut, isSelected }} {...look} />
            <Text id={`${id}${index}`} style={styles.spoken}>
              {spoken}
            </Text>
          </>
        );
        // A disabled button would swallow the press on the card that it stands in.
        return disabled ? (
          <View
            key={color}
            {...identity}
            accessibilityRole="image"
            // A browser makes the card's name of what it holds.
            {...(Platform.OS === 'web' && {
              accessibilityLabel: spoken,
              'aria-describedby': undefined,
            })}
          >
            {content}
          </View>
        ) : (
          <Pressable
            key={color}
            {...identity}
            {...currentProps(isSelected)}
            disabled={isSoldOut}
            onPress={() => onChange?.(color)}
            style={({ pressed }) => [styles.touchArea, pressed && styles.pressed]}
          >
            {content}
          </Pressable>
        );
      })}
    </View>
  );
};

// A browser that darkens all pages would draw white as black, too.
const trueColors: object = Platform.OS === 'web' ? { colorScheme: 'only light' } : {};

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  // What stands above lines up with the first circle, not with its ring, which never shows here.
  close: { gap: '2@ms', marginLeft: -2 },
  touchArea: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  ring: {
    width: '18@ms',
    height: '18@ms',
    borderWidth: 2,
    borderColor: Colors.TRANSPARENT,
    borderRadius: 999,
  },
  selected: { borderColor: Colors.LIGHT_BLUE },
  circle: {
    flex: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 999,
  },
  tone: { flex: 1 },
  stroke: {
    position: 'absolute',
    top: '5%',
    left: '50%',
    width: 1.5,
    height: '90%',
    marginLeft: -0.75,
  },
  spoken: { display: 'none' },
});
