import type { User } from '@/core/records/User';
import { getAddressesInCurrentCountry } from '@/core/shop/addresses';

import type { OrderDraft } from '../checkoutRules';
import { markOf } from './addAddress';

/**
 * Whether the profile has another place by now than the page showed. Nothing else in it holds up an order: which
 * address is the preferred one, or what the server notes beside it.
 */
export const isMoved = ({ savedAddress, shippingAddress, countryCode }: OrderDraft, user: User) => {
  if (!savedAddress) return false;
  const { shippingAddresses } = getAddressesInCurrentCountry(user, countryCode);
  const saved = shippingAddresses.find(({ _id }) => _id === savedAddress._id);
  const shown = [savedAddress, shippingAddress].map(markOf);
  return saved !== undefined && !shown.includes(markOf(saved));
};
