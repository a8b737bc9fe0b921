import { idText } from './Id';
import type { Id } from './Id';
import { fieldOf, isRecord, listOf } from './readRecord';

export interface WarrantyDevice {
  readonly id: string;
  /** Years of cover. */
  readonly duration?: number;
  readonly product: { readonly name?: string; readonly tileImageUrl?: string };
  readonly productNameEn?: string;
  readonly serialNumber?: string;
  readonly source?: string | null;
  readonly warrantyActivationDate?: string | null;
  readonly warrantyExpirationDate?: string | null;
}

/** A device as the server lists it. */
interface ServerWarrantyDevice extends Omit<WarrantyDevice, 'id' | 'product'> {
  readonly id?: Id;
  readonly product?: {
    readonly name?: string;
    readonly configuration?: {
      readonly tileImages?: readonly { readonly imageUrl?: string }[] | null;
    } | null;
  } | null;
}

export interface WarrantyProduct {
  readonly id: string;
  readonly name?: string;
  readonly variants?: readonly {
    readonly color?: string;
    readonly product?: { readonly id?: Id; readonly sku?: string };
  }[];
}

export interface CrossSellBanner {
  readonly crossSellHeader?: string;
  readonly crossSellBody?: string;
  readonly crossSellButtonText?: string;
}

const isDevice = (value: unknown): value is ServerWarrantyDevice => isRecord(value);
const isProduct = (value: unknown): value is Omit<WarrantyProduct, 'id'> => isRecord(value);

/** The devices of a list's reply. */
export const readWarrantyDevices = (body: unknown): readonly WarrantyDevice[] =>
  listOf(fieldOf(body, 'data'), isDevice).map((device) => ({
    id: idText(device.id) ?? '',
    duration: device.duration,
    product: {
      name: device.product?.name,
      tileImageUrl: device.product?.configuration?.tileImages?.[0]?.imageUrl,
    },
    productNameEn: device.productNameEn,
    serialNumber: device.serialNumber,
    source: device.source,
    warrantyActivationDate: device.warrantyActivationDate,
    warrantyExpirationDate: device.warrantyExpirationDate,
  }));

export const readWarrantyProducts = (body: unknown): readonly WarrantyProduct[] =>
  listOf(fieldOf(body, 'data'), isProduct).map((product) => ({
    ...product,
    id: idText(fieldOf(product, 'id')) ?? '',
  }));
export const isCrossSellBanner = (value: unknown): value is CrossSellBanner => isRecord(value);
