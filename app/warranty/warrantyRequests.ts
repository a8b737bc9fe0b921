import { idText } from '@/core/records/Id';
import { fieldOf } from '@/core/records/readRecord';
import { readWarrantyDevices } from '@/core/records/Warranty';
import { apiCall } from '@/core/requests/apiCall';
import type { FormField } from '@/core/requests/createForm';
import { silent } from '@/core/requests/onFailure';
import * as types from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { fetchtranslationCombination } from '@/core/website/externalUrls';

import type { ClaimType } from './warrantyConstants';

const service = 'IMS_V1';

/** For requests whose answer says no more than that they worked. */
const done = () => true;

export const getLocaleAndCountryCodeParams = async (withCountry = true) => {
  const locale = `locale=${await fetchtranslationCombination('app')}`;
  const { countryCode } = store.getState().auth.countryDetails;
  return withCountry ? `${locale}&countrycode=${encodeURIComponent(countryCode)}` : locale;
};

export const activateProductWarranty = async (serialNumber: string, source: string) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data: { serialNumber, source } },
      url: `/warranty/activate?${await getLocaleAndCountryCodeParams()}`,
      service,
      extraPayload: silent,
    },
    (device) => ({ id: idText(fieldOf(device, 'id')) }),
  );

/** Fills the store. A failure empties it, unless the devices in it are known to be this person's. */
export const getUserWarrantyDevices = async ({ keepsKnown = false } = {}) =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        successType: types.WARRANTY_GET_USER_DEVICES_SUCCESS,
        failureType: keepsKnown ? undefined : types.WARRANTY_GET_USER_DEVICES_FAILURE,
      },
      url: `/warranty?${await getLocaleAndCountryCodeParams(false)}`,
      service,
      extraPayload: silent,
    },
    readWarrantyDevices,
  );

/** Fills the store with the devices that a claim can name. */
export const getProductAndVariants = async () =>
  apiCall(
    {
      API_CALL: { method: 'GET' },
      TYPES: {
        successType: types.WARRANTY_GET_PRODUCT_AND_VARIANTS_SUCCESS,
        failureType: types.WARRANTY_GET_PRODUCT_AND_VARIANTS_FAILURE,
      },
      url: `/warranty/products?${await getLocaleAndCountryCodeParams()}`,
      service,
      extraPayload: silent,
    },
    done,
  );

export const updateProductSource = (data: { source: string }, deviceId: string) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data },
      url: `/warranty/${encodeURIComponent(deviceId)}`,
      service,
    },
    done,
  );

export const submitWarrantyClaim = async (type: ClaimType, formData: readonly FormField[]) =>
  apiCall(
    {
      API_CALL: { method: 'POST', data: formData },
      isMultipart: true,
      url: `/warranty/submit/${type}?${await getLocaleAndCountryCodeParams()}`,
      service,
      extraPayload: silent,
    },
    done,
  );

/** An answer without a word says as much: what fails gives an error record. */
export const validateSerialNo = async (serial: string) =>
  (await apiCall(
    {
      API_CALL: { method: 'GET' },
      url: `/warranty/serialnumber/${encodeURIComponent(serial)}`,
      service,
      extraPayload: silent,
    },
    done,
  )) ?? done();
