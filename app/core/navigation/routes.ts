import type { AccountsRoutes } from './params/accounts';
import type { AppointmentsRoutes } from './params/appointments';
import type { AssessmentRoutes } from './params/assessment';
import type { DashboardRoutes } from './params/dashboard';
import type { HabitsRoutes } from './params/habits';
import type { HomeRoutes } from './params/home';
import type { JourneyRoutes } from './params/journey';
import type { PhotosRoutes } from './params/photos';
import type { ProgressRoutes } from './params/progress';
import type { ReferralRoutes } from './params/referral';
import type { RetainersRoutes } from './params/retainers';
import type { ShellRoutes } from './params/shell';
import type { ShopRoutes } from './params/shop';
import type { StaffRoutes } from './params/staff';
import type { WarrantyRoutes } from './params/warranty';
import type { WearTimeRoutes } from './params/wearTime';

/** Every route with its params. `undefined` among them means that it opens without any. */
export type Routes = AccountsRoutes &
  AppointmentsRoutes &
  AssessmentRoutes &
  DashboardRoutes &
  HabitsRoutes &
  HomeRoutes &
  JourneyRoutes &
  PhotosRoutes &
  ProgressRoutes &
  ReferralRoutes &
  RetainersRoutes &
  ShellRoutes &
  ShopRoutes &
  StaffRoutes &
  WarrantyRoutes &
  WearTimeRoutes;

export type RouteName = keyof Routes;
