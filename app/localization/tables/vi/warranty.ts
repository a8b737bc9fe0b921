import type { warranty as base } from '../en/warranty';

export const warranty: typeof base = {
  activate_warranty_home: 'Kích hoạt bảo hành',
  camera_permission: 'Quyền sử dụng camera',
  camera_permission_message: 'Chúng tôi cần bạn cho phép sử dụng camera',
  select: 'Chọn',
  warranty_about_this_device: 'Về thiết bị này',
  warranty_activate: 'Kích hoạt',
  warranty_activate_warranty: 'Kích hoạt bảo hành',
  warranty_activate_warranty_description:
    'Kiểm tra tình trạng bảo hành của thiết bị Dorvik bằng cách nhập số sê-ri. <1>Bạn chỉ có thể kích hoạt bảo hành trong vòng 30 ngày kể từ ngày mua.</1>',
  warranty_activation_shall_be_accepted:
    'Bảo hành chỉ được kích hoạt <1>trong vòng 30 ngày kể từ ngày mua ban đầu</1>. Thời hạn bảo hành một năm bắt đầu từ <1>ngày kích hoạt bảo hành</1>.',
  warranty_back_to_home: 'Về Trang chủ',
  warranty_back_to_my_warranty: 'Về Bảo hành của tôi',
  warranty_by_continuing_you_agree_with_our_policies:
    'Khi tiếp tục, bạn đồng ý với \n<1>Điều khoản & Điều kiện</1> và <2>Chính sách bảo mật</2> của chúng tôi',
  warranty_claim_not_confirmed:
    'Chúng tôi chưa nhận được phản hồi và yêu cầu bảo hành của bạn có thể đã được gửi đến. Vui lòng kiểm tra email xác nhận sau vài phút và chỉ gửi lại nếu không có email.',
  warranty_date_of_activation: 'Ngày kích hoạt',
  warranty_day_31st_to_one_end: 'Từ ngày thứ 31 đến hết thời hạn bảo hành một năm',
  warranty_day_31st_to_one_end_policy_description:
    'Bảo hành áp dụng cho lỗi của linh kiện cơ điện phát sinh trong điều kiện sử dụng bình thường, không nhằm mục đích thương mại. Chúng tôi sẽ đổi thiết bị miễn phí cho bạn.\n Không bảo hành các bộ phận tiêu hao như đầu bàn chải, và hư hỏng do tai nạn hoặc sử dụng sai cách. Bảo hành mất hiệu lực nếu thiết bị bị thay đổi hoặc sửa chữa mà không được chúng tôi ủy quyền.\n Bảo hành chỉ có hiệu lực tại quốc gia nơi bạn mua thiết bị.',
  warranty_device_detail: 'Chi tiết thiết bị',
  warranty_device_details: 'Chi tiết thiết bị',
  warranty_device_not_loaded:
    'Bảo hành của bạn đã được kích hoạt, nhưng chúng tôi chưa tải được thiết bị. Bạn không cần nhập lại số sê-ri.',
  warranty_dorvik_vidiv_go_toothbrush: 'Bàn chải ZuredaVuvad™ Go',
  warranty_dorvik_vidiv_pro_toothbrush: 'Bàn chải ZuredaVuvad™ Pro',
  warranty_dorvik_waterflosser_pro: 'Dorvik Waterflosser Pro',
  warranty_duration_year: '{0} năm',
  warranty_eligible_coverage: 'Phạm vi bảo hành',
  warranty_email_us: 'Gửi email',
  warranty_email_us_description:
    'Hãy cho chúng tôi biết tên của bạn, thiết bị và màu sắc, cùng lý do yêu cầu bảo hành. Vui lòng đính kèm chứng từ mua hàng và ảnh hoặc video về lỗi.',
  warranty_email_us_warranty: 'Gửi yêu cầu bảo hành qua email',
  warranty_enter_serial_number: 'Nhập số sê-ri',
  warranty_first_30_days: '30 ngày đầu bảo đảm hoàn tiền',
  warranty_first_30_days_policy_description:
    'Nếu không hài lòng với thiết bị, bạn có thể yêu cầu hoàn tiền hoặc đổi hàng trong thời gian này.',
  warranty_for_the_following_dorvik_devices: 'Cho các thiết bị Dorvik sau:',
  warranty_get_help: 'Nhận hỗ trợ',
  warranty_get_help_note:
    'Xin lưu ý: bảo hành phải được kích hoạt trong vòng 30 ngày kể từ ngày mua. Yêu cầu không đáp ứng điều kiện này sẽ bị từ chối.',
  warranty_get_in_touch_with_us:
    'Hãy liên hệ với chúng tôi. Chúng tôi sẽ phản hồi sớm nhất có thể.',
  warranty_how_to_claim_your_warranty: 'Cách yêu cầu bảo hành',
  warranty_how_to_find_a_serial_number: 'Cách tìm số sê-ri',
  warranty_how_to_find_a_serial_number_description_1:
    'Số sê-ri nằm trên thẻ bảo hành trong hộp thiết bị.',
  warranty_how_to_find_a_serial_number_description_2:
    'Số sê-ri nằm trên thẻ bảo hành trong hộp thiết bị.',
  warranty_how_to_reset_toothbrush: 'Cách đặt lại bàn chải:',
  warranty_i_misplaced_my_warranty_card: 'Tôi làm mất thẻ bảo hành',
  warranty_invalid_email_try_again: 'Email không hợp lệ. Hãy thử lại',
  warranty_invalid_full_name_try_again: 'Họ tên không hợp lệ. Hãy thử lại',
  warranty_invalid_serial_number: 'Số sê-ri không hợp lệ',
  warranty_invalid_serial_number_try_again: 'Số sê-ri không hợp lệ. Hãy thử lại',
  warranty_misplaced_warranty_card: 'Mất thẻ bảo hành',
  warranty_my_devices: 'Thiết bị của tôi',
  warranty_okay: 'OK',
  warranty_order_id: 'Mã đơn hàng',
  warranty_order_id_optional: 'Mã đơn hàng (không bắt buộc)',
  warranty_personal_information: 'Thông tin cá nhân',
  warranty_photo_library: 'Thư viện ảnh',
  warranty_policy: 'Chính sách bảo hành',
  warranty_problems_submit_warranty: 'Gặp sự cố? Gửi yêu cầu bảo hành',
  warranty_purchase_from: 'Mua tại',
  warranty_purchased_from: 'Mua tại',
  warranty_receive_replacement: 'Nhận sản phẩm thay thế',
  warranty_receive_replacement_description: 'Chúng tôi sẽ giao sản phẩm thay thế đến tận nhà bạn.',
  warranty_required_upload_proof_of_purchase: 'Vui lòng tải chứng từ mua hàng lên',
  warranty_scan_qr_code: 'Quét mã QR trên thiết bị Dorvik của bạn',
  warranty_select_device: 'Chọn thiết bị',
  warranty_select_device_color: 'Chọn màu thiết bị',
  warranty_serial_number_small: 'Số sê-ri',
  warranty_show_similar_products: 'Xem sản phẩm tương tự',
  warranty_sign_in_or_create: 'Đăng nhập / Tạo tài khoản',
  warranty_sign_in_to_activate_warranty: 'Đăng nhập / Tạo tài khoản \nđể kích hoạt bảo hành',
  warranty_sign_in_to_activate_warranty_description:
    'Đăng nhập hoặc tạo tài khoản để kích hoạt bảo hành, theo dõi tình trạng và nhận quyền lợi thành viên.',
  warranty_still_having_trouble: 'Vẫn gặp sự cố?',
  warranty_submit_screen_description_invalid_serial_no:
    'Cảm ơn bạn đã thông báo, và rất tiếc vì số sê-ri không hợp lệ. Chúng tôi sẽ sớm liên hệ. Bạn sẽ nhận được email xác nhận tại <1>{0}</1>',
  warranty_submit_screen_description_misplaced_card:
    'Cảm ơn bạn đã thông báo, và rất tiếc vì thẻ bảo hành của bạn bị mất. Chúng tôi sẽ sớm liên hệ. Bạn sẽ nhận được email xác nhận tại <1>{0}</1>',
  warranty_success_popup_description:
    'Bảo hành thiết bị sẽ hết hạn vào <1>{0}</1>.\nHãy kiểm tra hộp thư để xem email xác nhận.',
  warranty_successfully_submitted: 'Đã gửi thành công!',
  warranty_take_a_photo: 'Chụp ảnh',
  warranty_troubleshooting: 'Khắc phục sự cố',
  warranty_troubleshooting_step_one: '1. Đặt bàn chải lên đế sạc.',
  warranty_troubleshooting_step_three: '3. Bật lại bàn chải.',
  warranty_troubleshooting_step_two:
    '2. Nhấn giữ nút dấu cộng trong 5 giây, đến khi 3 đèn báo nhấp nháy và bàn chải tắt.',
  warranty_upload_file: 'Tải tệp lên',
  warranty_upload_proof_of_purchase: 'Tải chứng từ mua hàng lên',
  warranty_wait_for_claim: 'Chờ duyệt yêu cầu bảo hành',
  warranty_wait_for_claim_description:
    'Khi yêu cầu được duyệt, chúng tôi sẽ gửi email hướng dẫn tiếp theo và xác nhận địa chỉ nhận hàng của bạn.',
  warranty_warranty_activated: 'Đã kích hoạt bảo hành',
  warranty_warranty_activated_check_your_email:
    'Đã kích hoạt bảo hành! Hãy kiểm tra hộp thư để xem email xác nhận.',
  warranty_warranty_expiration: 'Ngày hết hạn bảo hành',
  warranty_warranty_expired: 'Hết hạn bảo hành',
  warranty_warranty_till: 'Bảo hành đến {0}',
  warranty_what_can_i_claim: 'Những gì được bảo hành',
  warranty_where_did_you_buy_it_from: 'Bạn mua thiết bị ở đâu?',
  warranty_where_did_you_purchase: 'Bạn đã mua ở đâu?',
  warranty_you_can_activate_the_warranty:
    'Bạn có thể kích hoạt bảo hành cho các thiết bị Dorvik khác tại đây.',
  warranty_you_can_claim_after_signing_in:
    'Bạn có thể yêu cầu bảo hành sau khi đăng nhập vào tài khoản.',
};
