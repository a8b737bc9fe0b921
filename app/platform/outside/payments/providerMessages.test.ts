import { readProviderMessage } from './providerMessages';

const card = { paymentMethodToken: 't', paymentMethod: 'PAYMENT_CARD' };

test.each([
  [
    'https://pay.example/pages/card?token=1',
    { type: 'done', answer: { ...card, resumeToken: '' } },
  ],
  ['https://pay.example.evil.example/pages/card', undefined],
  ['https://pay.example@evil.example/', undefined],
  ['http://pay.example/pages/card', undefined],
  ['null', undefined],
])('a card from %s gives %j', (fromUrl, message) => {
  process.env.EXPO_PUBLIC_PAYMENT_PAGE_URL = 'https://pay.example/pages';
  expect(readProviderMessage(JSON.stringify({ type: 'done', ...card }), fromUrl)).toEqual(message);
});
