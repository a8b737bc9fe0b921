import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import type { NetworkState as ExpoNetworkState, NetworkStateType } from 'expo-network';
import { AppState } from 'react-native';

import { onAppStateChange } from './appState';
import { getNetworkState, onNetworkChange } from './networkState';

jest.mock('expo-network');
jest.mock('./appState');

const wifi: ExpoNetworkState = { type: 'WIFI' as NetworkStateType, isConnected: true };
const none: ExpoNetworkState = { type: 'NONE' as NetworkStateType, isConnected: false };

test.each([
  ['the phone took it in the background', wifi, 'wifi'],
  ['it was lost meanwhile', none, 'none'],
])('back in an app without a network because %s', async (_, later, told) => {
  jest.useFakeTimers();
  const stop = jest.fn();
  jest.mocked(addNetworkStateListener).mockReturnValue({ remove: stop });
  jest.mocked(onAppStateChange).mockReturnValue(stop);
  const listener = jest.fn();
  const end = onNetworkChange(listener);
  const phoneTells = jest.mocked(addNetworkStateListener).mock.lastCall?.[0];
  const turn = (state: 'active' | 'background') => {
    Object.assign(AppState, { currentState: state });
    jest.mocked(onAppStateChange).mock.lastCall?.[0](state);
  };

  turn('active');
  phoneTells?.(wifi);
  turn('background');
  phoneTells?.(none);
  turn('active');
  expect(listener).toHaveBeenCalledTimes(1);

  jest.mocked(getNetworkStateAsync).mockResolvedValue(later);
  await jest.runAllTimersAsync();
  expect(listener).toHaveBeenLastCalledWith(expect.objectContaining({ type: told }));
  end();
  expect(stop).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a phone that tells nothing of its network has one', async () => {
  const unknown = 'UNKNOWN' as NetworkStateType;
  jest.mocked(getNetworkStateAsync).mockResolvedValue({ type: unknown, isConnected: false });
  expect((await getNetworkState()).isConnected).toBe(true);
});
