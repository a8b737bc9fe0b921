import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ImageSourcePropType, ImageStyle, StyleProp, TextStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { pressBack } from '@/core/navigation/back';
import { translations } from '@/localization/translations';
import { ScaledSheet, verticalScale } from '@/platform/screen/scaledSizes';
import { TouchReach } from '../buttons/TouchReach';
import { useStatusBarShift } from './useStatusBarShift';

type Props = {
  title?: string;
  titleLines?: 1 | 2;
  textStyle?: StyleProp<TextStyle>;
  handleButtonClick?: () => void;
  image?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  svgIcon?: ReactNode;
};

const REACH = 8;
const HEIGHT = verticalScale(80);
const ROW = 56;

/** A white title on the page's coloured ground, with one control at its left. */
export const CustomHeader = ({
  title = '',
  titleLines = 1,
  textStyle,
  handleButtonClick,
  image,
  imageStyle,
  svgIcon,
}: Props) => {
  const hasPicture = Boolean(image ?? svgIcon);
  const marginTop = useStatusBarShift(HEIGHT - ROW);
  return (
    <View style={[styles.header, { marginTop }]}>
      <View style={styles.row}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translations.back}
          // Without a picture there is nothing to be told of.
          aria-hidden={!hasPicture}
          focusable={hasPicture}
          hitSlop={REACH}
          onPress={handleButtonClick ?? (hasPicture ? pressBack : undefined)}
          style={styles.slot}
        >
          <TouchReach by={REACH} />
          {image ? (
            <Image
              source={image}
              resizeMode="cover"
              style={[StyleSheet.absoluteFill, imageStyle]}
            />
          ) : null}
          {svgIcon}
        </TouchableOpacity>
        <Text
          accessibilityRole="header"
          numberOfLines={titleLines}
          style={[styles.title, textStyle]}
        >
          {title}
        </Text>
        <View style={styles.slot} />
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  header: { height: HEIGHT, justifyContent: 'flex-end' },
  row: {
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 30,
  },
  slot: { width: '35@vs', height: '35@vs', alignItems: 'center', justifyContent: 'center' },
  title: {
    flexShrink: 1,
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: 20,
    textTransform: 'uppercase',
    color: Colors.WHITE,
  },
});
