import { useRef, useState } from 'react';
import type { RefObject } from 'react';
import { Image, ScrollView, Text, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

import { logEvent } from '@/core/analytics/analytics';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { notePlace } from '@/core/navigation/place';
import { isErrorRecord } from '@/core/requests/errorRecord';
import { updateSurvey } from '@/core/treatment/surveys';
import { translations } from '@/localization/translations';

import { keepFieldInSight } from '../layout/keepFieldInSight';
import { useAppWindow } from '../layout/useAppWindow';
import { NextStep } from '../layout/NextStep';
import { Stepper } from '../progress/Stepper';
import { RatingQuestion } from './RatingQuestion';
import { answerTo, firstOpenNumber, SURVEY_TYPE_NAMES } from './surveyRules';
import type { GivenAnswer, SurveyRecord } from './surveyRules';
import { surveyStyles } from './surveyStyles';
import { TextQuestion } from './TextQuestion';
import type { SurveyId } from './useSurvey';

export type Saving = 'running' | 'failed' | 'done';

type Props = {
  id: SurveyId;
  type: string;
  survey: SurveyRecord;
  isNewLook: boolean;
  onSaving: (state: Saving) => void;
  /** After the last answer, however its saving went, unless a text would be lost. */
  onEnd: (isGood: boolean, isStillHere: boolean) => void;
  scrollRef: RefObject<ScrollViewInstance | null>;
  onScrolled: (offset: number) => void;
};

const SMALL_WINDOW = 667;

export const SurveyQuestions = ({
  id,
  type,
  survey,
  isNewLook,
  onSaving,
  onEnd,
  scrollRef,
  onScrolled,
}: Props) => {
  const { height } = useAppWindow();
  const [current, setCurrent] = useState(() => firstOpenNumber(survey));
  const [isSaving, setIsSaving] = useState(false);
  const isSavingNow = useRef(false);
  const [isCommenting, setIsCommenting] = useState(false);

  // A text may follow the rating by which the survey is judged.
  const lastRating = useRef(survey.questions.filter(({ rating }) => rating).at(-1)?.rating);

  const total = survey.questions.length;
  const question = survey.questions[current - 1];
  if (!question) return null;

  const survey_type = SURVEY_TYPE_NAMES[type] ?? type;

  const rate = (rating: string) => {
    logEvent('survey_rating_selected', { survey_type, survey_rating: rating });
    const details = [{ value: rating, num: question.num, type: question.type }];
    void updateSurvey({ type, progress: { id, details } });
  };

  const submit = async (given: GivenAnswer) => {
    if (isSavingNow.current) return;
    isSavingNow.current = true;
    const isInFront = notePlace();
    setIsSaving(true);
    onSaving('running');
    logEvent('survey_submitted', {
      survey_type,
      survey_question_number: question.num,
      survey_rating: given.rating,
      survey_comments: given.text.trim() || 'none',
      app_survey_id: id,
      survey_platform: 'app',
    });
    const answer = await updateSurvey({
      type,
      progress: { id, details: [answerTo(question, given)] },
    });
    isSavingNow.current = false;
    setIsSaving(false);
    const isSaved = !isErrorRecord(answer);
    onSaving(isSaved ? 'done' : 'failed');
    if (!isSaved && given.text.trim()) return;
    if (question.type === 'SLIDER') lastRating.current = given.rating;
    if (current >= total)
      onEnd(type === 'NPS_SURVEY' ? Number(lastRating.current) > 6 : isSaved, isInFront());
    else if (isSaved) {
      setIsCommenting(false);
      setCurrent(current + 1);
      scrollRef.current?.scrollTo({ y: 0, animated: false });
      onScrolled(0);
    }
  };

  const common = {
    question,
    isSaving,
    submitText: current === total ? translations.submit : translations.next,
    onSubmit: (given: GivenAnswer) => void submit(given),
  };

  const tellScrolled = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    onScrolled(nativeEvent.contentOffset.y);

  return (
    <ScrollView
      ref={scrollRef}
      onLayout={() => keepFieldInSight(scrollRef.current)}
      onScrollEndDrag={tellScrolled}
      onMomentumScrollEnd={tellScrolled}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={surveyStyles.content}
    >
      <Text role="heading" style={surveyStyles.heading}>
        {translations.survey}
      </Text>
      {total > 1 && (
        <View style={surveyStyles.steps}>
          <Stepper totalSteps={total} currentStep={current} />
        </View>
      )}
      <Image
        source={question.image ? { uri: question.image } : global_images.survey}
        resizeMode="contain"
        style={surveyStyles.picture}
      />
      <Text
        style={[
          surveyStyles.question,
          height <= SMALL_WINDOW && surveyStyles.questionInSmallWindow,
        ]}
      >
        {question.question}
      </Text>
      {isNewLook && !isCommenting && <Legend />}
      <NextStep key={question.num} step={String(isCommenting)}>
        {question.type === 'SLIDER' ? (
          <RatingQuestion
            {...common}
            isNewLook={isNewLook}
            isFirst={current === firstOpenNumber(survey)}
            onRate={rate}
            onComment={setIsCommenting}
          />
        ) : (
          <TextQuestion {...common} />
        )}
      </NextStep>
    </ScrollView>
  );
};

const Legend = () => {
  const entries = [
    [Colors.THUNDERBIRD, translations.not_at_all],
    [Colors.FESTERING_BROWN, translations.likely],
    [Colors.MARTIAN_GREEN, translations.absolutely],
  ] as const;
  return (
    <View style={surveyStyles.legend}>
      {entries.map(([backgroundColor, caption]) => (
        <View key={backgroundColor} style={surveyStyles.legendEntry}>
          <View style={[surveyStyles.legendDot, { backgroundColor }]} />
          <Text style={surveyStyles.caption}>{caption}</Text>
        </View>
      ))}
    </View>
  );
};
