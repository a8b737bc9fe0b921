/*
 * Draws a gift in lines, with lid, box, ribbon and bow. The box has no top edge of its own: its
 * sides start at y = 11.75, where the lid ends.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const GiftIconOutline = (props: IconProps) => (
  <Icon
    line="M4.3 7.75h15.4A1.3 1.3 0 0 1 21 9.05v1.4a1.3 1.3 0 0 1-1.3 1.3H4.3A1.3 1.3 0 0 1 3 10.45v-1.4a1.3 1.3 0 0 1 1.3-1.3ZM4.5 11.75V18a2.5 2.5 0 0 0 2.5 2.5h10a2.5 2.5 0 0 0 2.5-2.5v-6.25M12 7.75V20.5M12 7.75C10.9 4.9 9.5 3.25 8 3.25a2.25 2.25 0 0 0 0 4.5M12 7.75c1.1-2.85 2.5-4.5 4-4.5a2.25 2.25 0 0 1 0 4.5"
    {...props}
  />
);
