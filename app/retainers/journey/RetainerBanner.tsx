import { Image, Pressable, Text, View } from 'react-native';
import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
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

/** Of the pictures, whose subject stands in their right third. */
const ASPECT_RATIO = 1050 / 516;
const SIDE_MARGINS = 40;
/** In percent. The subjects are narrower above, where the title stands. */
const FREE_WIDTH = { title: 66, button: 62 };

export const RetainerBanner = ({
  banner,
  productName,
  title,
  buttonText,
  onBannerPress,
  buttonStyle,
  buttonTextStyle,
  textStyle,
}: Props) => {
  const { width, fontScale } = useAppWindow();
  // The picture grows with the text, and its subject makes room to the right.
  const minHeight = ((width - SIDE_MARGINS) / ASPECT_RATIO) * fontScale;
  const beside = (part: keyof typeof FREE_WIDTH) =>
    ({ maxWidth: `${Math.min(100, FREE_WIDTH[part] * fontScale)}%` }) as const;
  return (
    <View style={styles.banner}>
      <View style={styles.picture}>
        <Image aria-hidden source={banner} style={styles.filling} />
      </View>
      <View style={[styles.column, { minHeight }]}>
        <Text style={[typography.caption, look.dark, textStyle]}>{productName}</Text>
        <Text style={[typography.smallStrong, beside('title'), textStyle]}>{title.trim()}</Text>
        <Pressable
          accessibilityRole="button"
          onPress={onBannerPress}
          style={({ pressed }) => [
            styles.button,
            beside('button'),
            buttonStyle,
            pressed && look.pressed,
          ]}
        >
          <Text
            style={[typography.smallStrong, typography.onDark, typography.centred, buttonTextStyle]}
          >
            {buttonText}
          </Text>
        </Pressable>
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  banner: { overflow: 'hidden', borderRadius: 12 },
  picture: { position: 'absolute', top: 0, left: 0, height: '100%', aspectRatio: ASPECT_RATIO },
  filling: { width: '100%', height: '100%' },
  column: {
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 8,
    padding: 16,
  },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Colors.LIGHT_BLUE,
  },
});
