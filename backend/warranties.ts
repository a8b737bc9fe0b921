import { daysAfter, now } from './clock';
import { people } from './people';
import type { Person } from './people';
import { perPerson } from './service';

/** The lines of the shop that have a warranty, by how their serial numbers begin. */
export const deviceLines = { DS: 'dorvik-sonic', DW: 'waterflosser-pro' };

export type Warranty = { id: string; serialNumber: string; source: string | null; since: number };

export const YEARS_OF_COVER = 1;

export const warrantyFor = (
  serialNumber: string,
  source: string | null,
  daysAgo = 0,
): Warranty => ({
  id: `warranty-${serialNumber}`,
  serialNumber,
  source,
  since: new Date(daysAfter(now(), -daysAgo)).getTime(),
});

export const warranties = perPerson<Warranty[]>(({ id }) =>
  id === 'meiling'
    ? [
        warrantyFor('DS900000', 'Dorvik App', 40),
        warrantyFor('DW900001', null, 120),
        warrantyFor('DS900003', 'Shopee', 500),
      ]
    : [],
);

/** Two letters and six digits, such as DS123456: any such number was printed on a device. */
export const lineOfSerial = (serialNumber: string) =>
  Object.entries(deviceLines).find(([letters]) =>
    new RegExp(`^${letters}\\d{6}$`).test(serialNumber),
  )?.[1];

const owns = (person: Person, serialNumber: string) =>
  warranties.of(person).some((warranty) => warranty.serialNumber === serialNumber);

/** A serial number works once, for whoever comes first. */
export const canBeActivated = (serialNumber: string) =>
  lineOfSerial(serialNumber) !== undefined &&
  !people().some((person) => owns(person, serialNumber));

export const datesOf = ({ since }: Warranty) => {
  const end = new Date(since);
  end.setUTCFullYear(end.getUTCFullYear() + YEARS_OF_COVER);
  return {
    warrantyActivationDate: new Date(since).toISOString(),
    warrantyExpirationDate: end.toISOString(),
  };
};
