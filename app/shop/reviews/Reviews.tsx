import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { FilterIcon } from '@/components/icons/FilterIcon';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { ReviewRating } from '../components/ReviewRating';
import { CustomerReviewCard } from './CustomerReviewCard';
import { ReviewFilter } from './ReviewFilter';
import { ReviewsCollapseView } from './ReviewsCollapseView';
import { ReviewsPagination } from './ReviewsPagination';
import { ROWS_PER_PAGE } from './useReviews';
import type { PageReviews } from './useReviews';

/** So many show until more are asked for. */
const FIRST_FEW = 3;

type Props = { reviews: PageReviews; onTurnPage: () => void };

/** The reviews block of a product page. */
export const Reviews = ({ reviews, onTurnPage }: Props) => {
  const { comments, totalRatings, totalReviewComments, selectedRating } = reviews;
  const [showsAll, setShowsAll] = useState(false);
  const [isFiltering, setIsFiltering] = useState(false);

  const openFilter = () => {
    reviews.completeCounts();
    setIsFiltering(true);
  };
  const closeFilter = () => setIsFiltering(false);

  const failure = reviews.hasFailed && (
    <LoadFailure message={translations.something_wrong} onTryAgain={reviews.reload} />
  );
  const list = comments?.slice(0, showsAll ? undefined : FIRST_FEW).map((review) => (
    <View key={review.product_review_id} testID="review" style={styles.review}>
      <CustomerReviewCard review={review} />
    </View>
  ));
  const spinner = (
    <ActivityIndicator
      aria-label={translations.loading}
      color={Colors.LIGHT_BLUE}
      style={styles.spinner}
    />
  );

  return (
    <>
      <ReviewsCollapseView
        isButtonDisabled={!totalRatings}
        title={
          <>
            <Text style={typography.section}>
              {translations.app_reviews_reviews}
              {totalRatings !== undefined && ` (${totalRatings})`}
            </Text>
            {totalRatings !== undefined && (
              <ReviewRating rating={reviews.averageRating} size={16} />
            )}
          </>
        }
        subTitle={
          <Pressable
            role="button"
            onPress={openFilter}
            style={({ pressed }) => [styles.filter, pressed && styles.pressed]}
          >
            {selectedRating > 0 && <ReviewRating rating={selectedRating} size={12} />}
            <FilterIcon />
            <Text style={typography.smallStrong}>{translations.filter}</Text>
          </Pressable>
        }
      >
        {list ?? (failure || spinner)}
        {!showsAll && totalReviewComments > FIRST_FEW && (
          <ActionButton
            kind="outlined"
            text={translations.app_reviews_show_more}
            onPress={() => setShowsAll(true)}
            style={styles.below}
          />
        )}
        {showsAll && totalReviewComments > ROWS_PER_PAGE && (
          <ReviewsPagination
            currentPage={reviews.pageNo}
            lastPage={reviews.lastPage}
            fetchReviews={(page) => {
              reviews.turnTo(page);
              onTurnPage();
            }}
            containerStyle={styles.below}
          />
        )}
      </ReviewsCollapseView>
      {!totalRatings && failure}
      <ReviewFilter
        isVisible={isFiltering}
        ratingCount={reviews.ratingCount}
        selectedRating={selectedRating}
        toggleFilter={closeFilter}
        handleConfirmButtonClick={(rating) => {
          if (rating > 0) reviews.filterBy(rating);
          closeFilter();
        }}
        handleResetButtonClick={() => {
          if (selectedRating > 0) reviews.filterBy(0);
          closeFilter();
        }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  filter: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 6,
  },
  pressed: { opacity: 0.6 },
  review: { paddingVertical: 16, borderBottomWidth: 1, borderColor: Colors.GRAY_92 },
  // Tall enough for the page to stay where it is while the next reviews come.
  spinner: { height: 480, justifyContent: 'flex-start', paddingTop: 48 },
  below: { marginTop: 16 },
});
