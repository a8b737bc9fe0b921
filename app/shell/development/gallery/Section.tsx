import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** A group of components in their states. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/** One state, with what it shows. */
export const Sample = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.sample}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

/** What came of trying it. */
export const Note = ({ children }: { children: string }) => (
  <Text style={styles.note}>{children}</Text>
);

const styles = ScaledSheet.create({
  section: { marginBottom: '32@ms', gap: '16@ms' },
  title: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '18@ms',
    lineHeight: '25@ms',
    color: Colors.JAGUAR,
  },
  sample: { gap: '8@ms' },
  label: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '12@ms',
    lineHeight: '17@ms',
    color: Colors.GRAY_40,
  },
  note: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: Colors.JAGUAR,
  },
});
