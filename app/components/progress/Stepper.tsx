import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { useAppWindow } from '../layout/useAppWindow';

type Props = {
  totalSteps: number;
  /** Counted from 1. */
  currentStep: number;
  /** Of the steps ahead. */
  dotStyle?: StyleProp<ViewStyle>;
  /** Of the lines that leave the current step and those ahead. */
  lineStyle?: StyleProp<ViewStyle>;
};

/** A chain of steps: those done, the current one, those ahead. */
export const Stepper = ({ totalSteps, currentStep, dotStyle, lineStyle }: Props) => {
  const { width } = useAppWindow();
  const lineWidth = (width - 8 * (totalSteps - 1) - 64) / (totalSteps - 1);
  const steps = Array.from({ length: totalSteps }, (_, index) => index + 1);

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label={translations.progress}
      aria-valuemin={1}
      aria-valuemax={totalSteps}
      aria-valuenow={currentStep}
      aria-valuetext={`${currentStep} / ${totalSteps}`}
      style={styles.row}
    >
      {steps.map((step) => {
        const isDone = step < currentStep;
        const isCurrent = step === currentStep;
        // A line reaches into the ring around the current step.
        const reachesRing = isCurrent || step === currentStep - 1;
        return (
          <View key={step} style={styles.step}>
            {isCurrent && <View style={styles.ring} />}
            <View style={[styles.dot, !isDone && !isCurrent && [styles.dotAhead, dotStyle]]} />
            {step < totalSteps && (
              <View
                style={[
                  styles.line,
                  { width: reachesRing ? lineWidth + 8 : lineWidth },
                  !isDone && [styles.lineAhead, lineStyle],
                ]}
              />
            )}
          </View>
        );
      })}
    </View>
  );
};

const styles = ScaledSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
  step: { width: '8@ms', height: '8@ms' },
  ring: {
    position: 'absolute',
    top: -4,
    left: -4,
    width: '16@ms',
    height: '16@ms',
    borderRadius: '8@ms',
    backgroundColor: Colors.LIGHT_BLUE_30,
  },
  dot: {
    width: '8@ms',
    height: '8@ms',
    borderRadius: '4@ms',
    backgroundColor: Colors.LIGHT_BLUE,
  },
  dotAhead: { backgroundColor: Colors.SKY_BLUE },
  line: {
    position: 'absolute',
    top: 4,
    left: 8,
    zIndex: 1,
    height: 1,
    backgroundColor: Colors.LIGHT_BLUE,
  },
  lineAhead: { backgroundColor: Colors.LIGHT_BLUE_30 },
});
