import { standInAddress } from '../standIns';
import { isRecord, readJson, textIn } from '../shared/records';

/** All that the app learns of a card: its number stays with the provider. */
export type CardToken = { paymentMethodToken: string; paymentMethod: string };

type ProviderMessage = { type: 'ready' } | { type: 'done'; card?: CardToken };

const siteOf = (url: string) => /^https?:\/\/[^/?#]+/.exec(url)?.[0];

/** What the provider's page says. A page that it has led to, such as a bank's, is not heard. */
export const readProviderMessage = (text: string, fromUrl: string): ProviderMessage | undefined => {
  const site = siteOf(standInAddress('payments'));
  const message = readJson(text);
  if (!site || siteOf(fromUrl) !== site || !isRecord(message)) return undefined;
  if (message.type === 'ready') return { type: 'ready' };
  if (message.type !== 'done') return undefined;
  const paymentMethodToken = textIn(message, 'paymentMethodToken');
  const paymentMethod = textIn(message, 'paymentMethod');
  return {
    type: 'done',
    card: paymentMethodToken ? { paymentMethodToken, paymentMethod } : undefined,
  };
};
