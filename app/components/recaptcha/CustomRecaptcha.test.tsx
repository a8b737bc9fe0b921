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

test.each<[name: string, steps: string[], errors: number]>([
  ['whose script does not load', [], 1],
  ['that never ends its check', ['load'], 1],
  ['whose question is being answered', ['load', 'challenge'], 0],
])('a service %s', (_name, steps, errors) => {
  jest.useFakeTimers();
  const { open, tell, onError } = start();
  open();
  steps.forEach((step) => tell({ step }));
  act(() => jest.advanceTimersByTime(20_000));
  expect(onError).toHaveBeenCalledTimes(errors);
  jest.useRealTimers();
});
