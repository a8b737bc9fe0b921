/*
 * Draws the shared minus with Icon's default size, tint and line width.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { minus } from './shapes';

export const LineLarge = (props: IconProps) => <Icon line={minus} {...props} />;
