import { waitFor } from '@testing-library/react-native';

import * as Place from '@/core/navigation/place';
import { fetchCSOwnerName } from '@/core/requests/leadRequests';
import { CS_OWNER_FETCH_SUCCESS, STORE_RESET } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { handleLumcal } from './handleLumcal';

jest.mock('@/core/requests/leadRequests');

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

test('somebody who has gone on while the calendar was looked up is left in peace', async () => {
  store.dispatch({ type: STORE_RESET });
  const answer = Promise.resolve({ designee: { username: 'farah' } });
  jest.mocked(fetchCSOwnerName).mockReturnValueOnce(answer);
  const isInFront = jest.fn(() => false);
  jest.spyOn(Place, 'notePlace').mockReturnValueOnce(isInFront);

  handleLumcal('X');
  alert().onClickPrimary?.();
  await waitFor(() => expect(isInFront).toHaveBeenCalled());
  expect([alert().isAlertVisible, isPageOpen()]).toEqual([false, false]);
});
