export type RetainersRoutes = {
  RetainerJourney: undefined;
  AboutRetainers: undefined;
  RefillPurchase: undefined;
  PurchaseHistory: { source?: 'MyProfile' } | undefined;
  InvisibleBraces: { source?: string } | undefined;
};
