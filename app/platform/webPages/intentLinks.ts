import { decoded } from '../files/fileNames';

/**
 * Where a link leads that a page hands to the phone. One of Android's own kind, "intent:", holds an address for
 * some app, and a web page for phones without it. All else in it could have the app start what no link can:
 * it is left out.
 */
export const addressesIn = (link: string): string[] => {
  const [, held = '', parts = ''] = /^intent:(.*)#Intent;(.*)$/is.exec(link) ?? [];
  if (!parts) return [link];
  const valueOf = (name: string) =>
    parts
      .split(';')
      .find((part) => part.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = valueOf('scheme');
  const page = decoded(valueOf('S.browser_fallback_url') ?? '');
  const address = scheme ? `${scheme}:${held}` : held;
  return [address, /^https:\/\//i.test(page) ? page : ''].filter(Boolean);
};
