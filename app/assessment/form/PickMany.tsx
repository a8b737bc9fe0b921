import { Image, Pressable, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { assessmentLook as look } from '../assessmentLook';
import { afterPick } from './answerOptions';
import type { TileOption } from './answerOptions';

type Props = {
  question: string;
  subQuestion: string;
  rows: readonly (readonly TileOption[])[];
  /** The answer that rules out all the others. */
  exceptionButton: TileOption;
  value: readonly string[];
  onChange: (value: string[]) => void;
  tileHeight?: number;
};

export const PickMany = ({
  question,
  subQuestion,
  rows,
  exceptionButton,
  value,
  onChange,
  tileHeight = 120,
}: Props) => {
  const choice = (option: TileOption) =>
    ({
      role: 'checkbox',
      'aria-label': translations[option.label],
      'aria-checked': value.includes(option.value),
      onPress: () => onChange(afterPick(value, option.value, exceptionButton.value)),
    }) as const;
  const border = (option: TileOption) => [
    styles.border,
    value.includes(option.value) && styles.chosen,
  ];

  return (
    <View role="group" aria-label={question} style={styles.group}>
      <View>
        <Text style={[typography.body, typography.centred]}>{question}</Text>
        <Text style={[typography.small, typography.centred, styles.hint]}>{subQuestion}</Text>
      </View>
      {rows.map((options, row) => (
        <View key={row} style={styles.row}>
          {options.map((option) => (
            <Pressable
              key={option.id}
              {...choice(option)}
              style={({ pressed }) => [styles.tile, pressed && look.pressed]}
            >
              <View style={[styles.frame, border(option), { height: moderateScale(tileHeight) }]}>
                {option.image && <Image aria-hidden source={option.image} style={styles.picture} />}
                {option.svg && <option.svg />}
              </View>
              <Text style={[typography.small, typography.centred]}>
                {translations[option.label]}
              </Text>
            </Pressable>
          ))}
        </View>
      ))}
      <Pressable
        {...choice(exceptionButton)}
        style={({ pressed }) => [
          styles.exception,
          border(exceptionButton),
          pressed && look.pressed,
        ]}
      >
        <Text style={[typography.small, typography.centred]}>
          {translations[exceptionButton.label]}
        </Text>
      </Pressable>
    </View>
  );
};

const styles = ScaledSheet.create({
  group: { gap: 16 },
  hint: { marginTop: 4, color: Colors.SEMI_TRANSPARENT },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
  tile: { flex: 1, maxWidth: '140@ms', gap: 8 },
  border: { borderWidth: 2, borderRadius: 25, borderColor: Colors.DIM_GRAY },
  chosen: { borderColor: Colors.LIGHT_BLUE },
  frame: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '80%', height: '80%', borderRadius: 16 },
  exception: {
    width: '245@ms',
    minHeight: '45@ms',
    alignSelf: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 12,
    backgroundColor: Colors.DIM_GRAY,
  },
});
