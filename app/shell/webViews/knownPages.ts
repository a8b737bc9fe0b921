import { AppConfig } from '@/core/config/AppConfig';
import { buildSetting } from '@/core/config/buildSettings';
import { openInAppBrowser } from '@/core/website/externalBrowser';
import { ALIGNER_SITE_URL, PUBLIC_SITE_URL, WEBSITE_BASE_URL } from '@/core/website/externalUrls';

const parsed = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

/** Some settings name a host without "https://". */
const hostOf = (address: string) =>
  parsed(address.includes('://') ? address : `https://${address}`)?.host ?? '';

const hostsOf = (...addresses: string[]) => addresses.map(hostOf).filter(Boolean);

const makersSites = hostsOf(
  AppConfig.BASE_URL,
  WEBSITE_BASE_URL,
  PUBLIC_SITE_URL,
  ALIGNER_SITE_URL,
);
const fileStores = hostsOf(buildSetting('S3_URL_DOMAIN_SUBSTRING'));
const reviewService = hostsOf(buildSetting('REVIEW_SERVICE_HOST'));

/** The address as every phone reads it, where it leads to one of the hosts. A development back-end has no HTTPS. */
const safeAddress = (address: string, hosts: readonly string[]) => {
  const { protocol, origin, host, href } = parsed(address) ?? {};
  const isPrivate = protocol === 'https:' || origin === parsed(AppConfig.BASE_URL)?.origin;
  const isKnown = hosts.some((known) => host === known || host?.endsWith(`.${known}`));
  return isPrivate && isKnown ? href : undefined;
};

export const isWebsite = (address: string) =>
  Boolean(address) && parsed(address)?.host === hostOf(WEBSITE_BASE_URL);

export const makersFile = (address: string) =>
  safeAddress(address, [...makersSites, ...fileStores]);

/**
 * Opens a page that a push names, and gives whether that is inside the app. No address shows there, and on
 * Android another app can make up a push: one of an unknown site opens in the phone's browser.
 */
export const openPushedPage = (address: string, openInside: (url: string) => void) => {
  const known = safeAddress(address, [...makersSites, ...reviewService]);
  if (known) openInside(known);
  else if (/^https?:/i.test(address)) void openInAppBrowser(address);
  return known !== undefined;
};
