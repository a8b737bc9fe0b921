/**
 * Goes back one screen, or does what the screen does instead. True tells the phone that its
 * back button was answered; it would close the app otherwise.
 */
export const handleHardwareBack = (
  navigation?: { readonly goBack: () => void } | null,
  fallback?: () => void,
): true => {
  if (navigation) navigation.goBack();
  else fallback?.();
  return true;
};
