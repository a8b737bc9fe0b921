import { useState } from 'react';
import { Platform, Pressable, Text, View } from 'react-native';
import type { TextProps } from 'react-native';

import { TouchReach } from '@/components/buttons/TouchReach';
import { CheckmarkSeal } from '@/components/icons/CheckmarkSeal';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ShopReview } from '@/core/shop/pageRecords';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { ReviewRating } from '../components/ReviewRating';
import { ShopImage } from '../components/ShopImage';

const SHORT_LINES = 2;
const REACH = 12;

/** A browser does not tell a text's lines: there they are counted from its height. */
const countLines = (onCount: (lines: number) => void): TextProps => {
  if (Platform.OS !== 'web')
    return { onTextLayout: ({ nativeEvent }) => onCount(nativeEvent.lines.length) };
  const { lineHeight = 1 } = typography.small;
  return {
    onLayout: ({ nativeEvent }) => onCount(Math.round(nativeEvent.layout.height / lineHeight)),
  };
};

const ReviewText = ({ text }: { text?: string }) => {
  const [isLong, setIsLong] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <>
      <Text
        {...countLines((lines) => lines > SHORT_LINES && setIsLong(true))}
        numberOfLines={isLong && !isExpanded ? SHORT_LINES : undefined}
        style={typography.small}
      >
        {text}
      </Text>
      {isLong && (
        <Pressable
          role="button"
          hitSlop={REACH}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.more}
        >
          <TouchReach by={REACH} />
          <Text style={[typography.smallStrong, typography.accent]}>
            {translations[isExpanded ? 'app_reviews_see_less' : 'app_reviews_see_more']}
          </Text>
        </Pressable>
      )}
    </>
  );
};

export const CustomerReviewCard = ({ review }: { review: ShopReview }) => {
  const { reviewer, product, images } = review;
  return (
    <View style={styles.card}>
      {reviewer?.verified_buyer ? (
        <View style={styles.verified}>
          <CheckmarkSeal width={16} color={Colors.LIGHT_BLUE} />
          <Text style={[typography.caption, typography.accent]}>
            {translations.app_reviews_verified_customer}
          </Text>
        </View>
      ) : null}
      <Text style={typography.strong}>
        {reviewer?.first_name} {reviewer?.last_name}
      </Text>
      <ReviewRating rating={review.rating} size={14} />
      {product?.name ? <Text style={typography.smallStrong}>{product.name}</Text> : null}
      <ReviewText text={review.review} />
      {images?.length ? (
        <View style={styles.photos}>
          {images.map(({ id, image = '' }) => (
            <Pressable
              key={id}
              role="button"
              aria-label={translations.photo_of_review}
              onPress={() => navigateTo('ImagePreview', { imageUrl: image })}
              style={({ pressed }) => pressed && styles.pressed}
            >
              <ShopImage uri={image} style={styles.photo} />
            </Pressable>
          ))}
        </View>
      ) : null}
      <Text style={typography.caption}>{review.timeago}</Text>
    </View>
  );
};

const styles = ScaledSheet.create({
  card: { gap: 4 },
  verified: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  more: { minHeight: 24, alignSelf: 'flex-start' },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginVertical: 4 },
  photo: {
    width: '64@ms',
    height: '64@ms',
    borderRadius: 8,
    backgroundColor: Colors.GHOST_WHITE_1,
  },
  pressed: { opacity: 0.7 },
});
