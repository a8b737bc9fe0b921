import { useEffect, useRef } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ViewInstance } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { afterFirstScreen } from '@/core/navigation/firstScreen';

type Props = {
  routes: readonly { key: string }[];
  index: number;
  descriptors: Readonly<Record<string, { render: () => ReactNode }>>;
};

/** Shows one of a navigator's pages in the browser; the others stay loaded, out of sight and reach. */
export const Pages = ({ routes, index, descriptors }: Props) => (
  <View style={styles.pages}>
    {routes.map(({ key }, position) => (
      <Page key={key} isShown={position === index}>
        {descriptors[key]?.render()}
      </Page>
    ))}
  </View>
);

/** Keys and screen readers go on from a page that comes into view, unless a field or a dialog has them. */
const Page = ({ isShown, children }: { isShown: boolean; children: ReactNode }) => {
  const page = useRef<ViewInstance>(null);
  useEffect(() => {
    const element: unknown = page.current;
    if (!isShown || !(element instanceof HTMLElement)) return;
    // Taking the focus lays the page out, which the start's loader is not worth.
    void afterFirstScreen().then(() => {
      const focused = document.activeElement;
      if (element.contains(focused) || focused?.closest('[aria-modal="true"]')) return;
      element.focus({ preventScroll: true });
    });
  }, [isShown]);

  return (
    <View ref={page} tabIndex={-1} style={[styles.page, !isShown && styles.hidden]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  pages: { flex: 1 },
  page: {
    ...StyleSheet.absoluteFill,
    backgroundColor: Colors.WHITE,
    // The browser's own ring takes no width.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  hidden: { display: 'none' },
});
