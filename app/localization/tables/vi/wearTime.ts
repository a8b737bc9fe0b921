import type { wearTime as base } from '../en/wearTime';

export const wearTime: typeof base = {
  Dashboard_WeeklyCalendar_access_all:
    'Xem tất cả những ngày bạn đã đeo khay niềng. Chấm xanh là ngày đạt mục tiêu. Chấm vàng là ngày đổi khay niềng.',
  Dashboard_WeeklyCalendar_calendar: 'Lịch',
  Dashboard_WeeklyCalendar_day_small: 'ngày',
  Dashboard_WeeklyCalendar_edit_your_wear_time: 'Sửa thời gian đeo',
  Dashboard_WeeklyCalendar_hour: 'giờ',
  Dashboard_WeeklyCalendar_navigate_through:
    'Xem từng ngày trong tuần này. Chạm vào biểu tượng lịch để xem thêm ngày khác.',
  Dashboard_WeeklyCalendar_no_timer_activity:
    'Ngày này chưa ghi nhận thời gian đeo. Hãy thêm thời gian đeo.',
  Dashboard_WeeklyCalendar_no_timer_activity_and_edit:
    'Chưa ghi nhận thời gian đeo. Vui lòng liên hệ Dorvik nếu cần hỗ trợ.',
  Dashboard_WeeklyCalendar_wearing_your_aligners_for:
    '[{0} ơi, ]bạn cần đeo khay niềng ít nhất 20–22 giờ mỗi ngày để răng di chuyển đúng hướng. Cố gắng nhé, sau này bạn sẽ cảm ơn chính mình!',
  Dashboard_WeeklyCalendar_weekly_view: 'Xem theo tuần',
  Dashboard_WeeklyCalendar_your_average: 'Thời gian đeo trung bình (7 ngày qua)',
  Dashboard_WeeklyCalendar_your_summary: 'Tóm tắt của bạn',
  aligner_sets: 'BỘ KHAY NIỀNG',
  days_worn: 'SỐ NGÀY ĐEO',
  lumstage: 'LUMSTAGE',
  minus_wear_time: 'Bớt thời gian đeo',
  set: 'Bộ',
  sets: 'bộ',
  switched: 'Đã đổi',
  this_tracks_hours:
    'Mục này theo dõi số giờ bạn đã đeo khay niềng hôm nay trên 22 giờ được khuyến nghị. Số giờ được đặt lại vào nửa đêm mỗi ngày (0:00).',
  view_your_wear_time_history: 'Xem lịch sử thời gian đeo',
  wear_time: 'THỜI GIAN ĐEO',
  yesterday: 'Hôm qua, ',
  you_will_be_reminded: 'Bạn sẽ được nhắc sau 1 giờ',
};
