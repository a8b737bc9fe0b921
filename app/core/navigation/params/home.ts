export type HomeRoutes = {
  NewHome: undefined;
  Notifications: undefined;
  Surveys: undefined;
};
