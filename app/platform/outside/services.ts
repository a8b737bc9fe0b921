import { Platform } from 'react-native';

import { hasNativeHalf } from './nativeHalf';

export type OutsideService = 'crm' | 'attribution' | 'messenger' | 'bug-reports' | 'line';

type Sdks = Partial<Record<string, Partial<Record<OutsideService, string>>>>;

/** By system, the services whose SDKs this build has the keys of, and their native modules: settings/sdks.js. */
const sdks: Sdks = JSON.parse(process.env.EXPO_PUBLIC_SDKS || '{}');

/**
 * Where the development back-end stands in for a service; empty in every other build, which then sends
 * the service nothing but through its SDK.
 */
export const standInAddress = (service: OutsideService) => {
  const address = process.env.EXPO_PUBLIC_STAND_INS_URL;
  return address ? `${address}/${service}` : '';
};

/**
 * Whether the service works through its provider's own SDK. Scripts that were updated over the air may know the
 * keys on a phone whose app was built without it: there the SDK's own scripts would end the app.
 */
export const usesSdk = (service: OutsideService) => {
  const nativeModule = sdks[Platform.OS]?.[service];
  return nativeModule !== undefined && !standInAddress(service) && hasNativeHalf(nativeModule);
};

/** Whether the app can offer what this service does. */
export const hasService = (service: OutsideService) =>
  standInAddress(service) !== '' || usesSdk(service);
