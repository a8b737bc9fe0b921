import { getAddressesInCurrentCountry } from '@/core/shop/addresses';
import { store } from '@/core/store/store';

import type { OrderDraft } from '../checkoutRules';
import { markOf } from './addAddress';

/**
 * Whether the profile has another place by now than the page showed. Nothing else in it holds up an order: which
 * address is the preferred one, or what the server notes beside it.
 */
export const isMoved = ({ savedAddress, shippingAddress, countryCode }: OrderDraft) => {
  if (!savedAddress) return false;
  const { user } = store.getState().auth;
  const { shippingAddresses } = getAddressesInCurrentCountry(user, countryCode);
  const saved = shippingAddresses.find(({ _id }) => _id === savedAddress._id);
  const shown = [savedAddress, shippingAddress].map(markOf);
  return saved !== undefined && !shown.includes(markOf(saved));
};
