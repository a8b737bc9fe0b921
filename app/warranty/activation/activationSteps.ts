import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { resetRoot } from '@/core/navigation/navigationService';
import { fieldOf, textOr } from '@/core/records/readRecord';
import { errorCodeOf } from '@/core/requests/errorRecord';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { DISPLAY_ALERT, WARRANTY_ACTIVATE_INPUT_SET } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';
import { inProfile } from '@/shell/shared/navigationFunctions';

export type ActivationInput = { serialNo: string; purchaseSource: string };

export const NO_INPUT: ActivationInput = { serialNo: '', purchaseSource: '' };

/** What a guest has entered waits in the store until they have signed in. */
export const setActivateWarrantyInput = (payload: ActivationInput) =>
  store.dispatch({ type: WARRANTY_ACTIVATE_INPUT_SET, payload });

export const showAlert = (error: ErrorRecord | undefined) => {
  // After a 401 the session has ended, and the person has been told.
  if (!error || error.statusCode === 401) return;
  const message = textOr(fieldOf(error.details?.error, 'message'), '');
  store.dispatch({
    type: DISPLAY_ALERT,
    payload: {
      title: message || translations.something_went_wrong_title,
      primaryText: translations.ok,
      dismissOnPrimaryClick: true,
    },
  });
};

/** True where the serial number was refused, which its field then shows; anything else is an alert. */
export const reportFailure = (
  error: ErrorRecord | undefined,
  invalidSerialCode: string,
  serialNo: string,
) => {
  const isSerialInvalid = errorCodeOf(error?.details) === invalidSerialCode;
  if (isSerialInvalid)
    logEvent(events.warranty_activation_failed_viewed.id, {
      error_type: 'Invalid serial number',
      serial_number: serialNo,
    });
  else showAlert(error);
  return isSerialInvalid;
};

export const openActivatedDevice = (deviceId: string) =>
  resetRoot(inProfile('DeviceDetails', { isWarrantyActivationSuccess: true, deviceId }));
