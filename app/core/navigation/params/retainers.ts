export type RetainersRoutes = {
  RetainerJourney: { comingFrom?: string } | undefined;
  AboutRetainers: undefined;
  RefillPurchase: undefined;
  PurchaseHistory: { source?: 'MyProfile' } | undefined;
  InvisibleBraces: undefined;
};
