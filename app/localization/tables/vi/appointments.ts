import type { appointments as base } from '../en/appointments';

export const appointments: typeof base = {
  ZUZ2_SelectReschedule_all_day: 'Cả ngày',
  ZUZ_AddTimePopUp_im_available_from: 'Tôi rảnh',
  ZUZ_AddTimePopUp_min_2_hour:
    'Vui lòng chọn mỗi khung giờ dài ít nhất 2 tiếng để việc đặt lịch thuận tiện hơn.',
  ZUZ_AddTimePopUp_select_min_2_hrs: 'Chọn ít nhất 2 tiếng',
  ZUZ_AddTimePopUp_title: 'Thêm giờ',
  ZUZ_AddTimePopUp_unavailable_clinic_hrs: 'Ngoài giờ làm việc của phòng khám',
  ZUZ_AppointmentBookingConfirmSlots_description:
    'Bạn đã gửi các khung giờ sau. Chúng tôi đang đối chiếu với lịch của phòng khám. Cảm ơn bạn đã kiên nhẫn chờ.',
  ZUZ_AppointmentBookingConfirmSlots_title: 'Chúng tôi sẽ phản hồi ngay!',
  ZUZ_EditRescheduleToast_success: 'Đã sửa khung giờ',
  ZUZ_EditTimePopUp_slot: 'Khung giờ',
  ZUZ_EditTimePopUp_title: 'Sửa giờ',
  ZUZ_InviteReschedule_description:
    'Rất tiếc vì chưa gặp được bạn. Hãy chọn thời gian mới phù hợp, chúng tôi sẽ giữ chỗ cho bạn tại phòng khám.',
  ZUZ_NoShowSelectReason_clinic_location: 'Vị trí phòng khám',
  ZUZ_NoShowSelectReason_considering_metal_braces: 'Đang cân nhắc niềng răng mắc cài',
  ZUZ_NoShowSelectReason_considering_other_aligner_brand: 'Đang cân nhắc hãng khay niềng khác',
  ZUZ_NoShowSelectReason_consultation_fees_too_high: 'Phí tư vấn quá cao',
  ZUZ_NoShowSelectReason_delaying_treatment: 'Tạm hoãn điều trị',
  ZUZ_NoShowSelectReason_description:
    'Bạn đã không đến buổi hẹn. Hãy cho chúng tôi biết lý do để lần khám tới thuận tiện hơn cho bạn.',
  ZUZ_NoShowSelectReason_feedback: 'Điều gì khiến bạn không đến được?',
  ZUZ_NoShowSelectReason_hi_customer: 'Chào {0}!',
  ZUZ_NoShowSelectReason_not_interested_in_recommended_prior_treatment:
    'Không muốn thực hiện điều trị trước niềng được đề nghị',
  ZUZ_NoShowSelectReason_others: 'Khác',
  ZUZ_NoShowSelectReason_personal_reasons: 'Lý do cá nhân',
  ZUZ_NoShowSelectReason_skip: 'Bỏ qua',
  ZUZ_NoShowSelectReason_tell_us_more: 'Chia sẻ thêm',
  ZUZ_RescheduleConfirmSlots_description:
    'Các khung giờ này đã ổn chưa? Nhấn nút quay lại để sửa hoặc thêm, tối đa 6 khung giờ mong muốn.',
  ZUZ_RescheduleConfirmSlots_title: 'Xác nhận khung giờ',
  ZUZ_RescheduleHoldingScreen_description:
    'Chúng tôi đang đối chiếu khung giờ mong muốn của bạn với lịch của phòng khám và sẽ báo ngay khi lịch hẹn được xác nhận.',
  ZUZ_RescheduleHoldingScreen_title: 'Đã nhận khung giờ mong muốn của bạn!',
  ZUZ_SelectRescheduleToast_success: 'Đã thêm khung giờ',
  ZUZ_SelectReschedule_all_day: 'Cả ngày',
  ZUZ_SelectReschedule_description:
    'Hãy đề xuất tối đa 6 khung giờ mong muốn. Chúng tôi sẽ đối chiếu với lịch của phòng khám để xác nhận lịch hẹn. Buổi hẹn kéo dài 30–60 phút.',
  ZUZ_SelectReschedule_my_preferred_slots: 'Khung giờ mong muốn của tôi',
  ZUZ_SelectReschedule_title: 'Chọn khung giờ mong muốn',
  ZUZ_ShowUpOrNoShow_did_you_show_up_question: 'Bạn đã đến buổi hẹn chứ?',
  ZUZ_ShowUpOrNoShow_i_could_not_make_it: 'Tôi không đến được',
  ZUZ_ShowUpOrNoShow_i_showed_up: 'Tôi đã đến',
  ZUZ_ShowUpOrNoShow_we_would_love_your_feedback: 'Hãy cho chúng tôi biết cảm nhận của bạn!',
  ZUZ_TP_RejectPrompt_cancel: 'Hủy',
  ZUZ_Wow_LumCal_BookClinicAppointmentMyself: 'Tự đặt lịch hẹn phòng khám',
  ZUZ_Wow_LumCal_Button: 'Xem khung giờ mong muốn',
  ZUZ_Wow_LumCal_ThankYouCSNameDate:
    'Chúng tôi đã nhận khung giờ mong muốn và yêu cầu gọi điện của bạn. Nhân viên Dorvik {0} sẽ gọi cho bạn vào {1} lúc {2} để giúp xác nhận lịch hẹn tại phòng khám.',
  ZUZ_Wow_LumCal_ThankYouCSNameDateWithoutSlots:
    'Chúng tôi đã nhận yêu cầu gọi điện của bạn. Nhân viên Dorvik {0} sẽ gọi cho bạn vào {1} lúc {2} để giúp đặt lịch hẹn tại phòng khám.',
  ZUZ_book_my_appointment_now: 'Đặt lịch hẹn ngay',
  ZUZ_contact_us_content:
    'Hãy đặt buổi khám đầu tiên để quét 3D và chụp X-quang. Sau đó, bác sĩ sẽ lên kế hoạch cho nụ cười phù hợp với bạn.',
  ZUZ_contact_us_subtitle: 'Bạn phù hợp với Niềng răng trong suốt Dorvik.',
  ZUZ_contact_us_title: 'Tin vui!',
  ZUZ_need_any_help: 'Cần hỗ trợ? <1>Liên hệ với chúng tôi</1>',
  APP_Clinic_CSAT_ThankYou:
    'Giờ đây, bác sĩ của chúng tôi sẽ xem kết quả quét của bạn và phản hồi trong vòng 14 ngày làm việc.',
  Appointment_Booking_we_have_received: 'Chúng tôi đã nhận các khung giờ hẹn mong muốn của bạn',
  Appointment_Booking_we_will_mark_appointment:
    'Lịch hẹn sẽ chuyển sang “Đã đặt” khi khung giờ mong muốn của bạn khớp với lịch của bác sĩ.',
  Appointment_Booking_you_have_selected:
    'Bạn đã chọn 3 khung giờ mong muốn. Nhấn xác nhận để gửi. Nhấn nút quay lại nếu muốn sửa ngày hoặc giờ.',
  Appointment_CSATSubmitted_thank_you: 'Cảm ơn bạn!',
  Appointment_CSATSubmitted_thanks_for_sharing: 'Cảm ơn {0} đã chia sẻ!',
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
    'Bác sĩ sẽ gắn bộ khay niềng đầu tiên, dán các nút gắn nhỏ lên răng nếu cần, và hướng dẫn bạn cách đeo và chăm sóc khay niềng.',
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
  Appointment_Details_title_end_review: 'Đánh giá cuối điều trị',
  Appointment_Details_title_extraction: 'Nhổ răng',
  Appointment_Details_title_fitting: 'Gắn khay lần đầu',
  Appointment_Details_title_mid_review: 'Đánh giá giữa điều trị',
  Appointment_Details_title_recheck: 'Kiểm tra lại',
  Appointment_Details_title_rescan: 'Quét lại',
  Appointment_Details_title_scan: 'Quét 3D',
  Appointment_NoShow_i_forgot: 'Tôi quên mất',
  Appointment_NoShow_i_was_busy: 'Tôi bận',
  Appointment_NoShow_not_feeling_well: 'Tôi không khỏe',
  Appointment_NoShow_others: 'Khác',
  Appointment_NoShow_personal_reasons: 'Lý do cá nhân',
  Appointment_NoShow_tell_us_more: 'Chia sẻ thêm',
  Appointments_AddTimePopUp_add_new_time: 'Thêm giờ mới',
  Appointments_AddTimePopUp_im_available_from: 'Có thể đến từ',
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
  Appointments_manage: 'Xem và quản lý mọi lịch hẹn ở cùng một nơi.',
  Appointments_no_appointments: 'Hiện không có lịch hẹn nào',
  Appointments_one_step_closer:
    'Bạn đã tiến gần thêm một bước tới nụ cười mới. Bạn đã đến buổi gắn khay chứ?',
  Appointments_please_arrive:
    'Vui lòng đến sớm 15–20 phút để hành trình nụ cười của bạn bắt đầu thật suôn sẻ!',
  Appointments_start_treatment: 'Bắt đầu điều trị',
  Appointments_started_treatment: 'Chúc mừng! Bạn đã bắt đầu điều trị.',
  Appointments_to_be_scheduled: 'Chưa xếp lịch',
  Appointments_type_extraction: 'Nhổ răng',
  Appointments_type_recheck: 'Kiểm tra lại',
  Appointments_type_rescan: 'Quét lại',
  Appointments_type_scan: 'Quét',
  Appointments_upcoming: 'Lịch hẹn sắp tới',
  Appointments_view: 'Xem các lịch hẹn',
  Appointments_view_appointment: 'Xem lịch hẹn',
  Appointments_view_slots: 'Xem khung giờ đã gửi',
  Appointments_your_appointment_booked_for: 'Lịch hẹn của bạn đã được đặt vào:',
};
