import type { ReactElement } from 'react';

/**
 * A finger that comes down on its child moves nothing that scrolls around it. Android does as the
 * child's `onResponderGrant` says, which has to give true; browsers as its `touchAction`.
 */
export const HeldTouches = ({ children }: { children: ReactElement }) => children;
