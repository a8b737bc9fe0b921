/*
 * Draws the outlined book in grey. BlogIconSelected is its filled counterpart at the same size, so
 * swapping them shifts nothing.
 */
import { Colors } from '@/core/constants/Colors';

import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { book, bookFold } from './shapes';

export const BlogIconNew = (props: IconProps) => (
  <Icon line={`${book}${bookFold}`} size={22} tint={Colors.GRAY_40} {...props} />
);
