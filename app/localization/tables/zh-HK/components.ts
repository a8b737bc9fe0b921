import type { components as base } from '../en/components';

export const components: typeof base = {
  Phone: '手機',
  ReferralCampaign_limited: '限時',
  absolutely: '絕對會',
  accept_proceed: '接受並繼續',
  all_done: '全部完成！',
  allergic_reaction: '過敏反應',
  allergic_reaction_content:
    '在罕見情況下，你可能會對牙箍的物料過敏。如出現腫脹、紅疹或痕癢，請停止佩戴牙箍，並立即聯絡你的牙醫。',
  alternatives_benefits_risks_inconveniences: '{0}{1}其他選擇：好處、風險及不便',
  alternatives_benefits_risks_inconveniences_info:
    '矯正牙齒還有其他方法，例如金屬或陶瓷牙箍。這些方法可能較適合複雜的個案，但外觀較明顯，飲食及刷牙時不能除下，亦可能需要較常到診。你亦可選擇不接受治療，牙齒可能會維持現狀，或隨時間繼續移位。',
  and: '及',
  benefits_of_procedure: '{0}{1}治療的好處',
  benefits_of_procedure_info:
    '整齊的牙齒較易清潔，有助預防蛀牙及牙周病。治療亦可改善你的咬合、笑容及自信。',
  bite: '咬合',
  bite_content:
    '療程期間，你的咬合可能會改變，並有一段時間感覺與以往不同。在某些情況下，療程完成後可能需要進一步調整。',
  bonded_retainers: '黏貼式固定器',
  bonded_retainers_content:
    '如你的牙齒內側有黏貼式固定器，牙醫必須在療程開始前將其拆除，並可能另外收費。',
  by_accepting: '接受即表示你同意我們的',
  click_to_change: '按此更改',
  comfortable: '舒適',
  comfortable_content: '牙箍表面平滑，沿牙肉邊緣修剪，沒有金屬線或托架。',
  date_part_day: '日',
  date_part_month: '月',
  date_part_year: '年',
  disclaimer_content:
    '本應用程式的資訊只供一般參考，並不構成醫療意見。如對牙齒健康或療程有任何疑問，請向你的牙醫查詢。',
  dorvik_product_description: '{0}{1}Dorvik 產品說明',
  dorvik_product_description_info:
    'Dorvik 隱形牙箍是一系列為你度身訂造、可自行除下的透明牙箍。每一套牙箍都會令牙齒更接近計劃的位置。',
  effective: '有效',
  effective_content: '療程能在短時間內帶來理想而精準的效果。',
  explanation: '說明',
  fairly_priced: '價格合理',
  fairly_priced_content: '比其他同類牙箍系統便宜高達 70%。',
  giving_you_a_better: '我們致力為你提供更佳體驗，同時保障你的個人資料安全。',
  in_order_to_optimise:
    '為提升你的體驗，我們可能會與協助我們營運服務的可信賴合作夥伴分享這些資料。你可隨時聯絡我們，撤回同意。',
  incomplete_treatment: '未完成療程',
  incomplete_treatment_content:
    '如你連續三個月沒有回覆客戶服務團隊或牙醫，你的療程將被視為終止，我們亦不會再提供牙箍。',
  jaw_pain: '下顎疼痛',
  jaw_pain_content: '你可能會感到下顎疼痛、頭痛或耳部不適。',
  likely: '可能會',
  not_at_all: '完全不會',
  ok_got_it: '好，知道了！',
  other_risks: '其他風險',
  other_risks_content:
    '牙箍可能會磨損、破裂或遺失，極細小的碎片亦可能被意外吞下。部分牙齒可能未有按計劃移動，屆時可能需要進一步治療。',
  our_dorvik_invisible_braces: '我們的 Dorvik 隱形牙箍：',
  outline_of_procedure: '{0}{1}治療程序概要',
  outline_of_procedure_info:
    '牙醫會檢查你的牙齒、照 X光，並進行 3D 掃描或印牙模。我們的牙醫會據此準備治療計劃，並在你批准後製作牙箍。每套牙箍每日最少佩戴 22 小時，佩戴約 7 至 10 日後，再更換至下一套。',
  past_conditions: '過往病歷',
  past_conditions_content:
    '過往的創傷、牙科治療或疾病可能會影響你的牙齒及療程。請告訴牙醫你的牙科及醫療病歷，以及你正在服用的任何藥物。',
  patient_transfer: '轉換診所',
  patient_transfer_content:
    '如你搬遷或希望更換牙醫，請盡早告訴我們。如有合適的合作診所，我們會協助你轉換，並可能需要額外收費。',
  patients_informed_consent: '{0}{1}病人知情同意書：\nDorvik 牙齒矯正治療',
  patients_informed_consent_info:
    '這些資料有助你在充分了解的情況下作出決定。請細閱內容；如有任何不清楚之處，請在同意前向牙醫查詢。',
  periodontal_or_gum_disease_cavities: '牙周病及蛀牙',
  periodontal_or_gum_disease_cavities_content:
    '如沒有徹底刷牙及使用牙線，或戴着牙箍進食含糖食物或飲品，可能會出現牙周病、蛀牙或永久斑痕。',
  refinement_content:
    '部分牙齒的移動可能與計劃不完全相同。屆時你可能需要進行微調療程，即再佩戴一輪牙箍，以達到計劃的結果。',
  refresh: '重新整理',
  removable: '可除下',
  removable_content: '飲食、刷牙及使用牙線時，都可以除下牙箍。',
  resorption_shortening_of_the_roots: '牙根吸收（牙根縮短）',
  resorption_shortening_of_the_roots_content:
    '療程期間，部分牙齒的牙根可能會縮短。這情況很少造成影響，但在嚴重情況下，牙齒的穩固程度可能會隨時間下降。',
  risks_inconveniences_of_procedure: '{0}{1}治療的風險及不便',
  risks_inconveniences_of_procedure_info:
    '與任何牙科治療一樣，佩戴牙箍也有一些風險及不便，大多輕微而短暫。請細閱內容；如有任何疑慮，請與牙醫商討。',
  survey_has_expired: '此問卷已過期',
  temporary_side_effects: '短暫副作用',
  temporary_side_effects_content:
    '你的發音可能會有數天稍受影響，亦可能會口水增多或口乾。牙齒移動期間，你亦可能感到牙齒痠痛或有點鬆動。',
  terms_conditions_big: '條款及細則',
  thank_you_for_taking_survey: '多謝你填寫問卷。你的意見有助我們提供更好的服務。',
  uncomfortable_feeling_in_your_mouth: '口腔不適',
  uncomfortable_feeling_in_your_mouth_content:
    '開始療程時，以及每次換上新一套牙箍時，你的牙齒、牙肉、臉頰及嘴唇可能會感到痠痛。',
  video_full_screen: '全螢幕',
  video_leave_full_screen: '離開全螢幕',
  video_position: '影片位置',
  what_are_they_reviewing: '牙醫在評估甚麼？',
  what_are_they_reviewing_answer:
    '我們的牙醫會檢視你的牙齒位置、咬合及牙肉，判斷隱形牙箍能否帶給你理想的笑容。',
  why_is_reviewing_needed: '為甚麼需要評估？',
  why_is_reviewing_needed_answer:
    '每個人的笑容都不同。由牙醫進行評估，可在療程開始前，確保牙箍對你來說安全而有效。',
  with_your_consent:
    '在你同意下，我們會收集你的個人資料（例如姓名及聯絡方式）、裝置資料，以及你使用應用程式的資料。',
};
