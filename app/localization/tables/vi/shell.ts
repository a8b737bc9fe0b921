import type { shell as base } from '../en/shell';

export const shell: typeof base = {
  back_to_app: 'QUAY LẠI ỨNG DỤNG',
  care_team: 'Đội ngũ chăm sóc',
  chat_not_open: 'Cuộc trò chuyện chưa mở cho bạn',
  chat_not_open_content: 'Bạn có thể trò chuyện sau khi đăng nhập và có đội ngũ chăm sóc điều trị.',
  could_not_connect: 'Không thể kết nối internet. Vui lòng kiểm tra mạng của bạn.',
  intercom_chat_info_1:
    '{0} là nhân viên chăm sóc khách hàng và là đầu mối liên hệ chính của bạn trong suốt quá trình điều trị. Xin lưu ý rằng {0} không đưa ra lời khuyên y tế.',
  intercom_chat_info_2:
    'Bác sĩ {0} và hội đồng bác sĩ của Dorvik có thể đọc cuộc trò chuyện này để bạn nhận được lời khuyên phù hợp. {1} sẽ trả lời bạn nhanh nhất có thể.',
  intercom_chat_info_3:
    'Trong trường hợp cấp cứu y tế, hãy luôn liên hệ trực tiếp với bác sĩ {0} tại phòng khám, hoặc gọi số cấp cứu địa phương nếu bạn cần được cấp cứu ngay.',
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
  onboarding_heading_1: 'Hành trình nụ cười thật đơn giản',
  onboarding_heading_2: 'Mọi thứ nụ cười của bạn cần',
  onboarding_heading_3: 'Khay niềng có hợp với bạn không?',
  onboarding_heading_4: 'Bài hay cho nụ cười đẹp',
  open_link: 'Mở liên kết',
  please_check_your_network: 'Vui lòng kiểm tra mạng của bạn.',
  redirect_blog: 'Đang chuyển đến blog của chúng tôi.',
  redirect_lumplus_3d_viewer: 'Đang chuyển đến trình xem 3D',
  redirect_privacy_policy: 'Đang chuyển đến chính sách bảo mật.',
  redirect_shop: 'Đang chuyển đến cửa hàng trực tuyến.',
  redirect_terms_conditions: 'Đang chuyển đến điều khoản & điều kiện.',
  redirect_to_sky_trail: 'Đang chuyển đến trang web Dorvik',
  redirect_website: 'Đang chuyển đến trang đăng ký',
  shop_button: 'Cửa hàng',
  thanks_for_reaching_out: 'Cảm ơn bạn đã liên hệ!',
};
