import { useImperativeHandle, useRef, useState } from 'react';
import type { Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import Svg, { Image, Path, Rect } from 'react-native-svg';

import { HeldTouches } from '../input/HeldTouches';
import { pngOf } from './pngOf';
import { strokePath } from './strokePath';
import type { Point } from './strokePath';

export type DrawingPadHandle = {
  /** The whole drawing as the data address of a PNG; while nothing is drawn, the picture that shows or "". */
  read: () => Promise<string>;
  clear: () => void;
};

type Props = {
  ref: Ref<DrawingPadHandle>;
  /** What the pad begins with. One that lies on a server gives way to the first stroke. */
  picture: string;
  backgroundColor: string;
  inkColor: string;
  label: string;
  style?: StyleProp<ViewStyle>;
};

const INK_WIDTH = 2.5;

export const DrawingPad = ({ ref, picture, backgroundColor, inkColor, label, style }: Props) => {
  const view = useRef<Svg>(null);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [ground, setGround] = useState(picture);
  const [strokes, setStrokes] = useState<readonly string[]>([]);
  const stroke = useRef<{ corner: Point; points: Point[] }>(null);

  useImperativeHandle(ref, () => ({
    read: async () => {
      if (strokes.length === 0) return ground;
      const ink = { color: inkColor, width: INK_WIDTH };
      return pngOf({ ...size, backgroundColor, ground, strokes, ink }, view.current);
    },
    clear: () => {
      setGround('');
      setStrokes([]);
    },
  }));

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, pageY, locationX: x, locationY: y } = nativeEvent;
    // Beyond the pad's edge Android tells places within whatever lies there: the page's are used.
    stroke.current = { corner: { x: pageX - x, y: pageY - y }, points: [{ x, y }] };
    if (!ground.startsWith('data:')) setGround('');
    setStrokes((drawn) => [...drawn, strokePath([{ x, y }])]);
    // Keeps Android's scroll views from taking the finger over.
    return true;
  };

  const follow = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    if (!stroke.current) return;
    const { corner, points } = stroke.current;
    points.push({ x: pageX - corner.x, y: pageY - corner.y });
    const path = strokePath(points);
    setStrokes((drawn) => [...drawn.slice(0, -1), path]);
  };

  return (
    <View style={[style, styles.frame]}>
      <HeldTouches>
        <View
          accessible
          role="img"
          aria-label={label}
          onLayout={({ nativeEvent: { layout } }) =>
            setSize({ width: layout.width, height: layout.height })
          }
          onStartShouldSetResponder={() => true}
          onResponderTerminationRequest={() => false}
          onResponderGrant={begin}
          onResponderMove={follow}
          style={[styles.surface, drawable]}
        >
          <Svg ref={view} {...size}>
            <Rect {...size} fill={backgroundColor} />
            {ground !== '' && <Image {...size} href={{ uri: ground }} />}
            {strokes.map((path, index) => (
              <Path
                key={index}
                d={path}
                fill="none"
                stroke={inkColor}
                strokeWidth={INK_WIDTH}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            ))}
          </Svg>
        </View>
      </HeldTouches>
    </View>
  );
};

const drawable: object =
  Platform.OS === 'web' ? { touchAction: 'none', userSelect: 'none', cursor: 'crosshair' } : {};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  surface: { flex: 1, pointerEvents: 'box-only' },
});
