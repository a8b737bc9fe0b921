import { useEffect, useEffectEvent, useRef } from 'react';
import type { KeyboardEvent, PointerEvent } from 'react';

import type { ZoomGesturesProps } from './ZoomGestures';
import type { Point } from './zoomRules';

const DOUBLE_TAP_MS = 350;
const TAP_REACH = 24;
const KEY_SCALE = 1.25;
const KEY_WAY = 24;

const keyScales: Partial<Record<string, number>> = {
  '+': KEY_SCALE,
  '=': KEY_SCALE,
  '-': 1 / KEY_SCALE,
};
const keyWays: Partial<Record<string, Point>> = {
  ArrowLeft: { x: KEY_WAY, y: 0 },
  ArrowRight: { x: -KEY_WAY, y: 0 },
  ArrowUp: { x: 0, y: KEY_WAY },
  ArrowDown: { x: 0, y: -KEY_WAY },
};

type SafariPinch = Event & { scale: number; clientX: number; clientY: number };
const isSafariPinch = (event: Event): event is SafariPinch => 'scale' in event;

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

/** Pointer events do here what the phones' gesture library does, which a start need not load. */
export const ZoomGestures = (props: ZoomGesturesProps) => {
  const { isMovable, onPinchStart, onPinch, onMove, onRelease, onDoubleTap, children } = props;
  const area = useRef<HTMLDivElement>(null);
  const pointers = useRef(new Map<number, Point>());
  const startSpread = useRef(1);
  const tapStart = useRef<Point>(undefined);
  const lastTap = useRef<Point & { time: number }>(undefined);

  const placeOf = ({ clientX, clientY }: { clientX: number; clientY: number }) => {
    const { left = 0, top = 0 } = area.current?.getBoundingClientRect() ?? {};
    return { x: clientX - left, y: clientY - top };
  };

  const grip = () => {
    const [one = { x: 0, y: 0 }, other = one] = pointers.current.values();
    return { x: (one.x + other.x) / 2, y: (one.y + other.y) / 2, spread: distance(one, other) };
  };

  const press = (event: PointerEvent) => {
    if (event.button !== 0) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    pointers.current.set(event.pointerId, placeOf(event));
    tapStart.current = pointers.current.size === 1 ? placeOf(event) : undefined;
    startSpread.current = grip().spread || 1;
    onPinchStart();
  };

  const move = (event: PointerEvent) => {
    if (!pointers.current.has(event.pointerId)) return;
    const before = grip();
    pointers.current.set(event.pointerId, placeOf(event));
    const now = grip();
    onMove({ x: now.x - before.x, y: now.y - before.y });
    if (pointers.current.size > 1) onPinch(now.spread / startSpread.current, now);
    if (tapStart.current && distance(tapStart.current, now) > TAP_REACH)
      tapStart.current = undefined;
  };

  const lift = (event: PointerEvent) => {
    if (!pointers.current.delete(event.pointerId)) return;
    startSpread.current = grip().spread || 1;
    onPinchStart();
    if (pointers.current.size < 2) onRelease();

    const tap = event.type === 'pointerup' ? tapStart.current : undefined;
    const last = lastTap.current;
    lastTap.current = tap && { ...tap, time: event.timeStamp };
    if (!tap || !last || event.timeStamp - last.time > DOUBLE_TAP_MS) return;
    if (distance(tap, last) > TAP_REACH) return;
    lastTap.current = undefined;
    onDoubleTap(tap);
  };

  const followKey = (event: KeyboardEvent) => {
    if (event.ctrlKey || event.metaKey || event.altKey) return;
    const scale = keyScales[event.key];
    const way = keyWays[event.key];
    if (scale) {
      onPinchStart();
      onPinch(scale);
    } else if (way && isMovable) onMove(way);
    else if (event.key === 'Enter') onDoubleTap();
    else return;
    event.preventDefault();
  };

  const followWheel = useEffectEvent((event: WheelEvent) => {
    if (Math.abs(event.deltaX) > Math.abs(event.deltaY)) return;
    event.preventDefault();
    const pixels = event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_LINE ? 20 : 1);
    onPinchStart();
    // A touchpad's pinch comes as small turns with the control key.
    onPinch(Math.exp(-pixels / (event.ctrlKey ? 100 : 400)), placeOf(event));
  });

  // Safari on a Mac tells of a touchpad's pinch in events of its own, and else enlarges the page.
  const followPinch = useEffectEvent((event: Event) => {
    if (pointers.current.size > 0 || !isSafariPinch(event)) return;
    event.preventDefault();
    if (event.type === 'gesturestart') onPinchStart();
    else if (event.type === 'gestureend') onRelease();
    else onPinch(event.scale, placeOf(event));
  });

  // React listens passively, and could not keep the page still.
  useEffect(() => {
    const listening = new AbortController();
    const options = { passive: false, signal: listening.signal };
    const keepPinch = (event: TouchEvent) => {
      if (event.touches.length > 1 && event.cancelable) event.preventDefault();
    };
    area.current?.addEventListener('wheel', (event) => followWheel(event), options);
    area.current?.addEventListener('touchmove', keepPinch, options);
    for (const name of ['gesturestart', 'gesturechange', 'gestureend'])
      area.current?.addEventListener(name, (event) => followPinch(event), options);
    return () => listening.abort();
  }, []);

  return (
    <div
      ref={area}
      onPointerDown={press}
      onPointerMove={move}
      onPointerUp={lift}
      onPointerCancel={lift}
      onPointerLeave={onRelease}
      onBlur={onRelease}
      onKeyDown={followKey}
      onDragStart={(event) => event.preventDefault()}
      style={{
        display: 'flex',
        flex: 1,
        flexDirection: 'column',
        userSelect: 'none',
        touchAction: isMovable ? 'none' : 'pan-x pan-y',
        cursor: isMovable ? 'grab' : 'zoom-in',
      }}
    >
      {children}
    </div>
  );
};
