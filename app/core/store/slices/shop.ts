import { currencyList } from '@/core/constants/countries';
import { PAGINATION_LIMIT } from '@/core/constants/limits';
import { idIn } from '@/core/records/Id';
import type { Id } from '@/core/records/Id';
import { amountOr, fieldOf, isRecord, listOf, textOr } from '@/core/records/readRecord';
import { readList } from '@/core/records/recordReader';
import { readProductPage, readShopReview } from '@/core/shop/pageRecords';
import type { ProductPage, ProductReviews } from '@/core/shop/pageRecords';
import {
  readServerCartRow,
  readServerCatalogue,
  readServerTag,
  readShopCoupon,
} from '@/core/shop/records';
import type {
  OrderAddress,
  PaymentInfo,
  ServerTag,
  ShopCartItem,
  ShopCatalogue,
  ShopCatalogueEntry,
  ShopCoupon,
  ShopOrderItem,
  ShopOrders,
  ShopProducts,
  UpsellProduct,
} from '@/core/shop/records';
import {
  formatCoupons,
  mapCartItems,
  mapOrderItems,
  mapProductCatalogue,
  readOrders,
  readUpsellProducts,
  toShopOrder,
} from '@/core/shop/shopMappers';

import {
  GUEST_TURNED_BACK,
  ONBOARDING_QUESTIONNAIRE_SUBMIT_FAIL,
  ONBOARDING_QUESTIONNAIRE_SUBMIT_INIT,
  ONBOARDING_QUESTIONNAIRE_SUBMIT_SUCCESS,
  PAYMENT_TOKEN_CREATE_FAIL,
  PAYMENT_TOKEN_CREATE_INIT,
  PAYMENT_TOKEN_CREATE_SUCCESS,
  PAYMENT_TOKEN_REMOVE,
  SHOP_CART_CREATE_FAIL,
  SHOP_CART_CREATE_INIT,
  SHOP_CART_CREATE_SUCCESS,
  SHOP_CART_FETCH_FAIL,
  SHOP_CART_FETCH_INIT,
  SHOP_CART_FETCH_SUCCESS,
  SHOP_CART_UPDATE_INIT,
  SHOP_CATALOGUE_FILTER_TAGS_FETCH_FAIL,
  SHOP_CATALOGUE_FILTER_TAGS_FETCH_SUCCESS,
  SHOP_GUEST_SESSION_CLEAR,
  SHOP_GUEST_SESSION_UPDATE,
  SHOP_GWP_BY_CART_VALUE_FETCH_FAIL,
  SHOP_GWP_BY_CART_VALUE_FETCH_SUCCESS,
  SHOP_ORDERS_FETCH_SUCCESS_APPEND,
  SHOP_ORDERS_FETCH_SUCCESS_FILTERED,
  SHOP_ORDERS_FETCH_SUCCESS_REPLACE,
  SHOP_ORDER_CREATE_SUCCESS,
  SHOP_ORDER_DETAILS_FETCH_SUCCESS,
  SHOP_ORDER_ID_CLEAR,
  SHOP_PRODUCTS_FETCH_END,
  SHOP_PRODUCTS_FETCH_SUCCESS,
  SHOP_PRODUCT_CATALOGUE_PAGE_FETCH_FAIL,
  SHOP_PRODUCT_CATALOGUE_PAGE_FETCH_INIT,
  SHOP_PRODUCT_CATALOGUE_PAGE_FETCH_SUCCESS,
  SHOP_PRODUCT_RATINGS_COUNT_FETCH_FAIL,
  SHOP_PRODUCT_RATINGS_COUNT_FETCH_SUCCESS,
  SHOP_PRODUCT_REVIEW_CLEAR,
  SHOP_PRODUCT_REVIEW_FETCH_SUCCESS,
  SHOP_UPSELL_PRODUCTS_FETCH_FAIL,
  SHOP_UPSELL_PRODUCTS_FETCH_SUCCESS,
  SIGN_OUT_SUCCESS,
  STORE_RESET,
} from '../ActionTypes';
import type { GuestSession, StoreAction } from '../actions';

export interface ShopCart {
  /** None until something was put into the cart. */
  readonly cartId?: Id;
  /** Rows selected for checkout, gifts too. */
  readonly checkoutCount: number;
  /** Units, without gifts. */
  readonly count: number;
  readonly coupons: readonly ShopCoupon[];
  readonly currency?: string;
  readonly discountAmount: number;
  /** By product id. */
  readonly items: ReadonlyMap<string, ShopCartItem>;
  readonly shippingCharges: number;
  readonly subTotal: number;
  readonly totalAmount: number;
}

interface ShopOrderDetails {
  readonly amount: number;
  readonly coupons: readonly ShopCoupon[];
  readonly currency: string;
  readonly id: Id;
  readonly items: readonly ShopOrderItem[];
  readonly orderAddress?: OrderAddress;
  readonly paymentInfo?: PaymentInfo;
  readonly paymentMethod?: string;
  readonly shippingAmount: number;
  readonly totalAmount: number;
}

export interface ShopState {
  readonly cart: ShopCart;
  readonly catalogueFilterTags: readonly ServerTag[];
  readonly endOfOrders: boolean;
  /** Without the orders that wait for their payment. */
  readonly filteredOrders: ShopOrders;
  /** The lowest cart value that earns a gift; 0 while there is no campaign. */
  readonly giftThreshold: number;
  readonly guestSession: GuestSession;
  /** Until the start's request for the catalogue has ended, whatever came of it. */
  readonly isCatalogueAwaited: boolean;
  readonly isLoading: boolean;
  readonly order: {
    readonly currencyCode: string;
    readonly customerId: Id;
    readonly orderAmount: number;
    readonly orderId?: Id;
  };
  readonly orderDetails: ShopOrderDetails;
  readonly orderOffset: number;
  readonly pageDetails: ProductPage;
  readonly pastOrders: ShopOrders;
  readonly payment: { readonly isLoading: boolean; readonly token?: string };
  readonly productReviews: ProductReviews;
  readonly products: ShopProducts;
  readonly productsCatalogue: ShopCatalogue;
  /** Reviews by their number of stars. */
  readonly ratingCount: Readonly<Record<string, number>>;
  readonly tagMappedCatalogues: Readonly<Record<string, readonly ShopCatalogueEntry[]>>;
  readonly upsellProducts: readonly UpsellProduct[];
}

/** Stands there until a cart has come, and after one could not be had. A cart known to be empty is another. */
export const unknownCart: ShopCart = {
  checkoutCount: 0,
  count: 0,
  coupons: [],
  currency: '',
  discountAmount: 0,
  items: new Map(),
  shippingCharges: 0,
  subTotal: 0,
  totalAmount: 0,
};

/** What belongs to one person, and goes when they sign out. */
const personal = {
  cart: unknownCart,
  endOfOrders: false,
  filteredOrders: new Map(),
  // A cart change that the end of the session cut short is not followed by the reload that lowers it.
  isLoading: false,
  order: { currencyCode: '', customerId: '', orderAmount: 0 },
  orderDetails: {
    amount: 0,
    coupons: [],
    currency: '',
    id: '',
    items: [],
    shippingAmount: 0,
    totalAmount: 0,
  },
  orderOffset: 0,
  pastOrders: new Map(),
  payment: { isLoading: false },
} satisfies Partial<ShopState>;

export const noReviews: ProductReviews = {
  averageRating: 0,
  comments: {},
  lastPage: 1,
  page: 1,
  saveWithBundleRating: {},
  totalRatings: 0,
  totalReviewComments: 0,
};

const initialState: ShopState = {
  ...personal,
  catalogueFilterTags: [],
  giftThreshold: 0,
  guestSession: {},
  isCatalogueAwaited: true,
  pageDetails: {},
  productReviews: noReviews,
  products: new Map(),
  productsCatalogue: {},
  ratingCount: {},
  tagMappedCatalogues: {},
  upsellProducts: [],
};

const numberIn = (record: unknown, name: string, otherwise = 0) =>
  amountOr(fieldOf(record, name), otherwise);
const textIn = (record: unknown, name: string) => textOr(fieldOf(record, name), undefined);

/** An entry without a place in the list stands behind those that have one. */
const getSortedCatalogues = (key: string, entries: readonly ShopCatalogueEntry[]) => {
  const placeOf = ({ cardTags }: ShopCatalogueEntry) =>
    Object.values(cardTags).find((tag) => tag.key === key)?.sortOrder ?? Number.MAX_SAFE_INTEGER;
  return [...entries].sort((one, other) => placeOf(one) - placeOf(other));
};

const readCatalogue = (res: unknown) => {
  const { tagMappedCatalogues, ...rest } = mapProductCatalogue(
    readList(res, readServerCatalogue),
    true,
    true,
  );
  return {
    ...rest,
    tagMappedCatalogues: Object.fromEntries(
      Object.entries(tagMappedCatalogues).map(([key, entries]) => [
        key,
        getSortedCatalogues(key, entries),
      ]),
    ),
  };
};

const readCart = (res: unknown, products: ShopProducts): ShopCart => ({
  ...mapCartItems(readList(fieldOf(res, 'items'), readServerCartRow), products),
  cartId: idIn(fieldOf(res, 'id')),
  coupons: readList(fieldOf(res, 'coupons'), readShopCoupon),
  currency: currencyList[textOr(fieldOf(res, 'country'), '').toUpperCase()],
  discountAmount: numberIn(res, 'discountAmount'),
  shippingCharges: numberIn(res, 'shippingCharges'),
  subTotal: numberIn(res, 'subTotal'),
  totalAmount: numberIn(res, 'totalAmount'),
});

const mapOrders = (res: unknown, previous: ShopOrders = new Map()): ShopOrders =>
  new Map([
    ...previous,
    ...readOrders(res).map((order) => [String(order.id), toShopOrder(order)] as const),
  ]);

const isLastPage = (res: unknown) => readOrders(res).length < PAGINATION_LIMIT;

const readOrderDetails = (res: unknown): ShopOrderDetails => {
  const [order] = readOrders([res]);
  if (!order) return personal.orderDetails;
  const { id, amount = 0, shippingAmount = 0, totalAmount = 0, currency = '' } = order;
  const { orderAddress, paymentInfo, paymentMethod } = order;
  return {
    id,
    shippingAmount,
    orderAddress,
    paymentInfo,
    paymentMethod,
    items: [...mapOrderItems(order.items ?? []).values()],
    totalAmount,
    coupons: formatCoupons(order.coupons),
    amount,
    currency,
  };
};

const readPage = (res: unknown, extraPayload: unknown): ProductPage => {
  const catalogues = readList(fieldOf(res, 'catalogues'), readServerCatalogue).filter(
    ({ variants }) => variants && variants.length > 0,
  );
  const bundles = readList(fieldOf(res, 'saveWithBundleCatalogues'), readServerCatalogue);
  return {
    ...readProductPage(res),
    isBundle: catalogues[0]?.category === 'BUNDLE',
    catalogues: mapProductCatalogue(catalogues).productsCatalogue,
    saveWithBundleCatalogues:
      bundles.length > 0 ? mapProductCatalogue(bundles).productsCatalogue : undefined,
    pageCategoryId: textIn(extraPayload, 'pageCategoryId'),
  };
};

const mapBundleRating = (ratings: unknown): ProductReviews['saveWithBundleRating'] =>
  Object.fromEntries(
    Object.entries(isRecord(ratings) ? ratings : {}).map(([key, rating]) => {
      const stats = fieldOf(rating, 'stats');
      return [key, { average: numberIn(stats, 'average'), count: numberIn(stats, 'count') }];
    }),
  );

/** The pages of one list are held together: those of another page, or with other stars, go. */
const readReviews = (res: unknown, request: unknown, held: ProductReviews): ProductReviews => {
  const list = { pageId: textIn(request, 'pageId'), rating: numberIn(request, 'rating') };
  const isSameList = held.list?.pageId === list.pageId && held.list?.rating === list.rating;
  const stats = fieldOf(res, 'stats');
  const reviews = fieldOf(res, 'reviews');
  const page = numberIn(reviews, 'current_page', 1);
  return {
    list,
    averageRating: numberIn(stats, 'average'),
    totalRatings: numberIn(stats, 'count'),
    page,
    lastPage: numberIn(reviews, 'last_page', 1),
    totalReviewComments: numberIn(reviews, 'total'),
    comments: {
      ...(isSameList && held.comments),
      [page]: readList(fieldOf(reviews, 'data'), readShopReview),
    },
    saveWithBundleRating: mapBundleRating(fieldOf(res, 'bundleSkuRatings')),
  };
};

const readRatingCount = (res: unknown): ShopState['ratingCount'] =>
  Object.fromEntries(
    Object.keys(isRecord(res) ? res : {}).map((stars) => [stars, numberIn(res, stars)]),
  );

const getGiftThreshold = (campaigns: unknown): number => {
  const thresholds = listOf(campaigns, isRecord).flatMap(({ threshold }) =>
    amountOr(threshold, []),
  );
  return thresholds.length > 0 ? Math.min(...thresholds) : 0;
};

export const ShopReducer = (state: ShopState = initialState, action: StoreAction): ShopState => {
  switch (action.type) {
    case SHOP_PRODUCTS_FETCH_SUCCESS:
      return { ...state, ...readCatalogue(action.res) };
    case SHOP_PRODUCTS_FETCH_END:
      return { ...state, isCatalogueAwaited: false };
    case SHOP_CATALOGUE_FILTER_TAGS_FETCH_SUCCESS:
      return { ...state, catalogueFilterTags: readList(action.res, readServerTag) };
    case SHOP_CATALOGUE_FILTER_TAGS_FETCH_FAIL:
      return { ...state, catalogueFilterTags: [] };
    case SHOP_UPSELL_PRODUCTS_FETCH_SUCCESS:
      return { ...state, upsellProducts: readUpsellProducts(action.res) };
    case SHOP_UPSELL_PRODUCTS_FETCH_FAIL:
      return { ...state, upsellProducts: [] };
    case SHOP_GWP_BY_CART_VALUE_FETCH_SUCCESS:
      return { ...state, giftThreshold: getGiftThreshold(fieldOf(action.res, 'data')) };
    case SHOP_GWP_BY_CART_VALUE_FETCH_FAIL:
      return { ...state, giftThreshold: 0 };

    case SHOP_CART_CREATE_INIT:
    case SHOP_CART_FETCH_INIT:
    case SHOP_CART_UPDATE_INIT:
    case ONBOARDING_QUESTIONNAIRE_SUBMIT_INIT:
    case SHOP_PRODUCT_CATALOGUE_PAGE_FETCH_INIT:
      return { ...state, isLoading: true };
    case SHOP_CART_CREATE_FAIL:
    case ONBOARDING_QUESTIONNAIRE_SUBMIT_SUCCESS:
    case ONBOARDING_QUESTIONNAIRE_SUBMIT_FAIL:
    case SHOP_PRODUCT_CATALOGUE_PAGE_FETCH_FAIL:
      return { ...state, isLoading: false };
    case SHOP_CART_CREATE_SUCCESS:
      return {
        ...state,
        cart: { ...state.cart, cartId: idIn(action.res) },
        isLoading: false,
      };
    case SHOP_CART_FETCH_SUCCESS:
      return { ...state, cart: readCart(action.res, state.products), isLoading: false };
    case SHOP_CART_FETCH_FAIL:
      return { ...state, cart: personal.cart, isLoading: false };

    case SHOP_PRODUCT_CATALOGUE_PAGE_FETCH_SUCCESS:
      return { ...state, pageDetails: readPage(action.res, action.extraPayload), isLoading: false };
    case SHOP_PRODUCT_REVIEW_FETCH_SUCCESS:
      return {
        ...state,
        productReviews: readReviews(action.res, action.extraPayload, state.productReviews),
      };
    case SHOP_PRODUCT_REVIEW_CLEAR:
      return { ...state, productReviews: noReviews };
    case SHOP_PRODUCT_RATINGS_COUNT_FETCH_SUCCESS:
      return { ...state, ratingCount: readRatingCount(action.res) };
    case SHOP_PRODUCT_RATINGS_COUNT_FETCH_FAIL:
      return { ...state, ratingCount: {} };
    case SHOP_GUEST_SESSION_UPDATE:
      return { ...state, guestSession: action.payload ?? {} };
    case SHOP_GUEST_SESSION_CLEAR:
    case GUEST_TURNED_BACK:
      return { ...state, guestSession: {} };

    case SHOP_ORDERS_FETCH_SUCCESS_REPLACE:
      return {
        ...state,
        pastOrders: mapOrders(action.res),
        orderOffset: PAGINATION_LIMIT,
        endOfOrders: isLastPage(action.res),
      };
    case SHOP_ORDERS_FETCH_SUCCESS_APPEND:
      return {
        ...state,
        pastOrders: mapOrders(action.res, state.pastOrders),
        orderOffset: state.orderOffset + PAGINATION_LIMIT,
        endOfOrders: isLastPage(action.res),
      };
    case SHOP_ORDERS_FETCH_SUCCESS_FILTERED:
      return { ...state, filteredOrders: mapOrders(action.res) };
    case SHOP_ORDER_DETAILS_FETCH_SUCCESS:
      return { ...state, orderDetails: readOrderDetails(action.res) };

    case SHOP_ORDER_CREATE_SUCCESS:
      return {
        ...state,
        order: {
          customerId: idIn(fieldOf(action.res, 'customerId')) ?? '',
          currencyCode: textOr(fieldOf(action.res, 'currency'), ''),
          orderAmount: numberIn(action.res, 'totalAmount'),
          orderId: idIn(fieldOf(action.res, 'id')),
        },
      };
    case SHOP_ORDER_ID_CLEAR:
      return { ...state, order: { ...state.order, orderId: undefined } };
    case PAYMENT_TOKEN_CREATE_INIT:
      return { ...state, payment: { ...state.payment, isLoading: true } };
    case PAYMENT_TOKEN_CREATE_SUCCESS:
      return { ...state, payment: { token: textIn(action.res, 'clientToken'), isLoading: false } };
    case PAYMENT_TOKEN_CREATE_FAIL:
      return { ...state, payment: { ...state.payment, isLoading: false } };
    case PAYMENT_TOKEN_REMOVE:
      return { ...state, payment: { ...state.payment, token: undefined } };

    // The shop itself is the same for everybody and stays.
    case SIGN_OUT_SUCCESS:
    case STORE_RESET:
      return { ...state, ...personal };
    default:
      return state;
  }
};
