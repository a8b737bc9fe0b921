import type { AppStateStatus } from 'react-native';
import { AppState } from 'react-native';

export type AppStateName = 'active' | 'background' | 'inactive';

const nameOf = (status: AppStateStatus): AppStateName =>
  status === 'active' || status === 'background' ? status : 'inactive';

export const isAppInFront = () => AppState.currentState === 'active';

export const onAppStateChange = (listener: (state: AppStateName) => void): (() => void) => {
  const subscription = AppState.addEventListener('change', (status) => listener(nameOf(status)));
  return () => subscription.remove();
};
