export type HomeRoutes = {
  NewHome: undefined;
  Notifications: { from?: 'TMHome' } | undefined;
  Surveys: { from?: string } | undefined;
};
