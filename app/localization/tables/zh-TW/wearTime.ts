import type { wearTime as base } from '../en/wearTime';

export const wearTime: typeof base = {
  Dashboard_WeeklyCalendar_access_all:
    '查看您每一天的牙套配戴紀錄。藍點表示當天已達成目標，黃點表示更換牙套的日子。',
  Dashboard_WeeklyCalendar_calendar: '日曆',
  Dashboard_WeeklyCalendar_day_small: '天',
  Dashboard_WeeklyCalendar_edit_your_wear_time: '編輯配戴時間',
  Dashboard_WeeklyCalendar_hour: '小時',
  Dashboard_WeeklyCalendar_navigate_through: '瀏覽本週的每一天。點選日曆圖示可查看更多日期。',
  Dashboard_WeeklyCalendar_no_timer_activity: '這一天沒有計時紀錄，請補上配戴時間。',
  Dashboard_WeeklyCalendar_no_timer_activity_and_edit:
    '沒有計時紀錄。如有需要，請聯絡 Dorvik 協助。',
  Dashboard_WeeklyCalendar_wearing_your_aligners_for:
    '[{0}，]每天配戴牙套至少 20-22 小時，牙齒才能往正確的方向移動。繼續保持，未來的您會感謝現在的自己！',
  Dashboard_WeeklyCalendar_weekly_view: '週檢視',
  Dashboard_WeeklyCalendar_your_average: '您的平均配戴時間（過去 7 天）',
  Dashboard_WeeklyCalendar_your_summary: '您的摘要',
  aligner_sets: '牙套組',
  days_worn: '配戴天數',
  lumstage: 'LumStage',
  minus_wear_time: '減少配戴時間',
  set: '組',
  sets: '組',
  switched: '已更換',
  this_tracks_hours:
    '這裡會記錄您今天配戴牙套的時數，建議時數為 22 小時。紀錄會在每天午夜（凌晨 12 點）重設。',
  view_your_wear_time_history: '查看配戴時間紀錄',
  wear_time: '配戴時間',
  yesterday: '昨天，',
  you_will_be_reminded: '我們會在 1 小時後提醒您',
};
