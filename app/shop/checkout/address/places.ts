import { getKeyByValue } from '@/core/constants/getKeyByValue';
import { listReader, recordReader, tableReader, text } from '@/core/records/recordReader';
import type { RecordIn } from '@/core/records/recordReader';
import { translations } from '@/localization/translations';

import type { DropdownField } from './addressFields';
import type { AddressFormDetails } from './addressForm';

const readNames = listReader(text);

/** The places of Vietnam's drop-downs: districts by city, wards by district. */
export const readVnPlaces = recordReader('VnPlaces', {
  city: readNames,
  district: tableReader(readNames),
  ward: tableReader(readNames),
});
export type VnPlaces = RecordIn<typeof readVnPlaces>;

type Labels = Readonly<Record<string, string>>;
type HongKongPlaces = {
  country_region: Labels;
  district: Readonly<Record<string, Labels>>;
  area: Readonly<Record<string, Labels>>;
};

export const hasAreaField = (form: AddressFormDetails) =>
  form.country_region === translations.checkout_dropdown.HK.country_region['Hong Kong'];

/** The form holds labels, and the lists are found by their keys. An older address may hold what was a label once. */
const inHongKong = (field: DropdownField, form: AddressFormDetails) => {
  const places: HongKongPlaces = translations.checkout_dropdown.HK;
  if (field === 'country_region') return Object.values(places.country_region);
  const region = getKeyByValue(places.country_region, form.country_region);
  const districts = places.district[region ?? ''] ?? {};
  if (field === 'district') return Object.values(districts);
  const chosen = Object.keys(districts).find((key) =>
    [key, districts[key]].includes(form.district ?? ''),
  );
  return Object.values(places.area[chosen ?? ''] ?? {});
};

const inVietnam = (
  field: DropdownField,
  { city, district }: AddressFormDetails,
  places: VnPlaces,
) => {
  if (field === 'city') return places.city;
  if (!city) return undefined;
  return field === 'district' ? places.district?.[city] : places.ward?.[district ?? ''];
};

export const getDropdownData = ({
  field,
  details,
  countryCode,
  vnAddressList,
}: {
  field: DropdownField;
  details: AddressFormDetails;
  countryCode: string;
  vnAddressList: VnPlaces;
}) => {
  const labels =
    countryCode === 'VN' ? inVietnam(field, details, vnAddressList) : inHongKong(field, details);
  return (labels ?? []).map((option, id) => ({ id, option }));
};
