import { Icon } from './Icon';
import type { IconProps } from './Icon';

const corners =
  'M3 8V5a2 2 0 0 1 2-2h3M16 3h3a2 2 0 0 1 2 2v3M21 16v3a2 2 0 0 1-2 2h-3M8 21H5a2 2 0 0 1-2-2v-3';

export const ScanIcon = (props: IconProps) => (
  <Icon
    line={`${corners}M7.5 7.5h3v3h-3zM13.5 7.5h3v3h-3zM7.5 13.5h3v3h-3zM13.5 16.5h3v-3`}
    lineWidth={1.5}
    {...props}
  />
);

/** Marks the place for a code in the camera's picture. */
export const ScanFrame = (props: IconProps) => (
  <Icon line={corners} size={280} lineWidth={0.35} {...props} />
);
