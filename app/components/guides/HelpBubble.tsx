import { useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import type { ViewInstance } from 'react-native';

import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { HelpBubblePopover } from './HelpBubblePopover';
import { QuestionIconInCircle } from '../icons/QuestionIconInCircle';
import { TouchReach } from '../buttons/TouchReach';

type Props = {
  text: string;
  /** Where the bubble's left edge lies, from the left edge of what the icon stands in. */
  positionOffset?: number;
  /** For the host that has to raise an open bubble over its neighbours. */
  onToggle?: (isOpen: boolean) => void;
};

export const HELP_BUBBLE_WIDTH = 212;
const REACH = 14;

/** A question mark after a label; a tap opens its explanation, the next one closes it. */
export const HelpBubble = ({ text, positionOffset = 3, onToggle }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const [position, setPosition] = useState(0);
  const frame = useRef<ViewInstance>(null);
  const toggleDialogueBox = () => {
    // A browser tells no layout when only the text before the icon has changed.
    frame.current?.measure((x) => setPosition(x));
    setIsOpen(!isOpen);
    onToggle?.(!isOpen);
  };

  return (
    <View
      ref={frame}
      onLayout={({ nativeEvent }) => setPosition(nativeEvent.layout.x)}
      style={[styles.frame, isOpen && styles.open]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translations.explanation}
        accessibilityHint={text}
        aria-expanded={isOpen}
        onPress={toggleDialogueBox}
        hitSlop={REACH}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <TouchReach by={REACH} />
        <QuestionIconInCircle width={moderateScale(16)} color={Colors.JAGUAR} />
      </Pressable>
      {isOpen && (
        <View accessibilityLiveRegion="polite" style={styles.popover}>
          <HelpBubblePopover
            content={text}
            arrowDirection="up"
            arrowPosition={3}
            showButton={false}
            width={HELP_BUBBLE_WIDTH}
            bubbleStyle={[styles.bubble, { marginLeft: -(position - positionOffset) }]}
            bubbleArrowStyle={styles.arrow}
            contentStyle={styles.text}
          />
        </View>
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  frame: { marginLeft: '4@ms', ...(AppConfig.IS_IOS && { bottom: 1 }) },
  // What follows in the page lies under the open bubble.
  open: { zIndex: 10 },
  pressed: { opacity: 0.5 },
  popover: { position: 'absolute', top: '100%', left: 0, marginTop: '2@ms', pointerEvents: 'none' },
  bubble: { paddingBottom: '16@ms', backgroundColor: Colors.JAGUAR },
  arrow: { borderBottomColor: Colors.JAGUAR },
  text: { color: Colors.WHITE },
});
