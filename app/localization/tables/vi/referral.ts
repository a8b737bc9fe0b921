import type { referral as base } from '../en/referral';

export const referral: typeof base = {
  As_of: 'Tính đến',
  HowRefferalWork_friend_uses_your_link:
    'Người được giới thiệu dùng liên kết của bạn để hoàn thành đánh giá nụ cười.',
  HowRefferalWork_receive_reward:
    'Nhận {0} sau khi người được giới thiệu đến buổi hẹn và thanh toán khay niềng trong suốt Dorvik qua liên kết của bạn.',
  HowRefferalWork_share_your_link: 'Chia sẻ liên kết giới thiệu riêng của bạn.',
  HowRefferalWork_title: 'Cách giới thiệu bạn bè',
  HowRefferalWork_unlock_reward: 'Nhận phần thưởng qua 3 bước đơn giản:',
  Referafriend_Congratulations: 'Chúc mừng bạn!',
  Referafriend_No_activity: 'Không có lượt giới thiệu nào {0}',
  Referafriend_activities: 'Hoạt động giới thiệu',
  Referafriend_addressDetails_personal_information: 'Thông tin cá nhân',
  Referafriend_addressDetails_placeholder_1: 'Họ và tên (VD: Nguyễn Văn An)',
  Referafriend_addressDetails_placeholder_2: 'Số điện thoại (VD: 0912345678)',
  Referafriend_addressDetails_placeholder_3: 'Tên ngân hàng (VD: ABC)',
  Referafriend_addressDetails_placeholder_4: 'Tên chủ tài khoản (VD: NGUYEN VAN AN)',
  Referafriend_addressDetails_placeholder_5: 'Số tài khoản ngân hàng \n(VD: 5XX-2XXXXX-0XX)',
  Referafriend_addressDetails_placeholder_6: 'Địa chỉ nhận hàng \n(VD: 10 đường Hoa Sen, Quận 1)',
  Referafriend_addressDetails_placeholder_7: 'Mã bưu chính nơi nhận (VD: 700000)',
  Referafriend_addressDetails_placeholder_8: 'Mã ngân hàng (VD: 011)',
  Referafriend_addressDetails_please_share:
    'Vui lòng cung cấp thông tin sau để chúng tôi chuyển tiền thưởng cho bạn.',
  Referafriend_copied: 'Đã sao chép!',
  Referafriend_copy: 'Sao chép',
  Referafriend_earn: 'Nhận {0}',
  Referafriend_email_subject: 'Thư mời nhận tiền hoàn MIỄN PHÍ từ Dorvik! 💰🎁',
  Referafriend_endless_rewards:
    'Phần thưởng là không giới hạn! Tiếp tục giới thiệu để nhận thêm nhé.',
  Referafriend_every_dorvik_app_user_eligible:
    'Mọi người dùng ứng dụng Dorvik đều có thể tham gia chương trình giới thiệu bạn bè',
  Referafriend_how_do_i_earn: 'Làm sao để nhận[ {0}] tiền mặt?',
  Referafriend_how_do_i_redeem: 'Làm sao để đổi thưởng?',
  Referafriend_how_referal_works: 'Cách giới thiệu bạn bè',
  Referafriend_how_to_redeem: 'Cách đổi thưởng',
  Referafriend_invite_a_friend: 'Mời một người bạn.',
  Referafriend_need_help: 'Cần hỗ trợ?',
  Referafriend_no_referral: 'Hiện bạn chưa thể tham gia chương trình giới thiệu bạn bè, vì:',
  Referafriend_no_referral_activity: 'Bạn chưa có hoạt động giới thiệu nào',
  Referafriend_not_eligible: 'Bạn chưa đủ điều kiện, hoặc',
  Referafriend_not_in_your_country: 'Chương trình giới thiệu bạn bè chưa có tại quốc gia của bạn',
  Referafriend_once_verified_transfer_cash:
    'Sau khi xác minh, chúng tôi sẽ chuyển tiền thưởng vào tài khoản ngân hàng của bạn.',
  Referafriend_reach_out_to_us_once_friend:
    'Hãy liên hệ với chúng tôi khi người được giới thiệu đã thanh toán Niềng răng trong suốt Dorvik.',
  Referafriend_read_the_terms:
    'Đọc điều khoản và điều kiện của chương trình giới thiệu bạn bè <1>tại đây</1>',
  Referafriend_receive_cash:
    'Nhận[ {0}] tiền mặt khi người được giới thiệu thanh toán Niềng răng trong suốt Dorvik.',
  Referafriend_receive_cash_for_successful:
    'Nhận {0} tiền mặt cho mỗi lượt giới thiệu thành công. Người được giới thiệu cũng được giảm {1} cho hành trình Niềng răng trong suốt Dorvik!',
  Referafriend_received_your_details: 'Chúng tôi đã nhận thông tin của bạn!',
  Referafriend_redeem: 'Đổi thưởng',
  Referafriend_refer_a_friend_heading: 'Giới thiệu bạn bè, nhận {0} tiền mặt!',
  Referafriend_reward_completed_status_description:
    'Tuyệt vời! Tiền thưởng đã được chuyển vào tài khoản của bạn.',
  Referafriend_reward_pending_status_description:
    'Chúng tôi đã nhận thông tin ngân hàng. Chờ thêm chút nhé, bạn sẽ sớm nhận được tiền thưởng!',
  Referafriend_reward_status:
    'Chúng tôi đã nhận thông tin bạn gửi. Tiến độ sẽ được cập nhật tại đây khi phần thưởng bắt đầu được xử lý!',
  Referafriend_reward_status_last_updated: 'Cập nhật lần cuối: {0}',
  Referafriend_score_cash:
    'Nhận[ {0}] tiền mặt cho mỗi lượt giới thiệu thành công từ ngày 1/10/2024',
  Referafriend_send: 'Gửi',
  Referafriend_share: 'Chia sẻ liên kết',
  Referafriend_share_copy_link: 'Sao chép liên kết',
  Referafriend_share_email: 'Email',
  Referafriend_share_facebook: 'Facebook',
  Referafriend_share_line: 'LINE',
  Referafriend_share_messenger: 'Messenger',
  Referafriend_share_more: 'Thêm',
  Referafriend_share_on_social: 'Chia sẻ lên mạng xã hội',
  Referafriend_share_sms: 'SMS',
  Referafriend_share_telegram: 'Telegram',
  Referafriend_share_title: 'Chia sẻ với những người thân yêu!',
  Referafriend_share_twitter: 'Twitter',
  Referafriend_share_whatsapp: 'WhatsApp',
  Referafriend_share_your_unique_code:
    'Chia sẻ liên kết riêng và nhận {0} cho mỗi người dùng Niềng răng trong suốt Dorvik mà bạn giới thiệu.',
  Referafriend_start_earning: 'Bắt đầu nhận thưởng',
  Referafriend_successful: 'Thành công',
  Referafriend_tap_to_redeem: 'Chạm vào nút “Đổi thưởng” để cung cấp thông tin cá nhân',
  Referafriend_track_your_referrals: 'Theo dõi lượt giới thiệu',
  Referafriend_unlock_your_referral: 'Nhận phần thưởng giới thiệu qua 3 bước đơn giản:',
  Referafriend_useful_information: 'Thông tin hữu ích',
  Referafriend_you_have_earned: 'Phần thưởng này là của bạn, không kèm thêm điều kiện!',
  Referafriend_your_earnings: 'Tiền thưởng của bạn',
  Referafriend_your_friend_must_complete:
    '<1>Điều kiện giới thiệu & chuyển đổi gói:</1> Lượt giới thiệu chỉ được tính nếu người được giới thiệu hoàn thành kiểm tra nụ cười miễn phí trực tuyến qua liên kết của bạn trước buổi hẹn đầu tiên với bác sĩ.',
  Referafriend_your_friend_must_use:
    'Người được giới thiệu phải dùng liên kết riêng của bạn thì cả hai mới nhận được thưởng.',
  ReferralCampaign_booster_price_1: 'Chuyến du thuyền cho hai người',
  ReferralCampaign_booster_price_2: 'Hai đêm khách sạn cho hai người',
  ReferralCampaign_booster_price_3: 'Một máy tính bảng mới',
  ReferralCampaign_booster_price_extended_till: 'Gia hạn đến {0}!',
  ReferralCampaign_booster_price_heading: 'Giải thưởng thêm',
  ReferralCampaign_booster_price_or: 'HOẶC',
  ReferralCampaign_booster_price_subheading:
    'Dẫn đầu bảng xếp hạng đầu tiên và chọn phần quà của bạn:',
  ReferralCampaign_button: 'Xem quà chắc chắn nhận được!',
  ReferralCampaign_campaign_rules: 'Thể lệ chương trình',
  ReferralCampaign_campaign_rules_heading: 'Thể lệ chương trình',
  ReferralCampaign_description:
    'Chắc chắn nhận quà DorvikBright™[, cùng cơ hội trúng thêm {0}]! 🎉',
  ReferralCampaign_ended: 'ĐÃ KẾT THÚC',
  ReferralCampaign_ends: 'KẾT THÚC',
  ReferralCampaign_ends_capital: 'Kết thúc',
  ReferralCampaign_guide_content_1:
    'Bảng xếp hạng đầu tiên khép lại. Hãy rủ bạn bè đặt lịch tư vấn.',
  ReferralCampaign_guide_content_2:
    'Bảng xếp hạng chung cuộc khép lại. Tính những người đã thanh toán khay niềng.',
  ReferralCampaign_guide_heading: 'Giới thiệu bạn bè và nhận giải!',
  ReferralCampaign_heading: 'Giới thiệu bạn bè, vươn lên dẫn đầu!',
  ReferralCampaign_hide_full_list: 'Ẩn bớt',
  ReferralCampaign_leaderboard_consultations: 'Lượt tư vấn',
  ReferralCampaign_leaderboard_empty_text:
    'Chương trình vừa bắt đầu nên chưa có gì ở đây 🙇 Hãy quay lại để xem thứ hạng của bạn!',
  ReferralCampaign_leaderboard_rankings: 'Xếp hạng',
  ReferralCampaign_leaderboard_title: 'Thứ hạng của bạn: {0}',
  ReferralCampaign_paid_for_aligners: 'Đã thanh toán khay niềng',
  ReferralCampaign_phase_1_description: 'Đã đặt lịch tư vấn.',
  ReferralCampaign_phase_1_ended_description: 'Tiến tới chặng 2 để hoàn thành cuộc đua!',
  ReferralCampaign_phase_1_title: 'Bạn bè Dorvik',
  ReferralCampaign_phase_2_title: 'Bạn thân Dorvik',
  ReferralCampaign_phase_ends: 'Chặng {0} đã kết thúc!',
  ReferralCampaign_phase_number: 'CHẶNG {0}',
  ReferralCampaign_rule1:
    'Mọi bệnh nhân của Dorvik[ tính đến 00:00 ngày {0} (SGT)] đều tự động được tham gia.',
  ReferralCampaign_rule2:
    'Bạn bè của bạn phải đặt lịch tư vấn[ trong khoảng từ 00:00 ngày {0} đến 23:59 ngày {1} (SGT)].',
  ReferralCampaign_rule3:
    '[Bảng xếp hạng thứ hai khép lại lúc 23:59 ngày {0} (SGT). ]Người thắng giải sẽ được công bố[ ngày {1}].',
  ReferralCampaign_rules_ans1:
    'Mọi bệnh nhân của Dorvik[ tính đến {0}] đều tự động tham gia. Chỉ cần cập nhật ứng dụng lên phiên bản mới nhất để xem thứ hạng của bạn.',
  ReferralCampaign_rules_ans2:
    'Hãy chia sẻ liên kết giới thiệu riêng của bạn. Bạn bè dùng liên kết này được tính vào giải chung cuộc khi đã đến buổi tư vấn và thanh toán khay niềng.',
  ReferralCampaign_rules_ans3:
    '[Bảng xếp hạng khép lại vào {0}. ][Giải thưởng cho 3 người dẫn đầu:\nHạng 1: {1} tiền mặt][\nHạng 2: {2} tiền mặt][\nHạng 3: {3} tiền mặt]',
  ReferralCampaign_rules_heading: 'Luật chơi',
  ReferralCampaign_rules_qstn1: '1. Cách tham gia',
  ReferralCampaign_rules_qstn2: '2. Cách chơi',
  ReferralCampaign_rules_qstn3: '3. Cơ hội trúng giải lớn',
  ReferralCampaign_rules_sub1:
    'Chỉ 3 người thắng giải cao nhất được thông báo kết quả và cách nhận thưởng.',
  ReferralCampaign_rules_sub2:
    'Mỗi người dùng chỉ được nhận tối đa 1 phần thưởng nêu trên khi chương trình kết thúc.',
  ReferralCampaign_rules_sub3: 'Chương trình tuân theo thể lệ này và Điều khoản & Điều kiện.',
  ReferralCampaign_rules_sub4:
    'Nếu nhiều người đồng hạng, giải thưởng của hạng đó được chia đều cho họ.',
  ReferralCampaign_see_full_list: 'Xem danh sách đầy đủ',
  ReferralCampaign_started: 'ĐÃ BẮT ĐẦU',
  ReferralCampaign_starts: 'BẮT ĐẦU',
  ReferralCampaign_terms_1:
    'Chương trình dành cho mọi bệnh nhân của Dorvik có tài khoản ứng dụng Dorvik đang hoạt động.',
  ReferralCampaign_terms_2:
    'Chỉ những người đến buổi tư vấn[ muộn nhất vào {0}] và thanh toán khay niềng[ muộn nhất vào {1}] mới được tính vào bảng xếp hạng chung cuộc.',
  ReferralCampaign_terms_3:
    'Bạn bè phải dùng liên kết giới thiệu riêng của bạn. Mọi cách giới thiệu khác đều không được tính.',
  ReferralCampaign_terms_4:
    'Bạn không thể giới thiệu chính mình hoặc người đã là khách hàng của Dorvik.',
  ReferralCampaign_terms_5:
    'Nếu người được giới thiệu hủy điều trị hoặc được hoàn tiền, lượt giới thiệu đó sẽ không còn được tính.',
  ReferralCampaign_terms_6:
    'Giải thưởng tiền mặt được chuyển vào tài khoản ngân hàng đứng tên người thắng giải.',
  ReferralCampaign_terms_7: 'Giải thưởng không được chuyển nhượng hoặc đổi lấy sản phẩm khác.',
  ReferralCampaign_terms_8:
    'Dorvik có thể loại bất kỳ ai lợi dụng chương trình hoặc vi phạm thể lệ.',
  ReferralCampaign_terms_9:
    'Dorvik có thể thay đổi các điều khoản này hoặc kết thúc chương trình bất cứ lúc nào. Quyết định của Dorvik về mọi vấn đề của chương trình là quyết định cuối cùng. Apple và Google không tài trợ và không liên quan đến chương trình dưới bất kỳ hình thức nào.',
  ReferralCampaign_terms_and_conditions: 'Điều khoản và điều kiện',
  ReferralCampaign_time_duration_days: 'Còn {0} ngày',
  ReferralCampaign_time_duration_hours: 'Còn {0} giờ',
  ReferralCampaign_time_duration_months: 'Còn {0} tháng',
  ReferralCampaign_time_duration_months_and_half: 'Còn {0} tháng rưỡi',
  ReferralCampaign_time_duration_weeks: 'Còn {0} tuần',
  ReferralCampaign_try_luck: 'Thử vận may nào!',
  learn_more: 'Tìm hiểu thêm',
  line: 'LINE',
  name: 'Tên',
  paid: 'Đã thanh toán',
  referral_status_pending: 'Đang chờ',
  referral_status_pending_small: 'đang chờ',
  referral_status_successful: 'Thành công',
  referral_status_successful_small: 'thành công',
  referral_status_unsuccessful: 'Không thành công',
  referral_status_unsuccessful_small: 'không thành công',
  share_your_link: 'Chia sẻ liên kết giới thiệu riêng của bạn',
  status1: 'Trạng thái',
  user_details_input_error: 'Thông tin không hợp lệ, vui lòng thử lại.',
  whatsapp: 'WhatsApp',
};
