import { StyleSheet } from 'react-native';

import { cardOutline } from '@/components/layout/cardOutline';

/** What the screens of a treatment's start have in common. */
export const startLook = StyleSheet.create({
  body: { gap: 24, paddingHorizontal: 20 },
  panel: { ...cardOutline, overflow: 'hidden' },
  pressed: { opacity: 0.6 },
});
