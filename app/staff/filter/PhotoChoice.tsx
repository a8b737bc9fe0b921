import { Pressable, StyleSheet, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { ACCENT, staffLook } from '../staffLook';

const choices = [
  ['YES', 'yes'],
  ['NO', 'no'],
  ['ALL', 'all'],
] as const;
type Choice = (typeof choices)[number][0];

export const PhotoChoice = ({
  value,
  onChange,
}: {
  value: Choice;
  onChange: (choice: Choice) => void;
}) => (
  <View style={styles.frame}>
    <Text style={typography.body}>{translations.photos_uploaded}</Text>
    <View role="radiogroup" aria-label={translations.photos_uploaded} style={styles.choices}>
      {choices.map(([choice, text]) => (
        <Pressable
          key={choice}
          role="radio"
          aria-checked={choice === value}
          onPress={() => onChange(choice)}
          style={({ pressed }) => [
            styles.choice,
            choice === value && styles.chosen,
            pressed && staffLook.pressed,
          ]}
        >
          <Text
            style={[
              typography.note,
              typography.semiBold,
              typography.centred,
              choice === value && typography.onDark,
            ]}
          >
            {translations[text]}
          </Text>
        </Pressable>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { gap: 8, marginTop: 8 },
  choices: { flexDirection: 'row', gap: 8 },
  choice: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.GRAY_90,
    borderRadius: 8,
  },
  chosen: { borderColor: ACCENT, backgroundColor: ACCENT },
});
