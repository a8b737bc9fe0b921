import type { components as base } from '../en/components';

export const components: typeof base = {
  Phone: '手機',
  ReferralCampaign_limited: '限時',
  absolutely: '一定會',
  accept_proceed: '接受並繼續',
  all_done: '全部完成！',
  allergic_reaction: '過敏反應',
  allergic_reaction_content:
    '在少數情況下，您可能會對牙套的材質過敏。如果出現腫脹、起疹子或發癢，請停止配戴牙套，並立即聯絡您的牙醫師。',
  alternatives_benefits_risks_inconveniences: '{0}{1}替代方案：效益、風險與不便',
  alternatives_benefits_risks_inconveniences_info:
    '矯正牙齒還有其他方式，例如金屬或陶瓷矯正器。這些方式可能較適合複雜的狀況，但外觀較明顯、飲食與刷牙時無法取下，且可能需要更常回診。您也可以選擇不接受治療，牙齒可能維持現狀，也可能隨時間持續移位。',
  and: '與',
  benefits_of_procedure: '{0}{1}治療效益',
  benefits_of_procedure_info:
    '整齊的牙齒更容易清潔，有助於預防蛀牙與牙齦疾病。治療也可以改善您的咬合、笑容與自信。',
  bite: '咬合',
  bite_content:
    '療程期間您的咬合可能會改變，並在一段時間內感覺與以往不同。在某些情況下，療程結束後可能需要進一步調整。',
  bonded_retainers: '固定式維持器',
  bonded_retainers_content:
    '如果您的牙齒內側有固定式維持器，牙醫師必須在療程開始前將其移除。移除費用可能另計。',
  by_accepting: '接受即表示您同意我們的',
  click_to_change: '點選以變更',
  comfortable: '舒適',
  comfortable_content: '牙套表面光滑，依照您的牙齦線修剪，沒有金屬線或托架。',
  date_part_day: '日',
  date_part_month: '月',
  date_part_year: '年',
  disclaimer_content:
    '本應用程式中的資訊僅供一般參考，並非醫療建議。如對您的牙齒健康或療程有任何疑問，請諮詢您的牙醫師。',
  dorvik_product_description: '{0}{1}Dorvik 產品說明',
  dorvik_product_description_info:
    'Dorvik 隱形牙套是一系列為您量身訂製的透明可拆式牙套。每一組牙套都會讓牙齒更接近預計的位置。',
  effective: '有效',
  effective_content: '療程能在短時間內帶來理想而精準的效果。',
  explanation: '說明',
  fairly_priced: '價格合理',
  fairly_priced_content: '價格比其他同類牙套系統最多便宜 70%。',
  giving_you_a_better: '我們致力於為您提供更好的體驗，同時保護您的個人資料安全。',
  in_order_to_optimise:
    '為了讓您享有最佳體驗，我們可能會將這些資訊提供給協助我們營運服務的可信賴合作夥伴。您可以隨時聯絡我們，撤回您的同意。',
  incomplete_treatment: '未完成療程',
  incomplete_treatment_content:
    '如果您連續三個月未回覆客服團隊或牙醫師，您的療程將視為終止，我們也不會再提供牙套。',
  jaw_pain: '下顎疼痛',
  jaw_pain_content: '您可能會感到下顎疼痛、頭痛，或有耳朵方面的不適。',
  likely: '可能會',
  not_at_all: '完全不會',
  ok_got_it: '好，我知道了！',
  other_risks: '其他風險',
  other_risks_content:
    '牙套可能會磨損、破裂或遺失，極小的碎片也可能被意外吞下。部分牙齒可能未依計畫移動，屆時可能需要進一步治療。',
  our_dorvik_invisible_braces: '我們的 Dorvik 隱形牙套：',
  outline_of_procedure: '{0}{1}療程概要',
  outline_of_procedure_info:
    '牙醫師會檢查您的牙齒、拍攝 X光片，並進行 3D 掃描或取模。我們的牙醫師會據此準備治療計畫，並在您核准後製作牙套。每組牙套每天至少配戴 22 小時，配戴約 7 至 10 天後，再更換至下一組。',
  past_conditions: '過往病史',
  past_conditions_content:
    '過去的外傷、牙科處置或疾病可能會影響您的牙齒與療程。請告知牙醫師您的牙科病史與一般病史，以及您正在服用的任何藥物。',
  patient_transfer: '轉診',
  patient_transfer_content:
    '如果您搬家或希望更換牙醫師，請盡早告知我們。在有合作診所可供選擇的情況下，我們會協助您轉診，可能會產生額外費用。',
  patients_informed_consent: '{0}{1}患者知情同意書：\nDorvik 齒顎矯正治療',
  patients_informed_consent_info:
    '這些資訊能協助您在充分了解的情況下，對療程做出決定。請詳細閱讀；如有任何不清楚之處，請在同意前詢問您的牙醫師。',
  periodontal_or_gum_disease_cavities: '牙齦疾病與蛀牙',
  periodontal_or_gum_disease_cavities_content:
    '如果沒有確實刷牙和使用牙線，或戴著牙套食用含糖食物或飲料，可能會出現牙齦疾病、蛀牙或永久性斑痕。',
  refinement_content:
    '部分牙齒的移動可能與計畫不完全相同。屆時您可能需要進行精修療程，也就是再配戴一輪牙套，以達到預計的結果。',
  refresh: '重新整理',
  removable: '可拆卸',
  removable_content: '飲食、刷牙與使用牙線時，都可以取下牙套。',
  resorption_shortening_of_the_roots: '牙根吸收（牙根變短）',
  resorption_shortening_of_the_roots_content:
    '療程期間，部分牙齒的牙根可能會變短。這種情形很少造成影響，但在嚴重的情況下，牙齒的穩固度可能會隨時間降低。',
  risks_inconveniences_of_procedure: '{0}{1}治療的風險與不便',
  risks_inconveniences_of_procedure_info:
    '與所有牙科治療一樣，牙套也有一些風險與不便，大多輕微且為暫時性。請詳細閱讀；如有任何疑慮，請與您的牙醫師討論。',
  survey_has_expired: '此問卷已過期',
  temporary_side_effects: '暫時性副作用',
  temporary_side_effects_content:
    '您說話的發音可能會有幾天略受影響，也可能唾液增多或口乾。牙齒移動期間，您也可能感到牙齒痠痛或有點鬆動。',
  terms_conditions_big: '條款與條件',
  thank_you_for_taking_survey: '感謝您填寫問卷。您的意見能幫助我們提供更好的服務。',
  uncomfortable_feeling_in_your_mouth: '口腔不適',
  uncomfortable_feeling_in_your_mouth_content:
    '剛開始療程時，以及每次更換新牙套時，您的牙齒、牙齦、臉頰與嘴唇可能會感到痠痛。',
  video_full_screen: '全螢幕',
  video_leave_full_screen: '結束全螢幕',
  video_position: '影片位置',
  what_are_they_reviewing: '他們在評估什麼？',
  what_are_they_reviewing_answer:
    '我們的牙醫師會檢視您的牙齒位置、咬合與牙齦，判斷隱形牙套能否帶給您理想的笑容。',
  why_is_reviewing_needed: '為什麼需要評估？',
  why_is_reviewing_needed_answer:
    '每個人的笑容都不同。由牙醫師進行評估，能在療程開始前，確認牙套對您是安全而有效的選擇。',
  with_your_consent:
    '經您同意後，我們會蒐集您的個人資料（例如姓名與聯絡方式）、裝置資訊，以及您使用應用程式的資訊。',
};
