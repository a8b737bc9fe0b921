import type { Id } from '@/core/records/Id';
import type { TreatmentPlan } from '@/core/records/Treatment';

/** The push message or link that led here, and the survey that it is about. */
export type FromNotification = { notificationType?: string | null; notificationSurveyId?: Id };

export type DashboardRoutes = {
  TMHome:
    | (FromNotification & {
        /** "TMCamera" says that the LumSmart photos have just been sent. */
        comingFrom?: 'NewHome' | 'TMCamera';
        source?: string;
        /** The treatment has changed meanwhile. */
        refreshHome?: boolean;
        goTo?: 'Your Journey' | null;
      })
    | undefined;
  SetReminders:
    | {
        comingFrom?: 'Notifications';
        /** "SAME", "BEFORE" or "BOTH". */
        reminderDay?: string;
        /** "08:30 pm", with "am" or "pm" in every language. */
        reminderTime?: string;
      }
    | undefined;
  /** "SET" starts the treatment itself, any other type the one that follows it. */
  PickDateAndTime: { treatmentType: string; comingFrom?: 'AppointmentAttendance' };
  TMFaq: undefined;
  TMRefinementPlan:
    | {
        treatmentPlan?: TreatmentPlan & { cc_reviewed_case_limitation?: string | null };
      }
    | undefined;
};
