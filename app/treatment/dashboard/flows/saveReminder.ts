import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Treatment } from '@/core/records/Treatment';
import { isBody } from '@/core/requests/answers';
import { showHeldFailure } from '@/core/requests/apiCall';
import type { AlignerProgressType } from '@/core/treatment/dashboardConstants';
import { remindOfSwitch, scheduleNotice } from '@/core/treatment/phoneReminders';
import { treatmentImageUpload } from '@/core/treatment/treatmentImageUpload';
import { setReminder, switchAligner } from '@/core/treatment/treatmentRequests';
import { lastVerdictOf } from '@/core/treatment/verdicts';
import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';
import { translations } from '@/localization/translations';
import { streamsOf } from '@/core/treatment/rules/aligners';
import { getAlignerNumberForTracking } from '@/core/treatment/rules/tracking';
import { utcText } from '@/core/time/days';

import type { Duration } from '../sheets/DurationPicker';
import type { TreatmentLoad } from '../useTreatment';

type Reminder = {
  treatment: Treatment;
  progressType: AlignerProgressType;
  progressTypeAtSwitch: AlignerProgressType;
  delay: Duration;
  isPhotoReminder: boolean;
  isPhotoResubmission: boolean;
};

/** What the treatment is loaded with once the reminder is set; nothing where it was not. */
type Outcome = Promise<{ load?: TreatmentLoad } | undefined>;

const trackingOf = ({ treatment, delay }: Reminder) => ({
  aligner_set_number: getAlignerNumberForTracking(treatment),
  hour_set: delay.hr,
  min_set: delay.min,
});

const stream2TrackingOf = (reminder: Reminder) => ({
  ...trackingOf(reminder),
  day_11: reminder.progressType === 'danger' ? 'after' : 'before',
});

const setReminderForSpeceficNotificationType = async (
  reminder: Reminder,
  moment: Dayjs,
): Outcome => {
  const { treatment, isPhotoResubmission } = reminder;
  const type = isPhotoResubmission
    ? 'LUM_SMART_REQUEST_RESUBMISSION'
    : 'LUM_SMART_UPLOAD_PHOTO_TWO_DAYS_BEFORE_ALIGNER_SWITCH';
  const answer = await setReminder(type, treatment.id ?? '', utcText(moment));
  if (!isBody(answer)) {
    if (answer) showHeldFailure(answer);
    return undefined;
  }
  const tracking = stream2TrackingOf(reminder);
  if (isPhotoResubmission)
    logEvent(events.lumSmart_s2_delay_reminder_set.id, {
      ...tracking,
      lumsmart_flow: 'resubmit photo',
    });
  else logEvent(events.photo_initiation_reminder_set.id, tracking);
  return {};
};

const handleSaveForTakePhotoLater = async (reminder: Reminder, moment: Dayjs): Outcome => {
  const skip_to = utcText(moment);
  const reply = await treatmentImageUpload({ img_src: 'SWITCH', skip: true, skip_to });
  if (!isBody(reply)) return undefined;

  const { isLumSmartStream1 } = streamsOf(reminder.treatment);
  if (!isLumSmartStream1)
    logEvent(events.photo_delay_reminder_set.id, {
      ...trackingOf(reminder),
      aligner_status: 'photo required',
    });
  scheduleNotice(reminder.treatment, moment, {
    type: 'PHOTO-LATER-REMINDER',
    title: translations.ready_to_submit_photos,
    message: isLumSmartStream1
      ? translations.reminder_to_submit_photos
      : translations.take_photo_later,
  });
  return { load: { type: 'PHOTO', updatedTreatment: reply.data } };
};

const handleSaveForSwitchLater = async (reminder: Reminder, moment: Dayjs): Outcome => {
  const reply = await switchAligner({ skip_switch: true, switch_skipped_to: utcText(moment) });
  if (!isBody(reply)) return undefined;

  if (streamsOf(reminder.treatment).isLumSmartStream2)
    logEvent(events.lumSmart_s2_delay_reminder_set.id, {
      ...stream2TrackingOf(reminder),
      lumsmart_flow: 'time to switch',
    });
  else
    logEvent(events.switch_delay_reminder_set.id, {
      ...trackingOf(reminder),
      aligner_status: reminder.progressTypeAtSwitch === 'success' ? 'on time' : 'late',
    });
  remindOfSwitch(reminder.treatment, moment);
  return { load: { updatedTreatment: reply.data } };
};

/** Puts a switch or a photo off. Until a dentist has allowed the switch, the server reminds; else the phone. */
export const saveReminder = (reminder: Reminder): Outcome => {
  const { treatment, delay, isPhotoReminder } = reminder;
  const moment = dayjs().add(Number(delay.hr), 'hour').add(Number(delay.min), 'minute');
  const isAllowed = lastVerdictOf(treatment) === 'MOVE_TO_NEXT_ALIGNER';

  if (streamsOf(treatment).isLumSmartStream2 && !isAllowed)
    return setReminderForSpeceficNotificationType(reminder, moment);
  return (isPhotoReminder ? handleSaveForTakePhotoLater : handleSaveForSwitchLater)(
    reminder,
    moment,
  );
};
