import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';

type Props = {
  routes: readonly { key: string }[];
  index: number;
  descriptors: Readonly<Record<string, { render: () => ReactNode }>>;
};

/** Shows one of a navigator's pages; the others stay loaded, out of sight and out of reach. */
export const Pages = ({ routes, index, descriptors }: Props) => (
  <View style={styles.pages}>
    {routes.map(({ key }, position) => (
      <View key={key} style={[styles.page, position !== index && styles.hidden]}>
        {descriptors[key]?.render()}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  pages: { flex: 1 },
  page: { ...StyleSheet.absoluteFill, backgroundColor: Colors.WHITE },
  hidden: { display: 'none' },
});
