import type { retainers as base } from '../en/retainers';

export const retainers: typeof base = {
  are_you_sure: 'Bạn chắc chứ?',
  are_you_sure_content: 'Có tài khoản Dorvik, bạn sẽ có trải nghiệm tốt hơn trên ứng dụng.',
  breath_shield: 'Breath Shield',
  create_account: 'Tạo tài khoản',
  dorvik_invisible_braces: 'Niềng răng trong suốt Dorvik',
  dorvik_products_bought_question: 'Bạn đã mua sản phẩm Dorvik ở đâu?',
  dorvik_products_tried_question: 'Bạn đã từng dùng sản phẩm Dorvik nào?',
  floss: 'Chỉ nha khoa',
  from: 'Từ',
  get_started_small: 'Bắt đầu',
  lazada: 'Lazada',
  not_applicable: 'Không áp dụng',
  onboarding_notification:
    'Bật thông báo để là người đầu tiên biết về sản phẩm mới, được nhắc các thói quen tốt cho sức khỏe, nhận ưu đãi riêng trên ứng dụng và cập nhật đơn hàng.',
  onboarding_terms_conditions:
    'Cho phép Dorvik sử dụng hoạt động trực tuyến của bạn và chia sẻ với đối tác của chúng tôi, để bạn tìm sản phẩm nhanh hơn và thấy những ưu đãi dành cho mình.',
  or_continue_as_guest: 'hoặc tiếp tục với tư cách <1>Khách</1>',
  price_from: 'Từ {0}',
  refill_purchase_activate_your_warranty: 'Kích hoạt bảo hành',
  refill_purchase_activate_your_warranty_content:
    'Đăng ký thiết bị trong ứng dụng trong vòng 30 ngày kể từ ngày mua để bắt đầu bảo hành.',
  refill_purchase_book_appointments_track_aligner_montior:
    'Đặt lịch hẹn, theo dõi thời gian đeo và tiến triển điều trị của bạn.',
  refill_purchase_browse_our_full_products: 'Xem toàn bộ sản phẩm và nhận ưu đãi đặc biệt.',
  refill_purchase_see_your_smile_transform: 'Xem nụ cười của bạn thay đổi',
  refill_purchase_shop_oral_products: 'Mua sản phẩm chăm sóc răng miệng',
  retainer_journey_a_slight_relapse:
    'Có, răng xô lệch nhẹ là chuyện thường gặp, vì răng có xu hướng tự nhiên dịch chuyển theo thời gian. Đeo hàm duy trì theo hướng dẫn sẽ hạn chế tối đa điều này.',
  retainer_journey_about_retainers: 'Mọi điều về hàm duy trì',
  retainer_journey_after_your_invisible_braces:
    'Sau khi niềng răng trong suốt, xương và nướu quanh răng cần thời gian để ổn định. Hàm duy trì giữ răng đúng vị trí để nụ cười luôn như bạn yêu thích.',
  retainer_journey_designed_to_stabilise: 'Thiết kế để ổn định khớp cắn',
  retainer_journey_dorvikFresh: 'DorvikFresh™',
  retainer_journey_dorvik_retainers: 'Hàm duy trì Dorvik',
  retainer_journey_find_out_more: 'Tìm hiểu thêm',
  retainer_journey_find_out_more_about_retainers: 'Tìm hiểu thêm về hàm duy trì tại đây',
  retainer_journey_follow_us: 'Theo dõi chúng tôi trên mạng xã hội',
  retainer_journey_gently_push_the_retainer:
    'Dùng đầu ngón tay nhẹ nhàng ấn hàm duy trì lên răng cho đến khi ôm khít. Đừng cắn để ép vào, vì có thể làm hỏng hàm.',
  retainer_journey_get_an_update: 'Nhận tin mới \ntừ chúng tôi!',
  retainer_journey_get_your_retainers: 'Đặt hàm duy trì Dorvik của bạn!',
  retainer_journey_help_you_adapt: 'Hàm duy trì giúp bạn làm quen với khớp cắn mới.',
  retainer_journey_helps_stabilise:
    'Đeo hàm duy trì giúp ổn định răng trong khi nướu và xương thích nghi.',
  retainer_journey_heres_what_you_need_to_know:
    'Đây là những điều bạn cần biết để giữ nụ cười đẹp dài lâu.',
  retainer_journey_heres_your_grin_routine:
    'Xin chào, đây là thói quen \ncười tươi mới: DorvikFresh™',
  retainer_journey_how_do_you_wear: 'Đeo hàm duy trì như thế nào?',
  retainer_journey_how_long_should_you_wear: 'Nên đeo hàm duy trì trong bao lâu?',
  retainer_journey_how_may_types: 'Có mấy loại hàm duy trì?',
  retainer_journey_is_it_common: 'Răng xô lệch sau điều trị có thường gặp không?',
  retainer_journey_keep_your_smile_forever: 'Giữ mãi nụ cười đẹp sau khi niềng răng trong suốt',
  retainer_journey_keeps_teeth_in_place: 'Giữ răng đúng vị trí',
  retainer_journey_once_you_purchase:
    'Khi bạn đã mua hàm duy trì, chúng tôi sẽ làm vừa với răng của bạn và báo khi làm xong. Cho đến lúc đó, hãy tiếp tục đeo bộ khay niềng cuối cùng.',
  retainer_journey_order_retainers: 'Đặt hàm duy trì',
  retainer_journey_purchased_on: 'Ngày mua',
  retainer_journey_reatiners_keep_your_teeth_straight:
    'Hàm duy trì giữ răng luôn đều sau khi điều trị.',
  retainer_journey_reduces_teeth_movement: 'Hạn chế răng dịch chuyển',
  retainer_journey_replace_reatiners_every_six:
    'Thay hàm duy trì sáu tháng một lần để nụ cười luôn đều đẹp! ',
  retainer_journey_retainer_info:
    'Hàm duy trì là khí cụ được làm riêng, ôm vừa răng và giữ răng ở vị trí mới sau khi điều trị.',
  retainer_journey_retainer_types:
    'Có hai loại. Hàm duy trì tháo lắp trong suốt, có thể tháo ra khi ăn và vệ sinh. Hàm duy trì cố định là sợi dây mảnh được bác sĩ gắn phía sau răng.',
  retainer_journey_retainer_wear_and_care: 'Cách đeo và chăm sóc hàm duy trì',
  retainer_journey_retainers_need_to_be_worn:
    'Hàm duy trì cần được đeo 22 giờ mỗi ngày trong những tháng đầu, và sau đó đeo mỗi đêm. Bác sĩ sẽ cho bạn biết điều gì phù hợp nhất.',
  retainer_journey_wanted_more_information: 'Muốn biết thêm thông tin?',
  retainer_journey_what_is_retainer: 'Hàm duy trì là gì?',
  retainer_journey_what_you_need_to_know: 'Những điều bạn cần biết',
  retainer_journey_when_can_you_start: 'Khi nào có thể bắt đầu đeo hàm duy trì?',
  retainer_journey_when_i_purchase: 'Sau khi mua hàm duy trì thì sao?',
  retainer_journey_when_you_can_start: 'Khi nào có thể bắt đầu \nđeo hàm duy trì? ',
  retainer_journey_why_is_it_important: 'Vì sao đeo hàm duy trì lại quan trọng?',
  retainer_journey_why_wear_retainers: 'Vì sao nên đeo hàm duy trì ',
  retainer_journey_your_treating_denstist:
    'Bác sĩ điều trị sẽ cho bạn biết khi nào hoàn thành điều trị và có thể bắt đầu đeo hàm duy trì.',
  rp_onboarding_video_button_label: 'Bắt đầu nào!',
  rp_onboarding_video_description:
    'Tài khoản là tấm vé đưa bạn đến những ưu đãi riêng không thể bỏ lỡ.',
  rp_onboarding_video_title: 'Đăng ký để được đón tiếp như VIP.',
  shopee: 'Shopee',
  smile_goal_1: 'Tôi muốn răng đều hơn / chỉnh khớp cắn.',
  smile_goal_2: 'Tôi muốn vệ sinh răng miệng tốt hơn.',
  smile_goal_3: 'Tôi muốn răng trắng hơn.',
  smile_goal_4: 'Khác.',
  smile_goals_info:
    'Thông tin này giúp chúng tôi cá nhân hóa trải nghiệm của bạn trên ứng dụng Dorvik.',
  smile_goals_question: 'Bạn mong muốn nụ cười như thế nào?',
  toothbrushes: 'Bàn chải',
  toothpastes: 'Kem đánh răng',
};
