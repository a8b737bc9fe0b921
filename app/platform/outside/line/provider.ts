import type { Line } from './standIn';

/** LINE's own SDK, which opens the app of LINE where there is one. */
export const provider: Line = {
  login: async (channelId) => {
    const { default: sdk } = await import('@xmartlabs/react-native-line');
    await sdk.setup({ channelId });
    const { accessToken } = await sdk.login({});
    return { accessToken: accessToken.accessToken };
  },
};
