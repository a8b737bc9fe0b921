import type { ServerCatalogue, ServerProduct, ShopCatalogueEntry } from '@/core/shop/records';
import { mapProductCatalogue } from '@/core/shop/shopMappers';

type Stock = ServerProduct['configuration'];

export const product = (
  id: string,
  price: number,
  color?: string,
  configuration: Stock = {},
): ServerProduct & { id: string; price: number } => ({
  id,
  name: id,
  price,
  color,
  configuration,
  tags: [],
});

/** As the server sends it. Its product key is "SHOP_" and the name. */
export const serverCatalogue = (
  name: string,
  products: readonly ServerProduct[],
  facts: Partial<ServerCatalogue> = {},
): ServerCatalogue => ({
  id: name.toLowerCase(),
  name,
  category: 'SHOP',
  subCategory: name,
  currency: 'SGD',
  variants: products.map((each) => ({ product: each })),
  ...facts,
});

export const entry = (...given: Parameters<typeof serverCatalogue>): ShopCatalogueEntry => {
  const { productsCatalogue } = mapProductCatalogue([serverCatalogue(...given)], false, true);
  const [mapped] = Object.values(productsCatalogue);
  if (!mapped) throw new Error('The catalogue was not mapped');
  return mapped;
};
