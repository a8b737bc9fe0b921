import { answerTo, canSubmit, firstOpenNumber, getColor, readSurvey } from './surveyRules';
import type { SurveyQuestion } from './surveyRules';

const question = (fields: object): SurveyQuestion => {
  const survey = readSurvey({ details: [{ num: 1, type: 'SLIDER', ...fields }] });
  return survey?.questions[0] as SurveyQuestion;
};

test.each([
  [{ emotive_text_spec: 'VALUE_LT_6' }, '6', '', false],
  [{ emotive_text_spec: 'VALUE_LT_6' }, '6', 'Slow', true],
  [{ emotive_text_spec: 'VALUE_LT_6' }, '7', '', true],
  [{ emotive_text_spec: 'VALUE_LT_6' }, '10', '', true],
  [{ emotive_text_spec: 'MANDATORY' }, '10', '', false],
  [{ emotive_text_spec: 'MANDATORY' }, '10', ' \n ', false],
  [{ emotive_text_spec: 'OPTIONAL' }, '', 'Slow', false],
  [{ type: 'TEXT', value_spec: 'MANDATORY' }, '', '  ', false],
  [{ type: 'TEXT', value_spec: 'MANDATORY' }, '', 'Fine', true],
  [{ type: 'TEXT', value_spec: 'OPTIONAL' }, '', '', true],
])('%j with the rating "%s" and the text "%s" can be sent: %s', (fields, rating, text, sends) => {
  expect(canSubmit(question(fields), { rating, text })).toBe(sends);
});

test('a survey goes on at its first open question, with the rating that was tapped', () => {
  const details = [
    { num: 1, type: 'SLIDER', value: '9', complete: true },
    { num: 2, type: 'SLIDER', value: 0, complete: false },
  ];
  const survey = readSurvey({ details });
  expect(survey && firstOpenNumber(survey)).toBe(2);
  expect(survey?.questions[1]?.rating).toBe('0');
  expect(question({ value: '' }).rating).toBe('');
  expect(readSurvey({ error: true })).toBeUndefined();
});

test('a survey that expired after its last answer still shows the thanks', () => {
  expect(readSurvey({ details: [], expired: true })?.isExpired).toBe(true);
  expect(readSurvey({ details: [], expired: true, complete: true })?.isExpired).toBe(false);
});

test('answers are sent trimmed, in the shape of their question', () => {
  const given = { rating: '8', text: ' Fine ' };
  expect(answerTo(question({}), given)).toEqual({
    num: 1,
    complete: true,
    type: 'SLIDER',
    value: '8',
    emotive_text: 'Fine',
  });
  expect(answerTo(question({ type: 'TEXT' }), given)).toMatchObject({ value: 'Fine' });
  expect(answerTo(question({ type: 'INFO' }), given)).toEqual({
    num: 1,
    complete: true,
    type: 'INFO',
  });
});

test('ratings are compared as numbers', () => {
  expect(getColor('10', 'text')).toBe(getColor(9, 'text'));
  expect(getColor('6', 'background')).not.toBe(getColor('7', 'background'));
});
