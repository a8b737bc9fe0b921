import type * as Phone from './cookies';

/** A page may only write cookies of its own site; ports do not matter. */
const isOwnSite = (hostName: string) =>
  hostName === location.hostname || hostName.endsWith(`.${location.hostname}`);

export const setCookie: typeof Phone.setCookie = async (origin, cookie) => {
  const { name, value, path = '/', domain, expires, secure } = cookie;
  if (!isOwnSite(domain?.replace(/^\./, '') ?? new URL(origin).hostname)) return false;
  document.cookie = [
    `${name}=${value}`,
    `path=${path}`,
    ...(domain ? [`domain=${domain}`] : []),
    ...(expires ? [`expires=${expires.toUTCString()}`] : []),
    ...(secure ? ['secure'] : []),
  ].join('; ');
  return document.cookie.split('; ').includes(`${name}=${value}`);
};

export const clearCookies: typeof Phone.clearCookies = async () => {
  for (const cookie of document.cookie.split('; ')) {
    document.cookie = `${cookie.split('=')[0]}=; path=/; max-age=0`;
  }
};
