/*
 * Shows questions as rows that unfold their answer when pressed. The state is a list of the open
 * questions' texts: a press adds or removes one, and each row looks for its own text there to
 * choose its arrow and show the answer.
 */
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { BlackArrowDown } from '@/components/icons/BlackArrowDown';
import { BlueArrowRight } from '@/components/icons/BlueArrowRight';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../retainerLook';

/**
 * The question's text is its identity here, so it must be unique within `faqs`.
 */
type Props = { faqs: readonly { question: string; answer: string }[] };

/** Any number of the questions may be open at once. */
export const RetainerFaqList = ({ faqs }: Props) => {
  const [open, setOpen] = useState<readonly string[]>([]);
  // Builds a new array each time, since React would not render again for the same one changed in
  // place. With A and B open, pressing A leaves B.
  const handleButtonPress = (question: string) =>
    setOpen(
      open.includes(question) ? open.filter((each) => each !== question) : [...open, question],
    );

  // Returns a bare array, so the rows are laid out directly by the parent.
  return faqs.map(({ question, answer }, index) => {
    const isOpen = open.includes(question);
    const Arrow = isOpen ? BlackArrowDown : BlueArrowRight;
    return (
      <View key={index} style={index > 0 && styles.divided}>
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => handleButtonPress(question)}
          style={({ pressed }) => [styles.row, pressed && look.pressed]}
        >
          <Text style={[typography.strong, styles.question]}>{question}</Text>
          <View style={styles.circle}>
            <Arrow width={16} color={Colors.JAGUAR} />
          </View>
        </Pressable>
        {isOpen && <Text style={[typography.note, styles.answer]}>{answer}</Text>}
      </View>
    );
  });
};

/**
 * `divided` is left off the first row, so lines stand only between questions.
 */
const styles = ScaledSheet.create({
  divided: { borderTopWidth: 1, borderTopColor: Colors.WHISPER_1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  question: { flex: 1 },
  circle: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: Colors.WHITE,
  },
  answer: { paddingBottom: 16 },
});
