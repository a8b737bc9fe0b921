export type OutsideService =
  'crm' | 'attribution' | 'messenger' | 'bug-reports' | 'line' | 'payments';

/** Those that work through their provider's own SDK: none yet. */
const withSdk: readonly OutsideService[] = [];

/**
 * Where the development back-end stands in for a service; empty in every other build, which then sends
 * the service nothing.
 */
export const standInAddress = (service: OutsideService) => {
  const address = process.env.EXPO_PUBLIC_STAND_INS_URL;
  return address ? `${address}/${service}` : '';
};

/** Whether the app can offer what this service does. */
export const hasService = (service: OutsideService) =>
  withSdk.includes(service) || standInAddress(service) !== '';
