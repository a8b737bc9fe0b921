import { StyleSheet } from 'react-native';

import { Colors } from '@/core/constants/Colors';

/** How the cart, the checkout and the orders lay their parts out. */
export const purchaseLook = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { flex: 1 },
  lines: { gap: 4 },
  group: { gap: 12 },
  blocks: { gap: 20, paddingHorizontal: 20 },
  rule: { height: 1, backgroundColor: Colors.GRAY_92 },
  upright: { width: 1, height: 16, backgroundColor: Colors.GRAY_80 },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.5 },
});
