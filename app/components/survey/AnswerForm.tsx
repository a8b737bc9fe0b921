import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { ActionButton } from '../buttons/ActionButton';
import { SlideIn } from '../layout/SlideIn';
import { canSubmit } from './surveyRules';
import type { GivenAnswer, SurveyQuestion } from './surveyRules';
import { surveyStyles } from './surveyStyles';

/** What both kinds of questions are given. */
export type QuestionProps = {
  question: SurveyQuestion;
  isSaving: boolean;
  submitText: string;
  onSubmit: (given: GivenAnswer) => void;
};

type Props = QuestionProps & { given: GivenAnswer; children: ReactNode };

/** What is written to a question, and the button that sends it. */
export const AnswerForm = ({
  question,
  given,
  isSaving,
  submitText,
  onSubmit,
  children,
}: Props) => (
  <SlideIn from={40} style={surveyStyles.answer}>
    {question.textHeader !== '' && (
      <Text style={surveyStyles.textHeader}>{question.textHeader}</Text>
    )}
    {children}
    <ActionButton
      text={submitText}
      disabled={!canSubmit(question, given)}
      isLoading={isSaving}
      onPress={() => onSubmit(given)}
    />
  </SlideIn>
);
