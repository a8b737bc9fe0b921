/*
 * Runs the greeting screen under fake timers, with navigation mocked, and checks which routes it
 * resets to for a stored stage, and that unmounting stops the move.
 */
import { act, render } from '@testing-library/react-native';

import { resetRoot } from '@/core/navigation/navigationService';
import { Storage } from '@/core/storage/Storage';

import { Loading } from './Loading';

jest.mock('@/core/navigation/navigationService');
// With no navigator around the screen, mounting counts as gaining focus.
jest.mock('@react-navigation/native', () => ({
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

/**
 * The async variant lets pending promises settle between timers, which the storage reads behind
 * the landing need.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(resetRoot).mockClear();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['Zazir questions page', ['NewHome', 'OBTAssessment']],
  ['Photo Upload 1', ['NewHome', 'OBTAssessment', 'OBTCamera']],
  ['Summary page', ['NewHome', 'OBTAssessment', 'OBTCamera']],
  ['Completed', ['NewHome']],
])('a guest who left at "%s" comes back to %j', async (stage, routes) => {
  await Storage._storeDataItem('OBT_stage', stage);
  render(<Loading />);
  await pass(500);
  expect(jest.mocked(resetRoot).mock.lastCall?.[0].map(({ name }) => name)).toEqual(routes);
});

test('somebody who has left the screen is not moved', async () => {
  const { unmount } = render(<Loading />);
  await pass(400);
  // 400 ms falls inside the 500 ms greeting, so the landing is still pending when the screen goes.
  unmount();
  await pass(5000);
  expect(resetRoot).not.toHaveBeenCalled();
});
