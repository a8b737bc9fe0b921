export type OutsideService =
  'crm' | 'attribution' | 'messenger' | 'bugReports' | 'line' | 'payments';

let addresses: Partial<Record<OutsideService, string>> = {};

/** Called once at start, before the services are used. */
export const setServiceAddresses = (given: Partial<Record<OutsideService, string>>) => {
  addresses = given;
};

/** Where a service is reached, without a slash at the end; empty where it is not: nothing is sent then. */
export const serviceAddress = (service: OutsideService) =>
  (addresses[service] ?? '').replace(/\/+$/, '');
