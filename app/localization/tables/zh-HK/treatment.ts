import type { treatment as base } from '../en/treatment';

export const treatment: typeof base = {
  Cant_wait_to_start_aftersales: '等不及<1>開始療程</1>？請先繼續佩戴最後一套牙箍！',
  Cant_wait_to_start_refinements: '等不及<1>開始微調療程</1>？請先繼續佩戴最後一套牙箍！',
  LumSmartS2_BookAppointmentInstruction_more_information:
    '客戶服務團隊會協助你預約牙醫。以下是關於你療程進度的更多資訊：',
  LumSmartS2_OthersInstruction:
    '你的個案有些新進展，我們希望與你商討，並會於 48 小時內聯絡你。在此期間，請繼續佩戴牙箍。',
  LumSmartS2_OthersInstruction_more_information:
    '你的個案有些新進展，我們希望與你商討，並會於 48 小時內聯絡你。在此期間，請繼續佩戴牙箍。以下是關於你療程進度的更多資訊：',
  LumSmartS2_SwitchAligners_follow_instructions: '請按以下指示進行：',
  LumSmartS2_Switch_continue_to_next: '更換至下一套牙箍',
  LumSmartS2_Switch_wear_current_aligners: '請再佩戴現時的牙箍[ {0} 日]',
  LumSmartS2_Switch_wear_current_aligners_singular: '請再佩戴現時的牙箍 {0} 日',
  LumSmartS2_TMDashboard_book_appointment: '客戶服務團隊會協助你預約牙醫。',
  LumSmartS2_TMDashboard_current_aligners_instruction:
    '你需要多佩戴現時的牙箍數日。<1>顯示更多</1>',
  LumSmartS2_TMDashboard_others: '我們希望進一步與你商討你的個案，很快便會聯絡你！<1>顯示更多</1>',
  LumSmartS2_TMDashboard_resubmit_photo_instruction:
    '你的相片有些問題，請重新上載相片。<1>顯示更多</1>',
  LumSmartS2_TMDashboard_switch_aligners_instruction:
    '你可以更換至下一套牙箍。<1>按此查看詳細指示</1>',
  LumSmartS2_TMDashboard_wait_for_feedback: '請繼續佩戴現時的牙箍！我們會於 1–2 個工作天內通知你。',
  YourJourney_your_journey: 'Zazir 旅程',
  add_image: '加入圖片',
  aligners: '牙箍',
  as_we_review: '我們檢視相片期間，請繼續佩戴最後一套 LumStage 牙箍。',
  ask_about_next_aligner: '請向客戶服務團隊查詢',
  ask_about_next_aligner_description:
    '接下來原應是{0}，但你的療程現時已到{1}。換上另一副牙箍前，請先向客戶服務團隊查詢。',
  before_switching_aligners: '更換牙箍前，請先進行牙線測試並傳送相片。<1>閱讀更多</1>',
  bite_down: '自然咬合大牙，然後微笑。',
  congrats_on_completion: '恭喜你完成療程！看看你的笑容改變了多少。',
  dentist_review: '牙醫評估',
  dont_reach_for_those_lumstage: '先別急着戴上 LumStage 牙箍，我們想先看看<1>你的新笑容！</1>',
  face_forward: '面向前方',
  faq: '常見問題',
  from_previous_treatment: '來自上次療程',
  hours: '小時',
  hours_cap: '小時',
  keep_wearing_your_aligners_for_now:
    '請繼續佩戴現時的牙箍！如你尚未進行<1>牙線測試</1>，記得完成。',
  looks_like_your: '你似乎尚未完成提交，<1>立即完成。</1>',
  my_progress_small: '我的進度',
  no_photos_available: '沒有相片',
  not_time_to_switch: '尚未到更換時間',
  not_time_to_switch_description: '請繼續佩戴現時的牙箍。你可於總覽查看下一步。',
  photo: '相片',
  photo_next: '下一張相片',
  photo_previous: '上一張相片',
  please_remove_aligners: '請除下牙箍',
  questions: '有疑問？',
  start_now_capital: '立即開始',
  take_photo_now: '立即拍照',
  take_photo_to_mark_start: '拍張相片，記錄笑容旅程的起點。',
  use_the_guide: '用指示框對準牙齒',
  wanting_to_look_at_refinement_plan: '在此<1>重溫微調計劃！</1>現階段請繼續佩戴最後一套牙箍。',
  we_are_here_to_help: '我們樂意協助你，歡迎隨時聯絡。',
  we_have_latest_pictures: '以完成最後一套牙箍後的最新相片作為微調療程的起點，或拍一張新相片。',
  we_will_design_produce: '我們正為你製作更多 LumStage 牙箍，<1>開始對話，了解更多！</1>',
  we_will_design_produce_no_chat: '我們正為你製作更多 LumStage 牙箍。',
  wear_aligners: '請佩戴牙箍',
  your_aligners_are_being_made_for_now: '<1>正在製作你的牙箍！</1>現階段請繼續佩戴最後一套牙箍。',
  your_review_is_in_progress:
    '在我們評估你的個案期間，請佩戴最後一套牙箍（不是 LumStage 牙箍！）。',
};
