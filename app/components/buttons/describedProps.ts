import { Platform } from 'react-native';

/**
 * What a screen reader says after a control's fixed name. Phones take the text; a browser reads the
 * element with this `id`, which has to hold the same.
 */
export const describedProps = (id: string, text: string) =>
  Platform.OS === 'web' ? { 'aria-describedby': id } : { accessibilityValue: { text } };
