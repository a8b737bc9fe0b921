import type { dashboard as base } from '../en/dashboard';

export const dashboard: typeof base = {
  Appointments_started_treatment: 'Chúc mừng! Bạn đã bắt đầu điều trị.',
  Dashboard_WeeklyCalendar_click_here_to_view:
    'Chạm vào đây để xem và sửa thời gian đeo của những ngày trước.',
  Dashboard_WeeklyCalendar_history_of_weartime: 'Lịch sử thời gian đeo',
  Dashboard_lets_go: 'Bắt đầu nào',
  Dashboard_lumstages: 'LumStage',
  Dashboard_refinements: 'Tinh chỉnh',
  Dashboard_swipe_to_start_lumstage: 'Vuốt để bắt đầu LumStage',
  Dashboard_swipe_to_start_refinements: 'Vuốt để bắt đầu tinh chỉnh',
  Dashboard_wear_lumstage_aligner:
    'Hãy đeo khay niềng LumStage 1 ngay bây giờ và bắt đầu theo dõi thời gian đeo.',
  Dashboard_wear_your_refinement_aligners:
    'Hãy đeo bộ khay tinh chỉnh đầu tiên ngay bây giờ và bắt đầu theo dõi thời gian đeo.',
  LumSmartS2_Camera_instruction: 'Đeo dụng cụ banh môi và đừng cắn răng lại.',
  LumSmartS2_Guide_keep_your_current_aligners_on:
    'Hãy tiếp tục đeo khay niềng hiện tại! Chúng tôi sẽ phản hồi trong 1–2 ngày làm việc.',
  LumSmartS2_Guide_our_dentists_will_review:
    'Sau khi bạn gửi ảnh, bác sĩ của chúng tôi sẽ đánh giá. Khi đến lúc đổi khay, bạn sẽ thấy thông báo tại đây.',
  LumSmartS2_Guide_reminder_of_expert_review: 'Lời nhắc về đánh giá của chuyên gia',
  LumSmartS2_Guide_this_will_turn_red: 'Mục này chuyển sang màu đỏ khi bạn quá hạn đổi khay niềng.',
  LumSmartS2_Guide_this_will_turn_yellow:
    'Mục này chuyển sang màu vàng khi đến lúc tải ảnh tiến triển lên.',
  LumSmartS2_Guide_we_will_alert_after_progress_reviewed:
    'Chúng tôi sẽ báo bạn đổi khay niềng sau khi tiến triển của bạn được đánh giá.',
  LumSmartS2_Onboarding_for_this_first_photo:
    'Với ảnh đầu tiên này, hãy cắn răng hàm lại một cách tự nhiên và mỉm cười.',
  LumSmartS2_PhotoOverdue_photo_overdue: 'Quá hạn gửi ảnh!',
  LumSmartS2_PhotoUploaded_dont_switch:
    'Đừng vội đổi khay niềng. Chúng tôi sẽ phản hồi trong 1–2 ngày làm việc để báo bạn đã có thể đổi khay hay chưa. Hãy tiếp tục đeo khay niềng hiện tại!',
  LumSmartS2_ResubmitPhotosPopUp_issues_with_photos:
    'Ảnh của bạn chưa đạt (ví dụ: quá mờ, không có dụng cụ banh môi hoặc sai góc chụp). Hãy chụp và tải ảnh lên lại để được đánh giá chính xác.',
  LumSmartS2_ResubmitPhotosPopUp_please_reupload_photos: 'Vui lòng tải ảnh lên lại',
  LumSmartS2_ResubmitPhotosPopUp_reupload_photo: 'Tải ảnh lên lại',
  When_switch_aligner: 'Bạn đã đổi bộ khay niềng khi nào?',
  alerts_when_overdue_to_switch: 'Mục này chuyển sang màu đỏ khi bạn quá hạn đổi khay niềng.',
  alerts_when_photo_upload: 'Mục này báo khi đến lúc tải ảnh tiến triển lên.',
  alerts_when_time_to_switch: 'Mục này báo khi đến lúc đổi khay niềng.',
  aligner_switch_alert: 'Báo đổi khay niềng',
  aligner_switch_overdue: 'Quá hạn đổi khay niềng',
  appointments: 'Lịch hẹn',
  bite_down_jp: '',
  chat_with_us: 'Trò chuyện với CSKH',
  checked_if_you_are_ready:
    'Hãy kiểm tra bằng chỉ nha khoa để biết bạn đã sẵn sàng chuyển sang bộ khay niềng tiếp theo chưa:',
  choose_time_to_be_reminded: 'Chọn thời điểm bạn muốn được nhắc đổi khay niềng.',
  click_here_to_start_timing:
    'Chạm vào đây để bắt đầu tính giờ khi đeo khay niềng, và để tạm dừng khi tháo ra.',
  day_before: 'Trước một ngày',
  flash_that_smile: 'Cười thật tươi nào!',
  flash_your_smile: 'Cười thật tươi nào!',
  gaps_have_narrowed: 'Nếu thấy hơi vướng, kẽ răng đã hẹp lại và bạn sẵn sàng chuyển bộ tiếp theo.',
  get_comfy_with_retractors:
    'Hãy đeo khay niềng hiện tại khi chụp ảnh này và đặt dụng cụ banh môi sao cho thoải mái. Sẵn sàng chưa?',
  get_ready_to_smile: 'Chuẩn bị cười nào!',
  great_news: 'Thật háo hức!',
  great_news_big: 'Tin vui!',
  hurray: 'Hoan hô! Bạn đang ở bộ {0}',
  hurray_lumstage: 'Hoan hô! Bạn đang ở LumStage {0}',
  i_already_switched: 'Tôi đã đổi khay rồi',
  looks_like_you_need_more:
    'Chúng tôi đang làm thêm khay niềng LumStage cho bạn. Hãy bắt đầu trò chuyện để biết thêm!',
  looks_like_you_need_more_no_chat: 'Chúng tôi đang làm thêm khay niềng LumStage cho bạn.',
  nearly_there: 'Sắp xong rồi!',
  new_aligner_set: 'Bộ khay niềng mới đang chờ bạn.',
  next_switch_capital: 'Lần đổi tới!',
  no_chat_with_us: 'Không - trò chuyện ngay',
  not_now_button: 'Để sau',
  notification: 'Thông báo',
  photo_upload: 'Tải ảnh lên',
  photo_upload_success: 'Đã tải ảnh lên!',
  please_confirm_first: 'Trước tiên, vui lòng xác nhận:',
  ready_to_submit: 'Sẵn sàng gửi ảnh?',
  ready_to_submit_photos: 'Bạn đã sẵn sàng gửi ảnh chưa?',
  received_my_aligners: 'Tôi đã nhận được bộ khay niềng',
  relax_text: 'Chúng tôi sẽ nhắc bạn. Cứ yên tâm nhé! ',
  remind_me_in: 'Nhắc tôi sau',
  remind_me_later: 'Nhắc lại sau',
  reminder_to_submit_photos: 'Đến lúc gửi ảnh tiến triển rồi. Zazir!',
  same_day: 'Cùng ngày',
  select_start_date: 'Chọn ngày',
  select_time: 'Chọn giờ',
  set_a_date_and_time: 'Đặt ngày & giờ',
  set_reminder_to_switch: 'Đặt lời nhắc đổi khay',
  show_time_snap_a_pic:
    'Đến lúc tỏa sáng! Dùng ảnh mới nhất hoặc chụp ảnh mới để xem nụ cười đã thay đổi thế nào.',
  slide_floss: 'Luồn chỉ nha khoa vào kẽ răng.',
  smile_for_the_camera: 'Zazir trước ống kính nào!',
  start_and_pause_timer: 'Bắt đầu và tạm dừng tính giờ',
  start_chat: 'Trò chuyện ngay',
  start_date_small: 'Ngày bắt đầu',
  start_lumstage_modal_content:
    'Có vẻ đã đến lúc chuyển sang LumStage. Bạn đã có khay niềng LumStage chưa?',
  submit_progress_photo_now:
    'Hãy gửi ảnh tiến triển và báo kết quả kiểm tra bằng chỉ nha khoa khi trò chuyện với Chăm sóc khách hàng.',
  submit_progress_photo_now_no_chat: 'Hãy gửi ảnh tiến triển của bạn.',
  swipe_to_switch: 'Vuốt để đổi khay!',
  swipe_to_take_a_photo: 'Vuốt để chụp ảnh',
  switch: 'Đổi',
  switch_aligner: 'Đổi khay niềng',
  switch_aligner_now: 'Hãy đổi khay niềng ngay.',
  switch_date_not_due_yet: 'Còn {0} ngày nữa đến ngày đổi khay niềng tiếp theo.',
  switch_later_notification: 'Đến lúc đổi sang bộ khay niềng tiếp theo. Bạn đã sẵn sàng chưa?',
  switch_now: 'Đổi ngay',
  switch_now_upload: 'Đổi & tải ảnh lên ngay',
  switch_overdue_only: 'Quá hạn đổi khay!',
  take_a_look_at_your_smile: 'Hãy để chúng tôi xem nụ cười mới để chắc chắn mọi thứ đã ổn.',
  take_a_picture_now: 'Chụp ảnh ngay',
  take_now: 'Chụp ảnh ngay',
  take_photo_later:
    'Đến lúc đổi sang bộ khay niềng tiếp theo. Bạn đã sẵn sàng chụp ảnh đánh dấu cột mốc này chưa?',
  this_will_be_added_to_journal:
    'Ảnh này sẽ được thêm vào nhật ký ảnh để chuyên gia nha khoa theo dõi chính xác tiến triển của bạn.',
  time: 'Giờ',
  time_for_next_aligner: 'Đến lúc dùng bộ khay niềng tiếp theo',
  time_to_switch: 'Đến lúc đổi khay!',
  time_to_switch_aligner: 'Đến lúc đổi khay niềng!',
  time_to_switch_and_upload: 'Chạm để đổi khay & tải ảnh lên ngay.',
  tm_dashboard_in_x_days:
    'Sau khi đeo bộ khay niềng cuối cùng {0} ngày, hãy gửi ảnh nụ cười mới cho bác sĩ. Nếu bạn đã hoàn thành điều trị, hàm duy trì sẽ giữ răng đúng vị trí 😁',
  tm_dashboard_learn_more: 'Tìm hiểu thêm',
  tm_dashboard_please_continue_wearing_current_aligner:
    'Hãy tiếp tục đeo bộ khay niềng hiện tại cho đến khi bác sĩ xem xong ảnh. Trong lúc chờ, chuẩn bị đón hàm duy trì nhé 😁',
  tm_dashboard_we_have_received: 'Chúng tôi đã nhận ảnh của bạn',
  tm_dashboard_you_are_almost_there: 'Bạn sắp đến đích rồi!',
  tool_tip: 'Hướng dẫn',
  upload_photo: 'Tải ảnh lên',
  upload_progress_photo: 'Tải ảnh tiến triển lên',
  upload_progress_photo_now: 'Hãy tải ảnh tiến triển lên ngay.',
  verdict_is_in: 'Đã có kết quả!',
  waiting_to_start_refinements:
    'Đang chờ <1>bắt đầu tinh chỉnh?</1> Bạn cứ tiếp tục đeo bộ khay niềng cuối cùng nhé!',
  we_received_your_photo:
    'Chúng tôi đã nhận ảnh của bạn. Có thắc mắc về việc điều trị? Chỉ cần một chạm, chúng tôi luôn sẵn lòng hỗ trợ!',
  we_will_begin_tracking_your_treatment:
    'Chúng tôi sẽ bắt đầu theo dõi hành trình điều trị từ ngày bạn chọn.',
  wear_them_for_a_day: 'Tôi biết rằng tôi phải đeo khay niềng 22 giờ mỗi ngày.',
  what_time: 'Mấy giờ?',
  which_day: 'Ngày nào?',
  wow_look_at_smile: 'Wow, nụ cười đẹp quá. Mong bạn cũng tự hào như chúng tôi!',
  wrap_up_now: 'Hoàn tất ngay',
  you_are_on_your_last_aligner:
    'Bạn đang đeo bộ khay niềng cuối cùng! Hãy tiếp tục đeo cho đến buổi đánh giá; khi đó bác sĩ sẽ xác định bạn có cần khay niềng LumStage không.',
  you_can_move_to_next_aligner: 'Giờ bạn có thể chuyển sang bộ khay niềng tiếp theo. Cố gắng nhé!',
  you_did_it: 'Bạn làm được rồi!',
  you_have: 'Bạn đã đặt lời nhắc vào {0}',
  you_have_unlocked_significant_smilestone:
    'Có thể bạn đã hoàn thành! Hãy để chúng tôi xem nụ cười mới của bạn ngay.',
};
