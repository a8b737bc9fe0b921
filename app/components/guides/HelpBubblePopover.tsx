import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { moderateScale } from '@/platform/screen/scaledSizes';

import { SpeechBubble } from './SpeechBubble';

type Props = {
  content: string;
  arrowDirection?: 'up' | 'down';
  /** Distance of the arrow from the left edge. */
  arrowPosition?: number;
  width?: number;
  showButton?: boolean;
  buttonPressHandler?: () => void;
  bubbleContainerStyle?: StyleProp<ViewStyle>;
  bubbleStyle?: StyleProp<ViewStyle>;
  bubbleArrowStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<TextStyle>;
};

const noop = () => undefined;

export const HelpBubblePopover = ({
  content,
  arrowDirection = 'down',
  arrowPosition = 90,
  width = 240,
  showButton = true,
  buttonPressHandler = noop,
  bubbleContainerStyle,
  bubbleStyle,
  bubbleArrowStyle,
  contentStyle,
}: Props) => (
  <SpeechBubble
    content={content}
    arrowDirection={arrowDirection}
    arrowPosition={moderateScale(arrowPosition)}
    width={moderateScale(width)}
    onPressButton={showButton ? buttonPressHandler : undefined}
    containerStyle={bubbleContainerStyle}
    bubbleStyle={bubbleStyle}
    upArrowStyle={bubbleArrowStyle}
    contentStyle={contentStyle}
  />
);
