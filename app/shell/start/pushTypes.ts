import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { dayFormat } from '@/core/constants/dateFormats';
import { appointmentTypes, SURVEY_TYPES } from '@/core/constants/kinds';
import {
  ADDITIONAL_OC,
  AFTER_SALES,
  ALIGNERS_ORDERED,
  COMPLETED,
  INITIATED,
  LUMSTAGE_REQUIRED,
  PENDING,
  REFINEMENT,
  WAITING_TPV_APPROVAL,
} from '@/core/constants/statuses';
import {
  navigateToAlignerAcquisitionScreenOnNotification,
  navigateToAlignersOrderedScreen,
  navigateToAppointmentAttendanceScreen,
  navigateToAppointmentsScreen,
  navigateToDentistReviewScreen,
  navigateToMultipleAftersalesStatusScreen,
  navigateToNotificationScreen,
  navigateToRefinementAOCStatusScreen,
  navigateToRefinementOnboardingStatusScreen,
  navigateToRefinementStatusScreen,
  navigateToTMAppointmentsScreenV2,
  navigateToTMDashboardWithNotificationParam,
  navigateToTMMYProgresWithSurveyParam,
  navigateToTMRefinementPlanScreen,
  navigateToTreatmentAptScreen,
} from '@/core/navigation/landings';
import type { NotifiedAppointment } from '@/core/navigation/params/appointments';
import type { Appointment, AppointmentStatus } from '@/core/records/Appointment';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import { takeNoSlots } from '@/core/requests/visitAsSeen';
import dayjs, { englishDate } from '@/localization/dayjs';
import { checkFieldInObjects } from '@/core/treatment/fittings';
import { mayChat } from '@/core/treatment/rights';
import { getServerAlignerNumberForTracking } from '@/core/treatment/rules/tracking';
import { checkShouldShowSurvey } from '@/core/treatment/surveys';
import { verdicts } from '@/core/treatment/verdicts';
import type { Consequences } from '@/core/treatment/verdicts';
import { isOnWebsite, stageOf } from '@/core/treatment/stage';

import { nothingToOpen, open } from './decisions';
import type { Decision, Facts, Questions } from './decisions';
import type { TappedNotification } from './tappedNotification';
import { pendingPatientNavigation, treatmentScreenHandler } from './treatmentScreens';

export type Push = Facts & {
  type: string;
  /** As the tap brought it; else the notification may name one. */
  surveyId?: Id;
  notification: TappedNotification;
  /** Whether the treatment pages of the website begin with the ordered aligners. */
  hasSkyTrailOnboarding: boolean;
};

type PatientPush = Push & { treatment: Treatment };
type Handler = (push: PatientPush, ask: Questions) => Decision | Promise<Decision>;

const surveyIdOf = ({ surveyId, notification }: Push) => surveyId || notification.surveyId || '';

/** The survey of a push message, unless it has grown too old to be asked. */
export const recentSurvey = async (id: Id, type: string, ask: Questions) => {
  const survey = await ask.activity(id, type);
  return survey?.created_date && checkShouldShowSurvey(survey.created_date) ? survey : undefined;
};

const onSurveyNotificationHandler: Handler = async (push, ask) => {
  const { type, treatment } = push;
  const notificationSurveyId = surveyIdOf(push);
  if (!(await recentSurvey(notificationSurveyId, type, ask))) return nothingToOpen;
  const stage = stageOf(treatment);
  if (stage === 'underWay')
    return open(navigateToTMDashboardWithNotificationParam(type, notificationSurveyId));
  return stage === 'finished'
    ? open(navigateToTMMYProgresWithSurveyParam(type, notificationSurveyId))
    : nothingToOpen;
};

const toAssessment = () => open(navigateToAlignerAcquisitionScreenOnNotification());

const toTreatment: Handler = ({ treatment }) => open(treatmentScreenHandler(treatment));

const onAlignersOrderedNotificationHandler: Handler = ({ treatment }) => {
  const { treatment_status, upcoming_treatment } = treatment;
  if (upcoming_treatment?.treatment_status === ALIGNERS_ORDERED)
    return open(
      upcoming_treatment.opportunity_type === AFTER_SALES
        ? navigateToMultipleAftersalesStatusScreen(treatment)
        : navigateToRefinementAOCStatusScreen(treatment),
    );
  return treatment_status === ALIGNERS_ORDERED
    ? open(navigateToAlignersOrderedScreen(treatment))
    : nothingToOpen;
};

const onTreatmentStartNotificationHandler: Handler = async (push, ask) => {
  const { type, treatment } = push;
  if (type === 'REFINEMENT_START' && treatment.upcoming_treatment?.treatment_status === PENDING)
    return open(navigateToRefinementOnboardingStatusScreen());
  return type === 'AFTER_SALES_START' && treatment.treatment_status === PENDING
    ? open(await pendingPatientNavigation(treatment, push, ask))
    : nothingToOpen;
};

const onReviewVerdictNotificationHandler: Handler = ({ type, treatment }) => {
  const { off_boarding_info, upcoming_treatment } = treatment;
  const verdict = off_boarding_info?.status;
  const goesOn =
    verdict === LUMSTAGE_REQUIRED ||
    upcoming_treatment?.refinement_type === ADDITIONAL_OC ||
    (verdict === COMPLETED && !upcoming_treatment);
  if (goesOn) return open(navigateToTMDashboardWithNotificationParam(type));
  return upcoming_treatment?.refinement_type === REFINEMENT &&
    upcoming_treatment.treatment_status === INITIATED
    ? open(navigateToRefinementStatusScreen())
    : nothingToOpen;
};

/** The last aligner is worn for another day at least. A treatment without dates has none left. */
const hasDaysLeft = ({ last_aligner_date, next_aligner_date }: Treatment, now: Date) => {
  const last = dayjs(last_aligner_date ?? null).startOf('day');
  const next = dayjs(next_aligner_date ?? null).startOf('day');
  return next.diff(last, 'day') - dayjs(now).diff(last, 'day') >= 1;
};

const onNavigateOffBoardingPhotoReminderScreen: Handler = ({ type, treatment, now }) => {
  const { aligner_in_effect = 0, clubbed_set_aligner_count = 0, upcoming_treatment } = treatment;
  if (aligner_in_effect > clubbed_set_aligner_count) return open(treatmentScreenHandler(treatment));
  return upcoming_treatment || hasDaysLeft(treatment, now)
    ? { ...open(navigateToTMDashboardWithNotificationParam(type)), asksForReviewPhotos: true }
    : open(navigateToDentistReviewScreen());
};

const onRefinementTPVNotificationHandler: Handler = ({ treatment }) =>
  treatment.upcoming_treatment?.treatment_status === WAITING_TPV_APPROVAL
    ? open(navigateToTMRefinementPlanScreen(treatment))
    : nothingToOpen;

const onAppointmentNotificationHandler: Handler = ({ treatment }) =>
  open(
    navigateToTreatmentAptScreen(
      treatment.treatment_status === PENDING ? 'TMHome' : 'TMAppointments',
    ),
  );

type AppointmentRoute = 'TMAppointments' | 'TMAppointmentDetails' | 'TMRescheduleAppointment';

const appointmentParams = (
  type: string,
  appointmentId: Id,
  appointment: Appointment,
): NotifiedAppointment => ({
  notificationType: type,
  comingFrom: 'Notifications',
  appointmentData: appointment,
  currentAppointmentTab: type === 'APPOINTMENT_ATTENDANCE' ? '2' : '1',
  appointmentId,
  ...(type === 'SELECT_APPOINTMENT_SLOT' && {
    submitNavigation: 'AppointmentBooking',
    type: 'TMA',
    appointmentType: appointment.appointment_type_label,
    expectedDate: appointment.expected_appointment_date,
  }),
});

const slotsAreChosen: readonly AppointmentStatus[] = ['PREFERRED_SLOTS_SUBMITTED', ...takeNoSlots];

/** Of a fitting that the clinic has closed, nothing can be said any more: it leads where the treatment goes on. */
const fittingLanding = ({ treatment, appointments, now }: PatientPush, fitting: Appointment) =>
  checkFieldInObjects([fitting])
    ? navigateToAppointmentAttendanceScreen()
    : treatmentScreenHandler(treatment, {
        isRevampOn: true,
        appointments: [fitting, ...appointments],
        now,
      });

const appointmentLanding = (
  push: PatientPush,
  appointmentId: Id,
  appointment: Appointment,
  target: AppointmentRoute,
  isRevamped: boolean,
) => {
  const { type } = push;
  // The push can be an old one.
  const isLate =
    target === 'TMRescheduleAppointment' && slotsAreChosen.includes(appointment.appointment_status);
  if (appointment.appointment_type === 'FITTING' && type === 'APPOINTMENT_ATTENDANCE')
    return isRevamped ? fittingLanding(push, appointment) : navigateToTMAppointmentsScreenV2();
  if (appointment.appointment_type === 'FITTING' && type === 'LUM_CLEAR_APPOINTMENT_CPC')
    return navigateToNotificationScreen();
  return navigateToAppointmentsScreen(
    isLate ? 'TMAppointments' : target,
    appointmentParams(type, appointmentId, appointment),
  );
};

const navigateAppointmentNotifications = async (
  push: PatientPush,
  ask: Questions,
  target: AppointmentRoute,
  isRevamped = false,
): Promise<Decision> => {
  const { appointmentId } = push.notification;
  if (!appointmentId) return nothingToOpen;
  const appointment = await ask.appointment(appointmentId);
  const decision = appointment
    ? open(appointmentLanding(push, appointmentId, appointment, target, isRevamped))
    : nothingToOpen;
  return {
    ...decision,
    event: {
      id: 'appointments_notifications_clicked',
      properties: {
        appt_id: appointmentId,
        notification_type: getAppointmentNotificationType(push.type),
        booking_type: appointmentTypes[appointment?.appointment_type_label ?? ''],
        treatment_type: getTreatmentTypeForTracking(push.treatment),
      },
    },
  };
};

const toAppointment =
  (target: AppointmentRoute): Handler =>
  async (push, ask) => {
    const isRevamped = await ask.handleAppointments();
    return push.treatment.is_lum_plus && !isRevamped
      ? open(treatmentScreenHandler(push.treatment))
      : navigateAppointmentNotifications(push, ask, target, isRevamped);
  };

const handleTMAppointmentTypeScreen = toAppointment('TMAppointments');
const handleSelectAppointmentScreen = toAppointment('TMRescheduleAppointment');
const handleTMAppointmentDetailsScreen = toAppointment('TMAppointmentDetails');

const toReviews: Handler = ({ notification }) =>
  notification.url ? { kind: 'reviews', url: notification.url, notification } : nothingToOpen;

type PushType = {
  open: Handler;
  /** For people without a treatment too. For any other, who is signed out is led to the sign-in first. */
  isForEverybody?: true;
  /** The link by which they are; without, that of the treatment. */
  signInLink?: string;
  /** It never leads to the website's treatment pages, where these take the place of the app's. */
  isInAppOnly?: true;
  /** In their place it opens the survey's own page. */
  isSurvey?: true;
  /** What analytics call one about an appointment. */
  appointmentLabel?: string;
};

const hasBegun = ({ treatment: { start_date }, now }: PatientPush) =>
  Boolean(start_date) && Date.parse(start_date ?? '') <= now.getTime();

/** Messages that the dashboard shows, and what analytics hear of them. It opens only once the treatment has begun. */
const onDashboard = (eventOf?: (push: PatientPush) => Decision['event']): PushType => ({
  open: (push) =>
    push.skyTrailEnabled || !hasBegun(push)
      ? nothingToOpen
      : {
          ...open(navigateToTMDashboardWithNotificationParam(push.type)),
          event: eventOf?.(push),
        },
  isInAppOnly: true,
});

const photosEvent =
  (name: string, verdict?: Consequences) =>
  ({ treatment, now }: PatientPush): Decision['event'] => {
    const { next_aligner_date } = treatment;
    const hours = next_aligner_date ? dayjs(next_aligner_date).diff(now, 'hour') : undefined;
    return {
      id: 'lumSmart_s2_notifications_clicked',
      properties: {
        name,
        aligner_set_number: getServerAlignerNumberForTracking(treatment),
        ...(verdict && {
          lumsmart_flow: verdict.flow,
          date_diff_next_switch_date: hours === undefined ? undefined : (hours / 24).toFixed(2),
          day_of_week: englishDate(now, dayFormat),
        }),
      },
    };
  };

const toMessenger: Handler = (push) =>
  mayChat.byPush(push) ? { kind: 'messenger' } : nothingToOpen;

const dashboardPushes: Readonly<Record<string, PushType>> = {
  'SWITCH-LATER-REMINDER': onDashboard(),
  'PHOTO-LATER-REMINDER': onDashboard(),
  LUM_SMART_SWITCH_ALIGNER: onDashboard(() => ({
    id: 'notifications_clicked',
    properties: { noti_name: 'LumSmart Notification' },
  })),
  LUMSTAGE_ALIGNER_SWITCH_LAST_DAY_PATIENT: onDashboard(),
  LUMSTAGE_ALIGNER_SWITCH: onDashboard(),
  LUM_SMART_INTERNAL_DISCUSSION_REQUIRED: onDashboard(),
  LUM_SMART_UPLOAD_PHOTO_TWO_DAYS_BEFORE_ALIGNER_SWITCH: onDashboard(
    photosEvent('LumSmart Upload Photos Notification'),
  ),
  ...Object.fromEntries(
    Object.values(verdicts).map((verdict) => [
      verdict.push,
      onDashboard(photosEvent(verdict.pushName, verdict)),
    ]),
  ),
};

/** Push messages that open the treatment dashboard, which shows what each is about. */
export const TMDASHBOARD_NOTIFICATION_TYPES = Object.keys(dashboardPushes);

/** What each push message opens, for whom, and what else sets it apart. */
const pushTypes: Readonly<Record<string, PushType>> = {
  ...dashboardPushes,
  INTERCOM_CHAT: { open: toMessenger, signInLink: 'intercom', isInAppOnly: true },
  ...Object.fromEntries(
    SURVEY_TYPES.map((type) => [type, { open: onSurveyNotificationHandler, isSurvey: true }]),
  ),
  OBT: { open: toAssessment, isForEverybody: true },
  CLINIC_CSAT_SURVEY: { open: toAssessment, isForEverybody: true, isSurvey: true },
  IPR_APPOINTMENT: { open: toTreatment },
  TREATMENT_STATUS_ALIGNERS_ORDERED: { open: onAlignersOrderedNotificationHandler },
  REFINEMENT_START: { open: onTreatmentStartNotificationHandler },
  AFTER_SALES_START: { open: onTreatmentStartNotificationHandler },
  OFFBOARDING_REVIEW_VERDICT: { open: onReviewVerdictNotificationHandler },
  OFFBOARDING_PHOTO_REMINDER: { open: onNavigateOffBoardingPhotoReminderScreen },
  WAITING_TPV_APPROVAL: { open: onRefinementTPVNotificationHandler },
  TPV_GET_CUSTOMER_APPROVAL: { open: onRefinementTPVNotificationHandler },
  LUM_CLEAR_APPOINTMENT_REMINDER: { open: onAppointmentNotificationHandler },
  APPOINTMENT_RESCHEDULE: {
    open: handleTMAppointmentTypeScreen,
    appointmentLabel: 'Appointment Rescheduled',
  },
  APPOINTMENT_ATTENDANCE: {
    open: handleTMAppointmentTypeScreen,
    appointmentLabel: 'Appointment Feedback',
  },
  CONFIRM_APPOINTMENT_REMINDER_TWO_DAYS_BEFORE: {
    open: handleTMAppointmentTypeScreen,
    appointmentLabel: 'Patient Confirm Appointment',
  },
  SELECT_APPOINTMENT_SLOT: {
    open: handleSelectAppointmentScreen,
    appointmentLabel: 'Schedule Appointment',
  },
  APPOINTMENT_CONFIRMED_BY_CLINIC: {
    open: handleTMAppointmentDetailsScreen,
    appointmentLabel: 'Appointment Booked',
  },
  LUM_CLEAR_APPOINTMENT_CPC: {
    open: (push, ask) => navigateAppointmentNotifications(push, ask, 'TMAppointmentDetails'),
  },
  REVIEW_COLLECTION: { open: toReviews, isForEverybody: true },
};

export const notificationTypeHandlers: ReadonlyMap<string, PushType> = new Map(
  Object.entries(pushTypes),
);

/** What the analytics call a push message about an appointment. */
const getAppointmentNotificationType = (type: string) =>
  notificationTypeHandlers.get(type)?.appointmentLabel ?? '';

/** The link that leads a patient who is signed out to the sign-in, and then on to where the push did. */
export const linkForSignedOut = (type: string): string | undefined => {
  const pushType = notificationTypeHandlers.get(type);
  if (!pushType || pushType.isForEverybody) return undefined;
  return pushType.signInLink ?? 'treatment-monitoring';
};

/** Where a tapped push message leads somebody who is signed in, or one that is for everybody. */
export const routePush = (incoming: Push, ask: Questions): Decision | Promise<Decision> => {
  const { type, skyTrailEnabled, hasSkyTrailOnboarding } = incoming;
  const pushType = notificationTypeHandlers.get(type);
  if (!pushType) return nothingToOpen;

  const push = { ...incoming, treatment: incoming.treatment ?? {} };
  const leadsToWebsite =
    skyTrailEnabled && !pushType.isInAppOnly && isOnWebsite(push.treatment, hasSkyTrailOnboarding);
  if (!leadsToWebsite) return pushType.open(push, ask);
  return pushType.isSurvey
    ? { kind: 'surveyPage', type, surveyId: surveyIdOf(push) }
    : { kind: 'skyTrail' };
};
