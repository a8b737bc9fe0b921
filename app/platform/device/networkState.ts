import type { NetworkState as ExpoNetworkState } from 'expo-network';
import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import { useEffect, useState } from 'react';

/** `type` is "wifi", "cellular", "none", ... and "unknown" before the phone has told. */
export type NetworkState = { type: string; isConnected: boolean | null };

const stateOf = ({ type, isConnected }: ExpoNetworkState): NetworkState => ({
  type: (type ?? 'unknown').toLowerCase(),
  isConnected: isConnected ?? null,
});

export const getNetworkState = async (): Promise<NetworkState> =>
  stateOf(await getNetworkStateAsync());

export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) => {
  const subscription = addNetworkStateListener((state) => listener(stateOf(state)));
  return () => subscription.remove();
};

export const useNetworkState = (): NetworkState => {
  const [state, setState] = useState<NetworkState>({ type: 'unknown', isConnected: null });
  useEffect(() => {
    void getNetworkState().then(setState);
    return onNetworkChange(setState);
  }, []);
  return state;
};
