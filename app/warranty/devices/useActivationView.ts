import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { useStatusBarShift } from '@/components/layout/useStatusBarShift';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { useScreenTime } from '@/core/analytics/useScreenTime';
import type { WarrantyDevice } from '@/core/records/Warranty';
import { DISPLAY_TOAST, REMOVE_TOAST } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';

const TOAST_TOP = 56;

const removeToast = () => void store.dispatch({ type: REMOVE_TOAST });

const displayToast = (top: number) =>
  store.dispatch({
    type: DISPLAY_TOAST,
    payload: {
      type: 'success',
      position: 'top',
      toastStyle: { top },
      content: translations.warranty_warranty_activated_check_your_email,
      buttonText: translations.warranty_okay,
      onButtonPress: removeToast,
    },
  });

type Arrival = { isJustActivated: boolean; isCustomer: boolean; device?: WarrantyDevice };

/**
 * How the details greet a device that was just activated: customers with the pop-up, everybody else
 * with a toast. Once the screen has been left, it is the ordinary one.
 */
export const useActivationView = ({ isJustActivated, isCustomer, device }: Arrival) => {
  const toastTop = TOAST_TOP + useStatusBarShift(TOAST_TOP);
  const [hasLeft, setHasLeft] = useState(false);
  const [isPopupVisible, setIsPopupVisible] = useState(true);

  const greet = useEffectEvent(() => {
    if (isCustomer) logEvent(events.cross_sell_pop_up_viewed.id);
    else displayToast(toastTop);
    logEvent(events.warranty_activated_success_viewed.id, {
      product_type: device?.productNameEn,
      channel: device?.source,
      serial_number: device?.serialNumber,
    });
  });
  useEffect(() => {
    if (isJustActivated) greet();
  }, [isJustActivated]);

  useFocusEffect(
    useCallback(() => {
      if (!isJustActivated) return;
      return () => {
        removeToast();
        setHasLeft(true);
      };
    }, [isJustActivated]),
  );
  useScreenTime(isJustActivated ? 'Warranty Device Details' : undefined, {
    product_type: device?.product.name,
  });

  return {
    isActivationView: isJustActivated && !hasLeft,
    isPopupVisible,
    closePopup: () => setIsPopupVisible(false),
  };
};
