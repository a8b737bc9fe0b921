import { isRecord, readJson, textIn } from '../../shared/records';
import { paymentPage } from './paymentPage';

/** The page's answer: for a card its token, as the number stays with the provider, or one for a bank's check. */
export type ProviderAnswer = {
  paymentMethodToken: string;
  paymentMethod: string;
  resumeToken: string;
};

type ProviderMessage = { type: 'ready' } | { type: 'done'; answer: ProviderAnswer };

const siteOf = (url: string) => /^https?:\/\/[^/?#]+/.exec(url)?.[0];

/** What the provider's page says. A page that it has led to, such as a bank's, is not heard. */
export const readProviderMessage = (text: string, fromUrl: string): ProviderMessage | undefined => {
  const site = siteOf(paymentPage());
  const message = readJson(text);
  if (!site || siteOf(fromUrl) !== site || !isRecord(message)) return undefined;
  if (message.type === 'ready') return { type: 'ready' };
  if (message.type !== 'done') return undefined;
  return {
    type: 'done',
    answer: {
      paymentMethodToken: textIn(message, 'paymentMethodToken'),
      paymentMethod: textIn(message, 'paymentMethod'),
      resumeToken: textIn(message, 'resumeToken'),
    },
  };
};
