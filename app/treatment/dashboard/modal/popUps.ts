import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { IntercomService } from '@/core/chat/IntercomService';
import { navigateTo } from '@/core/navigation/navigationService';
import type { Treatment } from '@/core/records/Treatment';
import { Storage } from '@/core/storage/Storage';
import type { StorageKey } from '@/core/storage/Storage';
import { TM_MODAL_TYPES as types } from '@/core/treatment/dashboardConstants';
import type { TMModalType } from '@/core/treatment/dashboardConstants';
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
  /** Back hides every pop-up. News then counts as read; a question is asked again another time. */
  onBack?: () => unknown;
  /** An offer of retainers: one filled button, and a cross that runs `onClose`. */
  offer?: { popup_name: string; onClose: () => unknown };
};

const mark = (flag: StorageKey) => Storage._storeDataItem(flag, true);

const markThen = (flag: StorageKey, next?: () => unknown) => async () => {
  await mark(flag);
  await next?.();
};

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
  settle: () => Promise<unknown>,
  learnMore: () => Promise<void>,
): Pick<PopUp, 'buttons' | 'offer'> => ({
  buttons: [
    {
      label: translations.tm_dashboard_learn_more,
      run: async () => {
        logEvent(events.retainers_pop_up_cta_clicked.id, { popup_name });
        await settle();
        await learnMore();
      },
    },
  ],
  offer: {
    popup_name,
    onClose: () => {
      logEvent(events.retainers_pop_up_closed.id, { popup_name });
      return settle();
    },
  },
});

const settleLastAlignerOffer = async () => {
  await Storage._storeDataItem('show_retainers_last_aligner_popup', 'seen');
  await Storage._storeDataItem('last_aligner_photo_upload_success', false);
  await Storage._storeDataItem(
    'last_aligner_photo_upload_via_myprogress',
    'via_myprogress_popup_shown',
  );
};

/** What each of the dashboard's pop-ups says, and what its buttons do once it has been hidden. */
export const popUps: Record<TMModalType, (context: PopUpContext) => PopUp | undefined> = {
  [types.UploadPictureAfterSwitchAligner]: (context) => ({
    title: translations.flash_your_smile,
    message: translations.this_will_be_added_to_journal,
    onBack: context.handleRemindMeLaterForPhotoUpload,
    buttons: [
      { label: translations.take_now, run: context.takePhotoForSwitchAligner },
      { label: translations.remind_me_later, run: context.handleRemindMeLaterForPhotoUpload },
    ],
  }),
  [types.TimeForAlignerSwitch]: (context) => ({
    title: translations.time_for_next_aligner,
    message: translations.time_to_switch_and_upload,
    buttons: [
      { label: translations.switch_now_upload, run: context.switchAlignerAndTakePhoto },
      context.progressType === 'danger' &&
        !doFurtherAlignersBeginToday(context.treatment) && {
          label: translations.i_already_switched,
          run: () => alreadySwitchedAligner(context),
        },
    ],
  }),
  [types.UploadPictureSuccessMessage]: (context) => ({
    title: translations.photo_upload_success,
    message: translations.we_received_your_photo,
    onBack: markThen('last_aligner_photo_upload_success'),
    buttons: [
      { label: translations.continue, run: markThen('last_aligner_photo_upload_success') },
      !context.isChatRemoved && {
        label: translations.chat_with_dentist,
        run: () => askForChat('Aligner Switched Success', context),
      },
    ],
  }),
  [types.TakePictureForClinicReview]: (context) => ({
    title: translations.great_news,
    message: translations.you_have_unlocked_significant_smilestone,
    buttons: [
      {
        label: translations.take_a_picture_now,
        run: markThen('clinic_review_picture_upload_popup', openReview),
      },
      {
        label: translations.remind_me_later,
        run: markThen('clinic_review_picture_upload_popup', () => skipReview(context)),
      },
    ],
  }),
  [types.ClinicReviewInitialReminder]: () => ({
    title: translations.great_news_big,
    message: translations.you_are_on_your_last_aligner,
    onBack: markThen('clinic_review_initial_reminder'),
    buttons: [{ label: translations.got_it, run: markThen('clinic_review_initial_reminder') }],
  }),
  [types.RefinementAdditionalOCInitiatedReminder]: ({ isChatRemoved }) => {
    const flag = 'refinement_additional_oc_initiated_reminder';
    return {
      title: translations.verdict_is_in,
      message: isChatRemoved
        ? translations.looks_like_you_need_more_no_chat
        : translations.looks_like_you_need_more,
      onBack: markThen(flag),
      buttons: [
        !isChatRemoved && {
          label: translations.start_chat,
          run: markThen(flag, IntercomService.displayMessenger),
        },
        { label: translations.not_now_button, run: markThen(flag) },
      ],
    };
  },
  [types.RetainersLastAlignerPopup]: (context) => ({
    title: translations.tm_dashboard_you_are_almost_there,
    message: formatString(translations.tm_dashboard_in_x_days, context.totalDaysToWear ?? 0),
    ...retainerOffer('retainers_last_aligner_set', settleLastAlignerOffer, () =>
      openRetainerPage('LastAlignerDay1', context.user),
    ),
  }),
  [types.RetainerPhotoUploadForReview]: (context) => ({
    title: translations.tm_dashboard_we_have_received,
    message: translations.tm_dashboard_please_continue_wearing_current_aligner,
    ...retainerOffer(
      'retainers_photo_received',
      () => mark('hide_retainers_photo_upload_for_review'),
      () => {
        context.setShouldShowSurvey?.(false);
        return openRetainerPage('Submit5Photos', context.user);
      },
    ),
  }),
  [types.StartLumStage]: (context) => ({
    title: translations.verdict_is_in,
    message: translations.start_lumstage_modal_content,
    buttons: [
      { label: translations.yes_small, run: markThen('start_lumstage_popup') },
      {
        label: context.isChatRemoved ? translations.close : translations.no_chat_with_us,
        run: markThen('start_lumstage_popup', () =>
          askForChat('Lumstage Aligners Not Received', context),
        ),
      },
    ],
  }),
  [types.LumStageReview]: (context) => ({
    title: translations.nearly_there,
    message: translations.take_a_look_at_your_smile,
    buttons: [
      {
        label: translations.take_a_picture_now,
        run: markThen('lumstage_review_popup', openReview),
      },
      {
        label: translations.remind_me_later,
        run: async () => {
          context.openSheet?.('timer');
          await mark('lumstage_review_popup');
          await skipReview(context);
        },
      },
    ],
  }),
  [types.TMAlignerSwitchPhotoUploadSuccess]: () => ({
    title: translations.nice_photos_submitted,
    message: translations.you_can_move_to_next_aligner,
    buttons: [{ label: translations.switch }],
  }),
  [types.LumSmartPhotoUpload]: (context) => ({
    title: translations.flash_that_smile,
    message: translations.get_comfy_with_retractors,
    buttons: [
      { label: translations.take_photo_now, run: context.takePhotosForLumsmartSwitch },
      { label: translations.i_already_switched, run: () => alreadySwitchedAligner(context) },
      { label: translations.remind_me_later, run: context.handleRemindMeLaterForPhotoUpload },
    ],
  }),
  [types.UploadPictureLumsmartStream2]: (context) => ({
    title: translations.flash_your_smile,
    message: translations.this_will_be_added_to_journal,
    buttons: [
      { label: translations.take_now, run: context.takePhotosForLumsmartSwitch },
      { label: translations.i_already_switched, run: () => alreadySwitchedAligner(context) },
    ],
  }),
  [types.LumsmartPhotoUploadSuccess]: (context) => ({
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
  [types.LumsmartReuploadPhotos]: (context) => ({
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
  [types.UploadPictureSuccessLumsmart]: () => undefined,
};
