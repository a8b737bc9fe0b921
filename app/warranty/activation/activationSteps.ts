import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { showMessage } from '@/core/messages/showMessage';
import { inProfile } from '@/core/navigation/landings';
import { resetRoot } from '@/core/navigation/navigationService';
import { fieldOf, textOr } from '@/core/records/readRecord';
import type { WarrantyDevice } from '@/core/records/Warranty';
import { errorCodeOf } from '@/core/requests/errorRecord';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { DISPLAY_ALERT, WARRANTY_ACTIVATE_INPUT_SET } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';

export type ActivationInput = { serialNo: string; purchaseSource: string };

export const NO_INPUT: ActivationInput = { serialNo: '', purchaseSource: '' };

/** What a guest has entered waits in the store until they have signed in, or turned back. */
export const setActivateWarrantyInput = (payload: ActivationInput) =>
  store.dispatch({ type: WARRANTY_ACTIVATE_INPUT_SET, payload });

/** The failure of something that has had a message of its own. */
export const alreadyTold: ErrorRecord = { error: true };

export const showAlert = (error: ErrorRecord | undefined) => {
  // After a 401 the session has ended, and the person has been told.
  if (error === alreadyTold || error?.statusCode === 401) return;
  const message = textOr(fieldOf(error?.details?.error, 'message'), '');
  store.dispatch({
    type: DISPLAY_ALERT,
    payload: {
      title: message || translations.something_went_wrong_title,
      primaryText: translations.ok,
      dismissOnPrimaryClick: true,
    },
  });
};

/**
 * True where the serial number was refused, which its field then shows to somebody who is there;
 * anything else is an alert.
 */
export const reportFailure = (
  error: ErrorRecord | undefined,
  invalidSerialCode: string,
  serialNo: string,
  isHere: boolean,
) => {
  const isSerialInvalid = errorCodeOf(error?.details) === invalidSerialCode;
  if (!isSerialInvalid) {
    showAlert(error);
    return false;
  }
  logEvent(events.warranty_activation_failed_viewed.id, {
    error_type: 'Invalid serial number',
    serial_number: serialNo,
  });
  if (!isHere)
    showMessage({ title: translations.warranty_invalid_serial_number, description: serialNo });
  return true;
};

export const openActivatedDevice = ({ id: deviceId }: WarrantyDevice) =>
  resetRoot(inProfile('DeviceDetails', { isWarrantyActivationSuccess: true, deviceId }));
