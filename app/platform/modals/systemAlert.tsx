import { Alert } from 'react-native';

import { noteAnswer } from './layers';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

export type SystemAlert = {
  title: string;
  message?: string;
  /** Without any, one "OK" closes the alert. */
  buttons: readonly AlertButton[];
  /** Whether a tap beside the alert closes it without an answer. */
  cancelable?: boolean;
};

export const showSystemAlert = ({ title, message, buttons, cancelable = false }: SystemAlert) => {
  const answers = buttons.map(({ onPress, ...button }) => ({
    ...button,
    onPress: () => {
      noteAnswer();
      onPress?.();
    },
  }));
  Alert.alert(title, message, answers, { cancelable, onDismiss: noteAnswer });
};

/** The phone draws its alerts by itself. */
export const SystemAlertHost = () => null;
