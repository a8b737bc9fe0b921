import { useState } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { dayTimeFormat } from '@/core/constants/dateFormats';
import { checkForPermission } from '@/core/permissions/permissions';
import { TM_BOTTOM_SHEET_TYPES } from '@/core/treatment/dashboardConstants';
import { remindOfSwitchAgain } from '@/core/treatment/phoneReminders';
import { formatDate } from '@/localization/dates';
import dayjs from '@/localization/dayjs';
import { formatString, translations } from '@/localization/translations';
import { daysLeftToSwitch, streamsOf } from '@/core/treatment/rules/aligners';
import { alignerTracking, getSwitchTypeForTracking } from '@/core/treatment/rules/tracking';

import { showToast } from '../../switching/toasts';
import type { DashboardFront } from '../offers/useFront';
import type { Duration } from '../sheets/DurationPicker';
import type { TreatmentState } from '../useTreatment';
import { saveReminder } from './saveReminder';
import type { PhotoFlows } from './usePhotoFlows';

/** The bells and "Remind me later". */
export const useReminderFlows = (
  { treatment, progressType, progressTypeAtSwitch, runFlow, callGetTreatments }: TreatmentState,
  front: DashboardFront,
  { setPhotoPromptShown }: PhotoFlows,
) => {
  const [timeDuration, setTimeDuration] = useState<Duration>({ hr: '01', min: '00' });
  const [isPhotoReminder, setIsPhotoReminder] = useState(false);
  const [isPhotoResubmission, setIsPhotoResubmission] = useState(false);
  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(treatment);
  const tracking = {
    ...alignerTracking(treatment),
    switch_type: getSwitchTypeForTracking(progressTypeAtSwitch),
  };

  const askForDelay = (of: 'photo' | 'switch', onGranted: () => void) =>
    checkForPermission('schedule_exact_alarm', () => {
      onGranted();
      setIsPhotoReminder(of === 'photo');
      front.openSheet(TM_BOTTOM_SHEET_TYPES.Timer);
    });

  const cancelPhotoAligner = () =>
    void askForDelay('photo', () => {
      if (isLumSmartStream1)
        logEvent(events.photo_delay_reminder_set.id, {
          ...alignerTracking(treatment),
          topic: 'LumSmart S1',
        });
      else if (!isLumSmartStream2) logEvent(events.take_photo_later_clicked.id, tracking);
    });

  const cancelSwitchAligner = () => {
    const { is_skip_aligner, skipped_to_date } = treatment;
    if (is_skip_aligner && skipped_to_date && dayjs().isBefore(skipped_to_date)) {
      // The server may have it alone: the answer was lost, or it was set on another phone.
      void remindOfSwitchAgain(treatment);
      const time = formatDate(skipped_to_date, dayTimeFormat);
      return showToast('reminder', formatString(translations.you_have, time));
    }
    void askForDelay('switch', () => {
      if (!isLumSmartStream2) logEvent(events.aligner_switch_later_clicked.id, tracking);
    });
  };

  const handleRemindMeLaterForPhotoUpload = () =>
    askForDelay('photo', () => {
      if (daysLeftToSwitch(treatment) <= 1) setPhotoPromptShown(false);
      logEvent(events.take_photo_later_clicked.id, tracking);
    });

  // After a failure the sheet stays, or comes back, for another try.
  const handleRemindMeSaveClick = () =>
    runFlow(async () => {
      const saved = await saveReminder({
        treatment,
        progressType,
        progressTypeAtSwitch,
        delay: timeDuration,
        isPhotoReminder,
        isPhotoResubmission,
      });
      if (!saved) {
        setIsPhotoReminder(isPhotoReminder);
        return front.openSheet(TM_BOTTOM_SHEET_TYPES.Timer);
      }
      setIsPhotoResubmission(false);
      front.close('sheet');
      if (saved.load) await callGetTreatments(saved.load);
    });

  return {
    timeDuration,
    setTimeDuration,
    setIsPhotoReminder,
    setIsPhotoResubmission,
    onPressBell: progressType === 'warning' ? cancelPhotoAligner : cancelSwitchAligner,
    handleRemindMeLaterForPhotoUpload,
    handleRemindMeSaveClick,
  };
};
