import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { moderateVerticalScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { outOfReach } from '../layout/outOfReach';
import { useAppWindow } from '../layout/useAppWindow';
import { useScreenReader } from '../layout/useScreenReader';
import { typography } from '../text/typography';
import type { SwipeButtonProps } from './swipeButtonProps';
import { SwipeThumb } from './SwipeThumb';
import { STRIP_BORDER, STRIP_MARGIN, thumbSizeOf } from './swipeRules';

/** A rail whose thumb is dragged to its end to confirm. */
export const SwipeButton = (props: SwipeButtonProps) => {
  const { width } = useAppWindow();
  // It keeps its first width: where a phone is folded or turned, it is a new one.
  return <Rail key={width} {...props} />;
};

const Rail = ({
  title,
  titleStyles,
  isLoading = false,
  disabled = false,
  height = 50,
  width = '',
  containerStyles,
  railBackgroundColor = Colors.LIGHT_BLUE,
  railBorderColor = Colors.LIGHT_BLUE,
  railBorderWidth = moderateVerticalScale(2),
  disabledRailBackgroundColor = Colors.GRAY_92,
  disabledRailBorderColor = Colors.GRAY_92,
  ...thumb
}: SwipeButtonProps) => {
  const isScreenReaderOn = useScreenReader();
  const [railWidth, setRailWidth] = useState(0);
  const size = thumbSizeOf(height);

  return (
    <View
      onLayout={({ nativeEvent }) => setRailWidth((known) => known || nativeEvent.layout.width)}
      style={[
        styles.rail,
        { minHeight: size + 2 * (STRIP_MARGIN + STRIP_BORDER + railBorderWidth) },
        containerStyles,
        {
          borderWidth: railBorderWidth,
          borderColor: (disabled ? disabledRailBorderColor : railBorderColor) || Colors.TRANSPARENT,
          backgroundColor:
            (disabled ? disabledRailBackgroundColor : railBackgroundColor) || Colors.TRANSPARENT,
        },
        Boolean(Number.parseFloat(String(width))) && { width: sizeOf(width) },
      ]}
    >
      <View
        {...outOfReach(isScreenReaderOn || isLoading)}
        style={[styles.titleFrame, { paddingHorizontal: size + 8 }, isLoading && styles.hidden]}
      >
        <Text style={[styles.title, titleStyles]}>{title}</Text>
      </View>
      {railWidth > 0 && (
        <View pointerEvents="box-none" style={styles.way}>
          <SwipeThumb
            {...thumb}
            title={title}
            size={size}
            railWidth={railWidth}
            innerWidth={railWidth - 2 * railBorderWidth}
            disabled={disabled}
            isLoading={isLoading}
            isScreenReaderOn={isScreenReaderOn}
          />
        </View>
      )}
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, styles.titleFrame]}>
          <ActivityIndicator aria-label={translations.loading} color={Colors.WHITE} />
        </View>
      )}
    </View>
  );
};

const isPercent = (text: string): text is `${number}%` => /^[\d.]+%$/.test(text);

const sizeOf = (width: number | string) => {
  if (typeof width === 'number') return width;
  return isPercent(width) ? width : Number.parseFloat(width);
};

const styles = ScaledSheet.create({
  rail: { justifyContent: 'center', overflow: 'hidden', borderRadius: 50 },
  // A long label makes the rail higher, and the thumb's strip with it.
  titleFrame: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    pointerEvents: 'none',
  },
  hidden: { opacity: 0 },
  way: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  title: {
    ...typography.body,
    textAlign: 'center',
    userSelect: 'none',
    color: Colors.WHITE,
  },
});
