import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { ActivityIndicator } from 'react-native';

import { ProviderPage } from './ProviderPage';
import { usePaymentProvider } from './usePaymentProvider';
import type { PaymentProvider } from './usePaymentProvider';

const Payment = ({ pay }: { pay: (provider: PaymentProvider) => Promise<void> }) => {
  const { provider, page } = usePaymentProvider('en');
  useEffect(() => void pay(provider), [pay, provider]);
  return page && <ProviderPage page={page} label="Payment" renderFailure={() => null} />;
};

const card = { paymentMethodToken: 't', paymentMethod: 'PAYMENT_CARD' };

const nativePage = () => screen.getAllByLabelText('Payment')[0]?.props;
const say = (answer: object, url = 'https://pay.example') =>
  act(async () => {
    const data = JSON.stringify({ type: 'done', ...answer });
    nativePage()?.onMessage({ nativeEvent: { data, url } });
  });

beforeEach(() =>
  jest.replaceProperty(process.env, 'EXPO_PUBLIC_PAYMENT_PAGE_URL', 'https://pay.example/card'),
);

test('on phones the page that took the card stays open for the bank, and only its answers to that are heard', async () => {
  const answers: unknown[] = [];
  const pay = async (provider: PaymentProvider) => {
    answers.push(await provider.askForCard('client+token'));
    answers.push(await provider.verify('resume'));
    provider.close();
  };

  render(<Payment pay={pay} />);
  const { newSource, messagingModuleName } = nativePage() ?? {};
  expect(newSource.uri).toBe('https://pay.example/card#card=client%2Btoken&language=en');
  await say(card);
  expect(nativePage()).toMatchObject({
    messagingModuleName,
    newSource: { uri: 'https://pay.example/card#verify=resume&language=en' },
  });

  await say({ resumeToken: 'stolen' }, 'https://bank.example');
  await say(card);
  // The card's form stays covered until the page shows something else.
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).not.toBeNull();
  await say({ type: 'ready' });
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull();
  await say({ resumeToken: 'next' });
  expect(answers).toEqual([card, expect.objectContaining({ resumeToken: 'next' })]);
  expect(screen.toJSON()).toBeNull();
});

test('a page that crashes while the server charges the card gives way to a new one for the bank', async () => {
  let goOn = () => {};
  const charged = new Promise<void>((resolve) => (goOn = resolve));
  const pay = async (provider: PaymentProvider) => {
    await provider.askForCard('token');
    await charged;
    await provider.verify('resume');
  };
  render(<Payment pay={pay} />);
  const { messagingModuleName } = nativePage() ?? {};
  await say(card);
  act(() => nativePage()?.onRenderProcessGone({ nativeEvent: { didCrash: true } }));
  await act(async () => goOn());
  expect(nativePage()?.newSource.uri).toContain('#verify=resume');
  expect(nativePage()?.messagingModuleName).not.toBe(messagingModuleName);
});
