import type { WarrantyDevice } from '@/core/records/Warranty';
import { isBody, isRefused } from '@/core/requests/answers';
import type { Answer } from '@/core/requests/apiCall';
import { errorCodeOf } from '@/core/requests/errorRecord';
import { untilKnown } from '@/core/requests/untilKnown';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { store } from '@/core/store/store';

import { WARRANTY_ACTIVATION_ERROR_CODE } from '../warrantyConstants';
import { activateProductWarranty, getUserWarrantyDevices } from '../warrantyRequests';
import { tellActivated } from './activationSteps';
import type { ActivationInput } from './activationSteps';

/** The server may have named the device, or not. */
type Accepted = { serialNo: string; id?: string };

/** Without a device, the devices could not be loaded. */
export type Activated = Accepted & { device?: WarrantyDevice };

/** The serial numbers that the server has taken, or may have, and whose device has not been seen yet. */
const inDoubt = new Set<string>();

const deviceIn = (devices: readonly WarrantyDevice[], { serialNo, id }: Accepted) =>
  devices.find((device) => device.id === id) ??
  devices.find(({ serialNumber = '' }) => serialNumber.toUpperCase() === serialNo.toUpperCase());

const loadDevices = () => getUserWarrantyDevices({ keepsKnown: true });

/** A device that was activated, loaded with the others. It fails where it is not among them. */
export const loadActivated = async (accepted: Accepted): Promise<Answer<WarrantyDevice>> => {
  const devices = await loadDevices();
  const device = isBody(devices) ? deviceIn(devices, accepted) : devices;
  if (isBody(device)) inDoubt.delete(accepted.serialNo.toUpperCase());
  return device;
};

/** For somebody who leaves without having seen the device: their list is to hold it all the same. */
export const listActivated = (accepted: Accepted) => {
  if (!deviceIn(store.getState().warranty.devices, accepted)) void untilLoaded(loadDevices);
};

const tellOnceKnown = async (serialNo: string) => {
  const wasMade = await untilKnown(async () => {
    const devices = await loadDevices();
    return isBody(devices) ? deviceIn(devices, { serialNo }) !== undefined : undefined;
  });
  // Another try may have told meanwhile.
  if (wasMade && inDoubt.delete(serialNo.toUpperCase())) tellActivated({ serialNo });
};

/**
 * Activates a warranty and loads the devices. The server takes a serial number once and calls it
 * invalid from then on, so after a reply that was lost only the devices tell how it went.
 */
export const activate = async ({
  serialNo,
  purchaseSource,
}: ActivationInput): Promise<Answer<Activated>> => {
  const serial = serialNo.toUpperCase();
  const answer = await activateProductWarranty(serialNo, purchaseSource);
  if (isBody(answer)) {
    inDoubt.add(serial);
    const accepted = { ...answer, serialNo };
    const device = await loadActivated(accepted);
    return { ...accepted, device: isBody(device) ? device : undefined };
  }
  if (!answer) return undefined;

  const isCalledInvalid = errorCodeOf(answer.details) === WARRANTY_ACTIVATION_ERROR_CODE;
  if (isRefused(answer) && !(isCalledInvalid && inDoubt.has(serial))) return answer;

  inDoubt.add(serial);
  const devices = await loadDevices();
  if (!isBody(devices)) {
    void tellOnceKnown(serialNo);
    return isCalledInvalid ? devices : answer;
  }
  const device = deviceIn(devices, { serialNo });
  if (!device) return answer;
  inDoubt.delete(serial);
  return { serialNo, device };
};
