import { renderHook } from '@testing-library/react-native';

import { useTimeout } from './useTimeout';

test('the time runs for one subject, unharmed by drawings, and ends with it or its owner', () => {
  jest.useFakeTimers();
  const told: string[] = [];
  const { rerender, unmount } = renderHook(
    ([subject, word]: [string | undefined, string]) =>
      useTimeout(() => told.push(word), 1000, subject),
    { initialProps: ['a', 'replaced'] },
  );
  const after = (milliseconds: number, subject: string | undefined, word: string) => {
    jest.advanceTimersByTime(milliseconds);
    rerender([subject, word]);
  };

  after(600, 'b', 'outdated');
  after(600, 'b', 'latest');
  after(400, 'c', 'called off');
  after(600, undefined, 'without a subject');
  after(5000, 'd', 'gone');
  unmount();
  jest.runAllTimers();

  expect(told).toEqual(['latest']);
});
