import type { journey as base } from '../en/journey';

export const journey: typeof base = {
  LumCal_OpenLumCal: 'Mở trang này trong “LumCal”?',
  LumCal_ThankYouCSNameDate:
    'Chúng tôi đã nhận được yêu cầu của bạn về việc nói chuyện với nhân viên Dorvik. Nhân viên {0} sẽ gọi cho bạn vào {1} lúc {2} và giúp bạn đặt lịch hẹn tại phòng khám.',
  LumCal_ThankYouHeader: 'Cảm ơn bạn!',
  OBTRejected_offer: 'Giữ nụ cười khỏe đẹp và rạng rỡ. Dùng mã SMILE20 để được giảm 20%.',
  ZUZ_AppointmentBookingConfirmSlots_description:
    'Bạn đã gửi các khung giờ sau. Chúng tôi đang đối chiếu với lịch của phòng khám. Cảm ơn bạn đã kiên nhẫn chờ.',
  ZUZ_AppointmentBookingConfirmSlots_title: 'Chúng tôi sẽ phản hồi ngay!',
  ZUZ_InviteReschedule_description:
    'Rất tiếc vì chưa gặp được bạn. Hãy chọn những khung giờ phù hợp, chúng tôi sẽ sắp xếp lịch hẹn mới với phòng khám.',
  ZUZ_NoShowSelectReason_clinic_location: 'Vị trí phòng khám',
  ZUZ_NoShowSelectReason_considering_metal_braces: 'Đang cân nhắc niềng răng mắc cài',
  ZUZ_NoShowSelectReason_considering_other_aligner_brand: 'Đang cân nhắc hãng khay niềng khác',
  ZUZ_NoShowSelectReason_consultation_fees_too_high: 'Phí tư vấn quá cao',
  ZUZ_NoShowSelectReason_delaying_treatment: 'Tạm hoãn điều trị',
  ZUZ_NoShowSelectReason_description:
    'Bạn đã không đến buổi hẹn. Hãy cho chúng tôi biết lý do để lần khám tới thuận tiện hơn cho bạn.',
  ZUZ_NoShowSelectReason_feedback: 'Điều gì khiến bạn không đến được?',
  ZUZ_NoShowSelectReason_hi_customer: 'Xin chào[ {0}]!',
  ZUZ_NoShowSelectReason_not_interested_in_recommended_prior_treatment:
    'Không muốn thực hiện điều trị trước niềng được đề nghị',
  ZUZ_NoShowSelectReason_others: 'Khác',
  ZUZ_NoShowSelectReason_personal_reasons: 'Lý do cá nhân',
  ZUZ_NoShowSelectReason_skip: 'Bỏ qua',
  ZUZ_NoShowSelectReason_tell_us_more: 'Chia sẻ thêm',
  ZUZ_RescheduleConfirmSlots_description:
    'Các khung giờ này đã ổn chưa? Nhấn nút quay lại để sửa hoặc thêm, tối đa 6 khung giờ mong muốn.',
  ZUZ_RescheduleHoldingScreen_description:
    'Chúng tôi đang đối chiếu khung giờ mong muốn của bạn với lịch của phòng khám và sẽ báo ngay khi lịch hẹn được xác nhận.',
  ZUZ_RescheduleHoldingScreen_title: 'Đã nhận khung giờ mong muốn của bạn!',
  ZUZ_ShowUpOrNoShow_did_you_show_up_question: 'Bạn đã đến buổi hẹn chứ?',
  ZUZ_ShowUpOrNoShow_i_could_not_make_it: 'Tôi không đến được',
  ZUZ_ShowUpOrNoShow_i_showed_up: 'Tôi đã đến',
  ZUZ_ShowUpOrNoShow_we_would_love_your_feedback: 'Hãy cho chúng tôi biết cảm nhận của bạn!',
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
  acknowledgement_and_acceptance: 'XÁC NHẬN VÀ CHẤP THUẬN',
  add_signature: 'Thêm chữ ký',
  'almost_there!': 'Sắp xong rồi!',
  behind_the_scenes: 'Đây là những gì chúng tôi đang làm',
  behind_the_scenes_content:
    'Bác sĩ của chúng tôi đang nghiên cứu kết quả quét và phim X-quang để lên kế hoạch cho nụ cười mới của bạn. Kế hoạch điều trị cần khoảng 14 ngày làm việc. Chúng tôi sẽ báo ngay khi xong!',
  by_clicking_here_i_acknowledge:
    'Khi nhấn vào đây, tôi xác nhận rằng tôi đã đọc và hiểu phiếu đồng ý này, và tôi đồng ý với các điều khoản của phiếu.',
  call_clinic: 'Gọi cho phòng khám',
  checked_in_content: 'Bạn đã check-in thành công.',
  checkedin: 'Đã check-in',
  checkedin_content: 'Bác sĩ sẽ cùng bạn xem phiếu đồng ý trước khi quét 3D và chụp X-quang.',
  clinic_check_in: 'Check-in phòng khám',
  concerns: 'Mối quan tâm',
  consent_form: 'Phiếu đồng ý',
  consent_form_acknowledge_that: 'Tôi xác nhận rằng:',
  consent_form_acknowledge_that_description:
    'Bác sĩ đã giải thích cho tôi về việc điều trị, bao gồm lợi ích, rủi ro và các phương án thay thế. Tôi đã có cơ hội đặt câu hỏi và được trả lời thỏa đáng. Tôi hiểu rằng không thể bảo đảm một kết quả cụ thể nào, và kết quả của tôi phụ thuộc vào việc tôi tuân thủ hướng dẫn của bác sĩ đến đâu.',
  consent_form_authorisation: 'Ủy quyền',
  consent_form_authorisation_description:
    'Tôi cho phép Dorvik và các phòng khám đối tác thu thập và sử dụng hồ sơ nha khoa của tôi, bao gồm phim X-quang, dữ liệu quét, ảnh và dấu răng, đồng thời chia sẻ với các bác sĩ, kỹ thuật viên và labo nha khoa tham gia điều trị cho tôi. Hồ sơ của tôi cũng có thể được dùng cho mục đích đào tạo và chất lượng dưới dạng không xác định danh tính.',
  consent_form_considered_original: 'Bản sao của phiếu đồng ý này được xem như bản gốc',
  consent_form_considered_original_description:
    'Bản photocopy hoặc bản điện tử của phiếu đồng ý đã ký này có hiệu lực và giá trị như bản gốc.',
  consent_form_guardian_details_needed:
    'Người giám hộ đã ký cũng cần điền họ tên và số giấy tờ tùy thân.',
  consent_form_information_about: 'Thông tin về việc điều trị của bạn',
  consent_form_information_about_description:
    'Phiếu này cung cấp thông tin về điều trị chỉnh nha bằng Niềng răng trong suốt Dorvik. Vui lòng đọc kỹ cùng với thông tin điều trị trong Phụ lục 1, và hỏi bác sĩ về bất kỳ điều gì chưa rõ trước khi ký.',
  consent_form_preview: 'ConsentFormPreview',
  consent_form_read_and_undertsand_terms: 'Tôi đã đọc và hiểu các điều khoản này',
  consent_form_read_and_undertsand_terms_description:
    'Tôi đã đọc và hiểu các điều khoản của phiếu này cùng thông tin điều trị trong Phụ lục 1. Tôi đồng ý điều trị, đeo khay niềng theo hướng dẫn và đến các buổi hẹn. Tôi có thể rút lại sự đồng ý bất cứ lúc nào bằng cách báo cho bác sĩ.',
  consent_form_sign_again: 'Để gửi lại biểu mẫu, vui lòng ký lại.',
  'contact_us!': 'Liên hệ với chúng tôi! ',
  contact_us_for_further_info: 'Liên hệ để biết thêm thông tin',
  countries: {
    HongKong: 'Hồng Kông',
    Indonesia: 'Indonesia',
    Japan: 'Nhật Bản',
    Malaysia: 'Malaysia',
    Singapore: 'Singapore',
    Taiwan: 'Đài Loan',
    Thailand: 'Thái Lan',
    Vietnam: 'Việt Nam',
  },
  customer_concerns: 'Chi tiết',
  days_from_today: '2–3 ngày làm việc kể từ hôm nay',
  dental_appointment: 'Lịch hẹn nha khoa',
  edit_submisstion: 'Sửa nội dung đã gửi',
  exclusive_offer: 'Ưu đãi độc quyền',
  exclusive_zuredavuvad_offer: 'Ưu đãi độc quyền ZuredaVuvad™',
  expect_about_30_to_60_mins: 'Mất khoảng 30–60 phút',
  expect_about_30_to_60_mins_description:
    'Trong buổi khám, bác sĩ sẽ chụp X-quang và quét 3D hoặc lấy dấu răng của bạn. Bạn cũng có thể hỏi bất cứ điều gì muốn biết.',
  expect_consultation: 'Tư vấn',
  expect_consultation_description:
    'Đây là thời gian dành cho bạn và bác sĩ. Hãy hỏi bất cứ điều gì bạn muốn biết về răng và việc điều trị.',
  expect_payment: 'Thanh toán tại phòng khám',
  expect_payment_description:
    'Ở buổi khám này, bạn chỉ trả phí tư vấn, đã gồm chụp X-quang và quét 3D. Các dịch vụ nha khoa khác, như cạo vôi răng hoặc trám răng, được tính thêm phí.',
  expect_replicating_current_smile: 'Ghi lại nụ cười hiện tại',
  expect_replicating_current_smile_description:
    'Quét 3D hoặc lấy dấu răng mất khoảng 6–8 phút. Chúng tôi dùng kết quả này để lên kế hoạch điều trị và làm khay niềng cho bạn.',
  expect_xray: 'Chụp X-quang',
  expect_xray_description:
    'Chụp X-quang mất khoảng 6–10 phút. Phim cho bác sĩ thấy chân răng và xương quanh răng, để bảo đảm răng có thể di chuyển an toàn.',
  good_news: 'Chúng tôi có tin vui!',
  good_to_see_you_again_content:
    'Bạn đã hoàn thành đánh giá nụ cười. Nhấn tiếp tục để tạo tài khoản hoặc đăng nhập.',
  hear_back_around: 'Chúng tôi sẽ phản hồi trong khoảng',
  here_are_the_photos: 'Đây là những ảnh bạn đã gửi để đánh giá nụ cười.',
  hi_username: 'Xin chào[ {0}],',
  it_is_good_to_see_you_again: 'Thật vui được gặp lại bạn',
  just_for_you: 'Dành riêng cho bạn',
  location: 'ĐỊA ĐIỂM',
  name_and_signature_of_guardian: 'Họ tên và chữ ký của cha mẹ hoặc người giám hộ',
  name_and_signature_of_guardian_placeholder: 'Nhập họ tên người giám hộ',
  name_of_patient: 'Họ tên bệnh nhân',
  name_of_patient_placeholder: 'Nhập họ tên bệnh nhân',
  next_any_enquiries: 'Bạn có thắc mắc?',
  next_any_enquiries_description:
    'Nếu muốn biết thêm thông tin, <1>hãy liên hệ với chúng tôi</1>. Đội ngũ chăm sóc khách hàng trả lời qua WhatsApp trong giờ làm việc và qua email bất cứ lúc nào.',
  next_payment_description_i: 'Việc duyệt của bạn được xác nhận khi:',
  next_payment_description_ii: 'Thanh toán một lần, và/hoặc ',
  next_payment_description_iii: 'Trả góp hằng tháng.',
  next_treatment_plan: 'Kế hoạch điều trị',
  next_treatment_plan_description:
    'Bạn sẽ nhận được kế hoạch điều trị sau khoảng 14 ngày làm việc, kèm mô phỏng 3D cho thấy răng di chuyển thế nào.',
  no_thanks: 'Không, cảm ơn!',
  'obt_photo_rejected-Irrelevant photos': 'Vui lòng gửi ảnh răng của bạn để đánh giá sơ bộ',
  'obt_photo_rejected-Lips Covering': 'Có ảnh môi che mất răng; hãy thử dùng ngón tay kéo môi ra',
  'obt_photo_rejected-Lower Teeth Obstructed': '8 răng trước hàm dưới cần thấy rõ trong ảnh',
  'obt_photo_rejected-No Side Bite Photo': 'Vui lòng gửi lại ảnh chụp mặt bên',
  'obt_photo_rejected-Not Biting Down Fully':
    'Vui lòng cắn răng hàm lại một cách tự nhiên và chụp lại ảnh',
  'obt_photo_rejected-Photos Not Uploaded': 'Vui lòng gửi ảnh răng của bạn để đánh giá sơ bộ',
  'obt_photo_rejected-Photos Unclear': 'Vui lòng gửi ảnh răng của bạn để đánh giá sơ bộ',
  'obt_photo_rejected-Upper Teeth Obstructed': '8 răng trước hàm trên cần thấy rõ trong ảnh',
  'obt_rejected-Already Straight':
    'Răng của bạn đã đẹp sẵn và không có nhiều điều cần cải thiện. 😊 Tuy nhiên, chúng tôi có hàm duy trì để giữ nụ cười của bạn luôn đẹp như vậy!',
  'obt_rejected-Anterior Open Bite':
    'Răng trước hàm trên và hàm dưới của bạn khớp nhau ở vị trí phù hợp hơn với niềng răng mắc cài.',
  'obt_rejected-Arch Form': 'Hình dạng cung răng của bạn phù hợp hơn với niềng răng mắc cài!',
  'obt_rejected-Bimax':
    'Răng của bạn đưa ra trước đến mức có thể cần nhổ răng, dịch vụ mà chúng tôi không cung cấp.',
  'obt_rejected-Bite': 'Khớp cắn của bạn có thể được chỉnh tốt hơn bằng niềng răng mắc cài.',
  'obt_rejected-Class 3':
    'Hàm răng dưới của bạn đưa ra trước nhiều hơn hàm răng trên. Niềng răng mắc cài có thể là lựa chọn tốt hơn cho bạn!',
  'obt_rejected-Class2div2': 'Khớp cắn của bạn có thể được chỉnh tốt hơn bằng niềng răng mắc cài.',
  'obt_rejected-Crossbite':
    'Hàm răng trên và hàm răng dưới của bạn có vẻ không khớp nhau; chúng tôi cho rằng khớp cắn chéo này nên được điều trị bằng niềng răng mắc cài!',
  'obt_rejected-Crowding':
    'Răng của bạn quá chen chúc, gây khó khăn cho việc sắp đều bằng Niềng răng trong suốt. Việc chỉnh răng cũng có thể cần nhổ răng, dịch vụ mà chúng tôi không cung cấp.',
  'obt_rejected-Deciduous Teeth':
    'Một số răng sữa của bạn không phù hợp để di chuyển bằng khay niềng trong suốt của chúng tôi.',
  'obt_rejected-Gaps':
    'Răng của bạn có một vài khe thưa có thể cần niềng răng mắc cài để khắc phục.',
  'obt_rejected-Gummy Zazir':
    'Tình trạng này là do chiều cao của hàm trên. Bạn có thể cần được nha sĩ có giấy phép hành nghề thăm khám thêm.',
  'obt_rejected-Midline':
    'Xương hàm của bạn có một số điểm bất cân xứng, có thể được chỉnh tốt hơn bằng niềng răng mắc cài.',
  'obt_rejected-Occlusal Cant':
    'Khớp cắn của bạn có thể được chỉnh tốt hơn bằng niềng răng mắc cài.',
  'obt_rejected-Periodontal Disease':
    'Một số vùng nướu của bạn có thể chưa ở tình trạng lý tưởng để niềng răng.',
  'obt_rejected-Poor Oral Hygiene':
    'Một số vùng nướu của bạn có thể chưa ở tình trạng lý tưởng để niềng răng.',
  'obt_rejected-Posterior Open Bite':
    'Răng sau hàm trên và hàm dưới của bạn khớp nhau ở vị trí phù hợp hơn với niềng răng mắc cài.',
  'obt_rejected-Prosthesis (Bridge/Denture)':
    'Có vẻ bạn đã từng làm răng, điều này có thể gây khó khăn cho việc chỉnh răng.',
  'obt_rejected-Protrusion':
    'Hàm răng trên của bạn đưa ra trước so với hàm răng dưới; việc chỉnh hô này nhiều khả năng cần nhổ răng, dịch vụ mà chúng tôi không cung cấp.',
  'obt_rejected-Retroclined Teeth':
    'Răng trước của bạn nghiêng về phía vòm miệng. Niềng răng mắc cài có thể là lựa chọn tốt hơn!',
  'obt_rejected-Rotation':
    'Vì răng của bạn bị xoay, chúng tôi cho rằng niềng răng mắc cài là lựa chọn tốt hơn cho bạn!',
  'obt_rejected-Skeletal Problem':
    'Khớp cắn của bạn có thể được chỉnh tốt hơn bằng niềng răng mắc cài. Bạn có thể cần được nha sĩ có giấy phép hành nghề thăm khám thêm.',
  'obt_rejected-Supernumerary':
    'Răng của bạn quá chen chúc nên khó sắp đều. Bạn cũng có thể cần nhổ răng, dịch vụ mà chúng tôi không cung cấp.',
  'obt_rejected-Wearing Braces':
    'Bạn đang chỉnh răng bằng phương pháp khác. Để không ảnh hưởng đến việc điều trị đó, chúng tôi chưa thể nhận trường hợp của bạn.',
  'obt_rejected-peg lateral':
    'Chiếc răng có hình dạng đặc biệt của bạn cần được phục hình, và có thể cần nha sĩ có giấy phép hành nghề tư vấn thêm.',
  oh_no: 'Ôi không!',
  onboarding_contact_us_content:
    'Bác sĩ của chúng tôi đã xem ảnh, và bạn phù hợp với Niềng răng trong suốt Dorvik!',
  onboarding_image_rejected_content:
    'Bác sĩ của chúng tôi đã xem ảnh của bạn. Rất tiếc, Niềng răng trong suốt Dorvik chưa phải là lựa chọn tốt nhất cho bạn lúc này.',
  onboarding_image_rejected_others_content:
    'Bác sĩ của chúng tôi cần biết thêm một chút về răng của bạn để hoàn thành đánh giá.',
  onboarding_image_review_failed_content:
    'Bác sĩ của chúng tôi chưa thể đánh giá nụ cười qua những ảnh bạn đã gửi. Vui lòng chụp lại, chỉ mất một phút thôi.',
  onboarding_review_status_content:
    'Bác sĩ của chúng tôi đang xem ảnh để biết Niềng răng trong suốt Dorvik có phù hợp với bạn không.',
  open: 'Mở',
  open_in_google_maps: 'Mở trang này trong Google Maps?',
  plan_being_reviewed: 'Kế hoạch của bạn đang được xem xét',
  plan_being_reviewed_details:
    'Bác sĩ của chúng tôi đang kiểm tra lần cuối kế hoạch điều trị trước khi gửi đến bạn.',
  pre_assessment: 'Đánh giá sơ bộ',
  prepare_arrive_early: 'Đến trước 10–15 phút',
  prepare_arrive_early_description:
    'Nhờ vậy, bạn có thời gian làm thủ tục và nghỉ ngơi trước khi gặp bác sĩ.',
  prepare_dos_and_donts: 'Nên và không nên',
  prepare_dos_and_donts_description:
    'Nên đánh răng và dùng chỉ nha khoa trước khi đến. Không nên tô son, đeo bông tai hoặc dây chuyền, vì sẽ ảnh hưởng đến việc chụp X-quang và quét.',
  prepare_for_your_dental_visit_subtitle: 'Việc cần làm trước khi đi',
  prepare_proceed_to_reception: 'Đến quầy lễ tân',
  prepare_proceed_to_reception_description:
    'Hãy báo với lễ tân rằng bạn có lịch hẹn Dorvik và check-in bằng ứng dụng này.',
  prepare_receive_consent_form: 'Nhận phiếu đồng ý',
  prepare_receive_consent_form_description:
    'Sau khi check-in, bạn sẽ nhận được phiếu đồng ý trong ứng dụng này. Hãy thong thả đọc và ký trước khi điều trị.',
  prepare_safety_measure: 'An toàn của bạn là trên hết',
  prepare_safety_measure_description:
    'Phòng khám vệ sinh và khử khuẩn mọi phòng và dụng cụ giữa các lượt khám. Vui lòng báo trước cho chúng tôi nếu bạn không khỏe.',
  reason_for_rejection: 'Lý do từ chối: ',
  redirecting: 'Đang chuyển...',
  reschedule_appointment: 'Đổi lịch hẹn',
  resubmit: 'Gửi lại',
  retake_your_photo: 'Chụp lại ảnh của bạn',
  schedule_1: 'PHỤ LỤC 1',
  schedule_30_min_call:
    'Tiếp theo là gì? Hãy đặt cuộc gọi 15 phút với đội ngũ Chăm sóc khách hàng để biết thêm.',
  schedule_call_with_us: 'Hãy đặt lịch gọi với chúng tôi để cùng giải quyết.',
  signature: 'Chữ ký',
  smile_profile_photo_accepted: 'Đã chấp nhận',
  smile_profile_photo_rejected: 'Cần chụp lại',
  start_treatment_status_content:
    'Bạn đã có liệu trình Niềng răng trong suốt Dorvik. Nhấn tiếp tục để xem tiến độ điều trị.',
  submission_summary: 'Tóm tắt nội dung đã gửi',
  swipe_to_check_in: 'Vuốt để check-in',
  teeth_type: 'Tình trạng răng',
  three_d_scan_and_xray: 'Quét 3D và chụp X-quang',
  under_18_year_old_patient_clause:
    '* Nếu bệnh nhân dưới 18 tuổi, cha mẹ hoặc người giám hộ hợp pháp cũng phải ký để thể hiện sự đồng ý.',
  under_review: 'Đang xem xét',
  undo_signature: 'Hoàn tác chữ ký',
  unique_id_number: 'Số CCCD / hộ chiếu',
  unique_id_number_placeholder: 'Nhập số CCCD hoặc hộ chiếu',
  view_consent_form: 'Xem phiếu đồng ý',
  view_submitted_photos: 'Xem ảnh đã gửi',
  we_are_working_on_it: 'Chúng tôi đang xử lý!',
  we_have_put_together: 'Chúng tôi đã tổng hợp mọi điều bạn cần biết cho buổi khám.',
  we_have_questions: 'Chúng tôi có vài câu hỏi cho bạn',
  welcome_: 'Chào mừng bạn!',
  welcome_back: 'Chào mừng trở lại!',
  what_to_expect_on_your_first_dental_visit_subtitle: 'Chụp X-quang, quét 3D và gặp bác sĩ',
  what_went_wrong: 'Đã có vấn đề gì?',
  whats_next_subtitle: 'Kế hoạch điều trị và thanh toán',
  yet_to_check_in_content:
    'Khi đến phòng khám, hãy vuốt để check-in. Bạn có thể check-in từ 15 phút trước giờ hẹn.',
  you_got_a_date: 'Bạn đã có lịch hẹn!',
  you_will_receive_consent_form:
    'Bạn sẽ nhận được phiếu đồng ý này tại phòng khám. Bạn có thể đọc trước tại đây.',
  your_details: 'Thông tin của bạn',
  your_smile_profile: 'Hồ sơ nụ cười',
};
