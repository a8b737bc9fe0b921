import { obt_jp_questions, occupations } from '../en/assessmentLists';
import type { generalMToQ as base } from '../en/generalMToQ';

export const generalMToQ: typeof base = {
  mark_all_as_read: 'Đánh dấu tất cả đã đọc',
  maximum_active_habit_count_reached:
    'Hãy hoàn thành các thói quen hiện tại trước nhé, 5 thói quen cùng lúc thì hơi nhiều',
  meet_your_new_smile: 'Chào đón nụ cười mới',
  min_cap: 'PHÚT',
  minus_wear_time: 'Bớt thời gian đeo',
  minutes: 'Phút',
  more_deals: 'Thêm nụ cười, thêm ưu đãi',
  my_cart: 'Giỏ hàng',
  my_habits: 'Thói quen của tôi',
  my_notifications_small: 'Thông báo của tôi',
  my_orders: 'Đơn hàng của tôi',
  my_photo_journal: 'Nhật ký ảnh của tôi',
  my_progress_small: 'Tiến triển của tôi',
  my_surveys: 'Khảo sát của tôi',
  my_warranty: 'Bảo hành của tôi',
  my_dorvik_journey: 'Hành trình Dorvik của tôi',
  my_dorvikclear_journey: 'Hành trình DorvikClear™ của tôi',
  name: 'Tên',
  name_and_signature_of_guardian: 'Họ tên và chữ ký của cha mẹ hoặc người giám hộ',
  name_and_signature_of_guardian_placeholder: 'Nhập họ tên người giám hộ',
  name_of_patient: 'Họ tên bệnh nhân',
  name_of_patient_placeholder: 'Nhập họ tên bệnh nhân',
  nearly_there: 'Sắp xong rồi!',
  need_some_help: 'Bạn cần hỗ trợ?',
  need_to_change_dental_appointment: 'Cần đổi lịch hẹn nha khoa?',
  new_aligner_set: 'Bộ khay niềng mới đang chờ bạn.',
  next: 'Tiếp',
  next_aligner_switch: 'Lần đổi khay tiếp theo:',
  next_any_enquiries: 'Bạn có thắc mắc?',
  next_any_enquiries_description:
    'Nếu muốn biết thêm thông tin, <1>hãy liên hệ với chúng tôi</1>. Đội ngũ chăm sóc khách hàng trả lời qua WhatsApp trong giờ làm việc và qua email bất cứ lúc nào.',
  next_payment: 'Thanh toán',
  next_payment_description:
    'Nếu hài lòng với kế hoạch điều trị, bạn có thể duyệt và bắt đầu điều trị.',
  next_payment_description_i: 'Việc duyệt của bạn được xác nhận khi:',
  next_payment_description_ii: 'Thanh toán một lần, và/hoặc ',
  next_payment_description_iii: 'Trả góp hằng tháng.',
  next_switch_capital: 'Lần đổi tới!',
  next_treatment_plan: 'Kế hoạch điều trị',
  next_treatment_plan_description:
    'Bạn sẽ nhận được kế hoạch điều trị sau khoảng 14 ngày làm việc, kèm mô phỏng 3D cho thấy răng di chuyển thế nào.',
  nice_photos_submitted: 'Tuyệt! Đã gửi ảnh',
  no: 'KHÔNG',
  no_aligners_worn: 'Số khay niềng đã đeo',
  no_chat_with_us: 'Không - trò chuyện ngay',
  no_items: 'Không có mục nào để hiển thị',
  no_orders_to_show: 'Chưa có đơn hàng nào',
  no_patient_assigned: 'Chưa có bệnh nhân nào được phân công',
  no_photos_available: 'Không có ảnh',
  no_show: 'Không đến',
  no_thanks: 'Không, cảm ơn!',
  no_lum_aligners_worn: 'Số khay niềng LumStage đã đeo',
  none_of_the_above: 'Không có lựa chọn nào ở trên',
  not_a_member: 'Chưa là thành viên?',
  not_applicable: 'Không áp dụng',
  not_at_all: 'Không hề',
  not_happy_with_photo: 'Chưa ưng ảnh này? Chạm để chụp lại',
  not_now: 'Để sau',
  not_now_button: 'Để sau',
  not_time_to_switch: 'Chưa đến lúc đổi khay',
  not_time_to_switch_description:
    'Hãy tiếp tục đeo khay niềng hiện tại. Bước tiếp theo có trong mục Tổng quan.',
  notification: 'Thông báo',
  notifications: 'Thông báo',
  observe_movement_of_teeth:
    'Quan sát răng di chuyển qua từng tuần và nụ cười của bạn khi kết thúc điều trị.',
  obt_jp_questions,
  'obt_photo_rejected-Irrelevant photos': 'Vui lòng gửi ảnh răng của bạn để đánh giá sơ bộ',
  'obt_photo_rejected-Lips Covering': 'Có ảnh môi che mất răng; hãy thử dùng ngón tay kéo môi ra',
  'obt_photo_rejected-Lower Teeth Obstructed': '8 răng trước hàm dưới cần thấy rõ trong ảnh',
  'obt_photo_rejected-No Side Bite Photo': 'Vui lòng gửi lại ảnh chụp bên cạnh',
  'obt_photo_rejected-Not Biting Down Fully': 'Vui lòng cắn răng hàm tự nhiên và chụp lại ảnh',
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
  occupations,
  oh_no: 'Ôi không!',
  ok: 'OK',
  ok_got_it: 'OK, đã hiểu!',
  ok_small: 'Ok',
  onboarding_body_1:
    'Theo dõi thời gian đeo, đổi khay niềng và xem tiến triển, tất cả ở cùng một nơi.',
  onboarding_body_2:
    'Khám phá các sản phẩm chăm sóc răng miệng giúp nụ cười luôn khỏe đẹp và rạng rỡ.',
  onboarding_body_3:
    'Hãy gửi ảnh răng, bác sĩ của chúng tôi sẽ cho bạn biết khay niềng có phù hợp không.',
  onboarding_body_4: 'Đọc lời khuyên từ chuyên gia nha khoa về cách chăm sóc răng và nụ cười.',
  onboarding_caption_1: 'Hành\u00a0trình DorvikClear',
  onboarding_caption_2: 'Mua\u00a0sắm',
  onboarding_caption_3: 'Đánh\u00a0giá Zazir',
  onboarding_caption_4: 'Blog',
  onboarding_contact_us_content:
    'Bác sĩ của chúng tôi đã xem ảnh, và bạn phù hợp với Niềng răng trong suốt Dorvik!',
  onboarding_heading_1: 'Hành trình nụ cười thật đơn giản',
  onboarding_heading_2: 'Mọi thứ nụ cười của bạn cần',
  onboarding_heading_3: 'Khay niềng có hợp với bạn không?',
  onboarding_heading_4: 'Bài hay cho nụ cười đẹp',
  onboarding_image_rejected_content:
    'Bác sĩ của chúng tôi đã xem ảnh của bạn. Rất tiếc, Niềng răng trong suốt Dorvik chưa phải là lựa chọn tốt nhất cho bạn lúc này.',
  onboarding_image_rejected_others_content:
    'Bác sĩ của chúng tôi cần biết thêm một chút về răng của bạn để hoàn thành đánh giá.',
  onboarding_image_review_failed_content:
    'Bác sĩ của chúng tôi chưa thể đánh giá nụ cười qua những ảnh bạn đã gửi. Vui lòng chụp lại, chỉ mất một phút thôi.',
  onboarding_notification:
    'Bật thông báo để là người đầu tiên biết về sản phẩm mới, được nhắc các thói quen tốt cho sức khỏe, nhận ưu đãi riêng trên ứng dụng và cập nhật đơn hàng.',
  onboarding_review_status_content:
    'Bác sĩ của chúng tôi đang xem ảnh để biết Niềng răng trong suốt Dorvik có phù hợp với bạn không.',
  onboarding_terms_conditions:
    'Cho phép Dorvik sử dụng hoạt động trực tuyến của bạn và chia sẻ với đối tác của chúng tôi, để bạn tìm sản phẩm nhanh hơn và thấy những ưu đãi dành cho mình.',
  once_you_have_reached:
    'Và thế là xong! Khi bạn duy trì một thói quen 21 ngày liên tiếp, thói quen đó sẽ chuyển sang “hoàn thành”',
  one_dream_smile: 'Nụ cười trong mơ sắp đến rồi!',
  one_dream_smile_is_coming: 'Nụ cười trong mơ của bạn đang thành hình!',
  oops: 'Rất tiếc!',
  oops_We_are_unable_to_treat_people_under:
    'Rất tiếc! Chúng tôi không thể điều trị cho người có độ tuổi dưới ',
  open: 'Mở',
  open_in_google_maps: 'Mở trang này trong Google Maps?',
  open_link: 'Mở liên kết',
  open_link_big: 'MỞ LIÊN KẾT',
  or_continue_as_guest: 'hoặc tiếp tục với tư cách <1>Khách</1>',
  order_changed: 'Đơn hàng của bạn đã thay đổi',
  order_changed_description:
    'Bạn chưa bị trừ tiền. Vui lòng kiểm tra sản phẩm và tổng tiền trước khi tiếp tục.',
  order_confirmation_heading: 'Cảm ơn bạn đã đặt hàng!\nChúng tôi đang chuẩn bị đơn.',
  order_confirmation_subheading: 'Chúng tôi cũng đã gửi email xác nhận cho bạn.',
  order_date: 'Ngày đặt hàng:',
  order_details: 'Chi tiết đơn hàng',
  order_details_item_unavailable: 'Một sản phẩm trong giỏ hàng hiện không có sẵn',
  order_elsewhere:
    'Bạn đang đặt hàng ở một cửa sổ khác. Vui lòng hoàn tất ở đó hoặc đóng cửa sổ ấy.',
  order_gone_description:
    'Các sản phẩm này không còn trong giỏ hàng. Vui lòng xem các đơn hàng của bạn trước khi đặt lại.',
  order_id: 'Đơn hàng #{0}',
  order_not_confirmed: 'Chưa được xác nhận',
  order_quantity: '{0} sản phẩm',
  order_quantity_singular: '{0} sản phẩm',
  order_status: {
    CancelRequested: 'Đã yêu cầu hủy',
    Cancelled: 'Đã hủy',
    Confirmed: 'Đã xác nhận',
    Delivered: 'Đã giao',
    Failed: 'Thất bại',
    Ordered: 'Đã đặt hàng',
    OutOfStock: 'Hết hàng',
    Packed: 'Đã đóng gói',
    Pending: 'Đang chờ xử lý',
    Picked: 'Đã lấy hàng',
    Return: 'Trả hàng',
    ReturnRequested: 'Đã yêu cầu trả hàng',
    Shipped: 'Đã gửi hàng',
  },
  order_under_way_description:
    'Chúng tôi chưa nhận được phản hồi. Nếu bạn rời đi, đơn hàng vẫn có thể được xử lý.',
  other_risks: 'Rủi ro khác',
  other_risks_content:
    'Khay niềng có thể mòn, nứt hoặc bị mất, và những mảnh rất nhỏ có thể bị nuốt phải do sơ ý. Một số răng có thể không di chuyển theo kế hoạch, khi đó có thể cần điều trị thêm.',
  others: 'Khác',
  our_dorvik_invisible_braces: 'Niềng răng trong suốt Dorvik:',
  out_of_five_stars: '{0} trên 5 sao',
  outcome: 'Kết quả',
  outcome_content:
    'Việc điều trị được lên kế hoạch để đạt kết quả tốt nhất cho bạn, nhưng không thể bảo đảm một kết quả cụ thể. Kết quả phụ thuộc vào răng và xương của bạn, và vào việc bạn đeo khay niềng tốt đến đâu.',
  outline_of_procedure: '{0}{1}Sơ lược quy trình',
  outline_of_procedure_info:
    'Bác sĩ khám răng, chụp X-quang và quét 3D hoặc lấy dấu răng. Từ đó, bác sĩ của chúng tôi lập kế hoạch điều trị, và khay niềng được làm sau khi bạn duyệt kế hoạch. Bạn đeo mỗi bộ ít nhất 22 giờ mỗi ngày, trong khoảng 7 đến 10 ngày, rồi đổi sang bộ tiếp theo.',
  page_first: 'Trang đầu',
  page_last: 'Trang cuối',
  page_next: 'Trang sau',
  page_previous: 'Trang trước',
  paid: 'Đã thanh toán',
  pain: 'Đau',
  past: 'Đã qua',
  past_conditions: 'Tiền sử bệnh',
  past_conditions_content:
    'Chấn thương, điều trị nha khoa hoặc bệnh lý trước đây có thể ảnh hưởng đến răng và việc điều trị. Vui lòng cho bác sĩ biết tiền sử nha khoa và sức khỏe của bạn, cùng mọi loại thuốc bạn đang dùng.',
  past_purchases: 'Đã mua trước đây',
  patient_transfer: 'Chuyển bệnh nhân',
  patient_transfer_content:
    'Nếu bạn chuyển nơi ở hoặc muốn đổi bác sĩ, hãy báo cho chúng tôi càng sớm càng tốt. Chúng tôi sẽ giúp bạn chuyển sang phòng khám đối tác khác nếu có. Có thể phát sinh thêm phí.',
  patient_visited_app: 'Bệnh nhân đã vào ứng dụng',
  patients: 'Bệnh nhân',
  patients_informed_consent: '{0}{1}Sự đồng ý của bệnh nhân về \nđiều trị chỉnh nha Dorvik',
  patients_informed_consent_info:
    'Thông tin này giúp bạn hiểu rõ trước khi quyết định điều trị. Vui lòng đọc kỹ và hỏi bác sĩ về bất kỳ điều gì chưa rõ trước khi đồng ý.',
  pending_confirmation: 'Chờ xác nhận',
  periodontal_or_gum_disease_cavities: 'Bệnh nướu và sâu răng',
  periodontal_or_gum_disease_cavities_content:
    'Bệnh nướu, sâu răng hoặc vết ố vĩnh viễn có thể xuất hiện nếu bạn không đánh răng và dùng chỉ nha khoa kỹ, hoặc nếu bạn ăn uống đồ ngọt khi đang đeo khay niềng.',
  phone_number: 'Số điện thoại',
  phone_number_already_exist: 'Số điện thoại này đã được đăng ký. Nhấn để <1>đăng nhập.</1>',
  photo: 'Ảnh',
  photo_download: 'Tải ảnh xuống',
  photo_next: 'Ảnh tiếp theo',
  photo_not_loaded: 'Không thể tải ảnh này.',
  photo_of_day: 'Ảnh ngày {0}',
  photo_position: 'Ảnh {0} trên {1}',
  photo_previous: 'Ảnh trước',
  photo_zoom: 'Thu phóng',
  photo_zoom_in: 'Phóng to',
  photo_zoom_out: 'Thu nhỏ',
  photo_added: 'Đã thêm ảnh!',
  photo_image_saved_and_uploaded_successfully: 'Đã lưu và tải ảnh lên!',
  photo_image_saved_to_pictures: 'Đã lưu ảnh vào Thư viện.',
  photo_journey: 'Hành trình ảnh của bạn bắt đầu từ đây',
  photo_journey_content: 'Hãy chụp nụ cười của bạn trên suốt hành trình và xem sự thay đổi.',
  photo_of_review: 'Ảnh đánh giá',
  photo_date_not_changed: 'Chưa đổi được ngày',
  photo_date_not_changed_description: 'Ảnh đã được lưu với ngày cũ. Vui lòng chọn lại ngày.',
  photo_save_failed: 'Lưu thất bại',
  photo_saved: 'Đã lưu',
  photo_select_display_photo: 'Chọn ảnh hiển thị',
  photo_upload: 'Tải ảnh lên',
  photo_upload_failed: 'Tải lên thất bại',
  photo_upload_success: 'Đã tải ảnh lên!',
  photo_uploading_image: 'Đang tải ảnh lên...',
  photos_uploaded: 'Ảnh đã tải lên',
  payment_declined: 'Thanh toán bị từ chối',
  payment_declined_description:
    'Bạn chưa bị trừ tiền. Đơn hàng vẫn được giữ: hãy thử lại hoặc dùng thẻ khác.',
  payment_not_available: 'Ứng dụng chưa hỗ trợ thanh toán bằng thẻ',
  place_order: 'Đặt hàng',
  plan_being_reviewed: 'Kế hoạch của bạn đang được xem xét',
  plan_being_reviewed_details:
    'Các nha sĩ của chúng tôi đang kiểm tra lần cuối kế hoạch điều trị trước khi gửi đến bạn.',
  please_check_your_network: 'Vui lòng kiểm tra mạng của bạn.',
  please_confirm_first: 'Trước tiên, vui lòng xác nhận:',
  please_login_again: 'Phiên đăng nhập của bạn đã hết hạn. Vui lòng đăng nhập lại',
  please_remove_aligners: 'Vui lòng tháo khay niềng',
  postcode: 'Mã bưu chính',
  pre_assessment: 'Đánh giá sơ bộ',
  preferred_slot: 'Khung giờ mong muốn',
  prepare_arrive_early: 'Đến trước 10–15 phút',
  prepare_arrive_early_description:
    'Nhờ vậy, bạn có thời gian làm thủ tục và nghỉ ngơi trước khi gặp bác sĩ.',
  prepare_dos_and_donts: 'Nên và không nên',
  prepare_dos_and_donts_description:
    'Nên đánh răng và dùng chỉ nha khoa trước khi đến. Không nên tô son, đeo bông tai hoặc dây chuyền, vì sẽ ảnh hưởng đến việc chụp X-quang và quét.',
  prepare_for_your_dental_visit: 'Chuẩn bị cho buổi khám răng',
  prepare_for_your_dental_visit_description: 'Vài bước đơn giản để buổi khám diễn ra suôn sẻ.',
  prepare_for_your_dental_visit_subtitle: 'Việc cần làm trước khi đi',
  prepare_for_your_dental_visit_title: 'Chuẩn bị cho buổi khám răng',
  prepare_proceed_to_reception: 'Đến quầy lễ tân',
  prepare_proceed_to_reception_description:
    'Hãy báo với lễ tân rằng bạn có lịch hẹn Dorvik và check-in bằng ứng dụng này.',
  prepare_receive_consent_form: 'Nhận phiếu đồng ý',
  prepare_receive_consent_form_description:
    'Sau khi check-in, bạn sẽ nhận được phiếu đồng ý trong ứng dụng này. Hãy thong thả đọc và ký trước khi điều trị.',
  prepare_safety_measure: 'An toàn của bạn là trên hết',
  prepare_safety_measure_description:
    'Phòng khám vệ sinh và khử khuẩn mọi phòng và dụng cụ giữa các lượt khám. Vui lòng báo trước cho chúng tôi nếu bạn không khỏe.',
  price: 'Giá',
  privacy_policy_big: 'Chính sách bảo mật',
  proceed_to_payment: 'Tiến hành thanh toán',
  products_in_bundle: 'Sản phẩm trong gói',
  profile: 'Hồ sơ',
  progress: 'Tiến triển',
  promo_code: 'Mã khuyến mãi',
  promo_code_content:
    'Bạn có mã giảm giá hoặc mã khuyến mãi? Nhập tại đây, chúng tôi sẽ trừ vào tổng tiền.',
  protruding_teeth: 'Răng hô',
  purchase_history: 'Lịch sử mua hàng',
  qty: 'SL: {0}',
  quantity_decrease: 'Giảm số lượng',
  quantity_increase: 'Tăng số lượng',
  questions: 'Bạn có thắc mắc?',
};
