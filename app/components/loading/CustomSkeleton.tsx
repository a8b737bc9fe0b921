import { Children, cloneElement, isValidElement } from 'react';
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';

import { usePulse } from './usePulse';

type Props = {
  customStyle?: StyleProp<ViewStyle>;
  /** Draws the children's shapes in place of one box. */
  useChildren?: boolean;
  children?: ReactNode;
};

type Shape = { style?: StyleProp<ViewStyle>; children?: ReactNode };

// A shape without shapes inside becomes a grey one; the others only arrange them.
const greyed = (shapes: ReactNode): ReactNode =>
  Children.map(shapes, (shape) => {
    if (!isValidElement<Shape>(shape)) return shape;
    const { children, style } = shape.props;
    return Children.toArray(children).some((child) => isValidElement(child))
      ? cloneElement(shape, {}, greyed(children))
      : cloneElement(shape, { style: [styles.shape, style] });
  });

/** Stands in the place of what is loading, in its shape. */
export const CustomSkeleton = ({ customStyle, useChildren = false, children }: Props) => {
  const pulse = usePulse();
  return useChildren ? (
    <Animated.View aria-hidden style={pulse}>
      {greyed(children)}
    </Animated.View>
  ) : (
    <Animated.View aria-hidden style={[styles.shape, styles.box, customStyle, pulse]} />
  );
};

const styles = StyleSheet.create({
  shape: { backgroundColor: Colors.BORDERGREY },
  box: { width: '100%', height: '100%' },
});
