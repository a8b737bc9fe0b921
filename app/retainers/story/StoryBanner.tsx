import { Image, StyleSheet, Text, View } from 'react-native';

import { GradientSurface } from '@/components/layout/GradientSurface';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { useAppSelector } from '@/core/store/hooks';
import { formatCurrency } from '@/localization/formatters';
import { formatString, translations } from '@/localization/translations';

import { look } from '../retainerLook';
import type { AlignerStory } from './alignerStory';
import { SectionTitle } from './SectionTitle';
import { getProductPrice } from './storyRules';

type Props = { banner: AlignerStory['banner']; picture?: string };

/** Keeps the white texts readable on any picture. */
const SHADE = ['rgba(21, 35, 72, 0)', 'rgba(21, 35, 72, 0.7)', 'rgba(21, 35, 72, 0.85)'] as const;

export const StoryBanner = ({ banner, picture }: Props) => {
  const price = useAppSelector(({ utility }) => getProductPrice(utility.products ?? []));
  const currency = useAppSelector(({ utility }) => utility.currency);
  // The way back needs its room also without a banner.
  if (!banner) return <View style={styles.none} />;

  return (
    <View style={styles.banner}>
      {picture ? (
        <Image
          aria-hidden
          source={{ uri: picture }}
          resizeMode="cover"
          resizeMethod="resize"
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <GradientSurface colors={SHADE} style={styles.texts}>
        <SectionTitle text={banner.title} style={[look.display, typography.onDark]} />
        <Text style={[typography.body, typography.onDark, typography.centred]}>
          {banner.description}
        </Text>
        {price !== undefined && (
          <Text style={[typography.strong, typography.onDark, typography.centred]}>
            {formatString(translations.price_from, formatCurrency(price, currency))}
          </Text>
        )}
      </GradientSurface>
    </View>
  );
};

const styles = StyleSheet.create({
  none: { height: 94 },
  banner: {
    width: '100%',
    aspectRatio: 375 / 536,
    justifyContent: 'flex-end',
    backgroundColor: Colors.PATTENS_BLUE_2,
  },
  texts: { gap: 8, paddingTop: 88, paddingBottom: 28, paddingHorizontal: 20 },
});
