/*
 * Draws one piece of text in a tinted, rounded box and lays a picture over the left side of it.
 * The picture comes after the box in the tree and is positioned absolutely, so it paints on top
 * and takes no room in the layout. Each override stands last in its style array, so a caller's
 * value wins over the built-in one.
 */
import { Image, Text, View } from 'react-native';
import type {
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  text: string;
  imageUrl: ImageSourcePropType;
  outerContainerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ImageStyle>;
};

/** A text box with a picture that leans over its upper left corner. */
export const ReferralBanner = ({ text, imageUrl, ...overrides }: Props) => (
  <View style={[styles.outer, overrides.outerContainerStyle]}>
    <View style={[styles.box, overrides.innerContainerStyle]}>
      <Text style={[typography.small, styles.text, overrides.textStyle]}>{text}</Text>
    </View>
    <Image
      aria-hidden
      source={imageUrl}
      resizeMode="contain"
      style={[styles.picture, overrides.imageStyle]}
    />
  </View>
);

/**
 * The text must start to the right of the picture. With a scale factor of 1 the picture ends at -5
 * + 115 = 110 and the text begins at 16 + 90 + 10 = 116, so a wider picture needs a larger margin
 * too.
 */
const styles = ScaledSheet.create({
  outer: { marginTop: '12@ms' },
  box: {
    minHeight: '84@ms',
    justifyContent: 'center',
    padding: '16@ms',
    borderRadius: 4,
    backgroundColor: Colors.FROSTED_MINT,
  },
  text: { marginLeft: '90@ms', paddingLeft: 10 },
  picture: {
    position: 'absolute',
    // Its lower edge lies on the box's, however many lines the text takes.
    bottom: '-11.5@ms',
    left: '-5@ms',
    width: '115@ms',
    height: '115@ms',
  },
});
