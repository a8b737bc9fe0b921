import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import type {
  GestureResponderEvent,
  KeyDownEvent,
  StyleProp,
  ViewInstance,
  ViewStyle,
} from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { HeldTouches } from '@/platform/input/HeldTouches';

import { useReducedMotion } from '../layout/motion';
import { useAppWindow } from '../layout/useAppWindow';
import { useMouseWheel } from './useMouseWheel';
import { createWheelMotion } from './wheelMotion';
import { MAX_FONT_GROWTH, rowAngle, WheelRow } from './WheelRow';

type Props = {
  data: readonly (string | number)[];
  /** The position of the selected item in `data`. */
  selectedItem: number;
  /** Receives the position that the person picks, as soon as it is certain. */
  onItemSelected: (index: number) => void;
  /** Goes on at the first item after the last, unless each would show twice at once. */
  isCyclic?: boolean;
  itemTextSize?: number;
  selectedItemTextSize?: number;
  /** How thick the two lines around the selected item are. */
  indicatorWidth?: number;
  /** What is picked here: "Hours". */
  accessibilityLabel: string;
  /** Gives the wheel its height and width. */
  style?: StyleProp<ViewStyle>;
};

const TAP = 6;
const GLIDE_MS = 260;
const FLING_MS = 750;
// A flung wheel goes on for as long as its first speed would need a third of the time for.
const FLING_REACH = FLING_MS / 3;
const NOTCH = 50;
// Rows further from the middle cannot be seen.
const ROWS_AROUND = 3;
// New rows are drawn this many at a time, so that a turning wheel is seldom drawn anew.
const BATCH = 4;

const modulo = (row: number, count: number) => ((row % count) + count) % count;

/** A drum of items, turned by finger, mouse, mouse wheel or arrow keys. */
export const WheelPicker = ({
  data,
  selectedItem,
  onItemSelected,
  isCyclic: wantsCycle = false,
  itemTextSize = 20,
  selectedItemTextSize = itemTextSize,
  indicatorWidth = 1,
  accessibilityLabel,
  style,
}: Props) => {
  const isMotionReduced = useReducedMotion();
  const { fontScale } = useAppWindow();
  const rowHeight = Math.round(
    Math.max(itemTextSize, selectedItemTextSize) * Math.min(fontScale, MAX_FONT_GROWTH) * 1.75,
  );
  const count = data.length;
  const isCyclic = wantsCycle && count > 2;
  const last = Math.max(0, count - 1);
  const selected = Math.min(Math.max(selectedItem, 0), last);

  const frame = useRef<ViewInstance>(null);
  const [motion] = useState(() => createWheelMotion(selected));
  // The rows between where the wheel is and where it goes.
  const [span, setSpan] = useState({ from: selected, to: selected });
  const aim = useRef(selected);
  const told = useRef(selected);
  const drag = useRef<{ from: number; pageY: number; samples: { y: number; at: number }[] }>(null);
  const height = useRef(0);

  const indexOf = (row: number) => (count === 0 ? 0 : modulo(row, count));
  const within = (row: number) => (isCyclic ? row : Math.min(last, Math.max(0, row)));

  const show = (from: number, to: number) => {
    const next = {
      from: Math.floor(Math.min(from, to) / BATCH) * BATCH,
      to: Math.ceil(Math.max(from, to) / BATCH) * BATCH,
    };
    setSpan((shown) => (shown.from === next.from && shown.to === next.to ? shown : next));
  };

  const turnTo = (row: number, duration: number) => {
    const from = motion.stop();
    aim.current = row;
    show(from, row);
    motion.glideTo(row, isMotionReduced ? 0 : duration, () => show(row, row));
  };

  const pick = (row: number, duration = GLIDE_MS) => {
    const to = within(Math.round(row));
    const picked = indexOf(to);
    turnTo(to, duration);
    // Told before the wheel rests, so that a press on "Save" meanwhile saves what was picked.
    if (count === 0 || picked === told.current) return;
    told.current = picked;
    onItemSelected(picked);
  };

  const follow = useRef({ count, turnTo, indexOf });
  useEffect(() => {
    follow.current = { count, turnTo, indexOf };
  });

  const knownCount = useRef(count);
  useEffect(() => {
    told.current = selected;
    if (drag.current) return;
    if (knownCount.current !== count) {
      knownCount.current = count;
      follow.current.turnTo(selected, 0);
      return;
    }
    const behind = selected - follow.current.indexOf(aim.current);
    if (behind === 0) return;
    // The shorter way round.
    const isFar = isCyclic && Math.abs(behind) > count / 2;
    follow.current.turnTo(aim.current + behind - (isFar ? Math.sign(behind) * count : 0), GLIDE_MS);
  }, [count, isCyclic, selected]);

  const startDrag = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageY } = nativeEvent;
    drag.current = { from: motion.stop(), pageY, samples: [{ y: pageY, at: performance.now() }] };
    // Keeps the touch from an enclosing scroll view on Android.
    return true;
  };

  const followDrag = ({ nativeEvent }: GestureResponderEvent) => {
    if (!drag.current) return;
    const { from, pageY, samples } = drag.current;
    const at = performance.now();
    const recent = samples.filter((sample) => at - sample.at < 100);
    drag.current.samples = [...recent, { y: nativeEvent.pageY, at }];
    const row = from - (nativeEvent.pageY - pageY) / rowHeight;
    // Past its ends the wheel gives way only a little.
    const to = within(row) + (row - within(row)) * 0.3;
    motion.put(to);
    show(to, to);
  };

  const endDrag = ({ nativeEvent }: GestureResponderEvent) => {
    if (!drag.current) return;
    const { from, pageY, samples } = drag.current;
    drag.current = null;
    const moved = nativeEvent.pageY - pageY;
    if (Math.abs(moved) < TAP) {
      const besideCentre = (nativeEvent.locationY - height.current / 2) / rowHeight;
      const sine = Math.min(1, Math.max(-1, besideCentre * rowAngle));
      pick(Math.round(from) + Math.round(Math.asin(sine) / rowAngle));
      return;
    }
    const first = samples[0];
    const elapsed = first ? performance.now() - first.at : 0;
    const speed = first && elapsed > 0 ? (nativeEvent.pageY - first.y) / elapsed : 0;
    const isFlung = Math.abs(speed) > 0.15;
    const row = motion.stop() - (isFlung ? (speed * FLING_REACH) / rowHeight : 0);
    pick(row, isFlung ? FLING_MS : GLIDE_MS);
  };

  /** What scrolls around the wheel has taken the finger over: nothing was picked. */
  const dropDrag = () => {
    if (!drag.current) return;
    drag.current = null;
    turnTo(aim.current, GLIDE_MS);
  };

  const rolled = useRef(0);
  // A mouse turns in notches, one item each; a touch pad in many small steps.
  useMouseWheel(frame, (pixels) => {
    if (Math.abs(pixels) >= NOTCH) {
      pick(aim.current + Math.sign(pixels));
      return;
    }
    rolled.current += pixels;
    const steps = Math.trunc(rolled.current / rowHeight);
    rolled.current -= steps * rowHeight;
    if (steps !== 0) pick(aim.current + steps);
  });

  const byKeyboard = {
    tabIndex: 0 as const,
    onKeyDown: (event: KeyDownEvent) => {
      const steps: Record<string, number> = {
        ArrowDown: 1,
        ArrowUp: -1,
        PageDown: 5,
        PageUp: -5,
        Home: -indexOf(aim.current),
        End: last - indexOf(aim.current),
      };
      const step = steps[event.nativeEvent.key];
      if (step === undefined) return;
      event.preventDefault();
      pick(aim.current + step);
    },
  };

  const rows = Array.from(
    { length: span.to - span.from + 1 + 2 * ROWS_AROUND },
    (_, index) => span.from - ROWS_AROUND + index,
  ).filter((row) => count > 0 && (isCyclic || (row >= 0 && row <= last)));
  const inset = { marginTop: -rowHeight / 2, height: rowHeight };

  return (
    <HeldTouches>
      <View
        ref={frame}
        {...(Platform.OS === 'web' && byKeyboard)}
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={accessibilityLabel}
        aria-valuemin={0}
        aria-valuemax={last}
        aria-valuenow={selected}
        aria-valuetext={String(data[selected] ?? '')}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          pick(aim.current + (nativeEvent.actionName === 'increment' ? 1 : -1))
        }
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
        onStartShouldSetResponder={() => true}
        onMoveShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={startDrag}
        onResponderMove={followDrag}
        onResponderRelease={endDrag}
        onResponderTerminate={dropDrag}
        style={[styles.frame, Platform.OS === 'web' && turnable, style]}
      >
        {rows.map((row) => (
          <WheelRow
            key={row}
            row={row}
            label={String(data[indexOf(row)] ?? '')}
            position={motion.position}
            height={rowHeight}
            textSize={selectedItemTextSize}
            smallest={itemTextSize / selectedItemTextSize}
          />
        ))}
        <View
          style={[
            styles.indicator,
            inset,
            { borderTopWidth: indicatorWidth, borderBottomWidth: indicatorWidth },
          ]}
        />
      </View>
    </HeldTouches>
  );
};

// Without this the browser scrolls the page instead of turning the wheel.
const turnable: object = { touchAction: 'none', cursor: 'grab' };

const styles = StyleSheet.create({
  frame: { height: 190, overflow: 'hidden', userSelect: 'none' },
  indicator: {
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    pointerEvents: 'none',
    borderColor: Colors.GRAY_80,
  },
});
