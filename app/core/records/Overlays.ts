import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** What a caller says of a toast; the toast has its own defaults for the rest. */
export interface ToastContent {
  readonly type?:
    'default' | 'error' | 'reminder' | 'success' | 'success-left' | 'reminder-no-icon';
  readonly content?: string;
  readonly position?: 'bottom' | 'top';
  readonly toastStyle?: StyleProp<ViewStyle>;
  readonly buttonText?: string;
  readonly onButtonPress?: () => void;
}

export interface Toast extends ToastContent {
  readonly visible: boolean;
}

export interface AlertContent {
  readonly title?: string;
  readonly description?: string;
  readonly primaryText?: string;
  readonly secondaryText?: string;
  readonly onClickPrimary?: () => void;
  readonly onClickSecondary?: () => void;
  readonly primaryTextStyle?: StyleProp<TextStyle>;
  readonly columnButtons?: boolean;
  readonly type?: 'android' | 'ios';
  /** The primary button only closes the alert. */
  readonly dismissOnPrimaryClick?: boolean;
}

export interface Alert extends AlertContent {
  readonly isAlertVisible: boolean;
}
