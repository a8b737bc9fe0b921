import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { plus } from './shapes';

export const PlusIconBlack = (props: IconProps) => <Icon line={plus} {...props} />;
