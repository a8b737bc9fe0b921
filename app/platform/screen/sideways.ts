/** For a list or a view whose content lies side by side, to be swiped through. */
export const sideways = {
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  // Its own say holds within a form, too: a tap would only close the keyboard.
  keyboardShouldPersistTaps: 'handled',
} as const;
