import { Text, View } from 'react-native';

import { marketOf } from '@/core/constants/markets';
import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { fieldLook } from '@/components/fields/formFieldLook';
import { Disclaimer } from '@/components/text/Disclaimer';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { assessmentLook as look } from '../assessmentLook';
import {
  callTimeOptions,
  concernsOne,
  concernsTwo,
  teethConcernException,
  teethTypeException,
  teethTypeOne,
  teethTypeTwo,
} from './answerOptions';
import type { AnswerOption } from './answerOptions';
import { isUnanswered } from './formRules';
import type { Answers } from './formRules';
import { PickMany } from './PickMany';
import { SelectOneButton } from './SelectOneButton';

type Props = {
  answers: Answers;
  ageRows: readonly (readonly AnswerOption[])[];
  /** The phone number's country. */
  countryCode: string;
  onChange: (answers: Partial<Answers>) => void;
  onSubmitSmileQuestions: () => void;
};

/** The second stage: four questions about the smile, and in Japan when to call. */
export const SmileQuestions = ({
  answers,
  ageRows,
  countryCode,
  onChange,
  onSubmitSmileQuestions,
}: Props) => (
  <>
    <View style={[look.column, styles.questions]}>
      <Text role="heading" style={[typography.heading, typography.centred]}>
        {translations.tell_us_more_about}
      </Text>
      <SelectOneButton
        question={`1. ${translations.which_age_category_do}`}
        rows={ageRows}
        value={answers.ageCategory}
        onChange={(ageCategory) => onChange({ ageCategory })}
      />
      <PickMany
        question={`2. ${translations.how_would_you_describe}`}
        subQuestion={translations.select_all_that_apply}
        rows={[teethTypeOne, teethTypeTwo]}
        exceptionButton={teethTypeException}
        value={answers.teethType}
        onChange={(teethType) => onChange({ teethType })}
      />
      <PickMany
        question={`3. ${translations.what_are_your_concerns}`}
        subQuestion={translations.select_all_that_apply}
        rows={[concernsOne, concernsTwo]}
        exceptionButton={teethConcernException}
        value={answers.concerns}
        onChange={(concerns) => onChange({ concerns })}
        tileHeight={80}
      />
      <View>
        <Text
          style={[typography.body, typography.centred]}
        >{`4. ${translations.what_would_you_like_to}`}</Text>
        <CustomTextInput
          accessibilityLabel={translations.what_would_you_like_to}
          placeholder={translations.i_want_my_teeth_to_look_neater}
          placeholderTextColor={Colors.GREY}
          value={answers.suggestion}
          onChangeValue={(suggestion) => onChange({ suggestion })}
          containerStyle={[look.field, styles.goal]}
          textInputStyle={fieldLook.text}
        />
      </View>
      {marketOf(countryCode).hasLongAssessment && (
        <SelectOneButton
          question={`5. ${translations.what_time_should_we_call}`}
          rows={callTimeOptions().map((option) => [option])}
          value={answers.preferredTiming}
          onChange={(preferredTiming) => onChange({ preferredTiming })}
          isWide
        />
      )}
      <ActionButton
        text={translations.continue}
        disabled={isUnanswered(answers)}
        onPress={onSubmitSmileQuestions}
      />
    </View>
    <Disclaimer text="OBT_disclaimer_content" containerStyle={styles.disclaimer} />
  </>
);

const styles = ScaledSheet.create({
  questions: { gap: 36 },
  goal: { width: '280@s', maxWidth: '100%', alignSelf: 'center', marginTop: 16 },
  disclaimer: { marginTop: '32@ms' },
});
