/** LINE's access tokens name the LINE account that signed in. */
const prefix = 'line-access-token:';

export const lineAccessTokenFor = (lineId: string) => `${prefix}${lineId}`;

export const lineIdOf = (accessToken: unknown) =>
  typeof accessToken === 'string' && accessToken.startsWith(prefix)
    ? accessToken.slice(prefix.length)
    : undefined;
