import { render, screen } from '@testing-library/react-native';

import { transformAlignerArray } from './alignerWindow';
import { AlignerSlider } from './AlignerSlider';
import { OfferCard } from './OfferCard';
import { TrendingNow } from './TrendingNow';

test.each([
  [1, 10, '_ _ _ 1 2 3 4'],
  [5, 10, '2 3 4 5 6 7 8'],
  [9, 10, '6 7 8 9 10 _ _'],
  [2, 3, '_ _ 1 2 3 _ _'],
  [12, 10, '9 10 _ _ _ _ _'],
])('aligner %i of %i stands in the middle of its window', (current, total, expected) => {
  expect(transformAlignerArray(current, total).join(' ')).toBe(expected);
});

test('a treatment without numbers is at its only aligner', () => {
  render(<AlignerSlider treatment={{ current_aligner: 0 }} onPressAlignerSlider={jest.fn()} />);
  expect(screen.getByText('Current Set: 1 of 1')).toBeTruthy();
});

test('an offer without words and a banner without a picture draw nothing', () => {
  expect(render(<OfferCard offer={{ type: 'ECOMMERCE' }} />).toJSON()).toBeNull();
  const trending = (...pictures: string[]) => (
    <TrendingNow
      banners={pictures.map((image_url, id) => ({ id: String(id), image_url }))}
      isLoading={false}
      pressHandler={jest.fn()}
    />
  );
  expect(render(trending('', '')).toJSON()).toBeNull();
  expect(render(trending('', 'https://cdn.example/a.png')).getAllByRole('button')).toHaveLength(1);
});
