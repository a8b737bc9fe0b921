import { Platform } from 'react-native';

import { usesSdk } from '../outside/services';

type TrackingConsent = 'authorized' | 'unavailable' | 'denied' | 'restricted' | 'not-determined';

const consents = {
  granted: 'authorized',
  denied: 'denied',
  undetermined: 'not-determined',
} as const;

const ask = async (
  question: 'getTrackingPermissionsAsync' | 'requestTrackingPermissionsAsync',
): Promise<TrackingConsent> => {
  // Only iOS asks people whether an app may follow them. Without the SDK that would do so, the project lacks the
  // question's reason: it would end the app.
  if (Platform.OS !== 'ios' || !usesSdk('attribution')) return 'unavailable';
  const tracking = await import('expo-tracking-transparency');
  if (!tracking.isAvailable()) return 'unavailable';
  return consents[(await tracking[question]()).status];
};

export const getTrackingConsent = () => ask('getTrackingPermissionsAsync');

/** Shows the system's question when it was not answered before. */
export const requestTrackingConsent = () => ask('requestTrackingPermissionsAsync');
