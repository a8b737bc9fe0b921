import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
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
  title: font.bold(18),
  sample: { gap: '8@ms' },
  label: font.regular(12, Colors.COMET),
  note: font.regular(14),
});
