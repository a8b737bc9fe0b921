import type { progress as base } from '../en/progress';

const whatHappens = 'Bước này gồm những gì';
const whatsNext = 'Tiếp theo là gì?';

export const progress: typeof base = {
  Appointments_manage: 'Xem và quản lý mọi lịch hẹn ở cùng một nơi.',
  Appointments_upcoming: 'Lịch hẹn sắp tới',
  Appointments_view: 'Xem các lịch hẹn',
  LumSmartS2_Onboarding_have_your_aligners: 'Bạn đã có khay niềng sẵn sàng chưa?',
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
    'Khi bạn duyệt kế hoạch tinh chỉnh, chúng tôi sẽ làm khay niềng mới và gửi đến phòng khám của bạn.',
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
    'Chúng tôi sẽ gửi khay tinh chỉnh đến phòng khám của bạn ngay khi làm xong.',
  Yourjourney_review_outcome: 'Kết quả đánh giá',
  Yourjourney_reviewoutcome_after_10_days: 'Sau {0} ngày, hãy gửi ảnh tiến triển để được đánh giá',
  Yourjourney_reviewoutcome_chat_with_us:
    'Hãy trò chuyện với chúng tôi. Chúng tôi luôn sẵn lòng hỗ trợ!',
  Yourjourney_reviewoutcome_continue_to_lumstage_1: 'Tiếp tục với khay niềng LumStage 1',
  Yourjourney_reviewoutcome_get_rescans: 'Đến phòng khám để quét 3D lại',
  Yourjourney_reviewoutcome_please_continue_with_lumstages: 'Hãy tiếp tục với LumStage của bạn',
  Yourjourney_reviewoutcome_please_continue_with_refinement:
    'Cùng hoàn thiện nụ cười với một đợt tinh chỉnh',
  Yourjourney_reviewoutcome_questions: 'Bạn có thắc mắc?',
  Yourjourney_reviewoutcome_retainers_are_recommended:
    'Bạn nên đeo hàm duy trì để giữ nụ cười mới.',
  Yourjourney_reviewoutcome_review_outcome_desc_1:
    'Bác sĩ đã xem ảnh và đề nghị một đợt tinh chỉnh để hoàn thiện nụ cười của bạn. Chúng tôi sẽ liên hệ về các bước tiếp theo.',
  Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales:
    'Bác sĩ đã xem ảnh và đề nghị một đợt điều trị thêm cho nụ cười của bạn. Chúng tôi sẽ liên hệ về các bước tiếp theo.',
  Yourjourney_reviewoutcome_review_outcome_desc_2:
    'Trong lúc chờ, hãy <1>tiếp tục đeo bộ khay niềng cuối cùng.</1> Có thắc mắc? Trò chuyện với chúng tôi nhé!',
  Yourjourney_reviewoutcome_review_outcome_desc_2_no_chat:
    'Trong lúc chờ, hãy <1>tiếp tục đeo bộ khay niềng cuối cùng.</1>',
  Yourjourney_reviewoutcome_view_the_outcome: 'Xem kết quả đánh giá của bác sĩ',
  Yourjourney_reviewoutcome_we_will_be_in_touch:
    'Chúng tôi sẽ liên hệ để hỗ trợ bạn trong từng bước.',
  Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon:
    'Chúng tôi sẽ sớm gửi khay tinh chỉnh đến phòng khám của bạn',
  Yourjourney_reviewoutcome_well_done: 'Tuyệt vời! Bạn đã hoàn thành điều trị',
  Yourjourney_reviewoutcome_you_are_suitable_for_refinement: 'Bạn phù hợp với đợt tinh chỉnh',
  Yourjourney_reviewoutcome_you_are_suitable_for_treatment: 'Bạn phù hợp với đợt điều trị thêm',
  Yourjourney_reviewoutcome_you_may_finish:
    'Bạn có thể kết thúc điều trị, hoặc tiếp tục với các khay niềng LumStage tiếp theo',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed:
    'Bác sĩ đã xem ảnh và hài lòng với kết quả của bạn. Hãy tận hưởng nụ cười mới!',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages:
    'Bác sĩ đã xem ảnh của bạn. Khay niềng LumStage sẽ giúp răng khít lại ở vị trí cuối cùng.',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement:
    'Bác sĩ đã xem ảnh của bạn. Thêm vài khay niềng nữa sẽ đưa răng về vị trí đẹp nhất.',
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
  ZUZ_dental_consultation_at_clinic: 'Tư vấn tại phòng khám',
  ZUZ_doctors_reviews: 'Bác sĩ thẩm định',
  ZUZ_payment: 'Thanh toán',
  ZUZ_production_of_aligners: 'Sản xuất khay niềng',
  ZUZ_progress_details_browse:
    'Trong lúc chờ, hãy <1>xem sản phẩm chăm sóc răng miệng</1> tại cửa hàng.',
  ZUZ_progress_details_stage1_desc1:
    'Chúng tôi xem câu trả lời và ảnh để biết khay niềng có phù hợp với bạn không.',
  ZUZ_progress_details_stage1_desc2: 'Nếu phù hợp, bạn chọn thời gian đến phòng khám đối tác.',
  ZUZ_progress_details_stage1_info: 'Ảnh rõ nét và đủ sáng giúp chúng tôi trả lời sớm hơn.',
  ZUZ_progress_details_stage1_title1: whatHappens,
  ZUZ_progress_details_stage1_title2: whatsNext,
  ZUZ_progress_details_stage2_desc1: 'Bác sĩ khám răng, quét 3D và chụp X-quang.',
  ZUZ_progress_details_stage2_desc2: 'Chúng tôi dùng kết quả này để lập kế hoạch điều trị.',
  ZUZ_progress_details_stage2_info: 'Vui lòng đến sớm 10 phút.',
  ZUZ_progress_details_stage2_title1: whatHappens,
  ZUZ_progress_details_stage2_title2: whatsNext,
  ZUZ_progress_details_stage3_desc1: 'Chúng tôi lên kế hoạch di chuyển răng cho từng khay niềng.',
  ZUZ_progress_details_stage3_desc2: 'Bác sĩ kiểm tra kế hoạch trước khi gửi cho bạn.',
  ZUZ_progress_details_stage3_title1: whatHappens,
  ZUZ_progress_details_stage3_title2: whatsNext,
  ZUZ_progress_details_stage4_desc1: 'Bác sĩ bảo đảm kế hoạch an toàn và phù hợp với bạn.',
  ZUZ_progress_details_stage4_desc2: 'Chúng tôi gửi kế hoạch kèm mô phỏng nụ cười mới của bạn.',
  ZUZ_progress_details_stage4_title1: whatHappens,
  ZUZ_progress_details_stage4_title2: whatsNext,
  ZUZ_progress_details_stage5_desc1: 'Bạn xem mô phỏng và đọc bản tóm tắt kế hoạch.',
  ZUZ_progress_details_stage5_desc2: 'Sau khi duyệt, bạn có thể thanh toán chi phí điều trị.',
  ZUZ_progress_details_stage5_info: 'Hãy hỏi chúng tôi bất cứ điều gì trước khi quyết định.',
  ZUZ_progress_details_stage5_title1: whatHappens,
  ZUZ_progress_details_stage5_title2: whatsNext,
  ZUZ_progress_details_stage6_desc1: 'Bạn chọn cách thanh toán chi phí điều trị.',
  ZUZ_progress_details_stage6_desc2: 'Chúng tôi bắt đầu sản xuất khay niềng của bạn.',
  ZUZ_progress_details_stage6_info: 'Khay niềng được đặt ngay khi chúng tôi nhận được thanh toán.',
  ZUZ_progress_details_stage6_title1: whatHappens,
  ZUZ_progress_details_stage6_title2: whatsNext,
  ZUZ_progress_details_stage7_desc1: 'Mỗi khay được làm vừa với răng của bạn.',
  ZUZ_progress_details_stage7_desc2: 'Chúng tôi sẽ báo khi khay sẵn sàng để bạn bắt đầu điều trị.',
  ZUZ_progress_details_stage7_info: 'Thường mất vài tuần.',
  ZUZ_progress_details_stage7_title1: whatHappens,
  ZUZ_progress_details_stage7_title2: whatsNext,
  ZUZ_smile_assessment: 'Đánh giá nụ cười',
  ZUZ_treatment_plan_preparation: 'Lập kế hoạch điều trị',
  ZUZ_your_progress_title: 'Tiến trình của bạn',
  ZUZ_your_treatment_plan_approval: 'Bạn duyệt kế hoạch điều trị',
  aligners_being_made: 'Khay niềng của bạn đang được làm',
  aligners_being_made_content_1:
    'Chúng tôi đang làm khay niềng thật vừa vặn với răng của bạn và sẽ gửi đến bạn ngay khi xong.',
  aligners_being_made_content_1_refinement_additional_oc:
    'Chúng tôi đang làm khay niềng thật vừa vặn với răng của bạn và sẽ gửi đến phòng khám ngay khi xong.',
  aligners_being_made_content_2: 'Có thắc mắc trong lúc chờ? Trò chuyện với chúng tôi nhé!',
  aligners_processing_status_content:
    'Chúng tôi đang chuẩn bị mọi thứ để làm khay niềng cho bạn. Từng bước sẽ được cập nhật tại đây.',
  daily_wear_time: 'Thời gian đeo mỗi ngày',
  download_pdf: 'Tải PDF',
  faq_ans_1:
    'Rửa khay niềng bằng nước mát mỗi lần tháo ra và chải nhẹ bằng bàn chải mềm. Ngâm trong dung dịch làm sạch mỗi ngày một lần. Không bao giờ dùng nước nóng vì có thể làm khay biến dạng.',
  faq_ans_10:
    'Bạn có thể đeo khi bơi. Khi lặn và chơi thể thao dưới nước, hãy tháo khay ra và cất vào hộp, vì khay có thể bị mất hoặc làm vướng ống ngậm.',
  faq_ans_11:
    'Có, bạn có thể đeo khi chơi hầu hết các môn thể thao. Với các môn đối kháng, hãy tháo khay ra và đeo dụng cụ bảo vệ răng. Đeo lại khay niềng ngay sau đó.',
  faq_ans_12:
    'Có. Răng có thể hơi lung lay khi di chuyển và sẽ chắc lại khi đã ở vị trí mới. Nếu răng lung lay nhiều hoặc bị đau, hãy liên hệ với bác sĩ.',
  faq_ans_13:
    'Bắt đầu từ răng hàm ở một bên, dùng đầu ngón tay nới khay từ phía trong. Làm tương tự ở bên kia, rồi nhấc khay ra phía trước. Tay khô hoặc dụng cụ tháo khay sẽ giúp dễ hơn.',
  faq_ans_14:
    'Vết loét có thể xuất hiện khi miệng đang làm quen với khay niềng. Hãy súc miệng bằng nước muối, làm nhẵn các cạnh sắc và phủ sáp chỉnh nha lên. Nếu vết loét không lành trong hai tuần, hãy đi khám bác sĩ.',
  faq_ans_15:
    'Khay niềng bảo vệ răng khi bạn nghiến, nhưng có thể mòn nhanh hơn. Hãy kiểm tra xem khay có vết nứt không, và liên hệ với chúng tôi nếu khay bị vỡ hoặc không còn vừa.',
  faq_ans_2:
    'Dùng dũa móng tay sạch nhẹ nhàng làm nhẵn cạnh sắc, từng chút một, rồi rửa khay. Bạn cũng có thể phủ một ít sáp chỉnh nha lên chỗ đó. Nếu vẫn đau, hãy liên hệ với chúng tôi.',
  faq_ans_3:
    'Nướu thường chảy máu khi mảng bám tích tụ xung quanh. Hãy chải răng nhẹ nhàng sau mỗi bữa ăn và dùng chỉ nha khoa mỗi ngày. Nếu chảy máu kéo dài hơn một tuần, hãy đi khám bác sĩ.',
  faq_ans_4:
    'Có. Cảm giác ê hoặc căng tức trong vài ngày đầu của mỗi bộ khay mới là bình thường, cho thấy răng đang di chuyển. Đổi khay mới trước khi đi ngủ có thể dễ chịu hơn. Nếu đau nhiều hoặc không đỡ sau vài ngày, hãy liên hệ với bác sĩ.',
  faq_ans_5:
    'Nếu vết nứt nhỏ và khay vẫn vừa, hãy tiếp tục đeo. Nếu khay bị vỡ hoặc không còn vừa, hãy đeo bộ trước đó để răng không chạy về vị trí cũ, và liên hệ ngay với chúng tôi.',
  faq_ans_6:
    'Khe hở nhỏ thường gặp trong những ngày đầu của bộ khay mới. Hãy cắn chewies 5 đến 10 phút, vài lần mỗi ngày, và đeo khay niềng 22 giờ mỗi ngày. Nếu đến lúc đổi khay mà vẫn còn khe hở, hãy giữ bộ hiện tại và liên hệ với chúng tôi.',
  faq_ans_7:
    'Có, hãy giữ sạch mọi bộ khay đã dùng và cất trong hộp cho đến khi hoàn thành điều trị. Nếu bạn làm mất hoặc làm vỡ khay, bộ trước đó có thể giữ răng đúng vị trí.',
  faq_ans_8:
    'Răng của bạn có thể chưa di chuyển theo kế hoạch. Hãy đeo bộ hiện tại thêm vài ngày trước khi đổi và chắc chắn rằng khay đã ôm khít. Nếu bộ tiếp theo quá chật, hãy quay lại bộ hiện tại và liên hệ với chúng tôi.',
  faq_ans_9:
    'Tốt nhất bạn nên tháo khay niềng ra. Đồ uống có cồn có thể làm khay ố màu, và đường đọng dưới khay có thể gây hại cho răng. Hãy súc miệng trước khi đeo lại khay niềng.',
  faq_qstn_1: 'Làm sạch khay niềng thế nào?',
  faq_qstn_10: 'Tôi có thể đeo khay niềng khi bơi hoặc lặn không?',
  faq_qstn_11: 'Tôi có thể đeo khay niềng khi chơi thể thao không?',
  faq_qstn_12: 'Răng tôi bị lung lay. Có bình thường không?',
  faq_qstn_13: 'Tôi khó tháo khay niềng. Tôi có thể làm gì?',
  faq_qstn_14: 'Tôi bị loét miệng. Tôi nên làm gì?',
  faq_qstn_15: 'Tôi hay nghiến răng. Khay niềng có bị hỏng không?',
  faq_qstn_2: 'Cạnh khay niềng cứa vào nướu hoặc lưỡi. Tôi nên làm gì?',
  faq_qstn_3: 'Vì sao nướu của tôi chảy máu?',
  faq_qstn_4: 'Cảm thấy đau hoặc khó chịu có bình thường không?',
  faq_qstn_5: 'Khay niềng của tôi bị nứt. Tôi nên làm gì?',
  faq_qstn_6: 'Giữa khay niềng và răng vẫn còn khe hở dù tôi đã dùng chewies. Tôi nên làm gì?',
  faq_qstn_7: 'Tôi có nên giữ lại khay niềng đã dùng không?',
  faq_qstn_8: 'Tôi đeo khay niềng chưa đến 20 giờ mỗi ngày. Tôi nên làm gì?',
  faq_qstn_9: 'Tôi có thể uống rượu bia khi đeo khay niềng không?',
  file_is_already_downloaded: 'Tệp này đã được tải xuống trước đó',
  got_your_refinement_aligners: 'Bạn đã nhận được khay tinh chỉnh chưa?',
  great_news_our_council_of_dental:
    'Tin vui! Hội đồng chuyên gia nha khoa đã duyệt kế hoạch điều trị của bạn.',
  have_better_understanding: 'Xem phần tóm tắt để hiểu rõ hơn về việc điều trị của bạn.',
  i_would_love_to_introduce:
    'Mình rất thích nụ cười mới và muốn giới thiệu Dorvik với bạn! Bạn cũng sẽ nhận được quà đó 😁🎁',
  let_us_know_: 'Hãy cho chúng tôi biết ý kiến của bạn',
  meet_your_new_smile: 'Chào đón nụ cười mới',
  my_dorvik_journey: 'Hành trình Dorvik của tôi',
  my_photo_journal: 'Nhật ký ảnh của tôi',
  no_aligners_worn: 'Số khay niềng đã đeo',
  no_lum_aligners_worn: 'Số khay niềng LumStage đã đeo',
  observe_movement_of_teeth:
    'Quan sát răng di chuyển qua từng tuần và nụ cười của bạn khi kết thúc điều trị.',
  one_dream_smile: 'Nụ cười trong mơ sắp đến rồi!',
  one_dream_smile_is_coming: 'Nụ cười trong mơ của bạn đang thành hình!',
  ready_to_begin: 'Sẵn sàng bắt đầu?',
  ready_to_begin_content:
    'Kế hoạch tinh chỉnh của bạn đã sẵn sàng. Bắt đầu ngay, chúng tôi sẽ hướng dẫn bạn các bước tiếp theo.',
  refinement_plan: 'Kế hoạch tinh chỉnh',
  refinement_plan_next_content:
    'Hãy xem kế hoạch tinh chỉnh của bạn. Nếu hài lòng hoặc có thắc mắc, hãy trò chuyện với chúng tôi. Khay niềng mới sẽ được làm khi bạn duyệt kế hoạch.',
  refinement_plan_next_content_no_chat:
    'Hãy xem kế hoạch tinh chỉnh của bạn. Nếu hài lòng hoặc có thắc mắc, hãy liên hệ với chúng tôi. Khay niềng mới sẽ được làm khi bạn duyệt kế hoạch.',
  share_your_picture: 'Chia sẻ ảnh của bạn',
  show_3d_viewer: 'Mở trình xem 3D',
  slide_to_browse_tabs: 'Lướt qua các thẻ để xem thêm tiến triển của bạn.',
  smile_is_on_its_way: 'Nụ cười mới của bạn đang đến!',
  still_on_the_way:
    'Nếu khay tinh chỉnh vẫn đang trên đường đến, hãy tiếp tục đeo bộ khay niềng cuối cùng.',
  thanks_trusting_us: 'Cảm ơn bạn đã tin tưởng giao nụ cười cho chúng tôi',
  this_is_simulation_for_illustration:
    'Mô phỏng này chỉ mang tính minh họa. Kết quả thực tế có thể khác.',
  threeD_viewer: 'Trình xem 3D',
  total_days: 'Tổng số ngày',
  watch_video_to_see_teeth_structure:
    'Xem video để thấy cấu trúc răng của bạn sẽ thay đổi thế nào.',
  we_also_cannot_treat: 'Chúng tôi cũng không thể điều trị các vấn đề sau: {0}',
  we_are_on_it: 'Chúng tôi xử lý ngay!',
  what_next: 'Tiếp theo',
  what_to_look_out_for: 'Những điều cần lưu ý',
  your_aligners_may_be_still_on_their_way:
    'Khay niềng có thể vẫn đang trên đường đến. Nếu chưa nhận được, hãy trò chuyện với chúng tôi!',
  your_aligners_may_be_still_on_their_way_no_chat:
    'Khay niềng có thể vẫn đang trên đường đến. Hãy bắt đầu ngay khi nhận được.',
  your_dorvikclear_journey: 'Hành trình DorvikClear™ của bạn',
  your_smile_summary: 'Tóm tắt nụ cười',
};
