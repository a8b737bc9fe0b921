import type { treatment as base } from '../en/treatment';

export const treatment: typeof base = {
  Cant_wait_to_start_aftersales:
    'Nóng lòng <1>bắt đầu điều trị?</1> Bạn cứ tiếp tục đeo bộ khay niềng cuối cùng nhé!',
  Cant_wait_to_start_refinements:
    'Nóng lòng <1>bắt đầu tinh chỉnh?</1> Bạn cứ tiếp tục đeo bộ khay niềng cuối cùng nhé!',
  LumSmartS2_BookAppointmentInstruction_more_information:
    'Đội ngũ Chăm sóc khách hàng sẽ giúp bạn đặt lịch hẹn nha khoa. Dưới đây là thông tin thêm về tiến triển của bạn:',
  LumSmartS2_OthersInstruction:
    'Có một vài diễn biến trong trường hợp của bạn mà chúng tôi muốn trao đổi thêm. Chúng tôi sẽ liên hệ trong vòng 48 giờ. Trong lúc chờ, hãy tiếp tục đeo khay niềng.',
  LumSmartS2_OthersInstruction_more_information:
    'Có một vài diễn biến trong trường hợp của bạn mà chúng tôi muốn trao đổi thêm. Chúng tôi sẽ liên hệ trong vòng 48 giờ. Trong lúc chờ, hãy tiếp tục đeo khay niềng. Dưới đây là thông tin thêm về tiến triển của bạn:',
  LumSmartS2_SwitchAligners_follow_instructions: 'Làm theo các hướng dẫn sau:',
  LumSmartS2_Switch_continue_to_next: 'Chuyển sang khay niềng tiếp theo',
  LumSmartS2_Switch_wear_current_aligners: 'Đeo bộ khay niềng hiện tại[ thêm {0} ngày]',
  LumSmartS2_Switch_wear_current_aligners_singular: 'Đeo bộ khay niềng hiện tại thêm {0} ngày',
  LumSmartS2_TMDashboard_book_appointment:
    'Đội ngũ Chăm sóc khách hàng sẽ giúp bạn đặt lịch hẹn nha khoa.',
  LumSmartS2_TMDashboard_current_aligners_instruction:
    'Bạn cần đeo khay niềng hiện tại thêm vài ngày. <1>Xem thêm</1>',
  LumSmartS2_TMDashboard_others:
    'Chúng tôi muốn trao đổi thêm về trường hợp của bạn và sẽ sớm liên hệ! <1>Xem thêm</1>',
  LumSmartS2_TMDashboard_resubmit_photo_instruction:
    'Ảnh của bạn chưa đạt. Vui lòng tải ảnh mới lên. <1>Xem thêm</1>',
  LumSmartS2_TMDashboard_switch_aligners_instruction:
    'Bạn có thể chuyển sang bộ khay niềng tiếp theo. <1>Nhấn để xem hướng dẫn chi tiết</1>',
  LumSmartS2_TMDashboard_wait_for_feedback:
    'Hãy tiếp tục đeo khay niềng hiện tại! Chúng tôi sẽ phản hồi trong 1–2 ngày làm việc.',
  YourJourney_your_journey: 'Hành trình Zazir',
  add_image: 'Thêm hình ảnh',
  aligners: 'Khay niềng',
  as_we_review: 'Trong lúc chúng tôi xem ảnh, hãy tiếp tục đeo bộ khay niềng LumStage cuối cùng.',
  ask_about_next_aligner: 'Vui lòng hỏi đội ngũ chăm sóc',
  ask_about_next_aligner_description:
    'Tiếp theo lẽ ra là {0}, nhưng quá trình điều trị của bạn hiện đang ở {1}. Vui lòng hỏi đội ngũ chăm sóc trước khi đeo khay khác.',
  before_switching_aligners:
    'Trước khi đổi khay niềng, hãy kiểm tra bằng chỉ nha khoa và gửi ảnh. <1>Đọc thêm</1>',
  bite_down: 'Cắn răng hàm lại một cách tự nhiên và mỉm cười.',
  congrats_on_completion:
    'Chúc mừng bạn đã hoàn thành điều trị! Hãy xem nụ cười của bạn đã thay đổi đến thế nào.',
  dentist_review: 'Bác sĩ đánh giá',
  dont_reach_for_those_lumstage:
    'Đừng vội đeo khay niềng LumStage nhé. Trước tiên, chúng tôi cần xem <1>nụ cười mới của bạn!</1> ',
  face_forward: 'Nhìn thẳng',
  faq: 'Câu hỏi thường gặp',
  from_previous_treatment: 'Từ đợt điều trị trước',
  hours: 'giờ',
  hours_cap: 'GIỜ',
  keep_wearing_your_aligners_for_now:
    'Hiện tại, hãy tiếp tục đeo khay niềng! Nhớ <1>kiểm tra bằng chỉ nha khoa</1> nếu bạn chưa làm.',
  looks_like_your: 'Có vẻ bạn chưa gửi xong, <1>hãy hoàn tất ngay.</1>',
  my_progress_small: 'Tiến triển của tôi',
  no_photos_available: 'Không có ảnh',
  not_time_to_switch: 'Chưa đến lúc đổi khay',
  not_time_to_switch_description:
    'Hãy tiếp tục đeo khay niềng hiện tại. Bước tiếp theo có trong mục Tổng quan.',
  photo: 'Ảnh',
  photo_next: 'Ảnh tiếp theo',
  photo_previous: 'Ảnh trước',
  please_remove_aligners: 'Vui lòng tháo khay niềng',
  questions: 'Bạn có thắc mắc?',
  start_now_capital: 'Bắt đầu ngay',
  take_photo_now: 'Chụp ảnh ngay',
  take_photo_to_mark_start: 'Chụp ảnh để đánh dấu khởi đầu hành trình nụ cười.',
  use_the_guide: 'Dùng khung hướng dẫn để căn răng',
  wanting_to_look_at_refinement_plan:
    'Xem lại <1>kế hoạch tinh chỉnh tại đây!</1> Hiện tại, hãy tiếp tục đeo bộ khay niềng cuối cùng.',
  we_are_here_to_help: 'Chúng tôi luôn sẵn sàng hỗ trợ. Hãy liên hệ bất cứ lúc nào.',
  we_have_latest_pictures:
    'Bắt đầu đợt tinh chỉnh với ảnh mới nhất sau bộ khay niềng cuối cùng, hoặc chụp ảnh mới.',
  we_will_design_produce:
    'Chúng tôi đang làm thêm khay niềng LumStage cho bạn, <1>bắt đầu trò chuyện để biết thêm!</1>',
  we_will_design_produce_no_chat: 'Chúng tôi đang làm thêm khay niềng LumStage cho bạn.',
  wear_aligners: 'Vui lòng đeo khay niềng',
  your_aligners_are_being_made_for_now:
    '<1>Khay niềng của bạn đang được làm!</1> Hiện tại, hãy tiếp tục đeo bộ khay niềng cuối cùng.',
  your_review_is_in_progress:
    'Hãy đeo bộ khay niềng cuối cùng (không phải khay LumStage!) trong lúc chúng tôi xem xét trường hợp của bạn.',
};
