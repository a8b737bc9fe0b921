import { Platform } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { focusedField } from '@/platform/input/TextInput';

import { showWhole } from './showWhole';

/** Room for the edge of the field's box, and for an error under it. */
const BELOW_FIELD = 48;

/**
 * As a `KeyboardRoom` makes room for the keyboard, Android scrolls the field being typed in back into sight. iOS
 * leaves that to whoever lays out the page.
 */
export const keepFieldInSight = (page: ScrollViewInstance | null) => {
  const field = Platform.OS === 'ios' ? focusedField() : null;
  if (field && page) showWhole(field, page, false, BELOW_FIELD);
};
