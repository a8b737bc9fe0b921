import { AppConfig } from '@/core/config/AppConfig';
import type { User } from '@/core/records/User';

type Booking = { locale: string; owner: string; page: string; user: User; source: string };

export const bookingAddress = ({ locale, owner, page, user, source }: Booking) => {
  const query = Object.entries({
    name: user.fullName ?? '',
    email: user.email ?? '',
    phone: `${user.isdCode ?? ''}${user.phoneNumber ?? ''}`,
    source,
  }).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
  const path = [locale, encodeURIComponent(owner), page].join('/');
  return `${AppConfig.LUMCAL_BASE_URL}/${path}?${query.join('&')}`;
};

export const clinicSelectionAddress = (page: string, identifier: string | null) =>
  identifier ? `${page}?identifier=${encodeURIComponent(identifier)}` : page;
