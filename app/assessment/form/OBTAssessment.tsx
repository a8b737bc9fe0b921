import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Keyboard, Pressable, Text } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { pressBack } from '@/core/navigation/back';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useBack } from '@/core/navigation/useBack';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { formattedEmail } from '@/core/validation/email';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { assessmentLook as look } from '../assessmentLook';
import { StepPage } from '../frame/StepPage';
import { navigateToHome } from '../waysOut';
import { isHandedIn } from '../reachedStage';
import { askToEditProfile, askToSignOut, changeAccount } from './accountPrompts';
import { ageRowsOf } from './ageOptions';
import { OBTSignup } from './OBTSignup';
import { sendAnswers, sendContactDetails } from './sendStages';
import { SmileQuestions } from './SmileQuestions';
import { useAssessmentForm } from './useAssessmentForm';

export const OBTAssessment = ({ navigation, route }: ScreenProps<'OBTAssessment'>) => {
  const { obtId, stage: firstStage = 1 } = route.params ?? {};
  const isLoggedIn = useAppSelector(({ auth }) => Boolean(auth.token));
  const ipCountry = useAppSelector(({ auth }) => auth.countryDetails.countryCode);
  const fields = useAssessmentForm();
  const { form } = fields;
  const [stage, setStage] = useState(firstStage);
  const [isChecked, setIsChecked] = useState(false);
  const { send, isSending } = useSend();
  const scrollView = useRef<ScrollViewInstance>(null);
  const shownStage = useRef(firstStage);
  const hasSentAnswers = useRef(firstStage === 2);
  useFocusEffect(useCallback(() => bugReports.setScreen('Onboarding Assessment'), []));

  const scrollToTop = () => scrollView.current?.scrollTo({ y: 0, animated: false });
  const turnTo = (next: 1 | 2) => {
    setStage(next);
    shownStage.current = next;
    scrollToTop();
  };
  useBack(() => (stage === 1 ? navigateTo('OBTStartAssessment') : turnTo(1)));

  /** The photos can be handed in while their person has stepped back to here: that leaves nothing to send. */
  const submit = (step: () => Promise<unknown>, onSuccess: () => void, leadOn = () => {}) => {
    let isOver = false;
    void send(
      async () => {
        isOver = hasSentAnswers.current && (await isHandedIn(formattedEmail(form.email)));
        return isOver || step();
      },
      {
        onSuccess: () => {
          if (!isOver) onSuccess();
        },
        leadOn: () =>
          isOver ? navigation.navigate('OBTAssessmentComplete', { isSuccess: true }) : leadOn(),
      },
    );
  };

  const onSubmitContactDetails = () => {
    Keyboard.dismiss();
    const problem = fields.checkContact();
    // On a small phone these two are out of sight here.
    if (problem?.nameError || problem?.emailError) scrollToTop();
    if (problem) return;
    submit(
      () => sendContactDetails(form, obtId, fields.forgetAnswers),
      () => turnTo(2),
    );
  };

  const onSubmitSmileQuestions = () => {
    Keyboard.dismiss();
    submit(
      () => sendAnswers(form, obtId),
      () => {
        hasSentAnswers.current = true;
      },
      () => {
        // Back leads from the questions to the contact details, which are the same page.
        if (shownStage.current === 1) return;
        scrollToTop();
        navigation.navigate('OBTCamera', { obtId });
      },
    );
  };

  return (
    <StepPage
      isBusy={isSending}
      progress={stage / 3}
      caption={`${stage}/3 ${stage === 1 ? translations.hello : translations.smile_questions}`}
      handleBackClick={pressBack}
      onClosePress={navigateToHome}
      scrollView={scrollView}
    >
      {stage === 1 ? (
        <OBTSignup
          fields={fields}
          isLoggedIn={isLoggedIn}
          isChecked={isChecked}
          toggleCheckBox={() => setIsChecked(!isChecked)}
          onInputPress={() => askToEditProfile(obtId)}
          onSubmitContactDetails={onSubmitContactDetails}
        />
      ) : (
        <SmileQuestions
          answers={form}
          ageRows={ageRowsOf(ipCountry)}
          countryCode={form.countryCode}
          onChange={fields.change}
          onSubmitSmileQuestions={onSubmitSmileQuestions}
        />
      )}
      {isLoggedIn && (
        <Pressable
          role="button"
          onPress={() => askToSignOut(form.email, () => void send(changeAccount))}
          style={({ pressed }) => [styles.signOut, pressed && look.pressed]}
        >
          <Text style={[typography.small, typography.centred]}>
            <CustomText text={translations.OBT_user_logout} textStyles={{ 1: typography.link }} />
          </Text>
        </Pressable>
      )}
    </StepPage>
  );
};

const styles = ScaledSheet.create({ signOut: { padding: '15@ms' } });
