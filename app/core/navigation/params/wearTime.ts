export type WearTimeRoutes = {
  /** The start of the main treatment, before any refinement. */
  WearLogSummary: { treatmentStartDate: string };
};
