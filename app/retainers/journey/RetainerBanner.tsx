import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../retainerLook';

type Props = {
  banner: ImageSourcePropType;
  productName: string;
  title: string;
  buttonText: string;
  onBannerPress: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export const RetainerBanner = ({
  banner,
  productName,
  title,
  buttonText,
  onBannerPress,
  buttonStyle,
  buttonTextStyle,
  textStyle,
}: Props) => (
  <View style={styles.banner}>
    <Image aria-hidden source={banner} resizeMode="cover" style={styles.picture} />
    <View style={styles.column}>
      <Text style={[look.caption, look.dark, textStyle]}>{productName}</Text>
      {/* The texts bring line breaks of their own, which fit no column but one. */}
      <Text style={[look.strong, styles.title, textStyle]}>{title.replaceAll(' \n', ' ')}</Text>
      <Pressable
        accessibilityRole="button"
        onPress={onBannerPress}
        style={({ pressed }) => [styles.button, buttonStyle, pressed && look.pressed]}
      >
        <Text style={[look.label, look.white, look.centred, buttonTextStyle]}>{buttonText}</Text>
      </Pressable>
    </View>
  </View>
);

const styles = ScaledSheet.create({
  banner: { overflow: 'hidden', borderRadius: 12 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  column: {
    minHeight: '172@ms',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 8,
    padding: 16,
  },
  // The picture's subject stands in its right third.
  title: { maxWidth: '62%' },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Colors.LIGHT_BLUE,
  },
});
