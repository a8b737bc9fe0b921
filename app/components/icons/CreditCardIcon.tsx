/*
 * Draws the shared card outline with a full-width stripe and a short line below it.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { card } from './shapes';

export const CreditCardIcon = (props: IconProps) => (
  <Icon line={`${card}M3 9.75h18M6.75 15h3.5`} {...props} />
);
