import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { createElement } from 'react';
import type { ComponentProps, ReactNode } from 'react';

import { beginSession, leaveSession } from '@/core/requests/session/session';

import { runSubmission, useSubmission } from './photoSubmissions';

/** One that ends when the test says so. */
const begin = (subject: string) => {
  let end = (_isDone: boolean) => {};
  const send = jest.fn(() => new Promise<boolean>((resolve) => (end = resolve)));
  const [followElsewhere, clear] = [jest.fn(), jest.fn()];
  const over = runSubmission(subject, { send, followElsewhere, clear });
  const finish = (isDone: boolean) =>
    act(async () => {
      end(isDone);
      await over;
    });
  return { send, followElsewhere, clear, finish };
};

const look = (subject: string) => {
  const leadOn = jest.fn();
  const screen = renderHook(() => useSubmission(subject, leadOn));
  return { leadOn, close: screen.unmount, isRunning: () => screen.result.current };
};

test('a submission that was left is joined, and leads on whoever looks at it in the end', async () => {
  const first = look('photos of 5');
  const running = await act(async () => begin('photos of 5'));
  expect(first.isRunning()).toBe(true);
  first.close();

  const [again, other] = [look('photos of 5'), look('photos of 6')];
  expect([again.isRunning(), other.isRunning()]).toEqual([true, false]);
  const second = begin('photos of 5');
  expect(second.send).not.toHaveBeenCalled();

  await running.finish(true);
  expect(again.isRunning()).toBe(false);
  expect(again.leadOn).toHaveBeenCalledTimes(1);
  expect(running.clear).toHaveBeenCalledTimes(1);
  for (const unheard of [first.leadOn, other.leadOn, running.followElsewhere])
    expect(unheard).not.toHaveBeenCalled();
});

test('a covered screen puts away what has been sent, so that it does not offer it again', async () => {
  type Navigation = ComponentProps<typeof NavigationContext.Provider>['value'];
  const value = { isFocused: () => false } as Navigation;
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(NavigationContext.Provider, { value }, children);
  const [leadOn, putAway] = [jest.fn(), jest.fn()];
  renderHook(() => useSubmission('photo of 5', leadOn, true, putAway), { wrapper });

  const failed = await act(async () => begin('photo of 5'));
  await failed.finish(false);
  expect(putAway).not.toHaveBeenCalled();
  const running = await act(async () => begin('photo of 5'));
  await running.finish(true);
  expect(putAway).toHaveBeenCalledTimes(1);
  expect(leadOn).not.toHaveBeenCalled();
  expect(running.followElsewhere).toHaveBeenCalledTimes(1);
});

test.each([
  ['done', true, 1],
  ['failed', false, 0],
])('one that is %s with nobody there', async (_, isDone, times) => {
  const running = begin('photos of 5');
  await running.finish(isDone);
  expect(running.followElsewhere).toHaveBeenCalledTimes(times);
  expect(running.clear).toHaveBeenCalledTimes(times);
  // It can be sent again.
  const next = begin('photos of 5');
  expect(next.send).toHaveBeenCalled();
  await next.finish(false);
});

test('after a sign-out nothing follows, and the next person sends her own', async () => {
  await beginSession({ idToken: 'one', refreshToken: 'one' });
  const running = begin('photos of 5');
  leaveSession();
  await beginSession({ idToken: 'two', refreshToken: 'two' });
  const own = begin('photos of 5');
  expect(own.send).toHaveBeenCalled();
  await running.finish(true);
  expect(running.clear).not.toHaveBeenCalled();
  expect(running.followElsewhere).not.toHaveBeenCalled();
  await own.finish(true);
  expect(own.followElsewhere).toHaveBeenCalled();
});
