import { Text, TouchableOpacity } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { GradientSurface } from '@/components/layout/GradientSurface';
import type { GradientColors } from '@/components/layout/GradientSurface';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import type { Offer } from '@/core/records/Settings';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  offer: Offer;
  gradient?: GradientColors;
  containerStyle?: StyleProp<ViewStyle>;
  onClickCard?: () => void;
};

export const OfferCard = ({
  offer: { title, text },
  gradient = [Colors.PACIFIC_BLUE, Colors.BLUE_BRIGHT],
  containerStyle,
  onClickCard,
}: Props) => {
  if (!title && !text) return null;
  return (
    // It ends beyond the card, so that the white text stands on the darker colour.
    <GradientSurface
      colors={gradient}
      end={{ x: 0.5, y: 1.4 }}
      style={[styles.card, containerStyle]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={() => onClickCard?.()}
        style={styles.area}
      >
        <Text maxFontSizeMultiplier={1.4} style={styles.title}>
          {title}
          {text ? (
            <Text maxFontSizeMultiplier={1.4} style={styles.text}>
              {title ? ` ${text}` : text}
            </Text>
          ) : null}
        </Text>
      </TouchableOpacity>
    </GradientSurface>
  );
};

const styles = ScaledSheet.create({
  card: { overflow: 'hidden', borderRadius: 12 },
  area: { flexGrow: 1, justifyContent: 'center', padding: 16 },
  title: { ...typography.section, color: Colors.WHITE },
  text: { fontFamily: fonts.PRIMARY_FONT_REGULAR },
});
