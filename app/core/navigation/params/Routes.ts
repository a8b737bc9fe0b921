import type { AccountsRoutes } from './accounts';
import type { AppointmentsRoutes } from './appointments';
import type { AssessmentRoutes } from './assessment';
import type { DashboardRoutes } from './dashboard';
import type { HabitsRoutes } from './habits';
import type { HomeRoutes } from './home';
import type { JourneyRoutes } from './journey';
import type { PhotosRoutes } from './photos';
import type { ProgressRoutes } from './progress';
import type { ReferralRoutes } from './referral';
import type { RetainersRoutes } from './retainers';
import type { ShellRoutes } from './shell';
import type { ShopRoutes } from './shop';
import type { StaffRoutes } from './staff';
import type { WarrantyRoutes } from './warranty';
import type { WearTimeRoutes } from './wearTime';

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
