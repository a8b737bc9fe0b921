import { simpleTimeFormatAmPm, slashDateFormat } from '@/core/constants/dateFormats';
import type { global_images } from '@/core/constants/global_images';
import type { StatusPageParams, StatusPageType } from '@/core/navigation/params/journey';
import type { AlignerDetails } from '@/core/records/alignerDetails';
import { formatDate } from '@/localization/dates';
import { findText, formatString, translations } from '@/localization/translations';

export type StatusAction =
  | 'register'
  | 'bookCall'
  | 'smileProfile'
  | 'home'
  | 'slotSummary'
  | 'chooseClinic'
  | 'startTreatment';

type StatusPage = {
  image: keyof typeof global_images;
  title: string;
  subTitle?: string;
  content: string;
  hint?: { title: string; content?: string };
  rejection?: string;
  /** With a badge, it is the person's turn. */
  button?: { label: string; action: StatusAction; badge?: boolean };
  showFaq?: boolean;
  showOffers?: boolean;
};

type StatusFacts = Pick<StatusPageParams, 'status'> &
  Pick<AlignerDetails, 'csAppointmentDate' | 'customerServiceName' | 'rejectionReason'>;

const USUAL_REVIEW_DAYS = 2;

const firstReason = (reasons: string) => {
  const [reason] = reasons.split(';');
  return reason ? (findText(`obt_rejected-${reason}`) ?? reason) : undefined;
};

const bookedCall = (text: string, { customerServiceName, csAppointmentDate }: StatusFacts) =>
  ({
    image: 'booking_done',
    title: translations.LumCal_ThankYouHeader,
    content: formatString(
      text,
      customerServiceName,
      formatDate(csAppointmentDate, slashDateFormat),
      formatDate(csAppointmentDate, simpleTimeFormatAmPm),
    ),
  }) as const;

export const statusPages: Record<StatusPageType, (facts: StatusFacts) => StatusPage> = {
  good_to_see_you_again: () => ({
    image: 'good_to_see_you_again_img',
    title: translations.good_to_see_you_again,
    content: translations.good_to_see_you_again_content,
    button: { label: translations.continue, action: 'register' },
  }),
  contact_us: () => ({
    image: 'contact_us',
    title: translations['contact_us!'],
    subTitle: translations.good_news,
    content: translations.onboarding_contact_us_content,
    hint: { title: translations.schedule_30_min_call },
    button: { label: translations.schedule_call, action: 'bookCall' },
  }),
  onboarding_review_progress: ({ status: { days = USUAL_REVIEW_DAYS } = {} }) => ({
    image: 'review_progress',
    title: translations.review_progress,
    subTitle: translations.we_are_working_on_it,
    content: translations.onboarding_review_status_content,
    hint: {
      title: translations.hear_back_around,
      content: formatString(translations.days_from_today, days, days + 1),
    },
    button: { label: translations.view_submitted_photos, action: 'smileProfile' },
    showFaq: true,
  }),
  rejected: ({ rejectionReason }) => ({
    image: 'photo_rejected',
    title: translations.pre_assessment,
    subTitle: translations.oh_no,
    content: translations.onboarding_image_rejected_content,
    rejection: firstReason(rejectionReason),
    showOffers: true,
  }),
  resubmission_required: () => ({
    image: 'review_failed',
    title: translations.review_progress,
    subTitle: translations.oops,
    content: translations.onboarding_image_review_failed_content,
    hint: { title: translations.retake_your_photo },
    button: { label: translations.edit_submisstion, action: 'smileProfile', badge: true },
  }),
  schedule_call: () => ({
    image: 'review_failed',
    title: translations.review_progress,
    subTitle: translations.oops,
    content: translations.onboarding_image_rejected_others_content,
    hint: { title: translations.we_have_questions, content: translations.schedule_call_with_us },
    button: { label: translations.schedule_call, action: 'bookCall', badge: true },
  }),
  booking_done: () => ({
    image: 'booking_done',
    title: translations.ZUZ_RescheduleHoldingScreen_title,
    content: translations.ZUZ_RescheduleHoldingScreen_description,
    button: { label: translations.back_to_home, action: 'home' },
  }),
  booking_done_lumcal: (facts) => ({
    ...bookedCall(translations.LumCal_ThankYouCSNameDate, facts),
    button: { label: translations.ok, action: 'home' },
  }),
  wow_booking_done_lumCal_with_slots: (facts) => ({
    ...bookedCall(translations.ZUZ_Wow_LumCal_ThankYouCSNameDate, facts),
    button: { label: translations.ZUZ_Wow_LumCal_Button, action: 'slotSummary' },
  }),
  wow_booking_done_lumCal_without_slots: (facts) => ({
    ...bookedCall(translations.ZUZ_Wow_LumCal_ThankYouCSNameDateWithoutSlots, facts),
    button: {
      label: translations.ZUZ_Wow_LumCal_BookClinicAppointmentMyself,
      action: 'chooseClinic',
    },
  }),
  start_treatment: () => ({
    image: 'good_to_see_you_again_img',
    title: translations.welcome_back,
    subTitle: translations.it_is_good_to_see_you_again,
    content: translations.start_treatment_status_content,
    button: { label: translations.start_now_cap, action: 'startTreatment' },
  }),
  book_appointment: () => ({
    image: 'celebration',
    title: translations.ZUZ_contact_us_title,
    subTitle: translations.ZUZ_contact_us_subtitle,
    content: translations.ZUZ_contact_us_content,
    button: { label: translations.ZUZ_book_my_appointment_now, action: 'chooseClinic' },
  }),
};
