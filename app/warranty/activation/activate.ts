import { isBody } from '@/core/requests/answers';
import type { Answer } from '@/core/requests/apiCall';
import { errorCodeOf } from '@/core/requests/errorRecord';
import type { ErrorRecord } from '@/core/requests/errorRecord';

import { WARRANTY_ACTIVATION_ERROR_CODE } from '../warrantyConstants';
import { activateProductWarranty, getUserWarrantyDevices } from '../warrantyRequests';
import type { ActivationInput } from './activationSteps';

/** `isLoaded` says whether the store holds the device. */
type Activated = { id: string; isLoaded: boolean };

/** The serial numbers of which nobody knows whether the server has taken them. */
const inDoubt = new Set<string>();

const isUndecided = ({ statusCode = 500 }: ErrorRecord) => statusCode >= 500;

/**
 * Activates a warranty and loads the devices. The server takes a serial number once and calls it
 * invalid from then on, so after a reply that was lost only the devices tell how it went.
 */
export const activate = async ({
  serialNo,
  purchaseSource,
}: ActivationInput): Promise<Answer<Activated>> => {
  const serial = serialNo.toUpperCase();
  const loadDevices = () => getUserWarrantyDevices({ keepsKnown: true });

  const answer = await activateProductWarranty(serialNo, purchaseSource);
  if (isBody(answer)) {
    inDoubt.delete(serial);
    return { ...answer, isLoaded: isBody(await loadDevices()) };
  }
  if (!answer) return undefined;

  const isCalledInvalid = errorCodeOf(answer.details) === WARRANTY_ACTIVATION_ERROR_CODE;
  if (!isUndecided(answer) && !(isCalledInvalid && inDoubt.has(serial))) return answer;

  inDoubt.add(serial);
  const devices = await loadDevices();
  if (!isBody(devices)) return isCalledInvalid ? devices : answer;
  const device = devices.find(({ serialNumber }) => serialNumber?.toUpperCase() === serial);
  if (!device) return answer;
  inDoubt.delete(serial);
  return { id: device.id, isLoaded: true };
};
