import { useEffect, useState } from 'react';

import { useLoad } from '@/core/requests/useLoad';
import { fetchProductReviews, fetchRatingsCount } from '@/core/shop/shopRequests';
import { SHOP_PRODUCT_REVIEW_CLEAR } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { noReviews } from '@/core/store/slices/shop';

export const ROWS_PER_PAGE = 6;

/** A page's reviews, six at a time. They are kept until the page closes, and asked for only once. */
export const useReviews = (pageId: string) => {
  const dispatch = useAppDispatch();
  const [{ pageNo, selectedRating }, setWanted] = useState({ pageNo: 1, selectedRating: 0 });

  const held = useAppSelector(({ shop }) => shop.productReviews);
  const ratingCount = useAppSelector(({ shop }) => shop.ratingCount);
  const ofPage = held.list?.pageId === pageId ? held : noReviews;
  const ofList = ofPage.list?.rating === selectedRating ? ofPage : noReviews;
  const comments = ofList.comments[pageNo];
  const load = useLoad(
    fetchProductReviews,
    comments ? null : [pageId, { pageNo, selectedRating, rowsPerPage: ROWS_PER_PAGE }],
  );

  const counts = useLoad(fetchRatingsCount, [pageId]);

  useEffect(
    () => () => {
      dispatch({ type: SHOP_PRODUCT_REVIEW_CLEAR });
    },
    [dispatch, pageId],
  );

  return {
    averageRating: ofPage.averageRating,
    /** This and the next are unknown until the reviews have loaded. */
    totalRatings: ofPage.list && ofPage.totalRatings,
    saveWithBundleRating: ofPage.list && ofPage.saveWithBundleRating,
    /** How many have so many stars. */
    ratingCount: counts.status === 'loaded' ? ratingCount : {},
    totalReviewComments: ofList.totalReviewComments,
    lastPage: ofList.lastPage,
    comments,
    pageNo,
    selectedRating,
    hasFailed: load.status === 'failed',
    reload: load.reload,
    /** Another try for the numbers of reviews that the filter shows, where they are missing. */
    completeCounts: () => {
      if (counts.status === 'failed') void counts.reload();
    },
    turnTo: (page: number) => setWanted({ pageNo: page, selectedRating }),
    /** With 0, all of them. */
    filterBy: (rating: number) => setWanted({ pageNo: 1, selectedRating: rating }),
  };
};

export type PageReviews = ReturnType<typeof useReviews>;
