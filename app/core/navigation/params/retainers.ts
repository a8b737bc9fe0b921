export type RetainersRoutes = {
  RetainerJourney: { comingFrom?: string } | undefined;
  AboutRetainers: undefined;
  RefillPurchase: undefined;
  PurchaseHistory: { source?: 'MyProfile'; comingFrom?: string } | undefined;
  InvisibleBraces: { source?: string } | undefined;
};
