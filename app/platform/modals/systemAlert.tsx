import { Alert, Platform } from 'react-native';

import { translations } from '@/localization/translations';

import { isAppInFront, onAppStateChange } from '../device/appState';
import { onceSeen } from '../screen/onceSeen';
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
  /** Whether a tap beside the alert closes it without an answer, in browsers. */
  cancelable?: boolean;
};

/** They wait until the app is in front: before, no phone shows any. On Android the first stays until it is answered. */
const alerts: SystemAlert[] = [];

const open = (alert: SystemAlert) => {
  const answer = (onPress?: () => void) => {
    if (Platform.OS === 'android') {
      // Answered before it was opened anew.
      if (alert !== alerts[0]) return;
      alerts.shift();
      // The second tap of a double tap is no answer to the next.
      if (alerts.length > 0) onceSeen(openAlerts);
    }
    noteAnswer();
    onPress?.();
  };
  const { title, message, buttons } = alert;
  Alert.alert(
    title,
    message,
    (buttons.length > 0 ? buttons : [{ text: translations.ok }]).map(({ onPress, ...button }) => ({
      ...button,
      onPress: () => answer(onPress),
    })),
  );
};

const openAlerts = () => {
  if (!isAppInFront()) return;
  // An iPhone lays one over the other. Android has only one, which the next would close unread. It may have lost that
  // while the app was away: if not, the same takes its place.
  const next = Platform.OS === 'android' ? alerts.slice(0, 1) : alerts.splice(0);
  next.forEach(open);
};

onAppStateChange(openAlerts);

export const showSystemAlert = (alert: SystemAlert) => {
  if (alerts.push({ ...alert }) === 1) openAlerts();
};

/** The phone draws its alerts by itself. */
export const SystemAlertHost = () => null;
