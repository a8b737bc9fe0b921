import { StyleSheet } from 'react-native';

import { Colors } from '@/core/constants/Colors';

export const tileLook = StyleSheet.create({
  card: {
    flexGrow: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.GRAY_92,
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
  },
  square: { width: '100%', aspectRatio: 1, backgroundColor: Colors.GHOST_WHITE_1 },
});
