import { at } from './clock';
import { perPerson } from './service';

export const surveyTypes = [
  'NPS_SURVEY',
  'OVERALL_CSAT_SURVEY',
  'CC_CSAT_SURVEY',
  'LP_CC_CSAT_SURVEY',
];

export type Question = {
  num: number;
  type: 'SLIDER' | 'TEXT';
  headers: string[];
  image: string;
  emotive_text_header: string;
  value_spec: string;
  emotive_text_spec: string;
  min_text: string;
  max_text: string;
  value?: string;
  emotive_text?: string;
  complete: boolean;
};

export type Activity = {
  id: string;
  type: string;
  tags: string[];
  priority: number;
  created_date: string;
  expired: boolean;
  complete: boolean;
  web_link: string | null;
  details: Question[];
};

const rating = (num: number, question: string, emotive_text_spec = 'OPTIONAL'): Question => ({
  num,
  type: 'SLIDER',
  headers: [question],
  image: '',
  emotive_text_header: 'What is the main reason for your score?',
  value_spec: 'MANDATORY',
  emotive_text_spec,
  min_text: 'Not at all',
  max_text: 'Absolutely',
  complete: false,
});

const openText = (num: number, question: string): Question => ({
  ...rating(num, question),
  type: 'TEXT',
  emotive_text_header: '',
  value_spec: 'OPTIONAL',
});

const questions: Record<string, () => Question[]> = {
  NPS_SURVEY: () => [
    rating(1, 'How likely are you to recommend us to a friend?', 'VALUE_LT_6'),
    openText(2, 'What could we do better?'),
  ],
  CLINIC_CSAT_SURVEY: () => [rating(1, 'How satisfied are you with your visit to the clinic?')],
  CLINIC_STAFF_CSAT_SURVEY: () => [rating(1, 'How satisfied are you with the staff?')],
  DENTIST_CSAT_SURVEY: () => [rating(1, 'How satisfied are you with your dentist?')],
};

export const makeSurvey = (id: string, type: string, daysAgo = 0): Activity => ({
  id,
  type,
  tags: ['SURVEY'],
  priority: type === 'NPS_SURVEY' ? 2 : 1,
  created_date: at(-daysAgo, '09:00'),
  expired: false,
  complete: false,
  web_link: null,
  details: questions[type]?.() ?? [rating(1, 'How satisfied are you with our service?')],
});

const firstSurveys: Record<string, () => Activity[]> = {
  winnie: () => [
    { ...makeSurvey('survey-winnie-1', 'NPS_SURVEY', 3), web_link: '{backend}/website/survey' },
  ],
  yuting: () => [makeSurvey('survey-yuting-1', 'NPS_SURVEY', 2)],
  linh: () => [makeSurvey('survey-linh-1', 'CLINIC_CSAT_SURVEY', 1)],
};

const activities = perPerson((person) => firstSurveys[person.id]?.() ?? []);
export const activitiesOf = activities.of;
