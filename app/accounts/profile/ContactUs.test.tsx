import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';

import { ContactUs } from './ContactUs';

jest.mock('@/core/logging/developerConsole');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

test('the address of customer care that could not be loaded is asked for again', async () => {
  const fetched = jest
    .spyOn(globalThis, 'fetch')
    .mockRejectedValue(new TypeError('Failed to fetch'));
  render(
    <Provider store={store}>
      <ContactUs />
    </Provider>,
  );
  const tryAgain = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByRole('button', { name: 'Email us' })).toBeNull();

  const settings = JSON.stringify({ contact_email: 'care@example.com' });
  fetched.mockResolvedValue({ status: 200, text: async () => settings } as Response);
  fireEvent.press(tryAgain);
  await screen.findByRole('button', { name: 'Email us' });
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});
