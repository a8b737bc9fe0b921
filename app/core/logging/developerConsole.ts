/* eslint-disable no-console -- the one place that writes there; everything else goes through Logger. */

export const write = (...values: unknown[]) => console.log(...values);
export const writeError = (...values: unknown[]) => console.warn(...values);
