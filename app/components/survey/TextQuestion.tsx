import { useState } from 'react';
import { View } from 'react-native';

import { AnswerForm } from './AnswerForm';
import type { QuestionProps } from './AnswerForm';
import { SurveyTextBox } from './SurveyTextBox';

/** A question that is answered in one's own words. */
export const TextQuestion = (props: QuestionProps) => {
  const [text, setText] = useState('');
  return (
    <AnswerForm {...props} given={{ rating: '', text }}>
      <View>
        <SurveyTextBox value={text} onChange={setText} label={props.question.question} />
      </View>
    </AnswerForm>
  );
};
