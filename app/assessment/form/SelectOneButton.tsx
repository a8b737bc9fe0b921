import { Pressable, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { assessmentLook as look } from '../assessmentLook';
import type { AnswerOption } from './answerOptions';

type Props = {
  question: string;
  rows: readonly (readonly AnswerOption[])[];
  value: string;
  onChange: (value: string) => void;
  /** For long captions, which stand one to a row. */
  isWide?: boolean;
};

export const SelectOneButton = ({ question, rows, value, onChange, isWide }: Props) => (
  <View role="radiogroup" aria-label={question} style={styles.group}>
    <Text style={[typography.body, typography.centred]}>{question}</Text>
    {rows.map((options, row) => (
      <View key={row} style={styles.row}>
        {options.map((option) => {
          const isChosen = option.value === value;
          return (
            <Pressable
              key={option.id}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onChange(option.value)}
              style={({ pressed }) => [
                styles.button,
                isWide ? styles.wide : styles.narrow,
                isChosen && styles.chosen,
                pressed && look.pressed,
              ]}
            >
              <Text style={[typography.body, typography.centred, isChosen && typography.onDark]}>
                {option.label}
              </Text>
            </Pressable>
          );
        })}
      </View>
    ))}
  </View>
);

const styles = ScaledSheet.create({
  group: { gap: '16@ms' },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  button: {
    minHeight: '47@ms',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: Colors.DIM_GRAY,
  },
  narrow: { width: '30%', maxWidth: '96@ms' },
  wide: { flex: 1, paddingHorizontal: 16 },
  chosen: { backgroundColor: Colors.LIGHT_BLUE },
});
