import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** A group of components in their states. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={typography.section}>
      {title}
    </Text>
    {children}
  </View>
);

/** One state, with what it shows. */
export const Sample = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.sample}>
    <Text style={typography.caption}>{label}</Text>
    {children}
  </View>
);

/** What came of trying it. */
export const Note = ({ children }: { children: string }) => (
  <Text style={typography.small}>{children}</Text>
);

const styles = ScaledSheet.create({
  section: { marginBottom: '32@ms', gap: '16@ms' },
  sample: { gap: '8@ms' },
});
