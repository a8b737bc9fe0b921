import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { NextStep } from '@/components/layout/NextStep';
import { CustomLoader } from '@/components/loading/CustomLoader';
import { land, navigateToHomeScreen } from '@/core/navigation/landings';
import { Storage } from '@/core/storage/Storage';
import { keepLinkInAddress } from '@/platform/outside/attribution/links';

import { NewOnboarding } from './NewOnboarding';
import { OnboardingQuestionnaire } from './OnboardingQuestionnaire';
import { OnboardingVideo } from './OnboardingVideo';
import { ONBOARDING_SCREENS, questionOf, stepOf } from './steps';
import type { Step } from './steps';

/** Introduces the app to somebody who came by a refill link. It is only left forwards. */
export const RefillPurchase = () => {
  const [step, setStep] = useState<Step>();

  useEffect(() => {
    void Storage._retrieveDataItem('rp_onboarding_status').then((saved) => {
      if (saved === ONBOARDING_SCREENS.RpOnboardingCompleted) land(navigateToHomeScreen());
      else setStep(stepOf(saved));
    });
  }, []);

  // Nothing but the link leads here, so a reload has to follow it again.
  useEffect(() => keepLinkInAddress('refill-purchase'), []);

  const handleNext = (next: Step) => {
    setStep(next);
    void Storage._storeDataItem('rp_onboarding_status', next);
  };

  if (!step) return <CustomLoader />;
  const question = questionOf(step);
  // The key gives each question an empty selection.
  return (
    <NextStep key={step} style={styles.step}>
      {step === ONBOARDING_SCREENS.Video && <OnboardingVideo onNext={handleNext} />}
      {question && <OnboardingQuestionnaire currentQuestionNumber={question} onNext={handleNext} />}
      {step === ONBOARDING_SCREENS.Onboarding && <NewOnboarding onNext={handleNext} />}
    </NextStep>
  );
};

const styles = StyleSheet.create({ step: { flex: 1 } });
