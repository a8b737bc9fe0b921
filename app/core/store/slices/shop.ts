import type { GuestSession, StoreAction } from '../actions';
import type { UnknownRecord } from '@/core/records/readRecord';

type ById = Readonly<Record<string, UnknownRecord>>;

export interface ShopState {
  readonly alignerPageContent: UnknownRecord;
  readonly cart: {
    readonly cartId?: string;
    readonly checkoutCount: number;
    readonly count: number;
    readonly coupons: readonly UnknownRecord[];
    readonly currency?: string;
    readonly discountAmount: number;
    readonly items: ById;
    readonly shippingCharges: number;
    readonly subTotal: number;
    readonly totalAmount: number;
  };
  readonly catalogueFilterTags: readonly UnknownRecord[];
  readonly endOfOrders: boolean;
  readonly filteredOrders: ById;
  readonly giftThreshold: number;
  readonly guestSession: GuestSession;
  readonly isLoading: boolean;
  readonly order: {
    readonly currencyCode: string;
    readonly customerId: string;
    readonly orderAmount: number;
    readonly orderId?: string;
  };
  readonly orderDetails: UnknownRecord;
  readonly orderOffset: number;
  readonly pageDetails: UnknownRecord;
  readonly pastOrders: ById;
  readonly payment: { readonly isLoading: boolean; readonly token?: string };
  readonly productReviews: UnknownRecord;
  readonly products: ById;
  readonly productsCatalogue: ById;
  readonly ratingCount: Readonly<Record<string, number>>;
  readonly tagMappedCatalogues: Readonly<Record<string, readonly UnknownRecord[]>>;
  readonly upsellProducts: readonly UnknownRecord[];
  readonly vnAddressList: UnknownRecord;
}

const initialState: ShopState = {
  alignerPageContent: {},
  cart: {
    checkoutCount: 0,
    count: 0,
    coupons: [],
    currency: '',
    discountAmount: 0,
    items: {},
    shippingCharges: 0,
    subTotal: 0,
    totalAmount: 0,
  },
  catalogueFilterTags: [],
  endOfOrders: false,
  filteredOrders: {},
  giftThreshold: 0,
  guestSession: {},
  isLoading: false,
  order: { currencyCode: '', customerId: '', orderAmount: 0 },
  orderDetails: {},
  orderOffset: 0,
  pageDetails: {},
  pastOrders: {},
  payment: { isLoading: false },
  productReviews: {},
  products: {},
  productsCatalogue: {},
  ratingCount: {},
  tagMappedCatalogues: {},
  upsellProducts: [],
  vnAddressList: {},
};

export const shopReducer = (state: ShopState = initialState, _action: StoreAction): ShopState =>
  state;
