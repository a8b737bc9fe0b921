import type { appointments as base } from '../en/appointments';

export const appointments: typeof base = {
  APP_Clinic_CSAT_ThankYou:
    'Giờ đây, bác sĩ của chúng tôi sẽ xem kết quả quét của bạn và phản hồi trong vòng 14 ngày làm việc.',
  Appointment_Booking_we_have_received: 'Chúng tôi đã nhận các khung giờ hẹn mong muốn của bạn',
  Appointment_Booking_we_will_mark_appointment:
    'Lịch hẹn sẽ chuyển sang “Đã đặt” khi khung giờ mong muốn của bạn khớp với lịch của bác sĩ.',
  Appointment_Booking_you_have_selected:
    'Bạn đã chọn 3 khung giờ mong muốn. Nhấn xác nhận để gửi. Nhấn nút quay lại nếu muốn sửa ngày hoặc giờ.',
  Appointment_CSATSubmitted_thank_you: 'Cảm ơn bạn!',
  Appointment_CSATSubmitted_thanks_for_sharing: 'Cảm ơn[ {0}] đã chia sẻ!',
  Appointment_CSATSubmitted_your_feedback:
    'Góp ý của bạn giúp chúng tôi phục vụ bạn tốt hơn. Cảm ơn bạn đã làm chúng tôi thêm Zazir!',
  Appointment_CheckIn_i_could_not_make_it: 'Tôi không đến được',
  Appointment_CheckIn_i_couldnt_make_it: 'Tôi không đến được',
  Appointment_CheckIn_i_showed_up: 'Tôi đã đến',
  Appointment_CheckIn_rate_your_experiance: 'Đánh giá trải nghiệm của bạn',
  Appointment_CheckIn_we_understand:
    'Chúng tôi hiểu rằng đôi khi có việc đột xuất. Hãy cho chúng tôi biết chuyện gì đã xảy ra để giúp bạn tìm thời gian phù hợp hơn.',
  Appointment_Details_content_end_review:
    'Bác sĩ sẽ cùng bạn xem kết quả cuối cùng và hướng dẫn cách giữ gìn nụ cười mới.',
  Appointment_Details_content_extraction:
    'Bác sĩ sẽ nhổ một chiếc răng để tạo chỗ cho các răng khác di chuyển. Vùng nhổ răng được gây tê trước để bạn thấy dễ chịu.',
  Appointment_Details_content_fitting:
    'Bác sĩ sẽ gắn bộ khay niềng mới, dán các nút gắn nhỏ lên răng nếu cần, và hướng dẫn bạn cách đeo và chăm sóc khay niềng.',
  Appointment_Details_content_ipr:
    'Bác sĩ sẽ nhẹ nhàng mài đi một lớp men mỏng giữa một số răng để tạo chỗ cho răng di chuyển về đúng vị trí.',
  Appointment_Details_content_mid_review:
    'Bác sĩ sẽ kiểm tra sự di chuyển của răng và bảo đảm quá trình điều trị theo đúng kế hoạch.',
  Appointment_Details_content_recheck:
    'Bác sĩ sẽ kiểm tra lại răng và khay niềng của bạn để chắc chắn mọi thứ đều vừa khít.',
  Appointment_Details_content_rescan:
    'Bác sĩ sẽ quét 3D lại răng của bạn để bộ khay niềng tiếp theo thật vừa vặn.',
  Appointment_Details_content_scan:
    'Ghi lại hình ảnh 3D chi tiết của răng để lập kế hoạch nụ cười chính xác',
  Appointment_Details_heres_what_to_expect: 'Đây là những gì sẽ diễn ra tại buổi hẹn của bạn.',
  Appointment_Details_title_end_review: 'Tái khám cuối điều trị',
  Appointment_Details_title_extraction: 'Nhổ răng',
  Appointment_Details_title_fitting: 'Gắn khay niềng',
  Appointment_Details_title_mid_review: 'Tái khám giữa điều trị',
  Appointment_Details_title_recheck: 'Kiểm tra lại',
  Appointment_Details_title_rescan: 'Quét 3D lại',
  Appointment_Details_title_scan: 'Quét 3D',
  Appointment_NoShow_i_forgot: 'Tôi quên mất',
  Appointment_NoShow_i_was_busy: 'Tôi bận',
  Appointment_NoShow_not_feeling_well: 'Tôi không khỏe',
  Appointment_NoShow_others: 'Khác',
  Appointment_NoShow_personal_reasons: 'Lý do cá nhân',
  Appointment_NoShow_tell_us_more: 'Chia sẻ thêm',
  Appointments_AddTimePopUp_add_new_time: 'Thêm giờ mới',
  Appointments_AddTimePopUp_im_available_from: 'Rảnh từ',
  Appointments_AddTimePopUp_min_2_hour:
    'Vui lòng chọn một khoảng 2 tiếng để chúng tôi kiểm tra lịch trống của các phòng khám.',
  Appointments_all_set: 'Mọi thứ đã sẵn sàng cho buổi hẹn tiếp theo!',
  Appointments_appointment_confirmed: 'Lịch hẹn đã được xác nhận',
  Appointments_book_appointment: 'Đặt lịch hẹn ngay',
  Appointments_booked: 'Đã đặt',
  Appointments_booking_slot_selection:
    'Hãy cho biết 3 khung giờ mong muốn để chúng tôi sớm giữ chỗ cho buổi hẹn 30–60 phút của bạn.',
  Appointments_cancelled: 'Đã hủy',
  Appointments_cant_make_it: 'Không đến được?',
  Appointments_confirm_appointment: 'Xác nhận lịch hẹn',
  Appointments_delete_toast: 'Đã xóa khung giờ',
  Appointments_doctors_availability: 'Lịch trống của bác sĩ:',
  Appointments_fitting_how_was_your_visit: 'Buổi khám của bạn thế nào?',
  Appointments_got_aligners: 'Nếu đã có khay niềng trong tay, bạn sẵn sàng bắt đầu điều trị.',
  Appointments_no_appointments: 'Hiện không có lịch hẹn nào',
  Appointments_one_step_closer:
    'Bạn đã tiến gần thêm một bước tới nụ cười mới. Bạn đã đến buổi gắn khay chứ?',
  Appointments_please_arrive:
    'Vui lòng đến sớm 15–20 phút để hành trình nụ cười của bạn bắt đầu thật suôn sẻ!',
  Appointments_start_treatment: 'Bắt đầu điều trị',
  Appointments_to_be_scheduled: 'Chưa xếp lịch',
  Appointments_type_extraction: 'Nhổ răng',
  Appointments_type_recheck: 'Kiểm tra lại',
  Appointments_type_rescan: 'Quét 3D lại',
  Appointments_type_scan: 'Quét 3D',
  Appointments_view_appointment: 'Xem lịch hẹn',
  Appointments_view_slots: 'Xem khung giờ đã gửi',
  Appointments_your_appointment_booked_for: 'Lịch hẹn của bạn đã được đặt vào:',
  TMA_AddTimePopUp_doc_unavailable: 'Bác sĩ không có lịch trống',
  TMA_AddTimePopUp_overlap_time_slot: 'Khung giờ bị trùng',
  TMA_AddTimePopUp_past_slot: 'Khung giờ không hợp lệ',
  ZUZ_AddTimePopUp_im_available_from: 'Tôi rảnh từ',
  ZUZ_AddTimePopUp_min_2_hour:
    'Vui lòng chọn mỗi khung giờ dài ít nhất 2 tiếng để việc đặt lịch thuận tiện hơn.',
  ZUZ_AddTimePopUp_select_min_2_hrs: 'Chọn ít nhất 2 tiếng',
  ZUZ_AddTimePopUp_title: 'Thêm giờ',
  ZUZ_AddTimePopUp_unavailable_clinic_hrs: 'Ngoài giờ làm việc của phòng khám',
  ZUZ_EditRescheduleToast_success: 'Đã sửa khung giờ',
  ZUZ_EditTimePopUp_slot: 'Khung giờ',
  ZUZ_EditTimePopUp_title: 'Sửa giờ',
  ZUZ_SelectRescheduleToast_success: 'Đã thêm khung giờ',
  ZUZ_SelectReschedule_all_day: 'Cả ngày',
  ZUZ_SelectReschedule_description:
    'Hãy đề xuất tối đa 6 khung giờ mong muốn. Chúng tôi sẽ đối chiếu với lịch của phòng khám để xác nhận lịch hẹn. Buổi hẹn kéo dài 30–60 phút.',
  ZUZ_SelectReschedule_my_preferred_slots: 'Khung giờ mong muốn của tôi',
  ZUZ_SelectReschedule_title: 'Chọn khung giờ mong muốn',
  add_to_your_calendar: 'Thêm vào \n<1>Lịch của bạn</1>',
  appointment: 'Lịch hẹn',
  appointment_details_content_2:
    'Nhờ vậy, bạn có thời gian làm thủ tục và nghỉ ngơi trước khi gặp bác sĩ.',
  appointment_details_content_3:
    'Phòng khám vệ sinh và khử khuẩn mọi phòng và dụng cụ giữa các lượt khám. Vui lòng báo trước cho phòng khám nếu bạn không khỏe.',
  appointment_details_content_4:
    'Hãy báo với lễ tân rằng bạn có lịch hẹn Dorvik và cho họ xem lịch hẹn trong ứng dụng này.',
  appointment_details_title_2: 'Đến trước 10–15 phút',
  appointment_details_title_3: 'An toàn của bạn là trên hết',
  appointment_details_title_4: 'Đến quầy lễ tân',
  appointment_details_title_ipr_1: 'Mài kẽ răng (IPR)',
  appointment_type: 'LOẠI LỊCH HẸN',
  doctor_in_charge: 'BÁC SĨ PHỤ TRÁCH',
  dorvik_dental_appointment: 'Lịch hẹn nha khoa Dorvik',
  end_review_appointment: 'Tái khám cuối điều trị',
  fitting_appointment: 'Gắn khay niềng',
  get_started_to_view: 'Bắt đầu để xem mọi lịch hẹn cần thiết trong hành trình Dorvik của bạn',
  glad_that_fitting: 'Bạn đánh giá thế nào về dịch vụ của đội ngũ chăm sóc khách hàng?',
  here_are_preferred_slots: 'Đây là các khung giờ hẹn mong muốn của bạn.',
  how_have_journey: 'Đến nay, hành trình của bạn cùng Dorvik thế nào?',
  need_to_change_dental_appointment: 'Cần đổi lịch hẹn nha khoa?',
  no_show: 'Không đến',
  pending_confirmation: 'Chờ xác nhận',
  preferred_slot: 'Khung giờ mong muốn',
  review_appointment: 'Tái khám',
  suggested_date: 'Ngày đề xuất: {0}',
  tell_us_more_exclamation: 'Hãy chia sẻ thêm!',
  time_to_time: 'đến',
  upcoming: 'Sắp tới',
  we_will_mark_appointment:
    'Lịch hẹn sẽ chuyển sang “Đã đặt” khi phòng khám xác nhận một trong các khung giờ của bạn.',
  will_get_back: 'Chúng tôi sẽ phản hồi trong 2–3 ngày',
  your_expereince: 'trải nghiệm của bạn',
};
