import { idIn, idText } from './Id';
import { fieldOf } from './readRecord';
import { listReader, number, readList, recordReader, text } from './recordReader';
import type { RecordIn } from './recordReader';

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
const readDevice = recordReader('WarrantyDevice', {
  id: idText,
  duration: number,
  product: recordReader('WarrantyDevice.product', {
    name: text,
    configuration: recordReader('WarrantyDevice.product.configuration', {
      tileImages: listReader(recordReader('tileImages', { imageUrl: text })),
    }),
  }),
  productNameEn: text,
  serialNumber: text,
  source: text,
  warrantyActivationDate: text,
  warrantyExpirationDate: text,
});

const readProduct = recordReader('WarrantyProduct', {
  id: idText,
  name: text,
  variants: listReader(
    recordReader('WarrantyProduct.variants', {
      color: text,
      product: recordReader('WarrantyProduct.variants.product', { id: idIn, sku: text }),
    }),
  ),
});
export type WarrantyProduct = RecordIn<typeof readProduct> & { readonly id: string };

export const readCrossSellBanner = recordReader('CrossSellBanner', {
  crossSellHeader: text,
  crossSellBody: text,
  crossSellButtonText: text,
});
export interface CrossSellBanner extends RecordIn<typeof readCrossSellBanner> {}

/** The devices of a list's reply. */
export const readWarrantyDevices = (body: unknown): readonly WarrantyDevice[] =>
  readList(fieldOf(body, 'data'), readDevice).map((device) => ({
    id: device.id ?? '',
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
  readList(fieldOf(body, 'data'), readProduct).map((product) => ({
    ...product,
    id: product.id ?? '',
  }));
