import type { ReactNode, RefObject } from 'react';
import { Pressable, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { currentProps } from '../buttons/currentProps';
import type { CarouselHandle } from '../layout/Carousel';

type Props = {
  dotsLength: number;
  /** Counted from 0. */
  activeSlide: number;
  /** The carousel that a tap on a dot moves; without it the dots only show. */
  carouselRef?: RefObject<CarouselHandle | null> | null;
  dotElement?: ReactNode;
  inactiveDotElement?: ReactNode;
  customActiveStyle?: StyleProp<ViewStyle>;
  customInactiveStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The row of dots under a carousel. */
export const Paginations = ({
  dotsLength,
  activeSlide,
  carouselRef = null,
  dotElement,
  inactiveDotElement,
  customActiveStyle,
  customInactiveStyle,
  containerStyle,
}: Props) => {
  const dots = Array.from({ length: dotsLength }, (_, index) => {
    const isActive = index === activeSlide;
    const dot = isActive
      ? (dotElement ?? <View style={[styles.dot, styles.active, customActiveStyle]} />)
      : (inactiveDotElement ?? <View style={[styles.dot, styles.inactive, customInactiveStyle]} />);
    return carouselRef ? (
      <Pressable
        key={index}
        accessibilityRole="button"
        accessibilityLabel={`${index + 1} / ${dotsLength}`}
        {...currentProps(isActive)}
        onPress={() => carouselRef.current?.snapToItem(index)}
        style={styles.touchable}
      >
        <View style={!isActive && styles.faded}>{dot}</View>
      </Pressable>
    ) : (
      <View key={index} style={!isActive && styles.faded}>
        {dot}
      </View>
    );
  });

  return (
    <View testID="dots" style={[styles.row, containerStyle]}>
      {dots}
    </View>
  );
};

const styles = ScaledSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
  },
  touchable: { minWidth: 24, alignItems: 'center', paddingVertical: 19, marginVertical: -19 },
  dot: { marginHorizontal: '5@ms' },
  active: {
    width: '6@s',
    height: '6@s',
    borderWidth: 1,
    borderColor: Colors.PAYNES_GREY,
    borderRadius: '3@s',
    backgroundColor: Colors.PAYNES_GREY,
  },
  inactive: {
    width: '4@s',
    height: '4@s',
    borderRadius: '2@s',
    backgroundColor: Colors.NERO_1,
  },
  faded: { opacity: 0.4, transform: [{ scale: 0.6 }] },
});
