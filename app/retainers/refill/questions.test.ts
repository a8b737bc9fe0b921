import { setLanguage } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

import { getFormattedData, ONBOARDING_QUESTIONS, toggleOption } from './questions';
import { stepOf } from './steps';

afterEach(() => setLanguage('en'));

it.each<[TextKey[], TextKey, TextKey[], string]>([
  [['shopee', 'others'], 'dorvik', ['shopee', 'others', 'dorvik'], 'A market'],
  [['shopee', 'others'], 'shopee', ['others'], 'A market'],
  [['shopee', 'others'], 'others', ['shopee'], ''],
  [['shopee', 'others'], 'not_applicable', ['not_applicable'], ''],
  [['not_applicable'], 'shopee', ['shopee'], ''],
  [['not_applicable'], 'not_applicable', [], ''],
])('makes of %j and a tap on %s %j, with the text "%s"', (before, tapped, options, text) => {
  const selection = { options: before, text: before.includes('others') ? 'A market' : '' };
  expect(toggleOption(ONBOARDING_QUESTIONS[5], selection, tapped)).toEqual({ options, text });
});

it('answers in the language of the moment, with a free text that may be empty', async () => {
  expect(getFormattedData(5, { options: ['others', 'lazada'], text: '' })).toStrictEqual([
    { primaryAnswer: 'Others', otherAnswer: '' },
    { primaryAnswer: 'Lazada' },
  ]);
  await setLanguage('ja');
  expect(getFormattedData(4, { options: ['toothbrushes'], text: '' })).toEqual([
    expect.stringContaining('歯ブラシ'),
  ]);
});

it.each([null, 'questionnaire_6', 3])(
  'begins with the video where the device holds %j',
  (saved) => {
    expect(stepOf(saved)).toBe('video');
  },
);
