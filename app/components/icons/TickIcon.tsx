import { Icon } from './Icon';
import type { IconProps } from './Icon';

export const TickIcon = (props: IconProps) => <Icon line="M4.5 12.75l5 5L19.5 7" {...props} />;
