import { useState } from 'react';
import { Text, View } from 'react-native';

import { ActionButton } from '../ActionButton';
import { SlideUp } from './SlideUp';
import { SurveyTextBox } from './SurveyTextBox';
import { canSubmit } from './surveyRules';
import type { GivenAnswer, SurveyQuestion } from './surveyRules';
import { surveyStyles } from './surveyStyles';

type Props = {
  question: SurveyQuestion;
  isSaving: boolean;
  submitText: string;
  onSubmit: (given: GivenAnswer) => void;
};

/** A question that is answered in one's own words. */
export const TextQuestion = ({ question, isSaving, submitText, onSubmit }: Props) => {
  const [text, setText] = useState('');
  const given = { rating: '', text };
  return (
    <SlideUp style={surveyStyles.answer}>
      {question.textHeader !== '' && (
        <Text style={surveyStyles.textHeader}>{question.textHeader}</Text>
      )}
      <View>
        <SurveyTextBox value={text} onChange={setText} label={question.question} />
      </View>
      <ActionButton
        text={submitText}
        disabled={!canSubmit(question, given)}
        isLoading={isSaving}
        onPress={() => onSubmit(given)}
      />
    </SlideUp>
  );
};
