/*
 * Draws the filled book in blue, with the fold as a white mark because it would vanish in the
 * fill's own colour.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { book, bookFold } from './shapes';

export const BlogIconSelected = (props: IconProps) => (
  <Icon solid={book} mark={bookFold} size={22} tint={Colors.LIGHT_BLUE} {...props} />
);
