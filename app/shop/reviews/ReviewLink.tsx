import { Pressable, StyleSheet, Text } from 'react-native';

import { typography } from '@/components/text/typography';
import { formatString, translations } from '@/localization/translations';

import { ReviewRating } from '../components/ReviewRating';
import type { PageReviews } from './useReviews';

type Props = { reviews: PageReviews; onPress: () => void };

const countText = (totalRatings?: number) => {
  if (totalRatings === undefined) return translations.app_reviews_reviews;
  const text = translations[totalRatings > 1 ? 'app_reviews_x_reviews' : 'app_reviews_x_review'];
  return formatString(text, totalRatings);
};

/** The stars under a product's name, which lead down to its reviews. */
export const ReviewLink = ({ reviews, onPress }: Props) => {
  const { averageRating, totalRatings } = reviews;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      {totalRatings !== undefined && <ReviewRating rating={averageRating} size={16} />}
      <Text style={[typography.small, typography.underlined]}>{countText(totalRatings)}</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  link: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
  },
  pressed: { opacity: 0.6 },
});
