import { hasService, usesSdk } from '../services';
import { provider } from './provider';
import { standIn } from './standIn';

const service = usesSdk('line') ? provider : standIn;

let isOpen = false;

/** Signing in with an account at LINE. */
export const line = {
  /**
   * Fails with a message for people when they close the page or LINE refuses them. The second tap of a double tap
   * gives nothing: the first has opened the page.
   */
  login: async (channelId: string): Promise<{ accessToken: string } | undefined> => {
    if (!hasService('line')) throw new Error('Signing in with LINE is not available.');
    if (isOpen) return undefined;
    isOpen = true;
    try {
      return await service.login(channelId);
    } finally {
      isOpen = false;
    }
  },
  logout: service.logout,
};
