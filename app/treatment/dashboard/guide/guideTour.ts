import type { TextKey } from '@/localization/translations';

export type TourStep = {
  /** The element of the dashboard that the step draws again; the last three are the switch card. */
  copy: 'timerButtons' | 'wearCard' | 'statusRow' | 'default' | 'danger' | 'warning';
  heading: TextKey;
  text: TextKey;
};

const timerSteps = [
  { copy: 'timerButtons', heading: 'start_and_pause_timer', text: 'click_here_to_start_timing' },
  {
    copy: 'wearCard',
    heading: 'Dashboard_WeeklyCalendar_history_of_weartime',
    text: 'Dashboard_WeeklyCalendar_click_here_to_view',
  },
] as const;

export const plainTour: readonly [TourStep, ...TourStep[]] = [
  ...timerSteps,
  { copy: 'default', heading: 'aligner_switch_alert', text: 'alerts_when_time_to_switch' },
  { copy: 'danger', heading: 'aligner_switch_overdue', text: 'alerts_when_overdue_to_switch' },
  { copy: 'warning', heading: 'upload_progress_photo', text: 'alerts_when_photo_upload' },
];

/** In LumSmart stream 2 the photos and their review come before the switch. */
export const reviewedTour: readonly [TourStep, ...TourStep[]] = [
  ...timerSteps,
  {
    copy: 'warning',
    heading: 'upload_progress_photo',
    text: 'LumSmartS2_Guide_this_will_turn_yellow',
  },
  {
    copy: 'statusRow',
    heading: 'LumSmartS2_Guide_reminder_of_expert_review',
    text: 'LumSmartS2_Guide_our_dentists_will_review',
  },
  {
    copy: 'default',
    heading: 'aligner_switch_alert',
    text: 'LumSmartS2_Guide_we_will_alert_after_progress_reviewed',
  },
  {
    copy: 'danger',
    heading: 'aligner_switch_overdue',
    text: 'LumSmartS2_Guide_this_will_turn_red',
  },
];
