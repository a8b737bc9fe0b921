import { Alert } from 'react-native';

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

export const showSystemAlert = ({ title, message, buttons, cancelable = false }: SystemAlert) =>
  Alert.alert(title, message, [...buttons], { cancelable });

/** The phone draws its alerts by itself. */
export const SystemAlertHost = () => null;
