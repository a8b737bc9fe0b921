import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { DISPLAY_ALERT } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { ConnectedTextAlert } from './TextAlert';

test('the alert in the store shows until what its buttons run closes it', () => {
  render(
    <Provider store={store}>
      <ConnectedTextAlert />
    </Provider>,
  );
  const onClickPrimary = jest.fn();
  const raise = (more: object) =>
    act(() => {
      store.dispatch({
        type: DISPLAY_ALERT,
        payload: { title: 'Leave?', primaryText: 'Stay', onClickPrimary, ...more },
      });
    });

  raise({});
  fireEvent.press(screen.getByRole('button', { name: 'Stay' }));
  expect(onClickPrimary).toHaveBeenCalledTimes(1);
  expect(store.getState().utility.customAlert.isAlertVisible).toBe(true);

  raise({ dismissOnPrimaryClick: true });
  fireEvent.press(screen.getByRole('button', { name: 'Stay' }));
  expect(onClickPrimary).toHaveBeenCalledTimes(1);
  expect(store.getState().utility.customAlert.isAlertVisible).toBe(false);
});
