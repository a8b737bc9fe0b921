import { getTreatmentTypeForTracking } from '@/core/analytics/getTreatmentTypeForTracking';
import { dayFormat } from '@/core/constants/dateFormats';
import { appointmentTypes } from '@/core/constants/kinds';
import {
  ADDITIONAL_OC,
  AFTER_SALES,
  ALIGNERS_ORDERED,
  COMPLETED,
  INITIATED,
  LUMSTAGE_REQUIRED,
  PENDING,
  REFINEMENT,
  SKYTRAIL_ENABLED_STATUS,
  SKYTRAIL_ENABLED_STATUS_WITH_ONBOARDING,
  WAITING_TPV_APPROVAL,
} from '@/core/constants/statuses';
import type { NotifiedAppointment } from '@/core/navigation/params/appointments';
import type { Appointment } from '@/core/records/Appointment';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';
import dayjs from '@/localization/dayjs';
import { mayChat } from '@/core/treatment/rights';
import { checkShouldShowSurvey } from '@/core/treatment/surveys';
import { verdictOfPush } from '@/core/treatment/verdicts';

import { nothingToOpen, open } from './decisions';
import type { Decision, Facts, Questions } from './decisions';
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
} from '../shared/navigationFunctions';
import {
  getAppointmentNotificationType,
  TMDASHBOARD_NOTIFICATION_TYPES,
} from './notificationTables';
import type { TappedNotification } from './tappedNotification';
import { pendingPatientNavigation, treatmentScreenHandler } from './treatmentScreens';
import { stageOf } from '@/core/treatment/stage';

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

const onRefinementTPVNotificationHandler: Handler = ({ treatment, isChatRemoved }) =>
  treatment.upcoming_treatment?.treatment_status === WAITING_TPV_APPROVAL
    ? open(navigateToTMRefinementPlanScreen(treatment, isChatRemoved))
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

const appointmentLanding = (
  { type }: Push,
  appointmentId: Id,
  appointment: Appointment,
  target: AppointmentRoute,
  isRevamped: boolean,
) => {
  if (appointment.appointment_type === 'FITTING' && type === 'APPOINTMENT_ATTENDANCE')
    return isRevamped
      ? navigateToAppointmentAttendanceScreen()
      : navigateToTMAppointmentsScreenV2();
  if (appointment.appointment_type === 'FITTING' && type === 'LUM_CLEAR_APPOINTMENT_CPC')
    return navigateToNotificationScreen();
  return navigateToAppointmentsScreen(target, appointmentParams(type, appointmentId, appointment));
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

const handlers = {
  NPS_SURVEY: onSurveyNotificationHandler,
  OVERALL_CSAT_SURVEY: onSurveyNotificationHandler,
  CC_CSAT_SURVEY: onSurveyNotificationHandler,
  LP_CC_CSAT_SURVEY: onSurveyNotificationHandler,
  OBT: toAssessment,
  CLINIC_CSAT_SURVEY: toAssessment,
  IPR_APPOINTMENT: toTreatment,
  TREATMENT_STATUS_ALIGNERS_ORDERED: onAlignersOrderedNotificationHandler,
  REFINEMENT_START: onTreatmentStartNotificationHandler,
  AFTER_SALES_START: onTreatmentStartNotificationHandler,
  OFFBOARDING_REVIEW_VERDICT: onReviewVerdictNotificationHandler,
  OFFBOARDING_PHOTO_REMINDER: onNavigateOffBoardingPhotoReminderScreen,
  WAITING_TPV_APPROVAL: onRefinementTPVNotificationHandler,
  TPV_GET_CUSTOMER_APPROVAL: onRefinementTPVNotificationHandler,
  LUM_CLEAR_APPOINTMENT_REMINDER: onAppointmentNotificationHandler,
  APPOINTMENT_RESCHEDULE: handleTMAppointmentTypeScreen,
  APPOINTMENT_ATTENDANCE: handleTMAppointmentTypeScreen,
  CONFIRM_APPOINTMENT_REMINDER_TWO_DAYS_BEFORE: handleTMAppointmentTypeScreen,
  SELECT_APPOINTMENT_SLOT: handleSelectAppointmentScreen,
  APPOINTMENT_CONFIRMED_BY_CLINIC: handleTMAppointmentDetailsScreen,
  LUM_CLEAR_APPOINTMENT_CPC: (push, ask) =>
    navigateAppointmentNotifications(push, ask, 'TMAppointmentDetails'),
  REVIEW_COLLECTION: toReviews,
} satisfies Record<string, Handler>;

/** What each push message opens, beside those of the dashboard. */
export const notificationTypeHandlers = new Map<string, Handler>(Object.entries(handlers));

/** Messages for people without a treatment too. */
const isForEverybody = (type: string) =>
  ['OBT', 'CLINIC_CSAT_SURVEY', 'REVIEW_COLLECTION'].includes(type);

/** The link that leads a patient who is signed out to the sign-in, and then on to where the push did. */
export const linkForSignedOut = (type: string): string | undefined => {
  if (type === 'INTERCOM_CHAT') return 'intercom';
  const isPatientPush =
    TMDASHBOARD_NOTIFICATION_TYPES.includes(type) ||
    (notificationTypeHandlers.has(type) && !isForEverybody(type));
  return isPatientPush ? 'treatment-monitoring' : undefined;
};

const surveyTypes: readonly string[] = [
  'NPS_SURVEY',
  'OVERALL_CSAT_SURVEY',
  'CC_CSAT_SURVEY',
  'CLINIC_CSAT_SURVEY',
  'LP_CC_CSAT_SURVEY',
];

/** What the analytics hear of a push message that opens the dashboard. */
export const dashboardEvent = (
  type: string,
  { next_aligner_date, current_aligner, no_of_aligner }: Treatment,
  now: Date,
): Decision['event'] => {
  if (type === 'LUM_SMART_SWITCH_ALIGNER')
    return { id: 'notifications_clicked', properties: { noti_name: 'LumSmart Notification' } };
  const verdict = verdictOfPush(type);
  if (!verdict && type !== 'LUM_SMART_UPLOAD_PHOTO_TWO_DAYS_BEFORE_ALIGNER_SWITCH')
    return undefined;
  const aligner_set_number = `${current_aligner}/${no_of_aligner}`;
  const hours = next_aligner_date ? dayjs(next_aligner_date).diff(now, 'hour') : undefined;
  return {
    id: 'lumSmart_s2_notifications_clicked',
    properties: {
      name: verdict?.pushName ?? 'LumSmart Upload Photos Notification',
      aligner_set_number,
      ...(verdict && {
        lumsmart_flow: verdict.flow,
        date_diff_next_switch_date: hours === undefined ? undefined : (hours / 24).toFixed(2),
        day_of_week: dayjs(now).format(dayFormat),
      }),
    },
  };
};

/** Where a tapped push message leads somebody who is signed in, or one that is for everybody. */
export const routePush = (incoming: Push, ask: Questions): Decision | Promise<Decision> => {
  const { type, skyTrailEnabled, now, hasSkyTrailOnboarding } = incoming;
  const push = { ...incoming, treatment: incoming.treatment ?? {} };
  const { start_date, treatment_status = '' } = push.treatment;

  const hasStarted = Boolean(start_date) && Date.parse(start_date ?? '') <= now.getTime();
  if (!skyTrailEnabled && TMDASHBOARD_NOTIFICATION_TYPES.includes(type) && hasStarted)
    return {
      ...open(navigateToTMDashboardWithNotificationParam(type)),
      event: dashboardEvent(type, push.treatment, now),
    };
  if (type === 'INTERCOM_CHAT' && mayChat.byPush(push)) return { kind: 'messenger' };

  const handler = notificationTypeHandlers.get(type);
  if (!handler) return nothingToOpen;
  const skyTrailStatuses = hasSkyTrailOnboarding
    ? SKYTRAIL_ENABLED_STATUS_WITH_ONBOARDING
    : SKYTRAIL_ENABLED_STATUS;
  if (skyTrailEnabled && skyTrailStatuses.includes(treatment_status))
    return surveyTypes.includes(type)
      ? { kind: 'surveyPage', type, surveyId: surveyIdOf(push) }
      : { kind: 'skyTrail' };
  return handler(push, ask);
};
