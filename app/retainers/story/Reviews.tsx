import { Text, View } from 'react-native';

import { Google } from '@/components/icons/Google';
import { StarYellow } from '@/components/icons/StarYellow';
import { cardOutline } from '@/components/layout/cardOutline';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import type { AlignerStory } from './alignerStory';
import { SectionTitle } from './SectionTitle';

/** An ornament: always five, whatever the rating. */
const Stars = ({ gap }: { gap: number }) => (
  <View style={[styles.stars, { gap: moderateScale(gap) }]}>
    {[1, 2, 3, 4, 5].map((star) => (
      <StarYellow key={star} width={moderateScale(16)} height={moderateScale(16)} />
    ))}
  </View>
);

export const RatingSummary = ({ reviews, rating }: NonNullable<AlignerStory['reviewSummary']>) => (
  <View style={styles.summary}>
    <Google width={20} />
    <Text style={typography.smallStrong}>{reviews}</Text>
    <View style={styles.rule} />
    <Text style={typography.smallStrong}>{rating}</Text>
    <Stars gap={2} />
  </View>
);

export const Reviews = ({ title, reviews }: NonNullable<AlignerStory['reviewsSection']>) => (
  <View style={styles.section}>
    <SectionTitle text={title} style={!useAppWindow().hasLargeText && styles.title} />
    {reviews?.map(({ title: heading, comment, name }, index) => (
      <View key={index} style={styles.card}>
        <Stars gap={8} />
        <Text style={typography.strong}>{heading}</Text>
        {comment ? <Text style={typography.note}>“{comment}”</Text> : null}
        {name ? <Text style={typography.smallStrong}>- {name}</Text> : null}
      </View>
    ))}
  </View>
);

const styles = ScaledSheet.create({
  stars: { flexDirection: 'row' },
  summary: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 20,
  },
  rule: { width: 1, height: 16, backgroundColor: Colors.GRAY_80 },
  section: { gap: 16, paddingVertical: 32, paddingHorizontal: 20 },
  title: { alignSelf: 'center', width: '70%' },
  card: { ...cardOutline, gap: 8, padding: 20 },
});
