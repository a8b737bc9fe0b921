import { idIn } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { getCart } from '@/core/requests/CoreApi';
import { apiCall } from '@/core/requests/apiCall';
import type { ExtraPayload } from '@/core/requests/apiCall';
import { silent, unheard, withAlert } from '@/core/requests/onFailure';
import { phasesOf } from '@/core/requests/phasesOf';
import * as types from '@/core/store/ActionTypes';

import type { CartAction, CartProductStatus } from './shopConstants';
import { readOrders } from './shopMappers';
import { fetchShopQueryParams, getCountry } from './shopMarket';

type CartItemChange = {
  quantity: number;
  itemId: Id;
  /** The cart's id. */
  id?: Id;
  action: CartAction;
  /** Left as it is when absent. */
  status?: CartProductStatus;
};

/** Gives the id of the new cart, where the server names it. The cart is reloaded after a refusal too. */
export const createCart = async (
  data: { itemId: Id; quantity: number },
  shouldFetchCart = false,
  extraPayload: ExtraPayload = withAlert,
) => {
  const result = await apiCall(
    {
      API_CALL: { method: 'POST', data },
      TYPES: phasesOf('SHOP_CART_CREATE'),
      url: `/carts?${await fetchShopQueryParams()}`,
      service: 'IMS_V1',
      extraPayload,
    },
    (body) => idIn(body) ?? {},
  );
  if (shouldFetchCart) await getCart();
  return result;
};

/** The cart is reloaded after a refusal too, so that it shows what the server holds. */
export const updateCart = async (
  data: CartItemChange,
  shouldFetchCart = false,
  extraPayload: ExtraPayload = withAlert,
) => {
  const result = await apiCall({
    API_CALL: { method: 'POST', data },
    TYPES: phasesOf('SHOP_CART_UPDATE'),
    url: `/carts/items?${await fetchShopQueryParams()}`,
    service: 'IMS_V1',
    extraPayload,
  });
  if (shouldFetchCart) await getCart();
  return result;
};

/** The page of a catalogue, or the one that a banner leads to. */
export const getProductPageDetails = async (pageCategoryId: string, isBanner = false) => {
  const id = encodeURIComponent(pageCategoryId);
  const path = isBanner ? `/pages/${id}` : `/product-catalogue/${id}/page`;
  return apiCall({
    API_CALL: { method: 'GET' },
    TYPES: phasesOf('SHOP_PRODUCT_CATALOGUE_PAGE_FETCH'),
    url: `${path}?${await fetchShopQueryParams()}`,
    service: 'CMS',
    extraPayload: { ...silent, pageCategoryId },
  });
};

/** One page of a list of reviews, into the store. A failure leaves the pages that are held. */
export const fetchProductReviews = (
  pageId: string,
  {
    pageNo,
    rowsPerPage,
    selectedRating = 0,
  }: { pageNo: number; rowsPerPage: number; selectedRating?: number },
): Promise<unknown> => {
  const rating = selectedRating > 0 ? selectedRating : undefined;
  return apiCall({
    API_CALL: {
      method: 'GET',
      params: {
        pageId,
        per_page: rowsPerPage,
        page: pageNo,
        minRating: rating,
        maxRating: rating,
      },
    },
    TYPES: { successType: types.SHOP_PRODUCT_REVIEW_FETCH_SUCCESS },
    url: '/reviews',
    service: 'IMS_V1',
    extraPayload: { ...unheard, pageId, rating },
  });
};

export const fetchRatingsCount = (pageId: string) =>
  apiCall({
    API_CALL: { method: 'GET' },
    TYPES: {
      successType: types.SHOP_PRODUCT_RATINGS_COUNT_FETCH_SUCCESS,
      failureType: types.SHOP_PRODUCT_RATINGS_COUNT_FETCH_FAIL,
    },
    url: `/reviews/filters?pageId=${encodeURIComponent(pageId)}`,
    service: 'IMS_V1',
    extraPayload: unheard,
  });

/** The person has written these reviews: they are not asked for them again. */
export const notifyReviewSubmission = (reviewIds: readonly Id[]): void => {
  void apiCall({
    API_CALL: { method: 'PUT', data: { reviewIds } },
    url: '/reviews/received',
    service: 'IMS_V1',
    extraPayload: unheard,
  });
};

export const updateReviewsNotificationClickCount = (): void => {
  void apiCall({
    API_CALL: { method: 'PUT' },
    url: '/reviews/notification-opened',
    service: 'IMS_V1',
    extraPayload: unheard,
  });
};

export const fetchUpsellProducts = async () =>
  apiCall({
    API_CALL: { method: 'GET', params: { tags: ['Upsell'] } },
    TYPES: {
      successType: types.SHOP_UPSELL_PRODUCTS_FETCH_SUCCESS,
      failureType: types.SHOP_UPSELL_PRODUCTS_FETCH_FAIL,
    },
    url: `/catalogue-products?${await fetchShopQueryParams()}`,
    service: 'CMS',
    extraPayload: unheard,
  });

export const fetchCatalogueFilterTags = async () =>
  apiCall({
    API_CALL: { method: 'GET' },
    TYPES: {
      successType: types.SHOP_CATALOGUE_FILTER_TAGS_FETCH_SUCCESS,
      failureType: types.SHOP_CATALOGUE_FILTER_TAGS_FETCH_FAIL,
    },
    url: `/product-catalogue/tags?${await fetchShopQueryParams()}`,
    service: 'CMS',
    extraPayload: unheard,
  });

/** The gifts that a cart's value earns. */
export const fetchGWPByCartValueCampaigns = () =>
  apiCall({
    API_CALL: {
      method: 'GET',
      params: {
        isValidCampaign: true,
        campaignType: 'CART_VALUE',
        countrycode: getCountry().countryCode,
      },
    },
    TYPES: {
      successType: types.SHOP_GWP_BY_CART_VALUE_FETCH_SUCCESS,
      failureType: types.SHOP_GWP_BY_CART_VALUE_FETCH_FAIL,
    },
    url: '/gwpcampaigns',
    service: 'IMS_V1',
    extraPayload: unheard,
  });

/** The answers of the questionnaire for those who come to buy refills. */
export const submitOnboardingQuestionnaire = (data: Readonly<Record<string, unknown>>) =>
  apiCall({
    API_CALL: { method: 'PATCH', data },
    TYPES: phasesOf('ONBOARDING_QUESTIONNAIRE_SUBMIT'),
    url: '/users/profile',
    service: 'UMS',
    extraPayload: silent,
  });

export const fetchOrderDetails = (orderId: Id, extraPayload: ExtraPayload = withAlert) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: phasesOf('SHOP_ORDER_DETAILS_FETCH'),
      url: `/orders/${encodeURIComponent(orderId)}`,
      service: 'IMS_V1',
      extraPayload,
    },
    (body) => readOrders([body])[0],
  );
