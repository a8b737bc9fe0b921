import type { wearTime as base } from '../en/wearTime';

export const wearTime: typeof base = {
  Dashboard_WeeklyCalendar_access_all:
    '查看你每日佩戴牙箍的紀錄。藍點代表當日已達標，黃點代表更換牙箍的日子。',
  Dashboard_WeeklyCalendar_calendar: '月曆',
  Dashboard_WeeklyCalendar_day_small: '日',
  Dashboard_WeeklyCalendar_edit_your_wear_time: '更改佩戴時間',
  Dashboard_WeeklyCalendar_hour: '小時',
  Dashboard_WeeklyCalendar_navigate_through: '瀏覽本星期的每一日。按月曆圖示可查看更多日子。',
  Dashboard_WeeklyCalendar_no_timer_activity: '這天沒有計時紀錄，請加入佩戴時間。',
  Dashboard_WeeklyCalendar_no_timer_activity_and_edit:
    '沒有計時紀錄。如有需要，請聯絡 Dorvik 協助。',
  Dashboard_WeeklyCalendar_wearing_your_aligners_for:
    '[{0}，]每日佩戴牙箍至少 20-22 小時，牙齒才會向正確方向移動。堅持下去，將來的你會感謝今日的自己！',
  Dashboard_WeeklyCalendar_weekly_view: '每週檢視',
  Dashboard_WeeklyCalendar_your_average: '你的平均佩戴時間（過去 7 日）',
  Dashboard_WeeklyCalendar_your_summary: '你的摘要',
  aligner_sets: '牙箍套數',
  days_worn: '已佩戴日數',
  lumstage: 'LumStage',
  minus_wear_time: '減少佩戴時間',
  set: '套',
  sets: '套',
  switched: '已更換',
  this_tracks_hours:
    '這裏會記錄你今日佩戴牙箍的時數，建議時數為 22 小時。紀錄會於每日午夜（凌晨 12 時）重設。',
  view_your_wear_time_history: '查看佩戴時間紀錄',
  wear_time: '佩戴時間',
  yesterday: '昨日，',
  you_will_be_reminded: '我們會於 1 小時後提醒你',
};
