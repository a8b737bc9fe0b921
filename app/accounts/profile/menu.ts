import type { ComponentType } from 'react';

import { marketOf } from '@/core/constants/markets';
import { AboutIcon } from '@/components/icons/AboutIcon';
import { EmailIcon } from '@/components/icons/EmailIcon';
import type { IconProps } from '@/components/icons/Icon';
import { LanguageIcon } from '@/components/icons/LanguageIcon';
import { LineIconOutlined } from '@/components/icons/LineIconOutlined';
import { LineShareIcon2 } from '@/components/icons/LineShareIcon2';
import { NotificationIcon } from '@/components/icons/NotificationIcon';
import { OrderIcon } from '@/components/icons/OrderIcon';
import { PowerIcon } from '@/components/icons/PowerIcon';
import { ProfileIconSmall } from '@/components/icons/ProfileIconSmall';
import { ReferIcon } from '@/components/icons/ReferIcon';
import { SignOut } from '@/components/icons/SignOut';
import { TreatmentMonitoringIcon } from '@/components/icons/TreatmentMonitoringIcon';
import { ROLES } from '@/core/constants/kinds';
import type { User } from '@/core/records/User';
import { mayRefer } from '@/core/treatment/rights';
import type { TextKey } from '@/localization/translations';
import { hasService } from '@/platform/outside/services';

/** What a row opens: mostly the route of this name. */
export type MenuTarget =
  | 'EditProfile'
  | 'Treatment Monitoring'
  | 'ReferAFriend'
  | 'Notifications'
  | 'PurchaseHistory'
  | 'WarrantyRedirection'
  | 'ContactUs'
  | 'LINE account'
  | 'About'
  | 'SelectLanguage'
  | 'LINE sign-in'
  | 'Sign out';

export const menuLook: Readonly<
  Record<MenuTarget, { title: TextKey; icon: ComponentType<IconProps> }>
> = {
  EditProfile: { title: 'details', icon: ProfileIconSmall },
  'Treatment Monitoring': { title: 'dorvik_clear_journey', icon: TreatmentMonitoringIcon },
  ReferAFriend: { title: 'refer_a_friend_get_rewards', icon: ReferIcon },
  Notifications: { title: 'notifications', icon: NotificationIcon },
  PurchaseHistory: { title: 'purchase_history', icon: OrderIcon },
  WarrantyRedirection: { title: 'warranty_small', icon: PowerIcon },
  ContactUs: { title: 'email_us', icon: EmailIcon },
  'LINE account': { title: 'contact_us_LINE_JP', icon: LineIconOutlined },
  About: { title: 'about_dorvik', icon: AboutIcon },
  SelectLanguage: { title: 'language', icon: LanguageIcon },
  'LINE sign-in': { title: 'sign_in_line_enable', icon: LineShareIcon2 },
  'Sign out': { title: 'sign_out', icon: SignOut },
};

type Facts = {
  user: User;
  /** The country of the connection. */
  countryCode: string;
  isLineLinked: boolean;
};

type Rows = readonly (MenuTarget | false)[];

/** The rows of the profile menu, by section. */
export const menuSections = ({ user, countryCode, isLineLinked }: Facts): MenuTarget[][] => {
  const { roles = [], countryId } = user;
  const sections: readonly Rows[] = [
    [
      'EditProfile',
      'Treatment Monitoring',
      mayRefer(user) && 'ReferAFriend',
      !roles.includes(ROLES.CUSTOMER) && 'Notifications',
    ],
    [
      roles.includes(ROLES.PATIENT) && 'PurchaseHistory',
      !marketOf(countryId || countryCode).hasOwnWebsite && 'WarrantyRedirection',
    ],
    [
      marketOf(countryId).careChat === 'line' ? 'LINE account' : 'ContactUs',
      'About',
      'SelectLanguage',
      marketOf(countryCode).hasLineSignIn && hasService('line') && !isLineLinked && 'LINE sign-in',
      'Sign out',
    ],
  ];
  return sections
    .map((rows) => rows.filter((row) => row !== false))
    .filter((rows) => rows.length > 0);
};
