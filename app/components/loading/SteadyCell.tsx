import { Children, isValidElement, memo } from 'react';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FlatListProps } from 'react-native';

import { flatRow } from './longList';

type Props = ComponentProps<NonNullable<FlatListProps<unknown>['CellRendererComponent']>>;

const isSame = (one: ReactNode, other: ReactNode) => {
  if (!isValidElement<object>(one) || !isValidElement<object>(other)) return one === other;
  const [before, now] = [Object.entries(one.props), Object.entries(other.props)];
  return (
    one.type === other.type &&
    before.length === now.length &&
    before.every(([name, value], at) => now[at]?.[0] === name && Object.is(now[at][1], value))
  );
};

/**
 * The `CellRendererComponent` of a long list. The list draws all its rows whenever one comes or goes; those
 * whose props are as they were end here. Its other props change in name alone.
 */
export const SteadyCell = memo(
  function SteadyCell({ children, onFocusCapture, onLayout, style }: Props) {
    return (
      <View style={[styles.cell, style]} onFocusCapture={onFocusCapture} onLayout={onLayout}>
        {children}
      </View>
    );
  },
  (before, now) => {
    const [old, fresh] = [Children.toArray(before.children), Children.toArray(now.children)];
    return (
      before.style === now.style &&
      old.length === fresh.length &&
      old.every((child, at) => isSame(child, fresh[at]))
    );
  },
);

const styles = StyleSheet.create(flatRow({ cell: {} }));
