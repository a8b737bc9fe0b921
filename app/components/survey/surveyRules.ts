import { Colors } from '@/core/constants/Colors';
import type { TreatmentSurvey } from '@/core/constants/kinds';
import { amountOr, fieldOf, isRecord, textOr } from '@/core/records/readRecord';
import { flag } from '@/core/records/recordReader';
import type { SurveyAnswer } from '@/core/treatment/surveys';

export type SurveyQuestion = {
  num: number;
  /** "SLIDER" is a rating with a comment; anything else is answered with a text. */
  type: string;
  question: string;
  image: string;
  textHeader: string;
  value_spec: string;
  emotive_text_spec: string;
  minText: string;
  maxText: string;
  /** The rating given before, as its label; empty where there is none. */
  rating: string;
  isComplete: boolean;
};

export type SurveyRecord = {
  isExpired: boolean;
  isComplete: boolean;
  questions: readonly SurveyQuestion[];
};

/** How reports name the types of surveys. */
export const SURVEY_TYPE_NAMES: Readonly<Record<string, string>> = {
  NPS_SURVEY: 'NPS',
  OVERALL_CSAT_SURVEY: 'Overall CSAT',
  CC_CSAT_SURVEY: 'CC CSAT',
  CLINIC_CSAT_SURVEY: 'Clinic CSAT',
  CLINIC_STAFF_CSAT_SURVEY: 'Clinic Staff CSAT',
  DENTIST_CSAT_SURVEY: 'Dentist CSAT',
  LP_CC_CSAT_SURVEY: 'CC CSAT',
} satisfies Record<TreatmentSurvey, string> & Record<string, string>;

/** The colours of a rating: low, middling, high. */
export const getColor = (rating: string | number, kind: 'background' | 'text') => {
  const isFill = kind === 'background';
  if (Number(rating) <= 6) return isFill ? Colors.FIRST_DAUGHTER : Colors.THUNDERBIRD;
  if (Number(rating) <= 8) return isFill ? Colors.DUTCH_WHITE : Colors.FESTERING_BROWN;
  return isFill ? Colors.HUMMING_BIRD : Colors.MARTIAN_GREEN;
};

const readRating = (value: unknown) => {
  const rating = amountOr(value, -1);
  return rating >= 0 ? String(rating) : '';
};

const readQuestion = (value: unknown, index: number): SurveyQuestion => {
  const text = (name: string) => textOr(fieldOf(value, name), '');
  const headers = fieldOf(value, 'headers');
  const type = text('type');
  return {
    num: amountOr(fieldOf(value, 'num'), index + 1),
    type,
    question: textOr(Array.isArray(headers) ? headers[0] : undefined, ''),
    image: text('image'),
    textHeader: text('emotive_text_header'),
    value_spec: text('value_spec'),
    emotive_text_spec: text('emotive_text_spec'),
    minText: text('min_text'),
    maxText: text('max_text'),
    rating: type === 'SLIDER' ? readRating(fieldOf(value, 'value')) : '',
    isComplete: flag(fieldOf(value, 'complete')) === true,
  };
};

/** Nothing where the answer is no survey. */
export const readSurvey = (answer: unknown): SurveyRecord | undefined => {
  if (!isRecord(answer) || !Array.isArray(answer.details)) return undefined;
  const isComplete = flag(answer.complete) === true;
  return {
    isExpired: flag(answer.expired) === true && !isComplete,
    isComplete,
    questions: answer.details.map(readQuestion),
  };
};

/** Where a survey that was left half-way goes on. */
export const firstOpenNumber = ({ questions }: SurveyRecord) =>
  questions.find(({ isComplete }) => !isComplete)?.num ?? 1;

/** None where the record names a question that it does not hold. */
export const firstOpenQuestion = (survey: SurveyRecord) =>
  survey.questions[firstOpenNumber(survey) - 1];

export type GivenAnswer = { rating: string; text: string };

/** Blanks alone are no text. */
export const canSubmit = (question: SurveyQuestion, { rating, text }: GivenAnswer) => {
  const hasText = text.trim() !== '';
  if (question.type !== 'SLIDER') return hasText || question.value_spec !== 'MANDATORY';
  const isTextNeeded =
    question.emotive_text_spec === 'MANDATORY' ||
    (question.emotive_text_spec === 'VALUE_LT_6' && Number(rating) < 7);
  return rating !== '' && (hasText || !isTextNeeded);
};

/** What is sent when a question is submitted. */
export const answerTo = (
  { num, type }: SurveyQuestion,
  { rating, text }: GivenAnswer,
): SurveyAnswer => {
  if (type === 'SLIDER')
    return { num, complete: true, type, value: rating, emotive_text: text.trim() };
  return type === 'TEXT'
    ? { num, complete: true, type, value: text.trim() }
    : { num, complete: true, type };
};
