import { AppConfig } from '@/core/config/AppConfig';
import { buildSetting } from '@/core/config/buildSettings';
import { ALIGNER_SITE_URL, PUBLIC_SITE_URL, WEBSITE_BASE_URL } from '@/core/website/externalUrls';
import { decoded } from '@/platform/files/fileNames';

const parsed = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

/** The storage setting may name a host without "https://". */
const hostOf = (address: string) =>
  parsed(address.includes('://') ? address : `https://${address}`)?.host ?? '';

const makersHosts = [
  AppConfig.BASE_URL,
  WEBSITE_BASE_URL,
  PUBLIC_SITE_URL,
  ALIGNER_SITE_URL,
  buildSetting('S3_URL_DOMAIN_SUBSTRING'),
]
  .map(hostOf)
  .filter(Boolean);

export const isWebsite = (address: string) =>
  Boolean(address) && parsed(address)?.host === hostOf(WEBSITE_BASE_URL);

/** A development back-end has no HTTPS. */
const isSafe = ({ protocol, origin, host }: URL) =>
  (protocol === 'https:' || origin === parsed(AppConfig.BASE_URL)?.origin) &&
  makersHosts.some((known) => host === known || host.endsWith(`.${known}`));

type PageFile = { source: string; fileName: string; extension: string };

/** The file that a page asks the app to save, under a name of its own; none when it is not the maker's. */
export const pageFileOf = (message: string, now: number): PageFile | undefined => {
  const address = parsed(message);
  if (!address || !isSafe(address)) return undefined;
  const segment = decoded(address.pathname.split('/').at(-1) ?? '').replaceAll(
    /[^\p{L}\p{N}._ -]/gu,
    '_',
  );
  const [, name = segment, extension = 'pdf'] = /^(.*)\.([^.]+)$/.exec(segment) ?? [];
  return { source: message, fileName: `${name}_${now}.${extension}`, extension };
};
