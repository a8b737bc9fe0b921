export const PI = Math.PI;
/** A full turn: the ring's sweep is the part of the day's goal that is done, times this. */
export const TAU = 2 * PI;
/** Before the size is scaled to the screen. */
export const STROKE_WIDTH = 40;
