import type { NetworkState as ExpoNetworkState } from 'expo-network';
import { addNetworkStateListener, getNetworkStateAsync, NetworkStateType } from 'expo-network';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { onAppStateChange } from './appState';

/** `type` is "wifi", "cellular", "none", ... and "unknown" before the phone has told. */
export type NetworkState = { type: string; isConnected: boolean | null };

const stateOf = ({ type, isConnected }: ExpoNetworkState): NetworkState => ({
  type: (type ?? 'unknown').toLowerCase(),
  // An Android phone that can't tell what its network is, as some with version 11, says that it has none.
  isConnected: type === NetworkStateType.UNKNOWN || (isConnected ?? null),
});

export const getNetworkState = async (): Promise<NetworkState> =>
  stateOf(await getNetworkStateAsync());

/** Android 15 takes the network from apps in the background, and gives it back a moment after their return. */
const RECONNECTION_TIME = 1000;

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) => {
  let hasMissedNews = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const changes = addNetworkStateListener((state) => {
    hasMissedNews = AppState.currentState === 'background';
    if (!hasMissedNews) listener(stateOf(state));
  });
  const stopFollowing = onAppStateChange((appState) => {
    clearTimeout(timer);
    if (appState === 'active' && hasMissedNews)
      timer = setTimeout(() => void getNetworkState().then(listener), RECONNECTION_TIME);
  });
  return () => {
    clearTimeout(timer);
    stopFollowing();
    changes.remove();
  };
};

export const useNetworkState = (): NetworkState => {
  const [state, setState] = useState<NetworkState>({ type: 'unknown', isConnected: null });
  useEffect(() => {
    void getNetworkState().then(setState);
    return onNetworkChange(setState);
  }, []);
  return state;
};
