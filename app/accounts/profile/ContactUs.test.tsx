import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { SETTINGS_FETCH_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { ContactUs } from './ContactUs';

jest.mock('@/core/logging/developerConsole');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

test('people can write to customer care once its address is known', async () => {
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  render(
    <Provider store={store}>
      <ContactUs />
    </Provider>,
  );
  const row = () => screen.queryByRole('button', { name: 'Email us' });
  expect(row()).toBeNull();
  const res = { contact_email: 'care@example.com' };
  await act(async () => store.dispatch({ type: SETTINGS_FETCH_SUCCESS, res }));
  expect(row()).toBeTruthy();
});
