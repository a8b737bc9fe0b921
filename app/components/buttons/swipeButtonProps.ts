import type { ReactNode } from 'react';
import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { GradientColors } from '../layout/GradientSurface';

export type SwipeButtonProps = {
  title: string;
  titleStyles?: StyleProp<TextStyle>;
  isLoading?: boolean;
  disabled?: boolean;
  /** The thumb's size; a text is a size that scales with the screen. */
  height?: number | string;
  width?: number | string;
  containerStyles?: StyleProp<ViewStyle>;
  railBackgroundColor?: string;
  railBorderColor?: string;
  railBorderWidth?: number;
  disabledRailBackgroundColor?: string;
  disabledRailBorderColor?: string;
  railFillBackgroundColor?: string;
  railFillBorderColor?: string;
  railStyles?: StyleProp<ViewStyle>;
  showGradientRailBackground?: boolean;
  gradientColor?: GradientColors;
  /** What is drawn inside the thumb. */
  thumbIconComponent?: ReactNode;
  /** A picture inside the thumb, where there is no component. */
  thumbIconImageSource?: ImageSourcePropType;
  thumbIconStyles?: StyleProp<ViewStyle>;
  thumbIconBackgroundColor?: string;
  thumbIconBorderColor?: string;
  thumbIconBorderWidth?: number;
  disabledThumbIconBackgroundColor?: string;
  disabledThumbIconBorderColor?: string;
  /** The share of the way, in percent, that a release must reach. */
  swipeSuccessThreshold?: number;
  shouldResetAfterSuccess?: boolean;
  resetAfterSuccessAnimDelay?: number;
  /** After a success the thumb ignores touches until it is put back. */
  disableResetOnTap?: boolean;
  enableReverseSwipe?: boolean;
  onSwipeStart?: () => void;
  onSwipeSuccess?: () => void;
  onSwipeFail?: () => void;
  forceReset?: (reset: () => void) => void;
  setDisableScroll?: (isDisabled: boolean) => void;
};
