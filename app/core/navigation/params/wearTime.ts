export type WearTimeRoutes = {
  WearLogSummary: undefined;
};
