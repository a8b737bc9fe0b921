import { useInsertionEffect } from 'react';
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { notePress } from './layers';
import type { Layer } from './layers';

type BelowProps = { isCovered: boolean; children: ReactNode };

/** The screens, out of reach while a modal covers them. */
export const Below = ({ isCovered, children }: BelowProps) => (
  <View
    collapsable={false}
    aria-hidden={isCovered}
    pointerEvents={isCovered ? 'none' : 'auto'}
    style={styles.below}
  >
    {children}
  </View>
);

type DialogProps = { layer: Layer; isTop: boolean; zIndex: number };

/** The frame of one modal. Only the top one can be touched or read out. */
export const Dialog = ({ layer, isTop, zIndex }: DialogProps) => {
  // Before a field of its own asks for the keyboard.
  useInsertionEffect(() => {
    if (isTop) Keyboard.dismiss();
  }, [isTop]);

  return (
    <View
      collapsable={false}
      aria-hidden={!isTop}
      pointerEvents={isTop ? 'auto' : 'none'}
      onAccessibilityEscape={layer.onRequestClose}
      onTouchStart={notePress}
      style={[StyleSheet.absoluteFill, { zIndex }, !layer.isShown && styles.hidden]}
    >
      {layer.content}
    </View>
  );
};

const styles = StyleSheet.create({ below: { flex: 1 }, hidden: { opacity: 0 } });
