/** Nobody can swipe with a mouse: where there is one, the bar moves what lies side by side. */
export const sideways = {
  horizontal: true,
  showsHorizontalScrollIndicator: matchMedia('(hover: hover) and (pointer: fine)').matches,
} as const;
