import { StyleSheet } from 'react-native';

import { cardOutline } from '@/components/layout/cardOutline';
import { Colors } from '@/core/constants/Colors';

export const tileLook = StyleSheet.create({
  card: { ...cardOutline, flexGrow: 1, overflow: 'hidden', backgroundColor: Colors.WHITE },
  square: { width: '100%', aspectRatio: 1, backgroundColor: Colors.GHOST_WHITE_1 },
});
