import type { wearTime as base } from '../en/wearTime';

export const wearTime: typeof base = {
  Dashboard_WeeklyCalendar_access_all:
    'アライナーを装着した日をすべて確認できます。青い点は目標を達成した日、黄色い点は交換日です。',
  Dashboard_WeeklyCalendar_calendar: 'カレンダー',
  Dashboard_WeeklyCalendar_day_small: '日',
  Dashboard_WeeklyCalendar_edit_your_wear_time: '装着時間を編集',
  Dashboard_WeeklyCalendar_hour: '時間',
  Dashboard_WeeklyCalendar_navigate_through:
    '今週の各日を切り替えて確認できます。ほかの日を見るには、カレンダーのアイコンをタップしてください。',
  Dashboard_WeeklyCalendar_no_timer_activity:
    'この日はタイマーの記録がありません。装着時間を追加してください。',
  Dashboard_WeeklyCalendar_no_timer_activity_and_edit:
    'タイマーの記録がありません。お困りの場合はDorvikまでお問い合わせください。',
  Dashboard_WeeklyCalendar_wearing_your_aligners_for:
    '[{0}さん、]歯を計画どおりに動かすには、アライナーを1日20〜22時間以上着けることが欠かせません。この調子で続けましょう。未来の自分がきっと感謝します！',
  Dashboard_WeeklyCalendar_weekly_view: '週表示',
  Dashboard_WeeklyCalendar_your_average: '平均装着時間（過去7日間）',
  Dashboard_WeeklyCalendar_your_summary: 'サマリー',
  aligner_sets: 'アライナーセット',
  days_worn: '装着日数',
  lumstage: 'LumStage',
  minus_wear_time: '装着時間を減らす',
  set: 'セット',
  sets: 'セット',
  switched: '交換済み',
  this_tracks_hours:
    '推奨される22時間のうち、今日アライナーを着けた時間を記録します。毎日午前0時にリセットされます。',
  view_your_wear_time_history: '装着時間の履歴を見る',
  wear_time: '装着時間',
  yesterday: '昨日、',
  you_will_be_reminded: '1時間後にお知らせします',
};
