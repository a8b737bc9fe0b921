import { useEffect, useState } from 'react';

import { useLoad } from '@/core/requests/useLoad';
import { fetchProductReviews, fetchRatingsCount } from '@/core/shop/shopRequests';
import { SHOP_PRODUCT_REVIEW_CLEAR } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

export const ROWS_PER_PAGE = 6;

/** A page's reviews, six at a time. They are kept until the page closes, and asked for only once. */
export const useReviews = (pageId: string) => {
  const dispatch = useAppDispatch();
  const reviews = useAppSelector(({ shop }) => shop.productReviews);
  const [{ pageNo, selectedRating }, setWanted] = useState({ pageNo: 1, selectedRating: 0 });

  const isListHeld = reviews.list?.pageId === pageId && reviews.list.rating === selectedRating;
  const comments = isListHeld ? reviews.comments[pageNo] : undefined;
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
    ...reviews,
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
