/** In points from the middle of the frame. */
export type Point = { x: number; y: number };
/** Scaled about its middle, then moved. */
export type Zoom = Point & { scale: number };

/**
 * - "inspect": grows under the fingers, stays so, and always fills its frame.
 * - "peek": grows about its middle, and goes back when it is let go.
 * - "align": grows about its middle and is moved freely, also out of its frame.
 */
export type ZoomMode = 'inspect' | 'peek' | 'align';

export type ZoomLimits = {
  mode: ZoomMode;
  minScale: number;
  maxScale: number;
  frame: { width: number; height: number };
};

export const UNZOOMED: Zoom = { scale: 1, x: 0, y: 0 };

const between = (low: number, value: number, high: number) => Math.min(Math.max(value, low), high);

export const moveBy = (zoom: Zoom, way: Point, { mode, frame }: ZoomLimits): Zoom => {
  if (mode === 'peek') return zoom;
  const moved = { scale: zoom.scale, x: zoom.x + way.x, y: zoom.y + way.y };
  if (mode === 'align') return moved;
  const spare = Math.max(zoom.scale - 1, 0) / 2;
  return {
    scale: zoom.scale,
    x: between(-spare * frame.width, moved.x, spare * frame.width),
    y: between(-spare * frame.height, moved.y, spare * frame.height),
  };
};

export const scaleTo = (zoom: Zoom, wanted: number, focus: Point, limits: ZoomLimits): Zoom => {
  const scale = between(limits.minScale, wanted, limits.maxScale);
  if (limits.mode !== 'inspect') return { ...zoom, scale };
  // What lies under the fingers stays there.
  const growth = scale / zoom.scale - 1;
  const way = { x: (zoom.x - focus.x) * growth, y: (zoom.y - focus.y) * growth };
  return moveBy({ ...zoom, scale }, way, limits);
};
