import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { shield } from './shapes';

export const PowerIcon = (props: IconProps) => (
  <Icon line={`${shield}M12.75 7.75l-3.25 4.5h5l-3.25 4.5`} size={20} {...props} />
);
