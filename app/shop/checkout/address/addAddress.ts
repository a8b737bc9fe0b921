import type { ServerAddress } from '@/core/records/User';
import { isBody } from '@/core/requests/answers';
import { getUserDetails } from '@/core/requests/CoreApi';
import { silent } from '@/core/requests/onFailure';
import { sendOnce, tellEnd } from '@/core/requests/sendOnce';
import { addShippingAddress } from '@/core/shop/checkoutRequests';
import { store } from '@/core/store/store';
import { createHash } from '@/core/website/createHash';

/** Tells addresses apart: the device notes what it has sent, and not where somebody lives. */
export const markOf = (address: ServerAddress) => {
  const { firstName, lastName, street1, zip, city, area, district, ward, phoneNumber } = address;
  const facts = [firstName, lastName, street1, zip, city, area, district, ward, phoneNumber];
  return createHash(facts.join('\n'));
};

const savedAs = (mark: string) =>
  store.getState().auth.user.shippingAddresses?.find((address) => markOf(address) === mark);

/** Saves a new address once. Gives its id, or nothing as long as it is not known to be saved. */
export const addAddress = async (userId: string, address: ServerAddress) => {
  const mark = markOf(address);
  const end = await sendOnce({
    name: `address ${mark}`,
    what: mark,
    isMade: async (what) =>
      isBody(await getUserDetails(silent)) ? Boolean(savedAs(what)) : undefined,
    send: () => addShippingAddress(userId, address, silent),
    isBrief: true,
  });
  // The order goes there all the same, and whoever comes back to an address on its way has been told.
  if (end.was !== 'held up') tellEnd(end);
  const named = end.was === 'made' ? end.body?.data.shippingAddresses.at(-1) : undefined;
  return (named ?? savedAs(mark))?._id;
};
