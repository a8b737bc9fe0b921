import type { journeyAndPhotoReview as base } from '../en/journeyAndPhotoReview';

export const journeyAndPhotoReview: typeof base = {
  Refinement: 'Tinh chỉnh',
  SearchBar_type_to_search: 'Nhập để tìm kiếm',
  TMA_AddTimePopUp_doc_unavailable: 'Bác sĩ không có lịch trống',
  TMA_AddTimePopUp_overlap_time_slot: 'Khung giờ bị trùng',
  TMA_AddTimePopUp_past_slot: 'Khung giờ không hợp lệ',
  View_History: 'Xem lịch sử',
  WHITE: 'Trắng',
  When_switch_aligner: 'Bạn đã đổi bộ khay niềng khi nào?',
  YourJourney_your_journey: 'Hành trình Zazir',
  Yourjourney_FAQs: 'Câu hỏi thường gặp',
  Yourjourney_doctors_review: 'Bác sĩ đánh giá',
  Yourjourney_doctorsreview_further_refinement:
    'Bạn cần một đợt tinh chỉnh với khay niềng mới để hoàn thiện nụ cười',
  Yourjourney_doctorsreview_keep_wearing_your_current_set:
    'Hãy tiếp tục đeo bộ khay niềng hiện tại cho đến khi có kết quả đánh giá.',
  Yourjourney_doctorsreview_the_doctor_is_reviewing:
    'Bác sĩ đang đánh giá kết quả tinh chỉnh của bạn. Chúng tôi sẽ báo ngay khi có kết quả.',
  Yourjourney_doctorsreview_tighten_your_teeth:
    'Bạn cần khay niềng LumStage để răng khít lại ở vị trí cuối cùng',
  Yourjourney_doctorsreview_treatment_completed: 'Bạn đã hoàn thành điều trị',
  Yourjourney_doctorsreview_treatment_success:
    'Điều trị thành công và bạn đã sẵn sàng đeo hàm duy trì',
  Yourjourney_doctorsreview_whats_next: 'Tiếp theo là gì?',
  Yourjourney_doctorsreview_your_dentist_reviews:
    'Bác sĩ xem ảnh và quyết định bước tiếp theo của bạn',
  Yourjourney_doctorsreview_your_dentists_review_refinement:
    'Bác sĩ đánh giá kết quả tinh chỉnh của bạn',
  Yourjourney_doctorsreview_your_doctor_is_reviewing:
    'Bác sĩ đang xem ảnh của bạn. Chúng tôi sẽ báo ngay khi có kết quả.',
  Yourjourney_doctorsreview_your_review_outcome:
    'Kết quả đánh giá có thể là một trong các trường hợp sau:',
  Yourjourney_futuredesc_1:
    'Đeo khay niềng 20–22 giờ mỗi ngày và đổi sang bộ tiếp theo khi đến lúc.',
  Yourjourney_futuredesc_2:
    'Khi bạn đến bộ khay niềng cuối cùng, chúng tôi sẽ nhắc bạn chụp ảnh để bác sĩ đánh giá.',
  Yourjourney_futuredesc_3: 'Gửi ảnh răng để bác sĩ đánh giá kết quả điều trị của bạn.',
  Yourjourney_futuredesc_4: 'Bác sĩ xem ảnh và quyết định bước tiếp theo cho nụ cười của bạn.',
  Yourjourney_futuredesc_5:
    'Khi bạn duyệt kế hoạch tinh chỉnh, chúng tôi sẽ làm khay niềng mới và gửi đến bạn.',
  Yourjourney_futuredesc_6:
    'Khi nhận được khay tinh chỉnh, hãy chọn ngày bắt đầu và đeo bộ đầu tiên.',
  Yourjourney_futuredesc_7: 'Gửi ảnh răng để bác sĩ đánh giá kết quả tinh chỉnh của bạn.',
  Yourjourney_futuredesc_8: 'Bạn đã hoàn thành điều trị và sẵn sàng đeo hàm duy trì',
  Yourjourney_in_treatment: 'Đang điều trị',
  Yourjourney_intreatment_any_questions: 'Bạn có thắc mắc?',
  Yourjourney_intreatment_keep_your_aligners_clean: 'Giữ khay niềng sạch sẽ',
  Yourjourney_intreatment_read_our_FAQ:
    'Đọc mục câu hỏi thường gặp, hoặc trò chuyện với chúng tôi bất cứ lúc nào.',
  Yourjourney_intreatment_remember_to_use:
    'Chỉ tháo khay niềng khi ăn, uống và đánh răng. Nhớ dùng chewies để khay niềng ôm khít răng.',
  Yourjourney_intreatment_use_your_aligner:
    'Dùng dung dịch làm sạch khay niềng mỗi ngày, và rửa khay bằng nước mát mỗi lần tháo ra.',
  Yourjourney_intreatment_wear_your_aligners: 'Đeo khay niềng 20–22 giờ mỗi ngày',
  Yourjourney_intreatment_what_to_do_during_refinement: 'Việc cần làm trong đợt tinh chỉnh',
  Yourjourney_intreatment_what_to_do_during_treatment: 'Việc cần làm trong quá trình điều trị',
  Yourjourney_lastset_congratulations: 'Chúc mừng bạn!',
  Yourjourney_lastset_front_view: 'Mặt trước',
  Yourjourney_lastset_left_profile: 'Nghiêng trái',
  Yourjourney_lastset_lower_teeth: 'Hàm răng dưới',
  Yourjourney_lastset_right_profile: 'Nghiêng phải',
  Yourjourney_lastset_upper_teeth: 'Hàm răng trên',
  Yourjourney_lastset_what_to_do_when_reach_last_set: 'Việc cần làm khi đến bộ khay cuối cùng',
  Yourjourney_lastset_what_to_submit: 'Những gì bạn cần gửi',
  Yourjourney_lastset_you_are_on_final_set:
    'Bạn đang đeo bộ khay niềng cuối cùng. Sau {0} ngày nữa, bạn có thể gửi ảnh để bác sĩ đánh giá kết quả điều trị.',
  Yourjourney_main_treatment: 'Điều trị chính',
  Yourjourney_main_treatment_you_completed_main_treatment:
    'Bạn đã hoàn thành điều trị chính với DorvikClear™',
  Yourjourney_number_first: 'đầu tiên',
  Yourjourney_number_nth: 'thứ {0}',
  Yourjourney_number_second: 'thứ hai',
  Yourjourney_number_third: 'thứ ba',
  Yourjourney_on_last_aligner_set: 'Đang ở bộ khay niềng cuối cùng',
  Yourjourney_on_last_refinements_aligner_set: 'Đang ở bộ khay tinh chỉnh cuối cùng',
  Yourjourney_photo_submission: 'Gửi ảnh',
  Yourjourney_photosubmission_photos_uploaded: 'Đã tải ảnh lên',
  Yourjourney_photosubmission_remove_your_aligners: 'Hãy tháo khay niềng trước khi chụp ảnh.',
  Yourjourney_photosubmission_submit_the_following: 'Gửi 5 ảnh sau:',
  Yourjourney_photosubmission_upload_photos_now: 'Tải ảnh lên ngay',
  Yourjourney_photosubmission_your_last_photo_submission:
    'Lần gửi ảnh cuối cùng của đợt điều trị này',
  Yourjourney_photosubmission_your_last_photo_submission_refinement:
    'Lần gửi ảnh cuối cùng của đợt tinh chỉnh này',
  Yourjourney_refinement: 'Tinh chỉnh {0}',
  Yourjourney_refinement_planning: 'Lập kế hoạch tinh chỉnh {0}',
  Yourjourney_refinement_production: 'Sản xuất khay tinh chỉnh',
  Yourjourney_refinement_start: 'Bắt đầu tinh chỉnh',
  Yourjourney_refinement_treatment_planning: 'Lập kế hoạch tinh chỉnh',
  Yourjourney_refinementplanning_approve_plan: 'Duyệt kế hoạch của bạn',
  Yourjourney_refinementplanning_expect_to_receive_treatment_plan:
    'Bạn sẽ sớm nhận được kế hoạch tinh chỉnh',
  Yourjourney_refinementplanning_receive_plan: 'Nhận kế hoạch tinh chỉnh của bạn',
  Yourjourney_refinementplanning_we_will_get_aligners_made:
    'Chúng tôi sẽ làm khay tinh chỉnh cho bạn',
  Yourjourney_refinementplanning_you_will_receive_soon:
    'Bác sĩ của chúng tôi đang lên kế hoạch tinh chỉnh. Bạn sẽ sớm nhận được kế hoạch điều trị.',
  Yourjourney_refinementplanning_your_treatment_plan: 'Kế hoạch tinh chỉnh của bạn',
  Yourjourney_refinementproduction_receive_aligners_soon: 'Bạn sẽ sớm nhận được khay tinh chỉnh',
  Yourjourney_refinementproduction_refinement_aligners_made:
    'Khay tinh chỉnh của bạn đang được làm',
  Yourjourney_refinementproduction_thanks_for_patience:
    'Cảm ơn bạn đã kiên nhẫn chờ! Hãy tiếp tục đeo bộ khay niềng cuối cùng để răng giữ nguyên vị trí.',
  Yourjourney_refinementproduction_we_will_ship_aligners:
    'Chúng tôi sẽ gửi khay tinh chỉnh ngay khi làm xong.',
  Yourjourney_review_outcome: 'Kết quả đánh giá',
  Yourjourney_reviewoutcome_after_10_days: 'Sau {0} ngày, hãy gửi ảnh tiến triển để được đánh giá',
  Yourjourney_reviewoutcome_chat_with_us:
    'Hãy trò chuyện với chúng tôi. Chúng tôi luôn sẵn lòng hỗ trợ!',
  Yourjourney_reviewoutcome_continue_to_lumstage_1: 'Tiếp tục với khay niềng LumStage 1',
  Yourjourney_reviewoutcome_get_rescans: 'Đến phòng khám để quét 3D lại',
  Yourjourney_reviewoutcome_please_continue_with_refinement:
    'Cùng hoàn thiện nụ cười với một đợt tinh chỉnh',
  Yourjourney_reviewoutcome_please_continue_with_lumstages: 'Hãy tiếp tục với LumStage của bạn',
  Yourjourney_reviewoutcome_questions: 'Bạn có thắc mắc?',
  Yourjourney_reviewoutcome_retainers_are_recommended:
    'Bạn nên đeo hàm duy trì để giữ nụ cười mới.',
  Yourjourney_reviewoutcome_review_outcome_desc_1:
    'Bác sĩ đã xem ảnh và đề nghị một đợt tinh chỉnh để hoàn thiện nụ cười của bạn. Chúng tôi sẽ liên hệ về các bước tiếp theo.',
  Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales:
    'Bác sĩ đã xem ảnh và đề nghị một đợt điều trị thêm cho nụ cười của bạn. Chúng tôi sẽ liên hệ về các bước tiếp theo.',
  Yourjourney_reviewoutcome_review_outcome_desc_2:
    'Trong lúc chờ, hãy <1>tiếp tục đeo bộ khay niềng cuối cùng.</1> Có thắc mắc? Trò chuyện với chúng tôi nhé!',
  Yourjourney_reviewoutcome_view_the_outcome: 'Xem kết quả đánh giá của bác sĩ',
  Yourjourney_reviewoutcome_we_will_be_in_touch:
    'Chúng tôi sẽ liên hệ để hỗ trợ bạn trong từng bước.',
  Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon:
    'Chúng tôi sẽ sớm gửi khay tinh chỉnh đến bạn',
  Yourjourney_reviewoutcome_well_done: 'Tuyệt vời! Bạn đã hoàn thành điều trị',
  Yourjourney_reviewoutcome_you_are_suitable_for_refinement: 'Bạn phù hợp với đợt tinh chỉnh',
  Yourjourney_reviewoutcome_you_are_suitable_for_treatment: 'Bạn phù hợp với đợt điều trị thêm',
  Yourjourney_reviewoutcome_you_may_finish:
    'Bạn có thể kết thúc điều trị, hoặc tiếp tục với các khay niềng LumStage tiếp theo',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed:
    'Bác sĩ đã xem ảnh và hài lòng với kết quả của bạn. Hãy tận hưởng nụ cười mới!',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement:
    'Bác sĩ đã xem ảnh của bạn. Thêm vài khay niềng nữa sẽ đưa răng về vị trí đẹp nhất.',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages:
    'Bác sĩ đã xem ảnh của bạn. Khay niềng LumStage sẽ giúp răng khít lại ở vị trí cuối cùng.',
  Yourjourney_reviewoutcome_your_refinement_aligners:
    'Khay tinh chỉnh của bạn sẽ được làm theo kết quả quét mới',
  Yourjourney_smile_assessment: 'Đánh giá nụ cười',
  Yourjourney_smileassessment_you_have_been_assessed: 'Bạn đã được đánh giá và phù hợp để điều trị',
  Yourjourney_treatment_start: 'Bắt đầu điều trị',
  Yourjourney_treatmentstart_avoid_heavy_pressure:
    'Tránh lực ép mạnh, nhiệt và nước nóng, vì có thể làm khay biến dạng',
  Yourjourney_treatmentstart_clean_them_regularly: 'Làm sạch thường xuyên',
  Yourjourney_treatmentstart_grab_a_glass: 'Chuẩn bị một ly nước ấm và thả viên làm sạch vào',
  Yourjourney_treatmentstart_how_to_clean: 'Cách làm sạch khay niềng',
  Yourjourney_treatmentstart_how_to_take_care: 'Cách chăm sóc khay niềng',
  Yourjourney_treatmentstart_keep_them_safely: 'Cất trong hộp khi không đeo',
  Yourjourney_treatmentstart_soak_as_instructed:
    'Ngâm khay niềng theo hướng dẫn trên bao bì, rồi rửa thật sạch',
  Yourjourney_treatmentstart_you_have_received_aligners: 'Bạn đã nhận được khay niềng',
  Yourjourney_you_have_completed_refinement_treatment:
    'Bạn đã hoàn thành đợt tinh chỉnh {0} với DorvikClear™',
  LumCal_OpenLumCal: 'Mở trang này trong “LumCal”?',
  LumCal_ThankYouCSNameDate:
    'Chúng tôi đã nhận được yêu cầu của bạn về việc nói chuyện với nhân viên Dorvik. Nhân viên {0} sẽ gọi cho bạn vào {1} lúc {2} và giúp bạn đặt lịch hẹn tại phòng khám.',
  LumCal_ThankYouHeader: 'Cảm ơn bạn!',
  LumSmartS1_AlreadySwitchedInstruction_before_you_say_cheese: 'Trước khi cười thật tươi',
  LumSmartS1_AlreadySwitchedInstruction_how_to_take:
    'Lỡ đổi khay rồi? Không sao cả. Đây là cách chụp ảnh tiến triển:',
  LumSmartS1_AlreadySwitchedInstruction_instruction1: 'Đeo lại bộ khay niềng <1>trước đó</1>',
  LumSmartS1_AlreadySwitchedInstruction_instruction1_underlined:
    'Đeo lại bộ <1>khay niềng trước đó</1>',
  LumSmartS1_AlreadySwitchedInstruction_instruction4: 'Đổi lại sang bộ khay niềng mới',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner:
    'Ảnh cần cho thấy răng của bạn khi đeo bộ khay vừa dùng xong.',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner_description:
    'Tháo khay niềng mới và đeo bộ vừa dùng xong. Nhờ vậy, bác sĩ của chúng tôi thấy được răng của bạn theo sát kế hoạch đến đâu.',
  LumSmartS1_AlreadySwitchedInstruction_switch_back: 'Đeo lại khay niềng mới sau khi chụp ảnh.',
  LumSmartS1_AlreadySwitchedInstruction_switch_back_description:
    'Sau khi gửi ảnh, hãy đeo lại khay niềng mới và tiếp tục điều trị như bình thường.',
  LumSmartS1_Instruction_switch_aligners: 'Đeo khay niềng mới sau khi chụp ảnh.',
  LumSmartS1_Instruction_switch_aligners_description:
    'Sau khi gửi ảnh, hãy đổi sang bộ khay niềng tiếp theo. Chúng tôi sẽ liên hệ nếu bác sĩ phát hiện điều gì.',
  LumSmartS2_BookAppointmentInstruction_more_information:
    'Đội ngũ Chăm sóc khách hàng sẽ giúp bạn đặt lịch hẹn nha khoa. Dưới đây là thông tin thêm về tiến triển của bạn:',
  LumSmartS2_Camera_instruction: 'Đeo dụng cụ banh môi và đừng cắn răng lại.',
  LumSmartS2_Guide_keep_your_current_aligners_on:
    'Hãy tiếp tục đeo khay niềng hiện tại! Chúng tôi sẽ phản hồi trong 1–2 ngày làm việc.',
  LumSmartS2_Guide_our_dentists_will_review:
    'Sau khi bạn gửi ảnh, bác sĩ của chúng tôi sẽ đánh giá. Khi đến lúc đổi khay, bạn sẽ thấy thông báo tại đây.',
  LumSmartS2_Guide_reminder_of_expert_review: 'Lời nhắc về đánh giá của chuyên gia',
  LumSmartS2_Guide_this_will_turn_red: 'Mục này chuyển sang màu đỏ khi bạn quá hạn gửi ảnh.',
  LumSmartS2_Guide_this_will_turn_yellow:
    'Mục này chuyển sang màu vàng khi đến lúc tải ảnh tiến triển lên.',
  LumSmartS2_Guide_we_will_alert_after_progress_reviewed:
    'Chúng tôi sẽ báo bạn đổi khay niềng sau khi tiến triển của bạn được đánh giá.',
  LumSmartS2_Instruction_before_you_say_cheese: 'Trước khi cười thật tươi',
  LumSmartS2_Instruction_how_to_take: 'Đây là cách chụp ảnh tiến triển:',
  LumSmartS2_Onboarding_3angles: 'Phía trước, bên trái và bên phải.',
  LumSmartS2_Onboarding_3angles_description:
    'Chụp một ảnh phía trước, một ảnh bên trái và một ảnh bên phải. Khung hướng dẫn trên màn hình giúp bạn căn nụ cười đúng vị trí.',
  LumSmartS2_Onboarding_3angles_why:
    'Ba góc chụp giúp bác sĩ thấy từng chiếc răng di chuyển ra sao, không chỉ các răng phía trước.',
  LumSmartS2_Onboarding_dont_switch: 'Đừng vội đổi sang bộ tiếp theo.',
  LumSmartS2_Onboarding_dont_switch_description:
    'Đừng vội đổi sang bộ khay niềng tiếp theo. Hãy đeo khay niềng hiện tại khi chụp ảnh.',
  LumSmartS2_Onboarding_dont_switch_why:
    'Bác sĩ của chúng tôi xem khay niềng hiện tại ôm khít đến đâu để biết răng bạn đã sẵn sàng cho bước tiếp theo chưa.',
  LumSmartS2_Onboarding_expert_dentists: 'Bác sĩ chuyên môn luôn dõi theo nụ cười của bạn',
  LumSmartS2_Onboarding_follow_guide:
    'Hãy gửi ảnh trước mỗi lần đổi khay để bác sĩ kiểm tra tiến triển. Làm theo hướng dẫn này để chụp ảnh đúng cách:',
  LumSmartS2_Onboarding_for_this_first_photo:
    'Với ảnh đầu tiên này, hãy cắn răng hàm tự nhiên và mỉm cười.',
  LumSmartS2_Onboarding_have_your_aligners: 'Bạn đã có khay niềng sẵn sàng chưa?',
  LumSmartS2_Onboarding_instruction1: 'Giữ nguyên bộ khay niềng <1>hiện tại</1>',
  LumSmartS2_Onboarding_instruction2: 'Đeo dụng cụ banh môi',
  LumSmartS2_Onboarding_instruction3: 'Chụp ảnh từ 3 góc',
  LumSmartS2_Onboarding_instruction4: 'Chờ bác sĩ bật đèn xanh',
  LumSmartS2_Onboarding_retractors_allow_us_to_get_better_view:
    'Dụng cụ banh môi giữ môi không che răng, nhờ đó bác sĩ nhìn rõ hơn.',
  LumSmartS2_Onboarding_show_video: 'Xem video hướng dẫn.',
  LumSmartS2_Onboarding_show_video_description:
    'Đặt dụng cụ banh môi vào hai bên miệng và thả lỏng môi.',
  LumSmartS2_Onboarding_try_camera: 'Thử camera',
  LumSmartS2_Onboarding_wait_for_green_light: 'Chúng tôi sẽ báo khi nào đổi khay.',
  LumSmartS2_Onboarding_wait_for_green_light_description:
    'Hãy tiếp tục đeo khay niềng hiện tại cho đến khi bác sĩ xem xong ảnh. Chúng tôi sẽ phản hồi trong 1–2 ngày làm việc.',
  LumSmartS2_Onboarding_wait_for_green_light_why:
    'Đổi khay quá sớm có thể khiến khay tiếp theo không vừa. Chờ thêm một chút giúp việc điều trị theo đúng kế hoạch.',
  LumSmartS2_Onboarding_why: 'Vì sao?',
  LumSmartS2_OthersInstruction_more_information:
    'Có một vài diễn biến trong trường hợp của bạn mà chúng tôi muốn trao đổi thêm. Chúng tôi sẽ liên hệ trong vòng 48 giờ. Trong lúc chờ, hãy tiếp tục đeo khay niềng. Dưới đây là thông tin thêm về tiến triển của bạn:',
  LumSmartS2_PhotoOverdue_photo_overdue: 'Quá hạn gửi ảnh!',
  LumSmartS2_PhotoUploaded_dont_switch:
    'Đừng vội đổi khay niềng. Chúng tôi sẽ phản hồi trong 1–2 ngày làm việc để báo bạn đã có thể đổi khay hay chưa. Hãy tiếp tục đeo khay niềng hiện tại!',
  LumSmartS2_PreviousPhotoSummary_could_not_assess:
    'Chúng tôi chưa thể đánh giá chính xác vì ảnh trước của bạn:',
  LumSmartS2_PreviousPhotoSummary_dental_experts: 'Chuyên gia nha khoa cần ảnh mới của bạn',
  LumSmartS2_PreviousPhotoSummary_look_forward: 'Chúng tôi mong nhận được ảnh mới của bạn!',
  LumSmartS2_ResubmitPhotosPopUp_issues_with_photos:
    'Ảnh của bạn chưa đạt (ví dụ: quá mờ, không có dụng cụ banh môi hoặc sai góc chụp). Hãy chụp và tải ảnh lên lại để được đánh giá chính xác.',
  LumSmartS2_ResubmitPhotosPopUp_please_reupload_photos: 'Vui lòng tải ảnh lên lại',
  LumSmartS2_ResubmitPhotosPopUp_reupload_photo: 'Tải ảnh lên lại',
  LumSmartS2_SwitchAligners_follow_instructions: 'Làm theo các hướng dẫn sau:',
  LumSmartS2_Switch_continue_to_next: 'Chuyển sang khay niềng tiếp theo',
  LumSmartS2_Switch_wear_current_aligners: 'Đeo bộ khay niềng hiện tại thêm {0} ngày',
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
};
