import { useEffect, useEffectEvent, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Id } from '@/core/records/Id';
import type { ServerAddress } from '@/core/records/User';
import { getUserDetails } from '@/core/requests/CoreApi';
import { useIsHeld } from '@/core/requests/useIsHeld';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { useSend } from '@/core/requests/useSend';
import { getAddressesInCurrentCountry } from '@/core/shop/addresses';
import { updateShippingAddress } from '@/core/shop/checkoutRequests';
import { useAppSelector } from '@/core/store/hooks';

import { addAddress } from './addAddress';
import { logAddressEvent, logSegmentEvents } from './addressEvents';
import { FIELDS_WITH_MIN_LENGTH_VALIDATION } from './addressFields';
import type { AddressField } from './addressFields';
import {
  formatAddress,
  getBasicAddress,
  getInitialShippingAddress,
  getUpdatedDetails,
  mapResponseToShippingFields,
} from './addressForm';
import type { AddressFormDetails, FieldChange } from './addressForm';
import { checkForEmptyField, checkForFieldErrors, checkIfErrorsExist } from './addressValidation';
import type { AddressErrors } from './addressValidation';
import { hasAreaField } from './places';

type State = {
  /** The shipping section is open; else the payment section is. */
  isEditShipping: boolean;
  shipping: AddressFormDetails;
  billing: AddressFormDetails;
  /** The address last selected or saved: closing the edit window goes back to it. */
  saved: AddressFormDetails;
  /** The chosen address as the profile had it when the form last followed it. */
  followed?: string;
  /** Of the form in the open section. */
  errors: AddressErrors;
  isAdding: boolean;
  isEditOpen: boolean;
  isPreferred: boolean;
  isBillingSame: boolean;
  isDirty: boolean;
};

const editedIn = (state: State) => (state.isEditShipping ? 'shipping' : 'billing');
const hasAny = (errors: AddressErrors) => Object.keys(errors).length > 0;

/** Where the order goes and who is billed: the forms, the saved addresses and the way between them. */
export const useAddresses = (cartId: Id | undefined, isLocked: boolean) => {
  const user = useAppSelector(({ auth }) => auth.user);
  const country = useAppSelector(({ auth }) => auth.countryDetails);
  const { countryCode } = country;
  const { defaultShippingAddress, shippingAddresses } = getAddressesInCurrentCountry(
    user,
    countryCode,
  );
  const { send, isSending } = useSend();
  const isHeld = useIsHeld(isSending);

  const [state, setState] = useState((): State => {
    const shipping = getInitialShippingAddress(defaultShippingAddress, country);
    return {
      isEditShipping: Object.keys(defaultShippingAddress).length === 0,
      shipping,
      billing: getBasicAddress(country),
      saved: shipping,
      errors: {},
      isAdding: shippingAddresses.length === 0,
      isEditOpen: false,
      isPreferred: false,
      isBillingSame: true,
      isDirty: false,
    };
  });
  const change = (changes: Partial<State>) => setState((current) => ({ ...current, ...changes }));
  const { isEditShipping, shipping, billing, errors, isEditOpen, isPreferred, isBillingSame } =
    state;

  // The profile may bring an edit whose answer was lost: the parcel goes where the card says. What it
  // brings after the order changes nothing of that.
  const chosen = shippingAddresses.find(({ _id }) => _id !== undefined && _id === shipping.id);
  const followed = chosen && JSON.stringify(chosen);
  if (!isLocked && !state.isAdding && !isEditOpen && followed !== state.followed) {
    const form = chosen && mapResponseToShippingFields(chosen);
    change({ followed, ...(form && { shipping: form, saved: form }) });
  }

  const edited = state[editedIn(state)];
  const showsShippingForm = state.isAdding || isEditOpen || shippingAddresses.length === 0;
  // They may have been changed on another device. Nobody is disturbed in typing one.
  useReloadOnReturn(showsShippingForm ? undefined : getUserDetails);

  const failedReason = isEditShipping && hasAny(errors) && JSON.stringify(errors);
  useEffect(() => {
    if (failedReason)
      logEvent(events.shipping_info_failed.id, { cart_id: cartId, failed_reason: failedReason });
  }, [cartId, failedReason]);

  const logPlace = useEffectEvent(() =>
    logAddressEvent(countryCode, shipping, hasAreaField(shipping)),
  );
  useEffect(
    () => logPlace(),
    [shipping.country_region, shipping.city, shipping.district, shipping.area],
  );

  // From the latest state: a browser that fills the form changes several fields at once.
  const onChangeText = (...[field, value, member]: FieldChange) =>
    setState((current) => {
      const form = getUpdatedDetails(field, value, member, current[editedIn(current)]);
      const show = !FIELDS_WITH_MIN_LENGTH_VALIDATION.includes(field);
      return {
        ...current,
        [editedIn(current)]: form,
        errors: checkIfErrorsExist(current.errors, field, form, countryCode, show),
        isDirty: true,
      };
    });

  const onInputBlur = (field: AddressField) => {
    if (FIELDS_WITH_MIN_LENGTH_VALIDATION.includes(field))
      setState((current) => {
        const form = current[editedIn(current)];
        return { ...current, errors: checkIfErrorsExist(current.errors, field, form, countryCode) };
      });
    logSegmentEvents(field, shipping, countryCode, hasAreaField(shipping));
  };

  /** Shows what is wrong with the form in the open section. */
  const validate = () => {
    const found = checkForFieldErrors(edited, countryCode);
    change({ errors: found });
    return !hasAny(found);
  };

  const shippingAddress = formatAddress(shipping, countryCode, isPreferred);

  /** An edit in the window leaves the shipping section open. */
  const finishShipping = (changes?: Partial<State>) => {
    change({
      isEditShipping: isEditOpen,
      isEditOpen: false,
      isDirty: false,
      errors: {},
      ...changes,
    });
    logEvent(events.shipping_info_filled.id, { cart_id: cartId });
  };

  /** An address that could not be saved is ordered to all the same, and stays a new one. */
  const add = async () => {
    const id = await addAddress(user.id ?? '', shippingAddress);
    const saved = { ...shipping, id };
    logEvent(events.saved_new_address.id);
    finishShipping({ shipping: saved, saved, isAdding: !id });
  };

  const onUpdateAddress = () => {
    const { id } = shipping;
    if (!showsShippingForm) return finishShipping();
    if (!validate()) return;
    if (!id) void send(add);
    else if (!state.isDirty) finishShipping();
    else
      void send(() => updateShippingAddress(user.id ?? '', id, shippingAddress), {
        onSuccess: () => finishShipping({ shipping, saved: shipping }),
      });
  };

  /** A form that does not show holds nothing up. */
  const checkForEmptyOrErrorField = () =>
    (isEditShipping ? showsShippingForm : !isBillingSame)
      ? hasAny(errors) || checkForEmptyField(edited, countryCode)
      : isEditShipping && !shipping.id;

  const choose = (form: AddressFormDetails, isAdding: boolean) =>
    change({
      shipping: form,
      saved: form,
      isAdding,
      isPreferred: false,
      isDirty: false,
      errors: {},
    });

  return {
    ...state,
    countryCode,
    edited,
    // One that was saved can be newer than the profile.
    shippingAddresses: shippingAddresses.map((address) =>
      address === chosen && !isEditOpen ? { ...address, ...shippingAddress } : address,
    ),
    savedAddress: chosen,
    shippingAddress,
    billingAddress: isBillingSame
      ? shippingAddress
      : formatAddress(billing, countryCode, isPreferred),
    isSaving: isSending,
    hasEmptyOrErrorField: checkForEmptyOrErrorField(),
    onChangeText,
    onInputBlur,
    onUpdateAddress,
    validateBilling: () => isBillingSame || validate(),
    onSelectAddress: (address: ServerAddress) =>
      choose(mapResponseToShippingFields(address), false),
    handleAddAddress: () => choose(getBasicAddress(country), true),
    onClickEditAddress: () => change({ isEditOpen: true, isPreferred: false }),
    handleEditClose: () => {
      if (isHeld) return;
      change({
        isEditOpen: false,
        shipping: state.saved,
        isPreferred: false,
        isDirty: false,
        errors: {},
      });
    },
    toggleChecked: () => change({ isPreferred: !isPreferred, isDirty: true }),
    handleEditShipping: () => change({ isEditShipping: true, errors: {} }),
    toggleBillingAcknowledgement: () => {
      if (!isBillingSame) logEvent(events.billing_address_checked.id);
      change({ isBillingSame: !isBillingSame, errors: {} });
    },
  };
};

export type Addresses = ReturnType<typeof useAddresses>;
