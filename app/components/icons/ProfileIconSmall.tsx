import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { person } from './shapes';

export const ProfileIconSmall = (props: IconProps) => <Icon line={person} size={20} {...props} />;
