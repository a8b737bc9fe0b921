import type { components as base } from '../en/components';

export const components: typeof base = {
  Phone: 'Điện thoại',
  ReferralCampaign_limited: 'Có hạn',
  absolutely: 'Chắc chắn',
  accept_proceed: 'Đồng ý & tiếp tục',
  all_done: 'Xong rồi!',
  allergic_reaction: 'Phản ứng dị ứng',
  allergic_reaction_content:
    'Trong một số ít trường hợp, bạn có thể bị dị ứng với chất liệu của khay niềng. Nếu thấy sưng, phát ban hoặc ngứa, hãy ngừng đeo khay niềng và liên hệ ngay với bác sĩ.',
  alternatives_benefits_risks_inconveniences:
    '{0}{1}Phương án thay thế – Lợi ích, rủi ro & bất tiện',
  alternatives_benefits_risks_inconveniences_info:
    'Có những cách khác để làm thẳng răng, chẳng hạn niềng răng mắc cài kim loại hoặc sứ. Các cách này có thể phù hợp hơn với trường hợp phức tạp, nhưng dễ thấy hơn, không tháo ra được khi ăn và đánh răng, và có thể cần đến phòng khám nhiều lần hơn. Bạn cũng có thể chọn không điều trị; khi đó răng có thể giữ nguyên như hiện tại hoặc tiếp tục xô lệch theo thời gian.',
  and: 'và',
  benefits_of_procedure: '{0}{1}Lợi ích của điều trị',
  benefits_of_procedure_info:
    'Răng đều dễ làm sạch hơn, giúp phòng ngừa sâu răng và bệnh nướu. Điều trị cũng có thể cải thiện khớp cắn, nụ cười và sự tự tin của bạn.',
  bite: 'Khớp cắn',
  bite_content:
    'Khớp cắn có thể thay đổi trong quá trình điều trị và cho cảm giác khác lạ trong một thời gian. Ở một số trường hợp, khớp cắn có thể cần điều chỉnh thêm sau điều trị.',
  bonded_retainers: 'Hàm duy trì cố định',
  bonded_retainers_content:
    'Nếu bạn có hàm duy trì cố định phía sau răng, bác sĩ phải tháo ra trước khi điều trị. Việc tháo có thể được tính phí riêng.',
  by_accepting: 'Khi tiếp tục, bạn đồng ý với',
  click_to_change: 'Chạm để thay đổi',
  comfortable: 'Thoải mái',
  comfortable_content:
    'Khay niềng trơn nhẵn, cắt theo viền nướu, không có dây hay mắc cài kim loại.',
  date_part_day: 'Ngày',
  date_part_month: 'Tháng',
  date_part_year: 'Năm',
  disclaimer_content:
    'Thông tin trong ứng dụng này chỉ mang tính tham khảo chung và không phải là lời khuyên y tế. Vui lòng hỏi bác sĩ nếu bạn có thắc mắc về sức khỏe răng miệng hoặc việc điều trị.',
  dorvik_product_description: '{0}{1}Mô tả sản phẩm Dorvik',
  dorvik_product_description_info:
    'Niềng răng trong suốt Dorvik là một chuỗi khay niềng trong suốt, tháo lắp được và làm riêng cho bạn. Mỗi bộ đưa răng tiến gần hơn một chút đến vị trí đã lên kế hoạch.',
  effective: 'Hiệu quả',
  effective_content: 'Điều trị mang lại kết quả tối ưu, chính xác trong thời gian ngắn.',
  explanation: 'Giải thích',
  fairly_priced: 'Giá hợp lý',
  fairly_priced_content: 'Rẻ hơn đến 70% so với các hệ thống khay niềng khác.',
  giving_you_a_better:
    'Chúng tôi cam kết mang đến trải nghiệm tốt hơn, đồng thời giữ an toàn cho dữ liệu cá nhân của bạn.',
  in_order_to_optimise:
    'Để tối ưu trải nghiệm của bạn, chúng tôi có thể chia sẻ thông tin này với các đối tác đáng tin cậy giúp vận hành dịch vụ. Bạn có thể rút lại sự đồng ý bất cứ lúc nào bằng cách liên hệ với chúng tôi.',
  incomplete_treatment: 'Điều trị dở dang',
  incomplete_treatment_content:
    'Nếu bạn không phản hồi đội ngũ chăm sóc hoặc bác sĩ trong ba tháng, việc điều trị được xem là kết thúc và bạn sẽ không được cung cấp thêm khay niềng.',
  jaw_pain: 'Đau hàm',
  jaw_pain_content: 'Bạn có thể bị đau hàm, đau đầu hoặc gặp vấn đề về tai.',
  likely: 'Có thể',
  not_at_all: 'Không hề',
  ok_got_it: 'OK, đã hiểu!',
  other_risks: 'Rủi ro khác',
  other_risks_content:
    'Khay niềng có thể mòn, nứt hoặc bị mất, và những mảnh rất nhỏ có thể bị nuốt phải do sơ ý. Một số răng có thể không di chuyển theo kế hoạch, khi đó có thể cần điều trị thêm.',
  our_dorvik_invisible_braces: 'Niềng răng trong suốt Dorvik:',
  outline_of_procedure: '{0}{1}Sơ lược quy trình',
  outline_of_procedure_info:
    'Bác sĩ khám răng, chụp X-quang và quét 3D hoặc lấy dấu răng. Từ đó, bác sĩ của chúng tôi lập kế hoạch điều trị, và khay niềng được làm sau khi bạn duyệt kế hoạch. Bạn đeo mỗi bộ ít nhất 22 giờ mỗi ngày, trong khoảng 7 đến 10 ngày, rồi đổi sang bộ tiếp theo.',
  past_conditions: 'Tiền sử bệnh',
  past_conditions_content:
    'Chấn thương, điều trị nha khoa hoặc bệnh lý trước đây có thể ảnh hưởng đến răng và việc điều trị. Vui lòng cho bác sĩ biết tiền sử nha khoa và sức khỏe của bạn, cùng mọi loại thuốc bạn đang dùng.',
  patient_transfer: 'Chuyển bệnh nhân',
  patient_transfer_content:
    'Nếu bạn chuyển nơi ở hoặc muốn đổi bác sĩ, hãy báo cho chúng tôi càng sớm càng tốt. Chúng tôi sẽ giúp bạn chuyển sang phòng khám đối tác khác nếu có. Có thể phát sinh thêm phí.',
  patients_informed_consent: '{0}{1}Sự đồng ý của bệnh nhân về \nđiều trị chỉnh nha Dorvik',
  patients_informed_consent_info:
    'Thông tin này giúp bạn hiểu rõ trước khi quyết định điều trị. Vui lòng đọc kỹ và hỏi bác sĩ về bất kỳ điều gì chưa rõ trước khi đồng ý.',
  periodontal_or_gum_disease_cavities: 'Bệnh nướu và sâu răng',
  periodontal_or_gum_disease_cavities_content:
    'Bệnh nướu, sâu răng hoặc vết ố vĩnh viễn có thể xuất hiện nếu bạn không đánh răng và dùng chỉ nha khoa kỹ, hoặc nếu bạn ăn uống đồ ngọt khi đang đeo khay niềng.',
  refinement_content:
    'Một số răng có thể không di chuyển đúng như kế hoạch. Khi đó, bạn có thể cần tinh chỉnh, tức là thêm một đợt khay niềng, để đạt kết quả đã lên kế hoạch.',
  refresh: 'Làm mới',
  removable: 'Tháo lắp được',
  removable_content: 'Tháo khay niềng khi ăn, uống, đánh răng và dùng chỉ nha khoa.',
  resorption_shortening_of_the_roots: 'Tiêu chân răng (chân răng ngắn lại)',
  resorption_shortening_of_the_roots_content:
    'Chân của một số răng có thể ngắn lại trong quá trình điều trị. Điều này hiếm khi gây ảnh hưởng, nhưng ở trường hợp nặng có thể khiến răng kém vững theo thời gian.',
  risks_inconveniences_of_procedure: '{0}{1}Rủi ro & bất tiện của điều trị',
  risks_inconveniences_of_procedure_info:
    'Như mọi điều trị nha khoa, khay niềng có một số rủi ro và bất tiện. Phần lớn là nhẹ và tạm thời. Vui lòng đọc kỹ và trao đổi với bác sĩ nếu bạn có điều gì lo lắng.',
  survey_has_expired: 'Khảo sát này đã hết hạn',
  temporary_side_effects: 'Tác dụng phụ tạm thời',
  temporary_side_effects_content:
    'Cách phát âm có thể hơi thay đổi trong vài ngày, và bạn có thể tiết nhiều nước bọt hơn hoặc bị khô miệng. Răng cũng có thể ê hoặc hơi lung lay khi di chuyển.',
  terms_conditions_big: 'Điều khoản & Điều kiện',
  thank_you_for_taking_survey:
    'Cảm ơn bạn đã làm khảo sát. Góp ý của bạn giúp chúng tôi phục vụ bạn tốt hơn.',
  uncomfortable_feeling_in_your_mouth: 'Cảm giác khó chịu trong miệng',
  uncomfortable_feeling_in_your_mouth_content:
    'Răng, nướu, má và môi có thể đau khi bạn bắt đầu điều trị và mỗi khi đổi sang bộ khay mới.',
  video_full_screen: 'Toàn màn hình',
  video_leave_full_screen: 'Thoát toàn màn hình',
  video_position: 'Vị trí trong video',
  what_are_they_reviewing: 'Bác sĩ xem xét những gì?',
  what_are_they_reviewing_answer:
    'Bác sĩ của chúng tôi xem vị trí răng, khớp cắn và nướu để biết khay niềng trong suốt có thể mang lại nụ cười bạn mong muốn không.',
  why_is_reviewing_needed: 'Vì sao cần đánh giá?',
  why_is_reviewing_needed_answer:
    'Mỗi nụ cười đều khác nhau. Việc bác sĩ đánh giá bảo đảm khay niềng là lựa chọn an toàn và hiệu quả cho bạn trước khi bắt đầu.',
  with_your_consent:
    'Khi bạn đồng ý, chúng tôi thu thập dữ liệu cá nhân, như tên và thông tin liên hệ, cùng dữ liệu về thiết bị và cách bạn dùng ứng dụng.',
};
