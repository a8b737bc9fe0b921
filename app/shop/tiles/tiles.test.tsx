import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';

import { mapOrderItems } from '@/core/shop/shopMappers';

import { getAlignerProductData } from '../landing/shopSearch';
import { entry, product } from '../testCatalogue';
import { ProductCard } from './ProductCard';
import { ShopProductCard } from './ShopProductCard';

const tileImages = [{ imageUrl: 'first' }, { imageUrl: 'second' }];
const pictures = () => screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.source.uri);
const pressCard = () => fireEvent.press(screen.getByLabelText(/Shop Product Image/));

test('a lying tile shows the first variant in stock, under the discount of the very first', () => {
  const pressHandler = jest.fn();
  const productInfo = entry('BRUSH', [
    product('1', 30, 'PINK', { isOutOfStock: true, discountLabel: '-25%' }),
    product('2', 35, 'BLACK', {
      portraitImages: [
        { type: 'LARGE', imageUrl: 'large' },
        { type: 'SMALL', imageUrl: 'small' },
      ],
    }),
  ]);
  render(<ProductCard landscapeMode {...{ productInfo, pressHandler }} />);
  expect(screen.getByText('S$35.00')).toBeTruthy();
  expect(screen.getByText('-25%')).toBeTruthy();
  expect(pictures()).toEqual(['small']);
  pressCard();
  expect(pressHandler).toHaveBeenCalledWith({
    categoryId: 'brush',
    productKey: 'SHOP_BRUSH',
    variantColor: '#F1BDC8',
  });
});

test('the tile of a past purchase shows its own price, picture and colour', () => {
  const bought = {
    productId: '1',
    orderedQuantity: 1,
    price: 12,
    color: 'BLUE',
    configuration: { tileImages },
  };
  render(
    <ProductCard productInfo={mapOrderItems([bought], 'SGD').get('1')} pressHandler={jest.fn()} />,
  );
  expect(screen.getByText('S$12.00')).toBeTruthy();
  expect(screen.getAllByLabelText(/Color Picker/)).toHaveLength(1);
  expect(pictures()).toEqual(['first']);
});

const onSale = {
  tags: [{ tag: { id: 's', key: 'SALE', type: 'SALE_TAG', valueInCapitalCase: 'SALE' } }],
};
const aligner = {
  id: 'invisible_braces',
  price: '2400',
  discounted_price: '2000',
  on_discount: true,
  image_url: 'aligner',
};

test.each([
  [
    'on sale',
    entry('A', [product('1', 5, undefined, { tileImages })], onSale),
    ['SALE', '(0)'],
    'second',
  ],
  [
    'sold out',
    entry('A', [product('1', 5, 'BLUE', { tileImages, isOutOfStock: true })], onSale),
    ['Sold out'],
    'second',
  ],
  [
    'the treatment',
    getAlignerProductData([aligner], 'SGD'),
    ['(500+)', 'S$2,400.00', 'S$2,000.00'],
    'aligner',
  ],
])('the grid card of what is %s', (state, productInfo, shown, picture) => {
  const pressHandler = jest.fn();
  render(<ShopProductCard {...{ productInfo, pressHandler }} />);
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('SALE') !== null).toBe(state === 'on sale');
  expect(pictures()).toEqual([picture]);
  const { text: spoken } = screen.getByLabelText(/Shop Product Image/).props.accessibilityValue;
  expect(spoken).toMatch(/S\$[\d,]+\.00/);
  expect(spoken.endsWith('Sold out')).toBe(state === 'sold out');
  pressCard();
  expect(pressHandler).toHaveBeenCalledWith(productInfo.categoryId);
});
