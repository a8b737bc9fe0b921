import type { ReactNode } from 'react';

import { controlProps } from './accessibilityProps';
import { IconButton } from './IconButton';
import { UnreadDot } from './UnreadDot';

type Props = {
  name: Parameters<typeof controlProps>[0];
  icon: ReactNode;
  onPress: () => void;
  unread?: number;
};

/** Leads from a header to the chat, an inbox or an offer, with a dot while something waits there. */
export const HeaderIcon = ({ name, icon, onPress, unread }: Props) => (
  <IconButton
    {...controlProps(name)}
    onClick={onPress}
    icon={
      <>
        {icon}
        <UnreadDot count={unread} />
      </>
    }
  />
);
