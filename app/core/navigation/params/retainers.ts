export type RetainersRoutes = {
  RetainerJourney: undefined;
  AboutRetainers: undefined;
  RefillPurchase: undefined;
  InvisibleBraces: { source?: string } | undefined;
};
