import { scale } from '@/platform/screen/scaledSizes';

import { useAppWindow } from '../layout/useAppWindow';
import { SpeechBubble } from './SpeechBubble';
import type { SpeechBubbleProps } from './SpeechBubble';

type Props = Pick<SpeechBubbleProps, 'content' | 'arrowDirection'> & {
  buttonPressHandler: () => void;
  arrowPosition?: number;
  width?: number;
};

/** A tip of a guide, read and then put away with its button. */
export const TipBubble = ({
  content,
  buttonPressHandler,
  arrowDirection,
  arrowPosition = 90,
  width = 240,
}: Props) => {
  const { width: widest, fontScale } = useAppWindow();
  return (
    <SpeechBubble
      content={content}
      arrowDirection={arrowDirection}
      arrowPosition={scale(arrowPosition)}
      width={Math.min(scale(width) * Math.max(1, fontScale), widest * 0.85)}
      onPressButton={buttonPressHandler}
    />
  );
};
