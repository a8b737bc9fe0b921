import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { logEvent } from '@/core/analytics/analytics';
import { DOUBLE_TAP } from '@/platform/screen/onceSeen';

import { product } from '../testCatalogue';
import { UpsellSection } from '../upsell/UpsellSection';
import { CouponInput } from './CouponInput';
import { QtyInput } from './QtyInput';
import { starFills } from './ReviewRating';

jest.mock('@/core/analytics/analytics');
beforeEach(() => jest.mocked(logEvent).mockClear());

const press = (name: string) => fireEvent.press(screen.getByLabelText(name));

test.each([
  [undefined, 'Decrease', [], []],
  [0, 'Increase', [1], ['add_quantity']],
  [9, 'Increase', [10], ['add_quantity']],
  [10, 'Increase', [], []],
  [12, 'Decrease', [11], ['subtract_quantity']],
])('at %s, %s reports %j', (quantity, step, reported, logged) => {
  const onChange = jest.fn();
  render(<QtyInput quantity={quantity} onChangeQuantity={onChange} />);
  press(`${step} quantity`);
  expect(onChange.mock.calls.flat()).toEqual(reported);
  expect(jest.mocked(logEvent).mock.calls.flat()).toEqual(logged);
});

test('a code is sent as typed and once, and not at all while the input is disabled', () => {
  const onApply = jest.fn();
  const input = (disabled: boolean) => (
    <CouponInput isLoading={false} disabled={disabled} onApplyCoupon={onApply} />
  );
  render(input(false));
  fireEvent.changeText(screen.getByLabelText('Promo code'), ' smile10');

  screen.rerender(input(true));
  press('Apply');
  fireEvent(screen.getByLabelText('Promo code'), 'submitEditing');
  expect(onApply).not.toHaveBeenCalled();

  screen.rerender(input(false));
  press('Apply');
  press('Apply');
  expect(onApply.mock.calls).toEqual([[' smile10']]);
});

test("an upsell's plus takes no second press while the first runs, nor the next one that takes its place", async () => {
  jest.useFakeTimers();
  let finish = () => {};
  const add = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const offering = (name: string) => (
    <UpsellSection upsellProducts={[product(name, 6.9)]} addUpsellProductToCart={add} />
  );
  const beSeen = () => act(() => jest.advanceTimersByTime(DOUBLE_TAP + 50));
  render(offering('Floss'));
  beSeen();

  press('Add to cart: Floss');
  press('Add to cart: Floss');
  expect(add).toHaveBeenCalledTimes(1);

  await act(async () => finish());
  press('Add to cart: Floss');
  expect(add).toHaveBeenCalledTimes(2);

  await act(async () => finish());
  screen.rerender(offering('Brush'));
  press('Add to cart: Brush');
  expect(add).toHaveBeenCalledTimes(2);
  beSeen();
  press('Add to cart: Brush');
  expect(add).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

test.each([
  [3.5, [100, 100, 100, 50, 0]],
  ['4.2', [100, 100, 100, 100, 20]],
  [4.996, [100, 100, 100, 100, 100]],
  [undefined, [0, 0, 0, 0, 0]],
])('a rating of %s fills the stars to %j', (rating, fills) => {
  expect(starFills(rating)).toEqual(fills);
});
