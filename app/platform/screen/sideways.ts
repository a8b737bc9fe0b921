/** For a list or a view whose content lies side by side, to be swiped through. */
export const sideways = { horizontal: true, showsHorizontalScrollIndicator: false } as const;
