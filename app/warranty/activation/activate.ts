import { showNotConfirmed } from '@/core/messages/showFailure';
import { showMessage } from '@/core/messages/showMessage';
import type { WarrantyDevice } from '@/core/records/Warranty';
import { isBody, toldBy } from '@/core/requests/answers';
import type { Answer } from '@/core/requests/apiCall';
import { getUserDetails } from '@/core/requests/CoreApi';
import { silent } from '@/core/requests/onFailure';
import { sendOnce } from '@/core/requests/sendOnce';
import { takingTurns } from '@/core/requests/takingTurns';
import { untilLoaded } from '@/core/requests/untilLoaded';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';

import { activateProductWarranty, getUserWarrantyDevices } from '../warrantyRequests';
import { alreadyTold } from './activationSteps';
import type { ActivationInput } from './activationSteps';

/** The server may have named the device, or not. */
type Accepted = { serialNo: string; id?: string };

/** Without a device, the devices could not be loaded. */
export type Activated = Accepted & { device?: WarrantyDevice };

export const deviceIn = (devices: readonly WarrantyDevice[], { serialNo, id }: Accepted) =>
  devices.find((device) => device.id === id) ??
  devices.find(({ serialNumber }) => serialNumber?.toUpperCase() === serialNo.toUpperCase());

const listedDevice = (accepted: Accepted) => deviceIn(store.getState().warranty.devices, accepted);

const loadDevices = () => getUserWarrantyDevices({ keepsKnown: true });

/** The profile says whether somebody owns a device. */
const reloadProfile = () => getUserDetails(silent);

/** A device that was activated, loaded with the others. It fails where it is not among them. */
export const loadActivated = async (accepted: Accepted): Promise<Answer<WarrantyDevice>> => {
  const devices = await loadDevices();
  return isBody(devices) ? deviceIn(devices, accepted) : devices;
};

/** For somebody who leaves without having seen the device: their list is to hold it all the same. */
export const listActivated = (accepted: Accepted) => {
  if (!listedDevice(accepted)) void untilLoaded(loadDevices);
};

/** For somebody who is no longer where the device's page would open. */
export const tellActivated = (accepted: Accepted) => {
  showMessage({
    title: translations.warranty_warranty_activated,
    description: `${translations.warranty_serial_number_small}: ${accepted.serialNo}`,
  });
  listActivated(accepted);
};

const inTurn = takingTurns('warranty');

/**
 * Activates a warranty and loads the devices. The server takes a serial number once and calls it
 * invalid from then on, so after a reply that was lost only the devices tell how it went.
 */
export const activate = ({ serialNo, purchaseSource }: ActivationInput) =>
  inTurn(async (): Promise<Answer<Activated>> => {
    const serial = serialNo.toUpperCase();
    let wasListed = false;
    const end = await sendOnce({
      name: `warranty ${serial}`,
      what: serial,
      isMade: async () =>
        toldBy(
          await loadDevices(),
          // What was theirs before has not been activated now.
          (devices) => !wasListed && deviceIn(devices, { serialNo }) !== undefined,
        ),
      send: () => {
        wasListed = listedDevice({ serialNo }) !== undefined;
        return activateProductWarranty(serialNo, purchaseSource);
      },
      isHarmlessTwice: true,
    });
    if (end.was === 'failed') return end.error;
    if (end.was === 'made') {
      void untilLoaded(reloadProfile);
      const accepted = { ...end.body, serialNo };
      const device = listedDevice(accepted) ?? (await loadActivated(accepted));
      return { ...accepted, device: isBody(device) ? device : undefined };
    }
    const hasRead = new Promise<void>((resolve) => showNotConfirmed(resolve));
    if (end.was === 'open')
      void end.later.then(async (wasMade) => {
        if (!wasMade) return;
        void untilLoaded(reloadProfile);
        await hasRead;
        tellActivated({ serialNo });
      });
    return alreadyTold;
  });
