import { useState } from 'react';
import { View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { FlagIcon } from '@/components/icons/FlagIcon';
import { LinearProgress } from '@/components/progress/LinearProgress';
import { Paginations } from '@/components/progress/Paginations';
import { Stepper } from '@/components/progress/Stepper';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Sample, Section } from './Section';

export const IndicatorSection = () => {
  const [step, setStep] = useState(1);
  return (
    <Section title="Progress">
      <Sample label="Steps">
        <View style={styles.steps}>
          <Stepper totalSteps={3} currentStep={step} />
        </View>
        <View style={styles.steps}>
          <Stepper totalSteps={5} currentStep={step + 1} />
        </View>
      </Sample>
      <Sample label="Towards a goal">
        <LinearProgress threshold={3} current={step} text={`${step} / 3`} />
        <LinearProgress threshold={3} current={1} Icon={FlagIcon} />
      </Sample>
      <Sample label="Pages">
        <Paginations dotsLength={4} activeSlide={step} />
      </Sample>
      <ActionButton kind="outlined" text="On" onPress={() => setStep((step % 3) + 1)} />
    </Section>
  );
};

const styles = ScaledSheet.create({ steps: { paddingVertical: 8, marginHorizontal: 4 } });
