import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import type { GestureResponderEvent } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = { letters: readonly string[]; onReach: (letter: string) => void };

/** The letters beside a long list: a tap or a finger that moves over them leads to their names. */
export const LetterIndex = ({ letters, onReach }: Props) => {
  const height = useRef(1);
  const [reached, setReached] = useState<string>();

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const at = Math.floor((nativeEvent.locationY / height.current) * letters.length);
    const letter = letters[Math.min(letters.length - 1, Math.max(0, at))];
    if (letter === undefined || letter === reached) return;
    setReached(letter);
    onReach(letter);
  };
  const letGo = () => setReached(undefined);

  return (
    // Screen readers and keyboards have the search.
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      testID="letter-index"
      onLayout={({ nativeEvent }) => (height.current = nativeEvent.layout.height)}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={follow}
      onResponderMove={follow}
      onResponderRelease={letGo}
      onResponderTerminate={letGo}
      style={[styles.rail, { maxHeight: letters.length * moderateScale(26) }]}
    >
      {letters.map((letter) => (
        <View key={letter} style={styles.cell}>
          <Text
            allowFontScaling={false}
            style={[styles.letter, letter === reached && styles.reached]}
          >
            {letter}
          </Text>
        </View>
      ))}
    </View>
  );
};

const styles = ScaledSheet.create({
  rail: { width: '32@ms', paddingRight: '4@ms', userSelect: 'none', cursor: 'pointer' },
  // Touches belong to the rail, which measures where they are.
  cell: { flex: 1, justifyContent: 'center', pointerEvents: 'none' },
  letter: {
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: '11@ms',
    textAlign: 'center',
    color: Colors.LIGHT_BLUE,
  },
  reached: { color: Colors.JAGUAR },
});
