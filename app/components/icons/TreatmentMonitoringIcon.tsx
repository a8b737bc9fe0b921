import { Icon } from './Icon';
import type { IconProps } from './Icon';
import { tooth } from './shapes';

export const TreatmentMonitoringIcon = (props: IconProps) => (
  <Icon line={tooth} size={20} {...props} />
);
