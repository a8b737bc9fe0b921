import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { navigateAndReset } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/hooks';
import { isInTreatment } from '@/core/treatment/stage';

import { treatmentToStart } from './treatmentToStart';

/**
 * For a page on the way to a treatment's start: once that was made on another device, it would be made once more here.
 * The page gives no type while it makes the start itself.
 */
export const useLeaveOnceStarted = (treatmentType: string | undefined) => {
  const hasStarted = useAppSelector(({ auth: { treatment } }) => {
    if (!treatment || treatmentType === undefined) return false;
    const started = treatmentToStart(treatment, treatmentType);
    return !started || isInTreatment(started);
  });
  useFocusEffect(
    useCallback(() => {
      if (hasStarted) navigateAndReset('NewHome');
    }, [hasStarted]),
  );
};
