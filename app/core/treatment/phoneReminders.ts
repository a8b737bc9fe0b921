import { NotificationFacade } from '@/core/notifications/NotificationFacade';
import type { Treatment } from '@/core/records/Treatment';
import { takingTurns } from '@/core/requests/takingTurns';
import dayjs from '@/localization/dayjs';
import type { Dayjs } from '@/localization/dayjs';
import { translations } from '@/localization/translations';

import { alignerKeyOf } from './rules/aligners';

type Notice = { type: string; title: string; message: string };

export const scheduleNotice = (treatment: Treatment, moment: Dayjs, notice: Notice) => {
  const { type, title, message } = notice;
  const time = moment.toISOString();
  const aligner = alignerKeyOf(treatment);
  return NotificationFacade.setScheduledNotification({
    title,
    message,
    date: moment.toDate(),
    userInfo: { type, title, time, reminderTime: time, aligner },
  });
};

const SWITCH_REMINDER = 'SWITCH-LATER-REMINDER';

export const remindOfSwitch = (treatment: Treatment, moment: Dayjs) =>
  scheduleNotice(treatment, moment, {
    type: SWITCH_REMINDER,
    title: translations.switch_aligner,
    message: translations.switch_later_notification,
  });

/** Two presses of the bell would both cancel first, and leave both their reminders. */
const inTurn = takingTurns();

/**
 * For one that the server has and this phone may lack: a sign-out takes its reminders off, and to a new phone none move.
 * The dashboard would still say that there is one, and let nobody set another.
 */
export const remindOfSwitchAgain = (treatment: Treatment) =>
  inTurn(async () => {
    const { is_skip_aligner, skipped_to_date } = treatment;
    const moment = dayjs(skipped_to_date ?? null);
    if (!is_skip_aligner || !moment.isAfter(dayjs())) return;
    await NotificationFacade.cancelScheduledNotification(SWITCH_REMINDER);
    await remindOfSwitch(treatment, moment);
  });
