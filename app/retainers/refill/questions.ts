import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

import type { QuestionNumber } from './steps';

type Question = {
  question: TextKey;
  info?: TextKey;
  /** An option is known by the key of its label. */
  options?: readonly TextKey[];
  /** The option that opens the free text. */
  onClickShowInputBox?: TextKey;
  /** The option that goes with no other. */
  onClickClear?: TextKey;
};

export const ONBOARDING_QUESTIONS: Record<QuestionNumber, Question> = {
  1: { question: 'onboarding_notification' },
  2: { question: 'onboarding_terms_conditions' },
  3: {
    question: 'smile_goals_question',
    info: 'smile_goals_info',
    options: ['smile_goal_1', 'smile_goal_2', 'smile_goal_3', 'smile_goal_4'],
    onClickShowInputBox: 'smile_goal_4',
  },
  4: {
    question: 'dorvik_products_tried_question',
    options: [
      'dorvik_invisible_braces',
      'toothbrushes',
      'toothpastes',
      'breath_shield',
      'floss',
      'none_of_the_above',
    ],
    onClickClear: 'none_of_the_above',
  },
  5: {
    question: 'dorvik_products_bought_question',
    options: ['dorvik', 'lazada', 'shopee', 'guardian', 'not_applicable', 'others'],
    onClickShowInputBox: 'others',
    onClickClear: 'not_applicable',
  },
};

export const OPTION_SELECTOR_QUESTION_NUMBERS = [3, 4, 5] as const;

export type OptionQuestionNumber = (typeof OPTION_SELECTOR_QUESTION_NUMBERS)[number];

export const hasOptions = (number: QuestionNumber): number is OptionQuestionNumber =>
  OPTION_SELECTOR_QUESTION_NUMBERS.some((each) => each === number);

/** The names of a question's answers in the profile and in its event. */
export const ONBOARDING_QUESTIONNAIRE_DATA = {
  3: { questionTag: 'smileGoals', eventQuesTag: 'goal', eventName: 'cp_onboarding_goals_selected' },
  4: {
    questionTag: 'pastPurchases',
    eventQuesTag: 'product',
    eventName: 'cp_onboarding_products_selected',
  },
  5: {
    questionTag: 'stores',
    eventQuesTag: 'platform',
    eventName: 'cp_onboarding_platform_selected',
  },
} as const;

/** The options in the order in which they were chosen, and the free text. */
export type Selection = { options: readonly TextKey[]; text: string };

export const NO_SELECTION: Selection = { options: [], text: '' };

/** What a tap on an option makes of the selection. */
export const toggleOption = (
  { onClickClear, onClickShowInputBox }: Question,
  selection: Selection,
  tapped: TextKey,
): Selection => {
  const others = selection.options.filter(
    (option) => option !== tapped && option !== onClickClear && tapped !== onClickClear,
  );
  const options = selection.options.includes(tapped) ? others : [...others, tapped];
  const hasText = options.some((option) => option === onClickShowInputBox);
  return { options, text: hasText ? selection.text : '' };
};

/** The profile holds the labels as the person read them, in their language. */
export const getFormattedData = (number: OptionQuestionNumber, { options, text }: Selection) =>
  options.map((option) =>
    number === 4
      ? translations[option]
      : {
          primaryAnswer: translations[option],
          ...(option === ONBOARDING_QUESTIONS[number].onClickShowInputBox && { otherAnswer: text }),
        },
  );
