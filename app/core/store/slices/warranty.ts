import { fieldOf } from '@/core/records/readRecord';
import {
  readCrossSellBanner,
  readWarrantyDevices,
  readWarrantyProducts,
} from '@/core/records/Warranty';
import type { CrossSellBanner, WarrantyDevice, WarrantyProduct } from '@/core/records/Warranty';
import { getColorCode } from '@/core/shop/shopMappers';

import {
  GUEST_TURNED_BACK,
  SIGN_OUT_SUCCESS,
  STORE_RESET,
  WARRANTY_ACTIVATE_INPUT_SET,
  WARRANTY_GET_PRODUCT_AND_VARIANTS_FAILURE,
  WARRANTY_GET_PRODUCT_AND_VARIANTS_SUCCESS,
  WARRANTY_GET_USER_DEVICES_FAILURE,
  WARRANTY_GET_USER_DEVICES_SUCCESS,
} from '../ActionTypes';
import type { StoreAction } from '../actions';

interface WarrantyState {
  readonly devices: readonly WarrantyDevice[];
  /** By id, in the server's order: a plain object would sort ids made of digits. */
  readonly productVariantInfo: ReadonlyMap<string, WarrantyProduct>;
  /** What was typed in or scanned for the device to activate. */
  readonly purchaseSource: string;
  readonly serialNo: string;
  /** By product id, the colour codes of its variants; none for a colour without a code. */
  readonly variants: ReadonlyMap<string, readonly (string | undefined)[]>;
  readonly crossSellBannerContent: CrossSellBanner;
}

const initialState: WarrantyState = {
  devices: [],
  productVariantInfo: new Map(),
  purchaseSource: '',
  serialNo: '',
  variants: new Map(),
  crossSellBannerContent: {},
};

export const WarrantyReducer = (
  state: WarrantyState = initialState,
  action: StoreAction,
): WarrantyState => {
  switch (action.type) {
    case WARRANTY_ACTIVATE_INPUT_SET:
      return { ...state, ...action.payload };
    case GUEST_TURNED_BACK:
      return { ...state, serialNo: '', purchaseSource: '' };
    case WARRANTY_GET_USER_DEVICES_SUCCESS: {
      const banner = fieldOf(action.res, 'crossSellBanner');
      return {
        ...state,
        devices: readWarrantyDevices(action.res),
        crossSellBannerContent: readCrossSellBanner(banner) ?? {},
      };
    }
    case WARRANTY_GET_PRODUCT_AND_VARIANTS_SUCCESS: {
      const products = readWarrantyProducts(action.res);
      return {
        ...state,
        productVariantInfo: new Map(products.map((product) => [product.id, product])),
        variants: new Map(
          products.map(({ id, variants = [] }) => [
            id,
            variants.map(({ color }) => getColorCode(color)),
          ]),
        ),
      };
    }
    case WARRANTY_GET_PRODUCT_AND_VARIANTS_FAILURE:
      return { ...state, productVariantInfo: new Map(), variants: new Map() };
    // The devices are one person's. The serial number stays: it is typed in before signing in.
    case WARRANTY_GET_USER_DEVICES_FAILURE:
    case SIGN_OUT_SUCCESS:
    case STORE_RESET:
      return { ...state, devices: [], crossSellBannerContent: {} };
    default:
      return state;
  }
};
