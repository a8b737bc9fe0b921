import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { logEvent } from '@/core/analytics/analytics';

import { BundleDetailsCard } from './BundleDetailsCard';
import { ProductDetailsCard } from './ProductDetailsCard';

jest.mock('@/core/analytics/analytics');

const [BLACK, WHITE] = ['#282829', '#FFFFFF'];
const images = { tileImages: [], landscapeImages: [], portraitImages: [] };
const item = {
  ...images,
  productId: '1',
  productKey: 'BRUSH',
  name: 'Brush',
  price: 30,
  currency: 'SGD',
  description: 'One handle',
};
const texts = () => screen.getAllByText(/./).map(({ props }) => [props.children].flat().join(''));
const circles = () => screen.queryAllByLabelText(/Color Picker/);

type Card = Partial<ComponentProps<typeof ProductDetailsCard>>;
const inCart: Card = { isCartItem: true, showColorPicker: false, quantity: 2 };

test.each<[string, Card, string[]]>([
  [
    'one colour of two sold out',
    {
      productColors: [BLACK, WHITE],
      colorsNotAvailable: [WHITE],
      item: { ...item, isOutOfStock: true, strikeoutPrice: 0 },
    },
    ['Brush', 'One handle', '0', 'S$30.00'],
  ],
  [
    'every colour sold out',
    { productColors: [WHITE], colorsNotAvailable: [WHITE] },
    ['Sold out', 'Brush', 'One handle', 'S$30.00'],
  ],
  [
    'low stock and a sale',
    { item: { ...item, isLowStock: true, strikeoutPrice: 40 } },
    ['Limited stock', 'Brush', 'One handle', '0', 'S$40.00', 'S$30.00'],
  ],
  [
    'a sold-out row of the cart',
    {
      ...inCart,
      item: {
        ...item,
        quantity: 1,
        isOutOfStock: true,
        color: `${BLACK}_${WHITE}`,
        colorLabel: 'BLACK_WHITE',
      },
    },
    ['Sold out', 'Brush', 'One handle', 'Black/White', '2', 'S$30.00'],
  ],
  [
    'a gift',
    {
      ...inCart,
      showQtyInput: false,
      item: { ...item, isGift: true, isLowStock: true, color: BLACK },
    },
    ['Brush', 'Qty 2', 'Free'],
  ],
])('a card with %s', (_, card, expected) => {
  render(<ProductDetailsCard item={item} {...card} />);
  expect(texts()).toEqual(expected);
});

test('the floss has no colours to pick', () => {
  render(
    <ProductDetailsCard item={{ ...item, productKey: 'LUMFRESH_FLOSS' }} productColors={[WHITE]} />,
  );
  expect(circles()).toEqual([]);
});

const bundle = {
  ...item,
  productId: '9',
  productKey: 'SET',
  color: BLACK,
  isLowStock: true,
  items: [item, item, item],
};
const unfold = () => fireEvent.press(screen.getByLabelText('What’s in the bundle'));

test("a bundle's colour and stock stand on its first item, and are reported as the bundle's", () => {
  const color = `${BLACK}_${WHITE}`;
  const onChangeColor = jest.fn();
  render(
    <BundleDetailsCard
      {...{ bundle, onChangeColor }}
      bundleName="Set"
      bundleColors={[BLACK, color]}
    />,
  );
  expect(screen.queryByText('Limited stock')).toBeNull();

  unfold();
  expect(screen.getAllByText('Limited stock')).toHaveLength(1);
  expect(circles().map(({ props }) => props.accessibilityValue.text)).toEqual([
    'Black',
    'Black/White',
  ]);
  fireEvent.press(screen.getByLabelText(`Product Color Picker 1_${color}`));
  expect(onChangeColor).toHaveBeenCalledWith({ productId: '9', productKey: 'SET', color });
  expect(logEvent).toHaveBeenCalledWith('colour_picked', { colour: 'BLACK_WHITE', product: 'Set' });
});

test('in the cart a bundle only shows its one colour', () => {
  render(<BundleDetailsCard isCartItem bundle={{ ...bundle, quantity: 3 }} bundleName="Set" />);
  unfold();
  expect(texts().slice(0, 4)).toEqual(['Bundle', 'Limited stock', 'Set', '3']);
  expect(circles().map(({ props }) => props.accessibilityRole)).toEqual(['image']);
});
