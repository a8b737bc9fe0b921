import type { wearTime as base } from '../en/wearTime';

export const wearTime: typeof base = {
  Dashboard_WeeklyCalendar_access_all:
    'ดูทุกวันที่คุณใส่อะไลเนอร์ จุดสีน้ำเงินคือวันที่คุณทำได้ตามเป้าหมาย จุดสีเหลืองคือวันเปลี่ยนอะไลเนอร์',
  Dashboard_WeeklyCalendar_calendar: 'ปฏิทิน',
  Dashboard_WeeklyCalendar_day_small: 'วัน',
  Dashboard_WeeklyCalendar_edit_your_wear_time: 'แก้ไขเวลาสวมใส่',
  Dashboard_WeeklyCalendar_hour: 'ชั่วโมง',
  Dashboard_WeeklyCalendar_navigate_through: 'เลื่อนดูแต่ละวันของสัปดาห์นี้ แตะไอคอนปฏิทินเพื่อดูวันอื่นๆ เพิ่มเติม',
  Dashboard_WeeklyCalendar_no_timer_activity: 'ไม่มีการจับเวลาในวันที่เลือก เพิ่มเวลาสวมใส่ของคุณได้เลย',
  Dashboard_WeeklyCalendar_no_timer_activity_and_edit:
    'ไม่มีการจับเวลา หากต้องการความช่วยเหลือ โปรดติดต่อ Dorvik',
  Dashboard_WeeklyCalendar_wearing_your_aligners_for:
    '[คุณ {0} ]การใส่อะไลเนอร์อย่างน้อยวันละ 20-22 ชั่วโมงเป็นสิ่งสำคัญที่จะทำให้ฟันเคลื่อนไปในทิศทางที่ถูกต้อง ทำต่อไปนะ แล้วตัวคุณในอนาคตจะขอบคุณคุณในวันนี้!',
  Dashboard_WeeklyCalendar_weekly_view: 'มุมมองรายสัปดาห์',
  Dashboard_WeeklyCalendar_your_average: 'เวลาสวมใส่เฉลี่ยของคุณ (7 วันที่ผ่านมา)',
  Dashboard_WeeklyCalendar_your_summary: 'สรุปของคุณ',
  aligner_sets: 'ชุดอะไลเนอร์',
  days_worn: 'จำนวนวันที่ใส่',
  lumstage: 'LumStage',
  minus_wear_time: 'ลดเวลาสวมใส่',
  set: 'ชุด',
  sets: 'ชุด',
  switched: 'เปลี่ยนแล้ว',
  this_tracks_hours:
    'ตรงนี้แสดงจำนวนชั่วโมงที่คุณใส่อะไลเนอร์วันนี้ จากที่แนะนำ 22 ชั่วโมง และจะเริ่มนับใหม่ทุกวันเวลาเที่ยงคืน (00:00 น.)',
  view_your_wear_time_history: 'ดูประวัติเวลาสวมใส่ของคุณ',
  wear_time: 'เวลาสวมใส่',
  yesterday: 'เมื่อวาน',
  you_will_be_reminded: 'เราจะเตือนคุณในอีก 1 ชั่วโมง',
};
