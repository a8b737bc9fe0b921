/*
 * Adds and changes the shipping addresses in a person's profile. Both ways check the body first,
 * then build the new list and hand it to one function that writes it and keeps the preferred
 * address in step. The answer is the whole profile.
 */
import { randomUUID } from 'node:crypto';

import type { Person } from '../people';
import { textIn } from '../readers';
import { fieldsOf, refuse } from '../service';
import type { Shop } from './market';

type Address = Record<string, unknown>;

/**
 * A profile without a list of addresses counts as having none.
 */
const addressesOf = ({ profile }: Person): Address[] => {
  const held = profile.shippingAddresses;
  return Array.isArray(held) ? held.map(fieldsOf) : [];
};

const addressIn = (shop: Shop, body: unknown) => {
  // Takes the flag off the address, so it is never stored with it; only a true boolean sets it,
  // not the text "true".
  const { default: isPreferred, ...address } = fieldsOf(body);
  // Called only for its check, the result being dropped. Since changes pass here too, they must
  // send these fields in full.
  for (const name of ['firstName', 'lastName', 'street1', 'email', 'isdCode', 'phoneNumber'])
    textIn(address, name);
  if (address.country !== shop.market) refuse(400, 'country must be the one of the shop');
  return { address, isPreferred: isPreferred === true };
};

/** The first address is the preferred one until another takes its place. */
const save = ({ profile }: Person, addresses: Address[], saved: Address, isPreferred: boolean) => {
  profile.shippingAddresses = addresses;
  const preferred = fieldsOf(profile.defaultShippingAddress);
  // The profile holds the preferred address itself, not just its id, so an edit of that address
  // has to be written here as well.
  if (isPreferred || !preferred._id || preferred._id === saved._id)
    profile.defaultShippingAddress = saved;
  return profile;
};

export const addAddress = (person: Person, shop: Shop, body: unknown) => {
  const { address, isPreferred } = addressIn(shop, body);
  // The new id comes after the spread and so replaces any _id in the body.
  const saved = { ...address, _id: randomUUID() };
  return save(person, [...addressesOf(person), saved], saved, isPreferred);
};

export const changeAddress = (person: Person, shop: Shop, id: string, body: unknown) => {
  const { address, isPreferred } = addressIn(shop, body);
  const addresses = addressesOf(person);
  const before = addresses.find(({ _id }) => _id === id) ?? refuse(404, 'No such address');
  // What the request leaves out stays as it was.
  const saved = { ...before, ...address };
  return save(
    person,
    addresses.map((each) => (each._id === id ? saved : each)),
    saved,
    isPreferred,
  );
};
