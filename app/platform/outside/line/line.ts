import { hasService, usesSdk } from '../services';
import { provider } from './provider';
import { standIn } from './standIn';

const service = usesSdk('line') ? provider : standIn;

let channel = '';

/** Signing in with an account at LINE. */
export const line = {
  setup: ({ channelId }: { channelId: string }) => {
    channel = channelId;
  },
  /** Fails with a message for people when they close the page or LINE refuses them. */
  login: async (): Promise<{ accessToken: string }> => {
    if (!channel || !hasService('line')) throw new Error('Signing in with LINE is not available.');
    return service.login(channel);
  },
};
