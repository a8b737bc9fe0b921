import { hasService, usesSdk } from '../services';
import { provider } from './provider';
import { standIn } from './standIn';

const service = usesSdk('line') ? provider : standIn;

let channel = '';
let isOpen = false;

/** Signing in with an account at LINE. */
export const line = {
  setup: ({ channelId }: { channelId: string }) => {
    channel = channelId;
  },
  /**
   * Fails with a message for people when they close the page or LINE refuses them. The second tap of a double tap
   * gives nothing: the first has opened the page.
   */
  login: async (): Promise<{ accessToken: string } | undefined> => {
    if (!channel || !hasService('line')) throw new Error('Signing in with LINE is not available.');
    if (isOpen) return undefined;
    isOpen = true;
    try {
      return await service.login(channel);
    } finally {
      isOpen = false;
    }
  },
};
