/*
 * Draws a headset: a band, two mirrored ear cups, and a microphone arm that leaves the right cup
 * at its lower edge, y = 19, and curves inwards.
 */
import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const HeadsetIcon = (props: IconProps) => (
  <Icon
    line="M4 15.5V12a8 8 0 0 1 16 0v3.5M4 14.25A1.25 1.25 0 0 1 5.25 13H6a1.75 1.75 0 0 1 1.75 1.75v2.5A1.75 1.75 0 0 1 6 19h-.25A1.75 1.75 0 0 1 4 17.25ZM20 14.25A1.25 1.25 0 0 0 18.75 13H18a1.75 1.75 0 0 0-1.75 1.75v2.5A1.75 1.75 0 0 0 18 19h.25A1.75 1.75 0 0 0 20 17.25ZM18.25 19c-.5 1.3-1.9 2-3.75 2H13"
    {...props}
  />
);
