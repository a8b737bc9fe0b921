import { useSyncExternalStore } from 'react';

import { isRecord, textIn } from '../shared/records';
import type * as Phone from './networkState';

const ONLINE: Phone.NetworkState = { type: 'other', isConnected: true };
const OFFLINE: Phone.NetworkState = { type: 'none', isConnected: false };

const currentState = () => (navigator.onLine ? ONLINE : OFFLINE);

export const getNetworkState: typeof Phone.getNetworkState = async () => {
  const state = currentState();
  // Only browsers on Android tell what it is.
  const network: unknown = Reflect.get(navigator, 'connection');
  const type = isRecord(network) ? textIn(network, 'type') : '';
  return state.isConnected && type ? { ...state, type } : state;
};

export const onNetworkChange: typeof Phone.onNetworkChange = (listener) => {
  const tell = () => listener(currentState());
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
};

export const useNetworkState: typeof Phone.useNetworkState = () =>
  useSyncExternalStore(onNetworkChange, currentState);
