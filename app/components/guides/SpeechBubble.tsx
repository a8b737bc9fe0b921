import { Text, TouchableOpacity, View } from 'react-native';
import type { DimensionValue, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export type SpeechBubbleProps = {
  content: string;
  /** The side that the arrow is on; any other value draws none. */
  arrowDirection?: 'up' | 'down' | 'none';
  /** Distance of the arrow from the left edge. */
  arrowPosition: number;
  width: DimensionValue;
  /** Without it the bubble has no button. */
  onPressButton?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  bubbleStyle?: StyleProp<ViewStyle>;
  /** The colour of the bubble and its arrow. */
  color?: string;
  upArrowStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<TextStyle>;
};

/** A text in a bubble that points at what it explains. */
export const SpeechBubble = ({
  content,
  arrowDirection = 'down',
  arrowPosition,
  width,
  onPressButton,
  containerStyle,
  bubbleStyle,
  color = Colors.SNOW,
  upArrowStyle,
  contentStyle,
}: SpeechBubbleProps) => (
  <View style={containerStyle}>
    {arrowDirection === 'up' && (
      <View
        style={[
          styles.arrow,
          styles.upArrow,
          { marginLeft: arrowPosition, borderBottomColor: color },
          upArrowStyle,
        ]}
      />
    )}
    <View style={[styles.bubble, { width, backgroundColor: color }, bubbleStyle]}>
      <Text style={[styles.content, contentStyle]}>{content}</Text>
      {onPressButton && (
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={0.6}
          onPress={onPressButton}
          style={styles.button}
        >
          <Text style={styles.buttonText}>{translations.ok_got_it}</Text>
        </TouchableOpacity>
      )}
    </View>
    {arrowDirection === 'down' && (
      <View
        style={[
          styles.arrow,
          styles.downArrow,
          { marginLeft: arrowPosition, borderTopColor: color },
        ]}
      />
    )}
  </View>
);

const styles = ScaledSheet.create({
  bubble: { padding: '16@s', paddingBottom: '12@s', borderRadius: '8@s' },
  content: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '15@s',
    lineHeight: '19@s',
    color: Colors.JAGUAR,
  },
  button: {
    alignSelf: 'flex-end',
    minHeight: 44,
    justifyContent: 'center',
    marginBottom: '-8@s',
    paddingLeft: '16@s',
  },
  buttonText: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '15@s',
    color: Colors.CERULEAN,
  },
  // A triangle: the border of a box without a size.
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: 9,
    borderRightWidth: 9,
    borderLeftColor: Colors.TRANSPARENT,
    borderRightColor: Colors.TRANSPARENT,
  },
  upArrow: { marginBottom: -1, borderBottomWidth: 12 },
  downArrow: { marginTop: -1, borderTopWidth: 12 },
});
