import { StyleSheet } from 'react-native';

import { typography } from '@/components/text/typography';

export const sheetLook = StyleSheet.create({
  title: { ...typography.section, flexShrink: 1 },
  text: { ...typography.small, flexShrink: 1 },
  group: { gap: 8 },
});
