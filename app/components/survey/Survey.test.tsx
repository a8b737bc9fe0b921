import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform } from 'react-native';

import * as Navigation from '@/core/navigation/place';
import { LONGEST_HOLD } from '@/core/requests/useIsHeld';
import { fetchUserActivity, updateSurvey } from '@/core/treatment/surveys';

import { Survey } from './Survey';
import type { SurveyProps } from './Survey';

jest.mock('@/core/treatment/surveys', () => ({
  fetchUserActivity: jest.fn(),
  updateSurvey: jest.fn(),
}));
const load = jest.mocked(fetchUserActivity);
const save = jest.mocked(updateSurvey);

const rating = (num: number) => ({ num, type: 'SLIDER', headers: [`Question ${num}`] });
const failure = { error: true, statusCode: 500 } as const;
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const button = (name: string) => screen.getByRole('button', { name });

beforeEach(() => {
  jest.useFakeTimers();
  // iOS itself says when a sheet is gone.
  jest.replaceProperty(Platform, 'OS', 'android');
  load.mockReset();
  save.mockReset().mockResolvedValue({});
});
afterEach(() => jest.useRealTimers());

const open = async (details: object[], props: Partial<SurveyProps> = {}, record = {}) => {
  load.mockResolvedValue({ ...record, details });
  const told = { complete: jest.fn(), hide: jest.fn(), alert: jest.fn() };
  const Screen = () => {
    const [isShown, setIsShown] = useState(true);
    return (
      <Survey
        surveyDetails={{ id: 's1', type: 'CC_CSAT_SURVEY' }}
        showSurvey={isShown}
        setShowSurvey={setIsShown}
        onSurveyComplete={told.complete}
        onSurveyHide={told.hide}
        displayAlert={told.alert}
        {...props}
      />
    );
  };
  render(<Screen />);
  await wait(0);
  await wait(550);
  return told;
};

const rate = async (label: string) => {
  fireEvent.press(screen.getByRole('radio', { name: label }));
  await wait(1700);
  // The form for the comment takes no press before it has been seen.
  await wait(550);
};

test('an answer that could not be saved stays, is sent again, and goes out once at a time', async () => {
  await open([rating(1), rating(2)]);
  await rate('8');
  fireEvent.changeText(screen.getByDisplayValue(''), 'Kind people');
  save.mockClear();
  save.mockResolvedValueOnce(failure);
  fireEvent.press(button('Next'));
  fireEvent.press(screen.getByRole('button', { busy: true }));
  await wait(0);
  expect(save).toHaveBeenCalledTimes(1);
  screen.getByText('Question 1');
  screen.getByDisplayValue('Kind people');

  fireEvent.press(button('Next'));
  await wait(0);
  screen.getByText('Question 2');
});

test('a double tap answers no question that nobody has seen', async () => {
  const optional = (num: number) => ({ num, type: 'TEXT', headers: [`Question ${num}`] });
  await open([optional(1), optional(2)]);
  fireEvent.press(button('Next'));
  await wait(200);
  fireEvent.press(button('Submit'));
  expect(save).toHaveBeenCalledTimes(1);
  await wait(550);
  fireEvent.press(button('Submit'));
  expect(save).toHaveBeenCalledTimes(2);
});

test.each([
  ['CC_CSAT_SURVEY', '9', failure, false],
  ['CC_CSAT_SURVEY', '2', {}, true],
  ['NPS_SURVEY', '7', failure, true],
  ['NPS_SURVEY', '6', {}, false],
])('%s ends after the rating %s', async (type, label, answer, isGood) => {
  const { complete, hide } = await open([rating(1)], {
    surveyDetails: { id: 's1', type },
    swipeDirection: null,
  });
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  await rate(label);
  save.mockResolvedValue(answer);
  fireEvent.press(button('Submit'));
  await wait(0);
  expect(complete.mock.calls).toEqual([[isGood]]);
  await wait(1000);
  expect(screen.queryByText('Question 1')).toBeNull();
  expect(hide).toHaveBeenCalledTimes(1);
});

test('an answer that is saved after the screen was left opens no page elsewhere', async () => {
  const leadOn = jest.fn();
  const front = jest.spyOn(Navigation, 'notePlace');
  for (const isInFront of [true, false]) {
    front.mockReturnValue(() => isInFront);
    const { complete } = await open([rating(1)], { leadOn });
    await rate('9');
    fireEvent.press(button('Submit'));
    await wait(0);
    expect([complete, leadOn].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
    screen.unmount();
  }
});

test.each([
  ['fails', async () => failure],
  ['hangs', () => new Promise<never>(() => {})],
])(
  'a last comment whose saving %s stays, and a survey that is no choice can then be left',
  async (_case, answer) => {
    const { complete, hide } = await open([rating(1)], { swipeDirection: null });
    await rate('8');
    fireEvent.changeText(screen.getByDisplayValue(''), 'Kind people');
    save.mockImplementation(answer);
    fireEvent.press(button('Submit'));
    expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
    await wait(LONGEST_HOLD);
    screen.getByDisplayValue('Kind people');

    fireEvent.press(button('Close'));
    await wait(1000);
    expect(hide).toHaveBeenCalledTimes(1);
    expect(complete).not.toHaveBeenCalled();
  },
);

test.each([[[]], [[{ ...rating(4), complete: false }]]])(
  'without a question to ask, as in %j, it is over at once',
  async (details) => {
    const { complete, hide } = await open(details, { swipeDirection: null });
    expect(screen.queryByText('Survey')).toBeNull();
    expect(hide).toHaveBeenCalledTimes(1);
    expect(complete).not.toHaveBeenCalled();
  },
);

test('one that cannot be loaded is tried again, or left, even where it is no choice', async () => {
  load.mockResolvedValue(failure);
  const hide = jest.fn();
  const survey = { surveyDetails: { id: 's1', type: 'NPS_SURVEY' }, swipeDirection: null };
  render(<Survey {...survey} showSurvey setShowSurvey={hide} />);
  await wait(550);
  fireEvent.press(button('Try again'));
  await wait(550);
  expect(load).toHaveBeenCalledTimes(2);
  fireEvent.press(button('Close'));
  expect(hide).toHaveBeenCalledWith(false);
});

test('an expired survey gives an alert and no sheet, and its page goes on', async () => {
  const setShowSurvey = jest.fn();
  const { alert } = await open([rating(1)], { setShowSurvey }, { expired: true });
  expect(alert).toHaveBeenCalledTimes(1);
  expect(setShowSurvey.mock.calls).toEqual([[false]]);
  expect(screen.queryByText('Question 1')).toBeNull();
});
