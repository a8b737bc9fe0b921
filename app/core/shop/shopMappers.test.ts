import { getAddressesInCurrentCountry, validatePostcode } from './addresses';
import {
  getCataloguesToShow,
  getCountrySpecificFilterTags,
  getFilteredUpsellProducts,
  getInitialCatalogueVariants,
  getInitialVariant,
} from './catalogueChoices';
import type {
  ServerCatalogue,
  ServerProduct,
  ShopCartItem,
  ShopCatalogueEntry,
  ShopOrder,
} from './records';
import {
  getColorCode,
  getColorLabel,
  mapCartItems,
  mapPastPurchases,
  mapProductCatalogue,
} from './shopMappers';

test.each([
  ['BLUE', '#81C6E4', 'Blue'],
  ['BLUE_PINK', '#81C6E4_#F1BDC8', 'Blue/Pink'],
  ['BLUE_GOLD', undefined, 'Blue/GOLD'],
  ['GOLD', undefined, 'GOLD'],
])('the colour %s', (label, code, name) => {
  expect(getColorCode(label)).toBe(code);
  expect(getColorLabel(label)).toBe(name);
});

type Facts = { out?: boolean; color?: string; tags?: string[]; items?: number };

const product = (id: string, { out = false, color, tags = [], items = 0 }: Facts = {}) =>
  ({
    id,
    price: 10,
    color,
    tags,
    items: Array.from({ length: items }, (_, index) => ({
      product: { id: `${id}${index}`, price: 1 },
      quantity: 1,
    })),
    configuration: { isOutOfStock: out, outOfStockMessage: out ? 'Soon' : '' },
  }) satisfies ServerProduct;

const catalogue = (variants: ServerProduct[], more: Partial<ServerCatalogue> = {}) => ({
  id: 'c',
  category: 'DORVIK',
  subCategory: 'SONIC',
  variants: variants.map((each) => ({ product: each })),
  tags: [{ sortOrder: 1, tag: { key: 'CARE', type: 'CATEGORY_TAG' } }],
  ...more,
});

const map = (...catalogues: ServerCatalogue[]) => mapProductCatalogue(catalogues, true, true);
const entryOf = (...variants: ServerProduct[]) =>
  map(catalogue(variants)).productsCatalogue.DORVIK_SONIC as ShopCatalogueEntry;

const [out, blue, pink] = [{ out: true }, { color: 'BLUE' }, { color: 'PINK' }];

test.each<[string, ServerProduct[], goneColors: string[], isListed: boolean]>([
  [
    'one of two blue ones is left',
    [product('2', blue), product('1', { ...blue, ...out })],
    [],
    true,
  ],
  ['pink is gone', [product('2', blue), product('1', { ...pink, ...out })], ['#F1BDC8'], true],
  [
    'both blue ones are gone',
    ['2', '1'].map((id) => product(id, { ...blue, ...out })),
    ['#81C6E4'],
    false,
  ],
  ['without colours the first counts', [product('2', out), product('1')], [], false],
  ['without colours a later one does not', [product('2'), product('1', out)], [], true],
])('stock: %s', (_, variants, goneColors, isListed) => {
  const { productsCatalogue, tagMappedCatalogues } = map(catalogue(variants));
  expect(productsCatalogue.DORVIK_SONIC?.outOfStockColors).toEqual(goneColors);
  expect(tagMappedCatalogues.CARE !== undefined).toBe(isListed);
  // Ids made of digits keep their places.
  expect([...entryOf(...variants).variants.keys()]).toEqual(['2', '1']);
});

test('a colour stands for a variant of it that can be bought', () => {
  const entry = entryOf(product('2', blue), product('1', { ...blue, ...out }));
  expect(entry.variantColorList).toEqual({ '#81C6E4': '2' });
  expect(entry.productOOSMessage).toEqual(['Soon']);
});

test('a catalogue without a name goes by those of its products', () => {
  const variants = ['Pen', 'Large pen'].map((name) => ({ ...product(name), name }));
  const { products, productsCatalogue } = map(catalogue(variants));
  expect([...products.values()].map(({ name }) => name)).toEqual(['Pen', 'Large pen']);
  expect(productsCatalogue.DORVIK_SONIC?.name).toBe('Pen');
});

test('a card shows the first sale tag, but the entry stands in the lists of both', () => {
  const tags = ['HOT', 'LAST'].map((key) => ({ sortOrder: 3, tag: { key, type: 'SALE_TAG' } }));
  const gift = catalogue([product('9')], { category: 'GWP', tags });
  const { productsCatalogue, tagMappedCatalogues } = map(catalogue([product('1')], { tags }), gift);
  expect(productsCatalogue.DORVIK_SONIC?.cardTags).toEqual({
    SALE_TAG: { key: 'HOT', type: 'SALE_TAG', sortOrder: 3 },
  });
  expect(Object.values(tagMappedCatalogues).map((list) => list.length)).toEqual([1, 1]);
});

test.each([
  [2, false],
  [3, true],
])('a bundle of %i can be unfolded: %s', (items, isExpandable) => {
  expect(entryOf(product('1', { items })).isExpandableBundle).toBe(isExpandable);
});

test('an entry opens with a variant that can be bought, in the wanted colour', () => {
  const entry = entryOf(product('3', { ...blue, ...out }), product('2'), product('1', pink));
  expect(getInitialVariant(entry)?.productId).toBe('1');
  expect(getInitialVariant(entry, '2')?.productId).toBe('1');
  const gone = entryOf(product('3', { ...blue, ...out }), product('2', { ...pink, ...out }));
  expect(getInitialVariant(gone)?.productId).toBe('3');
  const page = { catalogues: { a: entryOf(product('2', blue), product('1', pink)) } };
  expect(getInitialCatalogueVariants(page, '#F1BDC8')).toEqual({ a: '1' });
  expect(getInitialCatalogueVariants(page, '#FFFFFF')).toEqual({ a: '2' });
});

test('lists leave out gifts, vouchers and what the country does not sell', () => {
  const { productsCatalogue, tagMappedCatalogues } = map(
    catalogue([
      product('3'),
      product('2', { tags: ['KLOOK'] }),
      { ...product('1'), tags: undefined },
    ]),
    catalogue([product('4', { tags: ['GWP'] })], { subCategory: 'GIFT', tags: [] }),
  );
  const shown = getCataloguesToShow(productsCatalogue);
  expect(shown.map(({ variants }) => variants.map(({ productId }) => productId))).toEqual([['3']]);

  const chips = ['ALL', 'CARE', 'SLEEP', 'INVISIBLE_BRACES'].map((key) => ({
    key,
    type: key === 'ALL' ? 'FILTER_TAG' : 'CATEGORY_TAG',
  }));
  expect(getCountrySpecificFilterTags(chips, tagMappedCatalogues).map(({ key }) => key)).toEqual([
    'ALL',
    'CARE',
    'INVISIBLE_BRACES',
  ]);

  const offers = [product('1', out), product('2'), product('3')].map((each) => ({
    ...each,
    sku: each.id,
  }));
  const inCart = new Map([['2', { sku: '2' } as ShopCartItem]]);
  expect(getFilteredUpsellProducts(offers, inCart).map(({ id }) => id)).toEqual(['3']);
});

test('a cart counts units without gifts, rows with them, and nothing that is unknown', () => {
  const { products } = map(catalogue(['1', '2', '3'].map((id) => product(id))));
  const row = (id: string, quantity: number, tags: string[] = []) => ({
    item: product(id, { tags }),
    status: 'Active',
    quantity,
  });
  const rows = [row('3', 1, ['GWP']), row('2', 1), row('1', 2), row('8', 5)];
  const { items, ...counts } = mapCartItems(rows, products);
  expect(counts).toEqual({ count: 3, checkoutCount: 3 });
  expect([...items.keys()]).toEqual(['3', '2', '1']);

  const withoutCatalogue = mapCartItems(rows, new Map());
  expect(withoutCatalogue).toEqual({ items: new Map(), count: 8, checkoutCount: 4 });
});

test.each([
  [
    [2, 3, 1],
    ['1', '2', '3', '4', '5'],
  ],
  [
    [4, 2],
    ['1', '2', '3', '4', '5'],
  ],
  [
    [1, 1],
    ['1', '2'],
  ],
])('orders with %j new products give the past purchases %j', (counts, expected) => {
  let id = 0;
  const orders = counts.map((count, index): [string, ShopOrder] => [
    `order${index}`,
    {
      id: `order${index}`,
      coupons: [],
      items: [
        ...Array.from({ length: count }, () => ({
          productId: String((id += 1)),
          product: { countryCode: 'SG' },
          orderedQuantity: 1,
          price: 1,
        })),
        {
          productId: 'gift',
          product: { countryCode: 'SG', tags: ['GWP'] },
          orderedQuantity: 1,
          price: 0,
        },
        { productId: 'abroad', product: { countryCode: 'MY' }, orderedQuantity: 1, price: 1 },
      ],
    },
  ]);
  expect([...mapPastPurchases(new Map(orders), { countryCode: 'SG' }).keys()]).toEqual(expected);
});

test('saved addresses are those of the country, the preferred one first', () => {
  const [here, there, abroad] = [
    { _id: '1', country: 'sg' },
    { _id: '2', country: 'SG' },
    { _id: '3', country: 'MY' },
  ];
  const shippingAddresses = [there, abroad, here];
  const addressesWith = (defaultShippingAddress: object | undefined) =>
    getAddressesInCurrentCountry({ defaultShippingAddress, shippingAddresses }, 'SG');
  expect(addressesWith(here)).toEqual({
    defaultShippingAddress: here,
    shippingAddresses: [{ ...here, isDefault: true }, there],
  });
  expect(addressesWith(abroad)).toEqual({
    defaultShippingAddress: {},
    shippingAddresses: [there, here],
  });
  expect(addressesWith(undefined)).toEqual({ defaultShippingAddress: {}, shippingAddresses: [] });
});

test.each([
  ['168731', 'SG', true],
  ['16873', 'SG', false],
  ['106', 'TW', true],
  ['A1000', 'MY', false],
  ['999', 'HK', true],
  ['9A9', 'HK', false],
  ['', 'HK', false],
])('postcode "%s" in %s: %s', (postcode, country, isValid) => {
  expect(validatePostcode(postcode, country)).toBe(isValid);
});
