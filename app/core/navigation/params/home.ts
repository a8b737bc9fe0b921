import type { FromNotification } from './dashboard';

export type HomeRoutes = {
  /** With the survey that an inbox has started. */
  NewHome: (FromNotification & { source?: string }) | undefined;
  Notifications: { from?: 'TMHome'; comefrom?: 'patients' } | undefined;
  Surveys: { from?: string } | undefined;
};
