import { Pressable, Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { typography } from '../text/typography';

type Props = { title: string; disabled?: boolean; onSave: () => void };

/** The heading of a sheet with wheels, and at its end the word that saves what they show. */
export const SheetHeader = ({ title, disabled = false, onSave }: Props) => (
  <View style={styles.header}>
    <View style={styles.side} />
    <Text role="heading" maxFontSizeMultiplier={1.3} style={styles.title}>
      {title}
    </Text>
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onSave}
      style={({ pressed }) => [styles.side, pressed && styles.pressed]}
    >
      <Text maxFontSizeMultiplier={1.3} style={[styles.save, disabled && styles.saveDisabled]}>
        {translations.save}
      </Text>
    </Pressable>
  </View>
);

const styles = ScaledSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  side: { minWidth: '56@ms', minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  title: { flex: 1, ...typography.section, textAlign: 'center' },
  pressed: { opacity: 0.5 },
  save: { ...typography.strong, color: Colors.CERULEAN },
  saveDisabled: { color: Colors.GRAY_76 },
});
