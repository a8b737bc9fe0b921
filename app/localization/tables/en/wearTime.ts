export const wearTime = {
  Dashboard_WeeklyCalendar_access_all:
    "Access all the days you wore your aligners. Blue dot indicates you've met your target for the day. Yellow dot indicates switch days.",
  Dashboard_WeeklyCalendar_calendar: 'Calendar',
  Dashboard_WeeklyCalendar_day_small: 'day',
  Dashboard_WeeklyCalendar_edit_your_wear_time: 'Edit your wear-time',
  Dashboard_WeeklyCalendar_hour: 'hour',
  Dashboard_WeeklyCalendar_navigate_through:
    'Navigate through the days of this week. Tap the calendar icon to see more days.',
  Dashboard_WeeklyCalendar_no_timer_activity:
    'No timer activity was performed on this date. Add some wear time.',
  Dashboard_WeeklyCalendar_no_timer_activity_and_edit:
    'No timer activity was performed. Please contact Dorvik for assistance if necessary.',
  Dashboard_WeeklyCalendar_wearing_your_aligners_for:
    '[{0}, ]wearing your aligners for at least 20-22 hours a day is a must to get your teeth moving in the right direction. Keep at it, your future self thanks you!',
  Dashboard_WeeklyCalendar_weekly_view: 'Weekly view',
  Dashboard_WeeklyCalendar_your_average: 'Your average wear-time (past 7 days)',
  Dashboard_WeeklyCalendar_your_summary: 'Your summary',
  aligner_sets: 'ALIGNER SETS',
  days_worn: 'DAYS WORN',
  lumstage: 'LUMSTAGE',
  minus_wear_time: 'Minus wear-time',
  set: 'Set',
  sets: 'sets',
  switched: 'Switched',
  this_tracks_hours:
    'This tracks how many hours you’ve worn your aligners today out of the recommended 22 hours. This resets daily at midnight (12am).',
  view_your_wear_time_history: 'View your wear-time history',
  wear_time: 'WEAR-TIME',
  yesterday: 'Yesterday, ',
  you_will_be_reminded: 'You will be reminded in 1 hour',
};
