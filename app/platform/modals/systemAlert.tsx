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

/** The first is open, or opens once the app is in front: a phone never shows what comes before. */
const alerts: SystemAlert[] = [];
let opened: SystemAlert | undefined;

const openFirst = () => {
  const [alert] = alerts;
  if (!alert || !isAppInFront()) return;
  // Android may have lost it while the app was away. If not, this one takes its place.
  if (alert === opened && Platform.OS === 'ios') return;
  opened = alert;

  const answer = (onPress?: () => void) => {
    if (alert !== alerts[0]) return;
    alerts.shift();
    // The second tap of a double tap is no answer to the next.
    if (alerts.length > 0) onceSeen(openFirst);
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

onAppStateChange(openFirst);

export const showSystemAlert = (alert: SystemAlert) => {
  if (alerts.push({ ...alert }) === 1) openFirst();
};

/** The phone draws its alerts by itself. */
export const SystemAlertHost = () => null;
