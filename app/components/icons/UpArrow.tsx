import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const UpArrow = (props: IconProps) => (
  <Icon solid="M7 14.25h10L12 9Z" size={16} viewBox="4 4 16 16" {...props} />
);
