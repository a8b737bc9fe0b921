import { waitFor } from '@testing-library/react-native';

import { CS_OWNER_FETCH_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { handleLumcal } from './handleLumcal';

const alert = () => store.getState().utility.customAlert;
const isPageOpen = () => Boolean(store.getState().auth.shop_webview?.visible);

test('the caller hears of the page only when it opens, not when the question is cancelled', async () => {
  store.dispatch({ type: CS_OWNER_FETCH_SUCCESS, res: { designee: { username: 'farah' } } });
  const [cancelled, opened] = [jest.fn(), jest.fn()];

  handleLumcal('X', undefined, cancelled);
  alert().onClickSecondary?.();
  expect([alert().isAlertVisible, isPageOpen()]).toEqual([false, false]);

  handleLumcal('X', undefined, opened);
  alert().onClickPrimary?.();
  await waitFor(() => expect(isPageOpen()).toBe(true));
  expect([cancelled.mock.calls.length, opened.mock.calls.length]).toEqual([0, 1]);
});
