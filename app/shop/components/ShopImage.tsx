import { Image, View } from 'react-native';
import type { ImageStyle, StyleProp } from 'react-native';

type Props = { uri?: string; fit?: 'cover' | 'contain'; style: StyleProp<ImageStyle> };

/** A picture beside a text that says the same. Without an address its place stays empty. */
export const ShopImage = ({ uri, fit = 'cover', style }: Props) =>
  uri ? (
    <Image
      aria-hidden
      accessibilityIgnoresInvertColors
      source={{ uri }}
      resizeMode={fit}
      style={style}
    />
  ) : (
    <View style={style} />
  );
