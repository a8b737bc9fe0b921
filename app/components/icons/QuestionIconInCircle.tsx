import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { ring } from './shapes';

export const QuestionIconInCircle = (props: IconProps) => (
  <Icon
    line={`${ring}M9.4 9.5a2.65 2.65 0 1 1 4 2.3c-.9.5-1.4 1-1.4 2M12 16.6v.01`}
    size={16}
    {...props}
  />
);
