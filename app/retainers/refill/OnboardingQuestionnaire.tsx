import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { PrivacyPolicy } from '@/components/consent/PrivacyPolicy';
import { outOfReach } from '@/components/layout/outOfReach';
import { Page } from '@/components/layout/Page';
import { Stepper } from '@/components/progress/Stepper';
import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { setUpNotification } from '@/core/permissions/permissions';
import { useSend } from '@/core/requests/useSend';
import { Storage } from '@/core/storage/Storage';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { OptionSelector } from './OptionSelector';
import { hasOptions, NO_SELECTION, ONBOARDING_QUESTIONS, toggleOption } from './questions';
import { saveAnswers } from './saveAnswers';
import { QUESTION_NUMBERS, stepAfter } from './steps';
import type { QuestionNumber, StepProps } from './steps';

type Props = StepProps & { currentQuestionNumber: QuestionNumber };

/** A product's picture has the key of its label. */
const pictures: Partial<Record<TextKey, ImageSourcePropType>> = global_images;

export const OnboardingQuestionnaire = ({ currentQuestionNumber: number, onNext }: Props) => {
  const user = useAppSelector(({ auth }) => auth.user);
  const { top } = useSafeAreaInsets();
  const { send, isSending } = useSend();
  const [selection, setSelection] = useState(NO_SELECTION);
  const [hasFailed, setHasFailed] = useState(false);
  const [isAskingConsent, setIsAskingConsent] = useState(false);
  const question = ONBOARDING_QUESTIONS[number];
  const advance = () => onNext(stepAfter(number));

  const handleNext = async () => {
    if (hasOptions(number)) {
      setHasFailed(false);
      await send(() => saveAnswers(number, selection, user), {
        onSuccess: advance,
        onFailure: () => setHasFailed(true),
      });
    } else if (number === 1) {
      void setUpNotification();
      advance();
    } else if ((await Storage._retrieveDataItem('privacy_policy_accepted')) === true) advance();
    else setIsAskingConsent(true);
  };

  const onPrivacyPolicyAccepted = () => {
    advance();
    logEvent(events.tc_accepted.id);
  };

  const stepper = (
    <View style={[styles.stepper, { paddingTop: top + 32 }]}>
      <Stepper totalSteps={QUESTION_NUMBERS.length} currentStep={number} />
    </View>
  );

  return (
    <>
      <View {...outOfReach(isAskingConsent)} style={styles.screen}>
        <Page header={stepper} title={translations[question.question]} isForm>
          {question.info && (
            <Text style={[typography.note, styles.info]}>{translations[question.info]}</Text>
          )}
          {question.options?.map((option, index) => (
            <View key={option} style={index > 0 && styles.divided}>
              <OptionSelector
                text={translations[option]}
                isSelected={selection.options.includes(option)}
                onPress={() => setSelection(toggleOption(question, selection, option))}
                hasImage={number === 4}
                image={pictures[option]}
                input={
                  option === question.onClickShowInputBox
                    ? {
                        value: selection.text,
                        onChangeValue: (text) => setSelection({ ...selection, text }),
                      }
                    : undefined
                }
              />
            </View>
          ))}
          {hasFailed && (
            <AlertBox words={translations.something_went_wrong_description}>
              <Text style={[typography.note, styles.failure]}>
                {translations.something_went_wrong_description}
              </Text>
            </AlertBox>
          )}
          <ActionButton
            text={translations.next}
            disabled={isAskingConsent || (hasOptions(number) && selection.options.length === 0)}
            isLoading={isSending}
            onPress={() => void handleNext()}
            style={hasOptions(number) ? styles.next : styles.farNext}
          />
        </Page>
      </View>
      {isAskingConsent && (
        <View style={StyleSheet.absoluteFill}>
          <PrivacyPolicy isRefill onPrivacyPolicyAccepted={onPrivacyPolicyAccepted} />
        </View>
      )}
    </>
  );
};

const styles = ScaledSheet.create({
  screen: { flex: 1 },
  stepper: { paddingHorizontal: 32, paddingBottom: 32 },
  info: { marginTop: -8, marginBottom: 12 },
  divided: { borderTopWidth: 1, borderTopColor: Colors.GRAY_92 },
  failure: { marginTop: 16, color: Colors.ALIZARIN },
  next: { marginTop: 24 },
  farNext: { marginTop: 64 },
});
