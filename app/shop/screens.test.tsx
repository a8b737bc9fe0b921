import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Screen } from '@/core/navigation/ScreenProps';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { Cart } from './cart/Cart';
import { Checkout } from './checkout/Checkout';
import { Shop } from './landing/Shop';
import { ProductListing } from './product/ProductListing';
import { product, serverCatalogue } from './testCatalogue';

// No request is answered: what the screens get, the tests put into the store.
jest.mock('@/core/requests/apiCall');
jest.mock('@/core/analytics/analytics');

const Stack = createNativeStackNavigator();
const open = (component: unknown, params?: object) =>
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Open" component={component as Screen} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

const pageArrives = (name: string) => {
  const variants = [product('1', 30, 'BLACK'), { ...product('2', 35, 'WHITE'), quantity: 'Two' }];
  store.dispatch({
    type: types.SHOP_PRODUCT_CATALOGUE_PAGE_FETCH_SUCCESS,
    res: { id: name, catalogues: [serverCatalogue(name, variants, { quantity: 'One' })] },
    extraPayload: { pageCategoryId: name },
  });
};

test('a page opens from an earlier copy in the colour asked for, with its own pack, and a late reply about another leaves it alone', async () => {
  pageArrives('Brush');
  open(ProductListing, { categoryId: 'Brush', variantColor: '#FFFFFF' });
  await screen.findByText('Brush');
  expect(screen.getByText('Two')).toBeTruthy();
  fireEvent.press(screen.getByLabelText(/#282829/));
  expect(screen.getByText('One')).toBeTruthy();
  fireEvent.press(screen.getByLabelText(/#FFFFFF/));

  act(() => void pageArrives('Paste'));
  fireEvent.press(screen.getByLabelText('Increase quantity'));
  expect(screen.queryByText('Paste')).toBeNull();
  expect(screen.getByTestId('totals')).toHaveTextContent('Total: S$35.00');
});

test('the copy of another page does not stand in for one that failed', async () => {
  pageArrives('Paste');
  open(ProductListing, { categoryId: 'Brush' });
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
});

test('where nobody can pay, the bag and the checkout say so before an address is asked for', async () => {
  jest.replaceProperty(process.env, 'EXPO_PUBLIC_PAYMENT_PAGE_URL', '');
  const pen = { ...product('1', 30), quantity: 'One' };
  store.dispatch({
    type: types.SHOP_PRODUCTS_FETCH_SUCCESS,
    res: [serverCatalogue('Pen', [pen])],
  });
  store.dispatch({
    type: types.SHOP_CART_FETCH_SUCCESS,
    res: { id: 'c', items: [{ item: pen, status: 'Active', quantity: 1 }] },
  });
  const goTo = (countryCode: string) => {
    const country = { status: 'success', countryCode, country: countryCode };
    act(() => void store.dispatch({ type: types.STORE_COUNTRY, country }));
  };
  const noCards = 'You can’t pay by card in this app yet';

  const bag = open(Cart);
  await screen.findByText(noCards);
  expect(screen.getByRole('button', { name: 'Checkout (1)' })).toBeDisabled();
  goTo('TW');
  expect(screen.queryByText(noCards)).toBeNull();
  expect(screen.getByRole('button', { name: 'Checkout (1)' })).toBeEnabled();
  bag.unmount();

  open(Checkout);
  await screen.findByText('1. Shipping');
  goTo('SG');
  await screen.findByText(noCards);
  expect(screen.queryByText('1. Shipping')).toBeNull();
});

test("the shop's landing shows a guest's offer and the chips, and hides the tab bar while scrolled", async () => {
  const coupons = [
    { type: 'ECOMMERCE', text: 'For customers' },
    { type: 'ECOMMERCE_GUEST', text: 'For guests' },
  ];
  store.dispatch({ type: types.SETTINGS_FETCH_SUCCESS, res: { coupons } });
  store.dispatch({
    type: types.SHOP_CATALOGUE_FILTER_TAGS_FETCH_SUCCESS,
    res: [
      { key: 'ALL', value: 'All' },
      { key: 'SALE', value: 'Sale' },
    ],
  });
  open(Shop);
  await screen.findByText('For guests');
  fireEvent.press(screen.getByText('Sale'));
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Sale');

  const isBarVisibleAt = (y: number) => {
    fireEvent.scroll(screen.getByText('All'), { nativeEvent: { contentOffset: { y } } });
    return store.getState().app.bottomTab.visible;
  };
  expect([9, 8].map(isBarVisibleAt)).toEqual([false, true]);
});
