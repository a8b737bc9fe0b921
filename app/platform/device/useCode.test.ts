import { act, renderHook } from '@testing-library/react-native';

import { REQUEST_TIME_LIMIT } from './timeLimit';
import { useCode } from './useCode';

jest.useFakeTimers();

const library = { read: () => 'read' };
const never = () => new Promise<never>(() => {});
const waitOut = () => act(() => jest.advanceTimersByTimeAsync(REQUEST_TIME_LIMIT));

const open = (firstTry: () => Promise<typeof library>) => {
  const load = jest.fn(async () => library).mockImplementationOnce(firstTry);
  const onFailure = jest.fn();
  const hook = renderHook((isWanted: boolean) => useCode(load, isWanted, onFailure), {
    initialProps: true,
  });
  return { ...hook, onFailure };
};

test.each([
  ['fails', () => Promise.reject(new Error('Offline'))],
  ['never comes', never],
])('code that %s is told, and comes when it is next wanted', async (_case, firstTry) => {
  const { result, rerender, onFailure } = open(firstTry);
  await waitOut();
  expect([result.current, onFailure.mock.calls.length]).toEqual([undefined, 1]);

  rerender(false);
  rerender(true);
  await waitOut();
  expect([result.current, onFailure.mock.calls.length]).toEqual([library, 1]);
});

test('whoever no longer waits is told nothing', async () => {
  const { rerender, onFailure } = open(never);
  rerender(false);
  await waitOut();
  expect(onFailure).not.toHaveBeenCalled();
});
