import type { ReactNode } from 'react';

/** The browser recognises gestures anywhere. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
