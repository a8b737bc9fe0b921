import { sha256 } from '@noble/hashes/sha2.js';
import { getRandomBytes } from 'expo-crypto';

import { translations } from '@/localization/translations';

import { askService } from '../shared/askService';
import { openLoginPage, returnAddress } from './openLoginPage';
import { standInAddress } from '../services';

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

const base64Url = (bytes: Uint8Array) => {
  let text = '';
  for (let at = 0; at < bytes.length; at += 3) {
    const [one = 0, two = 0, three = 0] = bytes.subarray(at, at + 3);
    const bits = (one << 16) | (two << 8) | three;
    for (const shift of [18, 12, 6, 0]) text += letters.charAt((bits >> shift) & 63);
  }
  return text.slice(0, Math.ceil((bytes.length * 4) / 3));
};

/** The sign-in with LINE as the development back-end stands in for it. */
export const standIn = {
  login: async (channelId: string): Promise<{ accessToken: string }> => {
    const state = base64Url(getRandomBytes(16));
    const verifier = base64Url(getRandomBytes(32));
    const redirectUri = returnAddress();
    const question = new URLSearchParams({
      response_type: 'code',
      client_id: channelId,
      redirect_uri: redirectUri,
      state,
      scope: 'profile openid',
      code_challenge: base64Url(sha256(new TextEncoder().encode(verifier))),
      code_challenge_method: 'S256',
    });
    // Browsers open a window only while the tap that asks for it is being handled: no waiting before this.
    const returned = await openLoginPage(
      `${standInAddress('line')}/authorize?${question.toString()}`,
    );
    const reply = new URLSearchParams(returned?.split('?')[1]);
    const code = reply.get('code');
    if (!code) throw new Error(translations.sign_in_line_cancelled);
    if (reply.get('state') !== state) throw new Error('The sign-in with LINE was interrupted.');
    const answer = await askService('line', '/token', {
      body: {
        grant_type: 'authorization_code',
        client_id: channelId,
        redirect_uri: redirectUri,
        code,
        code_verifier: verifier,
      },
    });
    const token = answer?.access_token;
    if (typeof token !== 'string' || !token) throw new Error('LINE gave no access token.');
    return { accessToken: token };
  },
  /** Nothing of it stays on the device. */
  logout: async (_channelId: string): Promise<void> => {},
};

export type Line = typeof standIn;
