import { StyleSheet } from 'react-native';

import { useReducedMotion } from '../layout/motion';

// The browser runs this beside the app's code.
const animation: object = {
  animationKeyframes: { '0%, 100%': { opacity: 1 }, '50%': { opacity: 0.5 } },
  animationDuration: '1400ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};
const styles = StyleSheet.create({ pulse: { opacity: 1, ...animation } });

export const usePulse = () => (useReducedMotion() ? null : styles.pulse);
