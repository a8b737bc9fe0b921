import { aesDecryption } from '@/core/config/aesDecryption';
import { buildSetting } from '@/core/config/buildSettings';
import { openExternalLink } from '@/core/website/externalBrowser';

const MAP_SEARCH = 'https://www.google.com/maps/search/?api=1&query=';

const inQuery = (address: string) => encodeURIComponent(address).replace(/%20/g, '+');

/** Nothing where the build has no key for maps. */
export const staticMapAddress = (address: string, width: number, height: number) => {
  const key = buildSetting('GOOGLE_MAPS_KEY');
  if (!key) return undefined;
  const query = [
    `center=${inQuery(address)}`,
    'zoom=18',
    `size=${Math.round(width)}x${Math.round(height)}`,
    `markers=color:red%7C${inQuery(address)}`,
    `key=${encodeURIComponent(aesDecryption(key))}`,
  ];
  const host = buildSetting('GOOGLE_MAPS_URL') || 'https://maps.googleapis.com';
  return `${host}/maps/api/staticmap?${query.join('&')}`;
};

/** Where the maps app shows the clinic. One without a link of its own is searched for. */
export const mapLink = (link: string | null, placeId: string | null, address: string) => {
  const place = link ?? `${MAP_SEARCH}${inQuery(address)}`;
  if (!placeId) return place;
  return `${place}${place.includes('?') ? '&' : '?'}query_place_id=${encodeURIComponent(placeId)}`;
};

/** iOS refuses a number with blanks in it. */
export const dial = (phoneNumber: string) =>
  void openExternalLink(`tel:${phoneNumber.replace(/\s/g, '')}`);
