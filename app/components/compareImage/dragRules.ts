type Point = { pageX: number; pageY: number };

export const heldWithin = (width: number, position: number) =>
  Math.min(width, Math.max(0, position));

/** A move that goes more up or down than sideways is meant for the page. */
export const isForThePage = (from: Point, to: Point) =>
  Math.abs(to.pageY - from.pageY) > Math.abs(to.pageX - from.pageX);
