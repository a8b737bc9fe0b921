import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { logEvent } from '@/core/analytics/analytics';
import { Storage } from '@/core/storage/Storage';
import { Modal } from '@/platform/modals/Modal';

import { TMHomeGuide } from './TMHomeGuide';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics');
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: () => {},
}));

beforeEach(async () => {
  jest.clearAllMocks();
  await Storage._storeDataItem('tm_home_guided', false);
});

const open = (isLumSmartStream2: boolean) => {
  const dashboard = { step: '', scrolledTo: '', isGuided: true };
  const scroll = {
    scrollTo: () => void (dashboard.scrolledTo = 'top'),
    scrollToEnd: () => void (dashboard.scrolledTo = 'end'),
  };
  render(
    <TMHomeGuide
      guideHandler={(isShown) => (dashboard.isGuided = isShown)}
      setCurrentGuide={(step) => (dashboard.step = step)}
      scroll={{ current: scroll }}
      currentWearTime={11_109}
      isLumSmartStream2={isLumSmartStream2}
    />,
  );
  return dashboard;
};

const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));
const goBack = () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());

test.each([
  [false, [/03h 05m 09s/, 'Time to switch!', 'Switch overdue!', 'Photo upload'], 'Next'],
  [
    true,
    [/03h 05m 09s/, 'Photo upload', /current aligners on/, 'Time to switch!', 'Switch overdue!'],
    'Done',
  ],
])('stream 2: %s; the tour shows %p and ends with "%s"', async (isStream2, copies, last) => {
  const dashboard = open(isStream2);
  for (const [index, copy] of copies.entries()) {
    await press('Next');
    expect(screen.getAllByText(copy, { includeHiddenElements: true })).not.toEqual([]);
    expect(dashboard).toEqual({
      step: `GUIDE_${index + 2}`,
      scrolledTo: index === 0 ? 'end' : 'top',
      isGuided: true,
    });
  }
  await press(last);
  expect(dashboard.isGuided).toBe(false);
  expect(await Storage._retrieveDataItem('tm_home_guided')).toBe(true);
});

test('back returns a step but never leaves; skipping does, and tells where', async () => {
  const dashboard = open(false);
  goBack();
  expect(dashboard).toMatchObject({ step: 'GUIDE_1', isGuided: true });
  await press('Next');
  await press('Next');
  goBack();
  expect(dashboard).toMatchObject({ step: 'GUIDE_2', scrolledTo: 'end' });
  await press('Skip');
  expect(dashboard.isGuided).toBe(false);
  expect(jest.mocked(logEvent).mock.calls).toEqual([
    ['onboarding_tooltip_skipped', { tooltip: 'tooltip 2' }],
  ]);
});
