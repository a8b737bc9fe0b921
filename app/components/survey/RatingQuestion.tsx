import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { useReducedMotion } from '../layout/motion';
import { typography } from '../text/typography';
import { AnswerForm } from './AnswerForm';
import type { QuestionProps } from './AnswerForm';
import { ratingColors } from './ratingLook';
import { RatingScale } from './RatingScale';
import { SurveyTextBox } from './SurveyTextBox';
import { surveyStyles } from './surveyStyles';

type Props = QuestionProps & {
  isNewLook: boolean;
  /** The scale of the first question comes in by itself. */
  isFirst: boolean;
  onRate: (rating: string) => void;
  onComment: (isCommenting: boolean) => void;
};

/** Milliseconds after the tap. */
const SETTLED_AT = 1000;
const COMMENT_AT = 1700;

type Stage = 'scale' | 'chosen' | 'settled' | 'comment';

/** A rating from 0 to 10, then a comment on it. */
export const RatingQuestion = ({ isNewLook, isFirst, onRate, onComment, ...form }: Props) => {
  const { question, isSaving } = form;
  const isMotionReduced = useReducedMotion();
  const [rating, setRating] = useState(question.rating);
  const [text, setText] = useState('');
  const [comesIn, setComesIn] = useState(isFirst && !question.rating);
  const [stage, setStage] = useState<Stage>(rating ? 'chosen' : 'scale');

  const showComment = useEffectEvent(() => {
    setStage('comment');
    onComment(true);
  });
  useEffect(() => {
    if (!rating) return;
    const settle = setTimeout(() => setStage('settled'), isMotionReduced ? 0 : SETTLED_AT);
    const comment = setTimeout(() => showComment(), isMotionReduced ? 0 : COMMENT_AT);
    return () => {
      clearTimeout(settle);
      clearTimeout(comment);
    };
  }, [isMotionReduced, rating]);

  const choose = (label: string) => {
    setRating(label);
    setComesIn(false);
    setStage('chosen');
    onRate(label);
  };
  const resetRating = () => {
    setRating('');
    setText('');
    setStage('scale');
    onComment(false);
  };

  if (stage !== 'comment')
    return (
      <RatingScale
        {...{ stage, rating, isNewLook }}
        comesIn={comesIn}
        minText={question.minText}
        maxText={question.maxText}
        label={question.question}
        onChoose={choose}
      />
    );

  const { fill, label } = ratingColors(rating, isNewLook);
  return (
    <AnswerForm {...form} given={{ rating, text }}>
      <View style={styles.row}>
        <View style={styles.comment}>
          <SurveyTextBox
            value={text}
            onChange={setText}
            label={question.textHeader || question.question}
          />
        </View>
        <Pressable
          role="button"
          disabled={isSaving}
          onPress={resetRating}
          style={({ pressed }) => [styles.change, pressed && styles.pressed]}
        >
          <View style={[styles.circle, { backgroundColor: fill }]}>
            <Text style={[styles.rating, { color: label }]}>{rating}</Text>
          </View>
          <Text style={[surveyStyles.caption, typography.centred]}>
            {translations.click_to_change}
          </Text>
        </Pressable>
      </View>
    </AnswerForm>
  );
};

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  comment: { width: '75%' },
  change: { width: '20%', alignItems: 'center', gap: '4@ms' },
  pressed: { opacity: 0.6 },
  circle: {
    width: '48@ms',
    height: '48@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '24@ms',
  },
  rating: {
    ...typography.section,
    fontVariant: ['tabular-nums'],
    color: Colors.WHITE,
  },
});
