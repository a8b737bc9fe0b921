import { useCallback, useRef } from 'react';

import { readStoredSlots } from '@/appointments/slots/storedSlots';
import { logEvent } from '@/core/analytics/analytics';
import { appointmentTypes } from '@/core/constants/kinds';
import { navigateTo } from '@/core/navigation/navigationService';
import { heldVisit, updateClinicVisit } from '@/core/requests/leadRequests';
import { useSend } from '@/core/requests/useSend';
import { Storage } from '@/core/storage/Storage';

import { withOpportunity } from '../router/withOpportunity';

const checkIn = (onFoundMade: (body: object) => unknown) =>
  withOpportunity((id) =>
    updateClinicVisit(id, { clinic_checkin: true, action: 'CLINIC_CHECKED_IN' }, onFoundMade),
  );

export const logDidNotCheckinEvent = (show_up: 'yes' | 'no') =>
  logEvent('did_not_check_in', { booking_type: appointmentTypes.ZUZ, show_up });

export const openReschedule = async () => {
  logEvent('appointment_reschedule_clicked', { booking_type: appointmentTypes.ZUZ });
  navigateTo('RescheduleAppointment', {
    submitNavigation: 'SlotSummaryHome',
    type: 'ZUZ',
    selectedSlots: await readStoredSlots(),
    comingFrom: 'AlignerAcquisition',
    visit: heldVisit(),
  });
};

/** Checking in: by the swipe at the clinic, or in the evening by saying so. */
export const useCheckIn = () => {
  const { send, isSending } = useSend();
  const resetSwipe = useRef<() => void>(undefined);
  const forceReset = useCallback((reset: () => void) => {
    resetSwipe.current = reset;
  }, []);

  const handleCheckIn = () => {
    logEvent('check_in_slided');
    void send(checkIn, { onFailure: () => resetSwipe.current?.() });
  };

  const handleCheckInAndSurvey = () => {
    logDidNotCheckinEvent('yes');
    void send(checkIn, {
      onSuccess: () => Storage.storeShowClinicFeedbackSurvey(),
      leadOn: () => navigateTo('AlignerAcquisition'),
    });
  };

  return { isSending, forceReset, handleCheckIn, handleCheckInAndSurvey };
};
