import type { treatment as base } from '../en/treatment';

export const treatment: typeof base = {
  Cant_wait_to_start_aftersales: '迫不及待想<1>開始療程</1>嗎？請先繼續配戴您的最後一組牙套！',
  Cant_wait_to_start_refinements: '迫不及待想<1>開始精修療程</1>嗎？請先繼續配戴您的最後一組牙套！',
  LumSmartS2_BookAppointmentInstruction_more_information:
    '客服團隊會協助您預約牙醫看診。以下是關於您療程進度的更多資訊：',
  LumSmartS2_OthersInstruction:
    '您的療程有一些新的狀況，我們想與您討論。我們會在 48 小時內與您聯絡，在此期間請繼續配戴牙套。',
  LumSmartS2_OthersInstruction_more_information:
    '您的療程有一些新的狀況，我們想與您討論。我們會在 48 小時內與您聯絡，在此期間請繼續配戴牙套。以下是關於您療程進度的更多資訊：',
  LumSmartS2_SwitchAligners_follow_instructions: '請依照以下說明進行：',
  LumSmartS2_Switch_continue_to_next: '更換至下一組牙套',
  LumSmartS2_Switch_wear_current_aligners: '請再配戴目前的牙套[ {0} 天]',
  LumSmartS2_Switch_wear_current_aligners_singular: '請再配戴目前的牙套 {0} 天',
  LumSmartS2_TMDashboard_book_appointment: '客服團隊會協助您預約牙醫看診。',
  LumSmartS2_TMDashboard_current_aligners_instruction:
    '您需要再多配戴目前的牙套幾天。<1>顯示更多</1>',
  LumSmartS2_TMDashboard_others: '我們想進一步與您討論您的療程，很快會與您聯絡！<1>顯示更多</1>',
  LumSmartS2_TMDashboard_resubmit_photo_instruction:
    '您的照片有些問題，請重新上傳新照片。<1>顯示更多</1>',
  LumSmartS2_TMDashboard_switch_aligners_instruction:
    '您可以更換至下一組牙套了。<1>點選查看詳細說明</1>',
  LumSmartS2_TMDashboard_wait_for_feedback: '請繼續配戴目前的牙套！我們會在 1–2 個工作天內通知您。',
  YourJourney_your_journey: 'Zazir 旅程',
  add_image: '新增圖片',
  aligners: '牙套',
  as_we_review: '在我們檢視您的照片期間，請繼續配戴最後一組 LumStage 牙套。',
  ask_about_next_aligner: '請詢問客服團隊',
  ask_about_next_aligner_description:
    '接下來原本應是{0}，但您的療程目前已到{1}。換上另一副牙套前，請先詢問客服團隊。',
  before_switching_aligners: '更換牙套前，請先進行牙線測試並傳送照片。<1>了解更多</1>',
  bite_down: '後排牙齒自然咬合，然後微笑。',
  congrats_on_completion: '恭喜您完成療程！看看您的笑容改變了多少。',
  dentist_review: '牙醫師評估',
  dont_reach_for_those_lumstage: '先別急著戴上 LumStage 牙套，我們想先看看<1>您的新笑容！</1>',
  face_forward: '面向正前方',
  faq: '常見問題',
  from_previous_treatment: '來自前次療程',
  hours: '小時',
  hours_cap: '小時',
  keep_wearing_your_aligners_for_now:
    '請先繼續配戴目前的牙套！如果尚未進行<1>牙線測試</1>，請記得完成。',
  looks_like_your: '您的照片似乎尚未提交完成，<1>立即完成。</1>',
  my_progress_small: '我的進度',
  no_photos_available: '沒有照片',
  not_time_to_switch: '還不到更換的時候',
  not_time_to_switch_description: '請繼續配戴目前的牙套。您可以在療程總覽查看下一步。',
  photo: '照片',
  photo_next: '下一張照片',
  photo_previous: '上一張照片',
  please_remove_aligners: '請取下牙套',
  questions: '有問題嗎？',
  start_now_capital: '立即開始',
  take_photo_now: '立即拍照',
  take_photo_to_mark_start: '拍張照，記錄微笑旅程的起點。',
  use_the_guide: '請使用導引框對準牙齒',
  wanting_to_look_at_refinement_plan:
    '在這裡<1>重新查看精修計畫！</1>目前請繼續配戴您的最後一組牙套。',
  we_are_here_to_help: '我們隨時樂意協助您，歡迎與我們聯絡。',
  we_have_latest_pictures: '以完成最後一組牙套後的最新照片作為精修療程的起點，或拍一張新照片。',
  we_will_design_produce: '我們正在為您製作更多 LumStage 牙套，<1>與我們聊聊，了解更多！</1>',
  we_will_design_produce_no_chat: '我們正在為您製作更多 LumStage 牙套。',
  wear_aligners: '請戴上牙套',
  your_aligners_are_being_made_for_now: '<1>您的牙套製作中！</1>目前請繼續配戴您的最後一組牙套。',
  your_review_is_in_progress:
    '在我們評估您的狀況期間，請配戴最後一組牙套（不是 LumStage 牙套喔！）。',
};
