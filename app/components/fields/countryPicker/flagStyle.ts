/** Phones have the flags in their own fonts. */
export const flagStyle = {};
