import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { IntercomService } from '@/core/chat/IntercomService';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Treatment } from '@/core/records/Treatment';
import { Storage } from '@/core/storage/Storage';
import { TM_MODAL_TYPES } from '@/core/treatment/offers';
import type { PopUpType } from '@/core/treatment/offers';
import dayjs from '@/localization/dayjs';
import { formatString, translations } from '@/localization/translations';
import { additionalAlignersStart } from '@/core/treatment/rules/switchProgress';
import {
  getAlignerNumberForTracking,
  getDaysToSwitchForTracking,
  getServerAlignerNumberForTracking,
} from '@/core/treatment/rules/tracking';

import { alreadySwitchedAligner, openRetainerPage, skipReview } from './popUpActions';
import type { PopUpContext } from './popUpActions';

type Button = { label: string; run?: () => unknown };

type PopUp = {
  title: string;
  message: string;
  /** In their order; only the first place has the accent colour. False leaves a place empty. */
  buttons: readonly (Button | false)[];
  /** Back hides every pop-up, and also does this. */
  onBack?: () => unknown;
  /** For one whose buttons all lead to a switch: a tap beside it counts as Back, which iPhones lack. */
  hidesOnTapBeside?: boolean;
  /** What analytics call an offer of retainers, which has one filled button and a cross. */
  popup_name?: string;
};

const noteSentPhoto = () => Storage._storeDataItem('last_aligner_photo_upload_success', true);

const askForChat = (screen: string, { isChatRemoved }: PopUpContext) => {
  logEvent(events.chat_with_cc_clicked.id, { screen });
  if (!isChatRemoved) IntercomService.displayMessenger();
};

const openReview = () => navigateTo('DentistReview');

/** Nobody can have switched to the further aligners before the day on which they begin. */
const doFurtherAlignersBeginToday = (treatment: Treatment) => {
  const start = additionalAlignersStart(treatment, dayjs());
  return Boolean(start) && dayjs().isSame(start, 'day');
};

const retainerOffer = (
  popup_name: string,
  learnMore: () => unknown,
): Pick<PopUp, 'buttons' | 'popup_name'> => ({
  popup_name,
  buttons: [
    {
      label: translations.tm_dashboard_learn_more,
      run: () => {
        logEvent(events.retainers_pop_up_cta_clicked.id, { popup_name });
        return learnMore();
      },
    },
  ],
});

/** What each of the dashboard's pop-ups says, and what its buttons do once it has been hidden. */
export const popUps: Record<PopUpType, (context: PopUpContext) => PopUp> = {
  [TM_MODAL_TYPES.UploadPictureAfterSwitchAligner]: (context) => ({
    title: translations.flash_your_smile,
    message: translations.this_will_be_added_to_journal,
    onBack: context.handleRemindMeLaterForPhotoUpload,
    buttons: [
      { label: translations.take_now, run: context.takePhotoForSwitchAligner },
      { label: translations.remind_me_later, run: context.handleRemindMeLaterForPhotoUpload },
    ],
  }),
  [TM_MODAL_TYPES.TimeForAlignerSwitch]: (context) => ({
    title: translations.time_for_next_aligner,
    message: translations.time_to_switch_and_upload,
    hidesOnTapBeside: true,
    buttons: [
      { label: translations.switch_now_upload, run: context.switchAlignerAndTakePhoto },
      context.progressType === 'danger' &&
        !doFurtherAlignersBeginToday(context.treatment) && {
          label: translations.i_already_switched,
          run: () => alreadySwitchedAligner(context),
        },
    ],
  }),
  [TM_MODAL_TYPES.UploadPictureSuccessMessage]: (context) => ({
    title: translations.photo_upload_success,
    message: translations.we_received_your_photo,
    onBack: noteSentPhoto,
    buttons: [
      { label: translations.continue, run: noteSentPhoto },
      !context.isChatRemoved && {
        label: translations.chat_with_dentist,
        run: () => askForChat('Aligner Switched Success', context),
      },
    ],
  }),
  [TM_MODAL_TYPES.TakePictureForClinicReview]: (context) => ({
    title: translations.great_news,
    message: translations.you_have_unlocked_significant_smilestone,
    buttons: [
      {
        label: translations.take_a_picture_now,
        run: openReview,
      },
      {
        label: translations.remind_me_later,
        run: () => skipReview(context),
      },
    ],
  }),
  [TM_MODAL_TYPES.ClinicReviewInitialReminder]: () => ({
    title: translations.great_news_big,
    message: translations.you_are_on_your_last_aligner,
    buttons: [{ label: translations.got_it }],
  }),
  [TM_MODAL_TYPES.RefinementAdditionalOCInitiatedReminder]: ({ isChatRemoved }) => ({
    title: translations.verdict_is_in,
    message: isChatRemoved
      ? translations.looks_like_you_need_more_no_chat
      : translations.looks_like_you_need_more,
    buttons: [
      !isChatRemoved && { label: translations.start_chat, run: IntercomService.displayMessenger },
      { label: translations.not_now_button },
    ],
  }),
  [TM_MODAL_TYPES.RetainersLastAlignerPopup]: (context) => ({
    title: translations.tm_dashboard_you_are_almost_there,
    message: formatString(translations.tm_dashboard_in_x_days, context.totalDaysToWear ?? 0),
    ...retainerOffer('retainers_last_aligner_set', () =>
      openRetainerPage('LastAlignerDay1', context.user),
    ),
  }),
  [TM_MODAL_TYPES.RetainerPhotoUploadForReview]: (context) => ({
    title: translations.tm_dashboard_we_have_received,
    message: translations.tm_dashboard_please_continue_wearing_current_aligner,
    ...retainerOffer('retainers_photo_received', () => {
      context.setShouldShowSurvey?.(false);
      return openRetainerPage('Submit5Photos', context.user);
    }),
  }),
  [TM_MODAL_TYPES.StartLumStage]: (context) => ({
    title: translations.verdict_is_in,
    message: translations.start_lumstage_modal_content,
    buttons: [
      { label: translations.yes_small },
      {
        label: context.isChatRemoved ? translations.close : translations.no_chat_with_us,
        run: () => askForChat('Lumstage Aligners Not Received', context),
      },
    ],
  }),
  [TM_MODAL_TYPES.LumStageReview]: (context) => ({
    title: translations.nearly_there,
    message: translations.take_a_look_at_your_smile,
    buttons: [
      {
        label: translations.take_a_picture_now,
        run: openReview,
      },
      {
        label: translations.remind_me_later,
        run: () => {
          context.openSheet?.('timer');
          return skipReview(context);
        },
      },
    ],
  }),
  [TM_MODAL_TYPES.TMAlignerSwitchPhotoUploadSuccess]: () => ({
    title: translations.nice_photos_submitted,
    message: translations.you_can_move_to_next_aligner,
    buttons: [{ label: translations.switch }],
  }),
  [TM_MODAL_TYPES.LumSmartPhotoUpload]: (context) => ({
    title: translations.flash_that_smile,
    message: translations.get_comfy_with_retractors,
    buttons: [
      { label: translations.take_photo_now, run: context.takePhotosForLumsmartSwitch },
      { label: translations.i_already_switched, run: () => alreadySwitchedAligner(context) },
      { label: translations.remind_me_later, run: context.handleRemindMeLaterForPhotoUpload },
    ],
  }),
  [TM_MODAL_TYPES.UploadPictureLumsmartStream2]: (context) => ({
    title: translations.flash_your_smile,
    message: translations.this_will_be_added_to_journal,
    buttons: [
      { label: translations.take_now, run: context.takePhotosForLumsmartSwitch },
      { label: translations.i_already_switched, run: () => alreadySwitchedAligner(context) },
    ],
  }),
  [TM_MODAL_TYPES.LumsmartPhotoUploadSuccess]: (context) => ({
    title: translations.photo_upload_success,
    message: translations.LumSmartS2_PhotoUploaded_dont_switch,
    buttons: [
      {
        label: translations.continue,
        run: () =>
          logEvent(events.lumSmart_s2_photo_submit_success.id, {
            aligner_set_number: getAlignerNumberForTracking(context.treatment),
          }),
      },
      !context.isChatRemoved && {
        label: translations.chat_with_us,
        run: () => askForChat('LumSmart S2 Photo Submit Success', context),
      },
    ],
  }),
  [TM_MODAL_TYPES.LumsmartReuploadPhotos]: (context) => ({
    title: translations.LumSmartS2_ResubmitPhotosPopUp_please_reupload_photos,
    message: translations.LumSmartS2_ResubmitPhotosPopUp_issues_with_photos,
    buttons: [
      {
        label: translations.LumSmartS2_ResubmitPhotosPopUp_reupload_photo,
        run: () => {
          const { treatment } = context;
          context.setIsPhotoResubmission?.(true);
          logEvent(events.lumSmart_s2_resubmit_photos_initiated.id, {
            lumsmart_flow: 'resubmit photo',
            date_diff_next_switch_date: getDaysToSwitchForTracking(treatment),
            aligner_set_number: getServerAlignerNumberForTracking(treatment),
          });
          navigateTo('LumSmartPhotoSummary', {
            alignerSet: getAlignerNumberForTracking(treatment),
          });
        },
      },
      {
        label: translations.remind_me_later,
        run: () => {
          context.setIsPhotoResubmission?.(true);
          context.openSheet?.('timer');
        },
      },
      { label: translations.close },
    ],
  }),
};
