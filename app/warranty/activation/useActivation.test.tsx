import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { WARRANTY_GET_USER_DEVICES_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { useActivation } from './useActivation';

jest.mock('@/core/logging/developerConsole');

const list = (...serialNumbers: string[]) => {
  const data = serialNumbers.map((serialNumber) => ({ id: serialNumber, serialNumber }));
  store.dispatch({ type: WARRANTY_GET_USER_DEVICES_SUCCESS, res: { data } });
};

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

test('a number leaves the form when its device comes into the list, and not where it was there before', () => {
  list('DS1');
  const screen = { navigation: { addListener: () => () => {} }, route: {} };
  const { result } = renderHook(
    () => useActivation(screen as unknown as ScreenProps<'ActivateWarranty'>),
    { wrapper },
  );
  act(() => result.current.setSerialNo('DS1'));
  act(() => list('DS1'));
  expect(result.current.serialNo).toBe('DS1');

  act(() => result.current.setSerialNo('DS2'));
  act(() => list('DS2', 'DS1'));
  expect(result.current.serialNo).toBe('');
});
