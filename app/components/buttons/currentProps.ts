import { Platform } from 'react-native';

/**
 * Marks the button that stands for what shows now, such as a tab or a page's dot. Phones call it
 * selected; in the browser a button cannot be that.
 */
export const currentProps = (isCurrent: boolean) =>
  Platform.OS === 'web' ? { 'aria-current': isCurrent } : { 'aria-selected': isCurrent };
