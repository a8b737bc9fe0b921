import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** What the status, the plan, the journey's steps and "My progress" have in common. */
export const progressLook = ScaledSheet.create({
  strong: { ...typography.semiBold, color: Colors.JAGUAR },
  page: { flex: 1, backgroundColor: Colors.WHITE },
  videoFrame: { overflow: 'hidden', borderRadius: 12, backgroundColor: Colors.ALICE_BLUE },
  inset: { paddingHorizontal: 20 },
  card: { padding: 16, borderRadius: 12, backgroundColor: Colors.ALICE_BLUE },
  badge: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: Colors.WHITE,
  },
  divider: { height: 1, backgroundColor: Colors.GRAY_92 },
  fill: { width: '100%', height: '100%' },
  rest: { flex: 1 },
  pressed: { opacity: 0.6 },
});
