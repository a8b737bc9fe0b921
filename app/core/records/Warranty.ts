import { isRecord } from './readRecord';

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
export interface ServerWarrantyDevice extends Omit<WarrantyDevice, 'product'> {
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
    readonly product?: { readonly id?: string; readonly sku?: string };
  }[];
}

export interface CrossSellBanner {
  readonly crossSellHeader?: string;
  readonly crossSellBody?: string;
  readonly crossSellButtonText?: string;
}

export const isServerWarrantyDevice = (value: unknown): value is ServerWarrantyDevice =>
  isRecord(value);
export const isWarrantyProduct = (value: unknown): value is WarrantyProduct => isRecord(value);
export const isCrossSellBanner = (value: unknown): value is CrossSellBanner => isRecord(value);
