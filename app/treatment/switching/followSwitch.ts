import { showMessage } from '@/core/messages/showMessage';
import { NotificationFacade } from '@/core/notifications/NotificationFacade';
import type { Treatment } from '@/core/records/Treatment';
import { Storage } from '@/core/storage/Storage';
import { labelOfAligner } from '@/core/treatment/alignerLabels';
import { getCurrentAligner, isInLumstages, streamsOf } from '@/core/treatment/rules/aligners';
import { isAdditionalAligners } from '@/core/treatment/rules/facts';
import { formatString, translations } from '@/localization/translations';

import { oweSwitchPhoto } from './owedPhoto';
import { displaySuccessToast } from './toasts';

/** The pop-ups about retainers are due again at the end of the aligners that begin now. */
export const forgetRetainerPopUps = () =>
  Promise.all([
    Storage._storeDataItem('hide_retainers_photo_upload_for_review', false),
    Storage._storeDataItem('last_aligner_photo_upload_via_myprogress', false),
  ]);

export const cancelSwitchReminder = () =>
  NotificationFacade.cancelScheduledNotification('SWITCH-LATER-REMINDER');

const areLumstagesBegun = (treatment: Treatment) =>
  isInLumstages(treatment) &&
  getCurrentAligner(treatment) === 1 &&
  !isAdditionalAligners(treatment);

/** What follows every switch, whichever page asked for it and however late it shows that it was made. */
export const followSwitch = async (switched: Treatment, isTold = false) => {
  void cancelSwitchReminder();
  if (!isTold) displaySuccessToast(switched);

  const { isLumSmartStream1, isLumSmartStream2 } = streamsOf(switched);
  const isLumSmart = isLumSmartStream1 || isLumSmartStream2;
  if (areLumstagesBegun(switched)) await forgetRetainerPopUps();
  else if (!isLumSmart) oweSwitchPhoto(switched);

  const isLast = getCurrentAligner(switched) === switched.no_of_aligner;
  if (isLast && (isLumSmart || isInLumstages(switched)))
    await Storage._storeDataItem('show_retainers_last_aligner_popup', 'to_show');
};

/** More than one aligner was switched, and which of them she wears only people can find out. */
export const tellOfSwitchTooFar = (wanted: Treatment, switched: Treatment) =>
  showMessage({
    title: translations.ask_about_next_aligner,
    description: formatString(
      translations.ask_about_next_aligner_description,
      labelOfAligner(wanted),
      labelOfAligner(switched),
    ),
  });
