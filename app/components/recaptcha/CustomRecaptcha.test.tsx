import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';

import type { WebPageProps } from '@/platform/webPages/WebPage';

import { CustomRecaptcha } from './CustomRecaptcha';
import type { RecaptchaHandle } from './CustomRecaptcha';

let page: WebPageProps | undefined;
jest.mock('@/platform/webPages/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    page = props;
    return null;
  },
}));

const start = () => {
  page = undefined;
  const recaptcha = createRef<RecaptchaHandle>();
  const told = { onVerify: jest.fn(), onClose: jest.fn(), onError: jest.fn() };
  render(<CustomRecaptcha recaptcha={recaptcha} {...told} />);
  const open = () => {
    page = undefined;
    act(() => recaptcha.current?.open());
  };
  const tell = (message: object) =>
    act(() => page?.onMessage?.(JSON.stringify(message), 'https://site.example'));
  return { ...told, open, tell };
};

test.each([
  [{ step: 'verify', token: 'abc' }, 'onVerify'],
  [{ step: 'verify', token: '' }, 'onError'],
  [{ step: 'error' }, 'onError'],
  [{ step: 'expire' }, 'onError'],
  [{ step: 'close' }, 'onClose'],
] as const)('%j ends the challenge with one call of %s, and another may follow', (end, told) => {
  const { open, tell, ...callbacks } = start();
  expect(page).toBeUndefined();
  open();
  tell({ step: 'load' });
  tell(end);
  tell({ step: 'close' });
  const calls = Object.entries(callbacks).flatMap(([name, { mock }]) => mock.calls.map(() => name));
  expect(calls).toEqual([told]);
  open();
  expect(page).toBeDefined();
});

test('a service that cannot be reached is an error', () => {
  jest.useFakeTimers();
  const { open, onError } = start();
  open();
  act(() => jest.advanceTimersByTime(20_000));
  expect(onError).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
