import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CircledArrowIcon } from '@/components/icons/CircledArrowIcon';
import { typography } from '@/components/text/typography';
import { translations } from '@/localization/translations';

import { Heading } from '../Heading';
import { look } from '../warrantyLook';

type HelpItem = { icon: ReactNode; text: string; onPressHandler: () => void };

/** Ends a page, under a line. */
export const GetHelpSection = ({ content }: { content: readonly HelpItem[] }) => (
  <View style={styles.section}>
    <View style={[look.divider, styles.line]} />
    <Heading kind="section">{translations.warranty_get_help}</Heading>
    {content.map(({ icon, text, onPressHandler }) => (
      <TouchableOpacity
        key={text}
        accessibilityRole="button"
        activeOpacity={0.7}
        onPress={() => onPressHandler()}
        style={[look.panel, look.row, styles.item]}
      >
        {icon}
        <Text style={[typography.small, look.fill]}>{text}</Text>
        <CircledArrowIcon />
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 16, padding: 24 },
  line: { marginBottom: 8 },
  item: { gap: 10 },
});
