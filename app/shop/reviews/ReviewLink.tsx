import { Pressable, StyleSheet, Text } from 'react-native';

import { typography } from '@/components/text/typography';
import { formatString, translations } from '@/localization/translations';

import { ReviewRating } from '../components/ReviewRating';
import type { PageReviews } from './useReviews';

type Props = { reviews: PageReviews; onPress: () => void };

/** The stars under a product's name, which lead down to its reviews. */
export const ReviewLink = ({ reviews, onPress }: Props) => {
  const { averageRating, totalRatings } = reviews;
  const text = translations[totalRatings > 1 ? 'app_reviews_x_reviews' : 'app_reviews_x_review'];
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <ReviewRating rating={averageRating} size={16} />
      <Text style={[typography.small, typography.underlined]}>
        {formatString(text, totalRatings)}
      </Text>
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
