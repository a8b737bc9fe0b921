import { useEffect, useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Routes } from '@/core/navigation/params/Routes';
import { notePlace } from '@/core/navigation/place';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';

import {
  VALIDATE_SERIAL_NO_ERROR_CODE,
  WARRANTY_ACTIVATION_ERROR_CODE,
} from '../warrantyConstants';
import { validateSerialNo } from '../warrantyRequests';
import { activate, deviceIn, tellActivated } from './activate';
import type { Activated } from './activate';
import {
  NO_INPUT,
  openActivatedDevice,
  reportFailure,
  setActivateWarrantyInput,
} from './activationSteps';
import type { ActivationInput } from './activationSteps';

type Fields = ActivationInput & { isInvalid: boolean };

const firstFields = ({
  isWarrantyActivationFailed,
  qrCodeData,
}: Routes['ActivateWarranty'] = {}): Fields => {
  if (isWarrantyActivationFailed === undefined)
    return { ...NO_INPUT, serialNo: qrCodeData?.data.trim() ?? '', isInvalid: false };
  const { serialNo, purchaseSource } = store.getState().warranty;
  return { serialNo, purchaseSource, isInvalid: isWarrantyActivationFailed };
};

/** The fields of the activation, and what pressing its button does for a member and for a guest. */
export const useActivation = ({ navigation, route }: ScreenProps<'ActivateWarranty'>) => {
  const { entryPoint = 'Home', qrCodeData } = route.params ?? {};
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.token));
  const { send, isSending } = useSend();
  const [fields, setFields] = useState(() => firstFields(route.params));
  const [asksToSignIn, setAsksToSignIn] = useState(false);
  const [unloaded, setUnloaded] = useState<Activated>();
  const change = (changes: Partial<Fields>) => setFields((current) => ({ ...current, ...changes }));
  const setSerialNo = (text: string) => change({ serialNo: text.trim(), isInvalid: false });

  // What a guest had parked is in the fields now, and waits for no other sign-in.
  useEffect(() => {
    setActivateWarrantyInput(NO_INPUT);
  }, []);

  const [lastRead, setLastRead] = useState(qrCodeData);
  if (qrCodeData !== lastRead) {
    setLastRead(qrCodeData);
    if (qrCodeData) setSerialNo(qrCodeData.data);
  }
  // A number whose device has come into the list is used up, wherever its person heard of it.
  const devices = useAppSelector(({ warranty }) => warranty.devices);
  const [lastListed, setLastListed] = useState(devices);
  if (devices !== lastListed) {
    setLastListed(devices);
    if (deviceIn(devices, fields) && !deviceIn(lastListed, fields)) change(NO_INPUT);
  }
  // Whoever has been to the help pages may try the same number again.
  useEffect(
    () =>
      navigation.addListener('blur', () =>
        setFields((current) => ({ ...current, isInvalid: false })),
      ),
    [navigation],
  );

  const { serialNo, purchaseSource, isInvalid } = fields;
  const onFailureWith = (invalidSerialCode: string) => {
    const isHere = notePlace();
    return (error: ErrorRecord | undefined) => {
      if (!reportFailure(error, invalidSerialCode, serialNo, isHere())) return;
      // The number may have been corrected while the request was under way.
      setFields((current) => ({ ...current, isInvalid: current.serialNo === serialNo }));
    };
  };

  const onActivateClick = () => {
    logEvent(events.warranty_activation_initiated_clicked.id, {
      warranty_entry_point: entryPoint,
      serial_number: serialNo,
      channel: purchaseSource,
    });
    if (isSignedIn)
      void send(() => activate(fields), {
        leadOn: (activated) =>
          activated.device ? openActivatedDevice(activated.device) : setUnloaded(activated),
        tellElsewhere: tellActivated,
        onFailure: onFailureWith(WARRANTY_ACTIVATION_ERROR_CODE),
      });
    else
      void send(() => validateSerialNo(serialNo), {
        leadOn: () => setAsksToSignIn(true),
        onFailure: onFailureWith(VALIDATE_SERIAL_NO_ERROR_CODE),
      });
  };

  return {
    ...fields,
    entryPoint,
    setSerialNo,
    setPurchaseSource: (source: string) => change({ purchaseSource: source }),
    canActivate: serialNo !== '' && purchaseSource !== '' && !isInvalid,
    onActivateClick,
    isSending,
    asksToSignIn,
    closeSignIn: () => setAsksToSignIn(false),
    /** For after the sign-in. */
    park: () => setActivateWarrantyInput({ serialNo, purchaseSource }),
    /** A device that was activated, but could not be loaded. */
    unloaded,
  };
};
