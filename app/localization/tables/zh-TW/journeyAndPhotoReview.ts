import type { journeyAndPhotoReview as base } from '../en/journeyAndPhotoReview';

export const journeyAndPhotoReview: typeof base = {
  Refinement: '精修療程',
  SearchBar_type_to_search: '輸入關鍵字搜尋',
  TMA_AddTimePopUp_doc_unavailable: '醫師無法看診',
  TMA_AddTimePopUp_overlap_time_slot: '時段重疊',
  TMA_AddTimePopUp_past_slot: '時段無效',
  View_History: '查看紀錄',
  WHITE: '白色',
  When_switch_aligner: '您是什麼時候更換牙套的？',
  YourJourney_your_journey: 'Zazir 旅程',
  Yourjourney_FAQs: '常見問題',
  Yourjourney_doctors_review: '醫師評估',
  Yourjourney_doctorsreview_further_refinement: '您需要進行精修療程，配戴新的牙套，讓笑容更完美',
  Yourjourney_doctorsreview_keep_wearing_your_current_set: '在評估完成前，請繼續配戴目前的牙套。',
  Yourjourney_doctorsreview_the_doctor_is_reviewing:
    '醫師正在評估您的精修成果。結果一出爐，我們會立即通知您。',
  Yourjourney_doctorsreview_tighten_your_teeth:
    '您需要配戴 LumStage 牙套，讓牙齒緊密排列至最終位置',
  Yourjourney_doctorsreview_treatment_completed: '您的療程已完成',
  Yourjourney_doctorsreview_treatment_success: '療程成功，您可以開始配戴維持器了',
  Yourjourney_doctorsreview_whats_next: '接下來呢？',
  Yourjourney_doctorsreview_your_dentist_reviews: '牙醫師檢視您的照片，並決定您的下一步',
  Yourjourney_doctorsreview_your_dentists_review_refinement: '牙醫師評估您的精修成果',
  Yourjourney_doctorsreview_your_doctor_is_reviewing:
    '醫師正在檢視您的照片。結果一出爐，我們會立即通知您。',
  Yourjourney_doctorsreview_your_review_outcome: '評估可能有以下其中一種結果：',
  Yourjourney_futuredesc_1: '每天配戴牙套 20-22 小時，並按時更換至下一組。',
  Yourjourney_futuredesc_2: '進入最後一組牙套時，我們會提醒您拍照，供醫師評估。',
  Yourjourney_futuredesc_3: '提交牙齒照片，讓醫師評估您的療程成果。',
  Yourjourney_futuredesc_4: '醫師檢視您的照片，並為您的笑容決定下一步。',
  Yourjourney_futuredesc_5: '您核准精修計畫後，我們會製作新牙套並寄送給您。',
  Yourjourney_futuredesc_6: '收到精修牙套後，請選擇開始日期，並戴上第一組牙套。',
  Yourjourney_futuredesc_7: '提交牙齒照片，讓醫師評估您的精修成果。',
  Yourjourney_futuredesc_8: '您的療程已完成，可以開始配戴維持器了',
  Yourjourney_in_treatment: '療程進行中',
  Yourjourney_intreatment_any_questions: '有任何問題嗎？',
  Yourjourney_intreatment_keep_your_aligners_clean: '保持牙套清潔',
  Yourjourney_intreatment_read_our_FAQ: '請閱讀常見問題，或隨時與我們聊聊。',
  Yourjourney_intreatment_remember_to_use:
    '只有飲食和刷牙時才取下牙套。記得使用咬膠，讓牙套緊密貼合。',
  Yourjourney_intreatment_use_your_aligner: '每天使用牙套清潔用品；每次取下牙套時，請用冷水沖洗。',
  Yourjourney_intreatment_wear_your_aligners: '每天配戴牙套 20-22 小時',
  Yourjourney_intreatment_what_to_do_during_refinement: '精修療程期間該做的事',
  Yourjourney_intreatment_what_to_do_during_treatment: '療程期間該做的事',
  Yourjourney_lastset_congratulations: '恭喜您！',
  Yourjourney_lastset_front_view: '正面',
  Yourjourney_lastset_left_profile: '左側面',
  Yourjourney_lastset_lower_teeth: '下排牙齒',
  Yourjourney_lastset_right_profile: '右側面',
  Yourjourney_lastset_upper_teeth: '上排牙齒',
  Yourjourney_lastset_what_to_do_when_reach_last_set: '進入最後一組牙套時該做的事',
  Yourjourney_lastset_what_to_submit: '您需要提交的照片',
  Yourjourney_lastset_you_are_on_final_set:
    '您已進入最後一組牙套。{0} 天後即可提交照片，讓醫師評估您的療程成果。',
  Yourjourney_main_treatment: '主要療程',
  Yourjourney_main_treatment_you_completed_main_treatment: '您已使用 DorvikClear™ 完成主要療程',
  Yourjourney_number_first: '第一次',
  Yourjourney_number_nth: '第 {0} 次',
  Yourjourney_number_second: '第二次',
  Yourjourney_number_third: '第三次',
  Yourjourney_on_last_aligner_set: '最後一組牙套',
  Yourjourney_on_last_refinements_aligner_set: '最後一組精修牙套',
  Yourjourney_photo_submission: '提交照片',
  Yourjourney_photosubmission_photos_uploaded: '照片已上傳',
  Yourjourney_photosubmission_remove_your_aligners: '拍照前請先取下牙套。',
  Yourjourney_photosubmission_submit_the_following: '請提交以下 5 張照片：',
  Yourjourney_photosubmission_upload_photos_now: '立即上傳照片',
  Yourjourney_photosubmission_your_last_photo_submission: '您在本療程最後一次提交的照片',
  Yourjourney_photosubmission_your_last_photo_submission_refinement:
    '您在本次精修療程最後一次提交的照片',
  Yourjourney_refinement: '第 {0} 次精修療程',
  Yourjourney_refinement_planning: '第 {0} 次精修療程規劃',
  Yourjourney_refinement_production: '精修牙套製作',
  Yourjourney_refinement_start: '精修療程開始',
  Yourjourney_refinement_treatment_planning: '精修療程規劃',
  Yourjourney_refinementplanning_approve_plan: '核准您的計畫',
  Yourjourney_refinementplanning_expect_to_receive_treatment_plan: '您很快就會收到精修療程計畫',
  Yourjourney_refinementplanning_receive_plan: '收到精修療程計畫',
  Yourjourney_refinementplanning_we_will_get_aligners_made: '我們會為您製作精修牙套',
  Yourjourney_refinementplanning_you_will_receive_soon:
    '牙醫師正在規劃您的精修療程，您很快就會收到治療計畫。',
  Yourjourney_refinementplanning_your_treatment_plan: '您的精修療程計畫',
  Yourjourney_refinementproduction_receive_aligners_soon: '您很快就會收到精修牙套',
  Yourjourney_refinementproduction_refinement_aligners_made: '精修牙套製作中',
  Yourjourney_refinementproduction_thanks_for_patience:
    '感謝您耐心等候！請繼續配戴最後一組牙套，讓牙齒維持在原位。',
  Yourjourney_refinementproduction_we_will_ship_aligners: '精修牙套一製作完成，我們就會寄送給您。',
  Yourjourney_review_outcome: '評估結果',
  Yourjourney_reviewoutcome_after_10_days: '{0} 天後，請提交進度照片供醫師評估',
  Yourjourney_reviewoutcome_chat_with_us: '與我們聊聊，我們很樂意協助您！',
  Yourjourney_reviewoutcome_continue_to_lumstage_1: '繼續配戴您的 LumStage 1 牙套',
  Yourjourney_reviewoutcome_get_rescans: '前往診所重新進行 3D 掃描',
  Yourjourney_reviewoutcome_please_continue_with_refinement: '讓我們透過精修療程，成就您的完美笑容',
  Yourjourney_reviewoutcome_please_continue_with_lumstages: '請繼續您的 LumStages',
  Yourjourney_reviewoutcome_questions: '有問題嗎？',
  Yourjourney_reviewoutcome_retainers_are_recommended: '建議您配戴維持器，讓新笑容維持下去。',
  Yourjourney_reviewoutcome_review_outcome_desc_1:
    '醫師已檢視您的照片，建議您進行精修療程，讓笑容更完美。我們會與您聯絡，說明接下來的步驟。',
  Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales:
    '醫師已檢視您的照片，建議您為笑容進行進一步的療程。我們會與您聯絡，說明接下來的步驟。',
  Yourjourney_reviewoutcome_review_outcome_desc_2:
    '在此期間，請<1>繼續配戴最後一組牙套。</1>有任何問題嗎？歡迎與我們聊聊！',
  Yourjourney_reviewoutcome_view_the_outcome: '查看醫師的評估結果',
  Yourjourney_reviewoutcome_we_will_be_in_touch: '我們會與您聯絡，協助您完成每個步驟。',
  Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon:
    '您很快就會收到我們寄出的精修牙套',
  Yourjourney_reviewoutcome_well_done: '太棒了！您的療程已完成',
  Yourjourney_reviewoutcome_you_are_suitable_for_refinement: '您適合進行精修療程',
  Yourjourney_reviewoutcome_you_are_suitable_for_treatment: '您適合進行進一步的療程',
  Yourjourney_reviewoutcome_you_may_finish: '您可以結束療程，或繼續配戴更多 LumStage 牙套',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed:
    '醫師已檢視您的照片，並對成果感到滿意。盡情享受您的新笑容吧！',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement:
    '醫師已檢視您的照片。再配戴幾組牙套，就能讓牙齒移動到最佳位置。',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages:
    '醫師已檢視您的照片。LumStage 牙套會讓牙齒緊密排列至最終位置。',
  Yourjourney_reviewoutcome_your_refinement_aligners: '我們會依據新的掃描結果製作您的精修牙套',
  Yourjourney_smile_assessment: '微笑評估',
  Yourjourney_smileassessment_you_have_been_assessed: '您已完成評估，適合進行療程',
  Yourjourney_treatment_start: '療程開始',
  Yourjourney_treatmentstart_avoid_heavy_pressure: '避免重壓、高溫與熱水，以免牙套變形',
  Yourjourney_treatmentstart_clean_them_regularly: '定期清潔',
  Yourjourney_treatmentstart_grab_a_glass: '準備一杯溫水，放入一顆清潔錠',
  Yourjourney_treatmentstart_how_to_clean: '如何清潔牙套',
  Yourjourney_treatmentstart_how_to_take_care: '如何保養牙套',
  Yourjourney_treatmentstart_keep_them_safely: '不配戴時，請妥善收納在牙套盒中',
  Yourjourney_treatmentstart_soak_as_instructed: '依包裝說明浸泡牙套，再沖洗乾淨',
  Yourjourney_treatmentstart_you_have_received_aligners: '您已收到牙套',
  Yourjourney_you_have_completed_refinement_treatment: '您已使用 DorvikClear™ 完成{0}精修療程',
  LumCal_OpenLumCal: '要在「LumCal」中開啟此頁面嗎？',
  LumCal_ThankYouCSNameDate:
    '我們已收到您希望與 Dorvik 專員通話的需求。我們將於 {1} {2} 由專員 {0} 致電給您，協助您預約診所。',
  LumCal_ThankYouHeader: '謝謝您！',
  LumSmartS1_AlreadySwitchedInstruction_before_you_say_cheese: '拍照之前',
  LumSmartS1_AlreadySwitchedInstruction_how_to_take:
    '已經更換牙套了？別擔心，請依照以下方式拍攝進度照片：',
  LumSmartS1_AlreadySwitchedInstruction_instruction1: '戴上您<1>前一組</1>牙套',
  LumSmartS1_AlreadySwitchedInstruction_instruction1_underlined: '戴上您<1>前一組牙套</1>',
  LumSmartS1_AlreadySwitchedInstruction_instruction4: '換回新的牙套',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner:
    '照片需呈現您戴著剛完成的那組牙套的樣子。',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner_description:
    '請取下新牙套，戴上剛完成的那組牙套。牙醫師就能看出您的牙齒是否依計畫移動。',
  LumSmartS1_AlreadySwitchedInstruction_switch_back: '拍完照後，請重新戴上新牙套。',
  LumSmartS1_AlreadySwitchedInstruction_switch_back_description:
    '提交照片後，請重新戴上新牙套，並照常繼續您的療程。',
  LumSmartS1_Instruction_switch_aligners: '拍完照後，請戴上新牙套。',
  LumSmartS1_Instruction_switch_aligners_description:
    '提交照片後，請更換至下一組牙套。若牙醫師發現任何狀況，我們會與您聯絡。',
  LumSmartS2_BookAppointmentInstruction_more_information:
    '客服團隊會協助您預約牙醫看診。以下是關於您療程進度的更多資訊：',
  LumSmartS2_Camera_instruction: '戴上開口器，牙齒不要咬合。',
  LumSmartS2_Guide_keep_your_current_aligners_on:
    '請繼續配戴目前的牙套！我們會在 1–2 個工作天內通知您。',
  LumSmartS2_Guide_our_dentists_will_review:
    '您提交照片後，牙醫師會進行檢視。可以更換牙套時，您會在這裡看到通知。',
  LumSmartS2_Guide_reminder_of_expert_review: '專家評估提醒',
  LumSmartS2_Guide_this_will_turn_red: '照片逾期未提交時，這裡會變成紅色。',
  LumSmartS2_Guide_this_will_turn_yellow: '該上傳進度照片時，這裡會變成黃色。',
  LumSmartS2_Guide_we_will_alert_after_progress_reviewed:
    '評估完您的進度後，我們會通知您更換牙套。',
  LumSmartS2_Instruction_before_you_say_cheese: '拍照之前',
  LumSmartS2_Instruction_how_to_take: '請依照以下方式拍攝進度照片：',
  LumSmartS2_Onboarding_3angles: '正面、左側與右側。',
  LumSmartS2_Onboarding_3angles_description:
    '請從正面、左側與右側各拍一張照片。螢幕上的導引框會告訴您如何對準笑容。',
  LumSmartS2_Onboarding_3angles_why:
    '從三個角度拍攝，牙醫師才能看清每一顆牙齒的移動情形，而不只是門牙。',
  LumSmartS2_Onboarding_dont_switch: '先不要更換至下一組牙套。',
  LumSmartS2_Onboarding_dont_switch_description:
    '先不要更換至下一組牙套。拍照時，請繼續戴著目前的牙套。',
  LumSmartS2_Onboarding_dont_switch_why:
    '牙醫師會檢視目前的牙套是否緊密貼合，判斷您的牙齒是否準備好進入下一階段。',
  LumSmartS2_Onboarding_expert_dentists: '專業牙醫師守護您的笑容',
  LumSmartS2_Onboarding_follow_guide:
    '每次更換牙套前，請先傳送照片，讓牙醫師檢查您的進度。請依照以下說明拍出合格的照片：',
  LumSmartS2_Onboarding_for_this_first_photo: '拍攝第一張照片時，請讓後排牙齒自然咬合，然後微笑。',
  LumSmartS2_Onboarding_have_your_aligners: '牙套準備好了嗎？',
  LumSmartS2_Onboarding_instruction1: '繼續戴著<1>目前的</1>牙套',
  LumSmartS2_Onboarding_instruction2: '戴上開口器',
  LumSmartS2_Onboarding_instruction3: '從 3 個角度拍照',
  LumSmartS2_Onboarding_instruction4: '等待我們的通知',
  LumSmartS2_Onboarding_retractors_allow_us_to_get_better_view:
    '開口器可以撐開嘴唇、露出牙齒，讓牙醫師看得更清楚。',
  LumSmartS2_Onboarding_show_video: '觀看影片，了解使用方法。',
  LumSmartS2_Onboarding_show_video_description: '將開口器放在嘴巴兩側，讓嘴唇自然放鬆。',
  LumSmartS2_Onboarding_try_camera: '試用相機',
  LumSmartS2_Onboarding_wait_for_green_light: '可以更換時，我們會通知您。',
  LumSmartS2_Onboarding_wait_for_green_light_description:
    '在牙醫師檢視您的照片之前，請繼續配戴目前的牙套。我們會在 1–2 個工作天內通知您。',
  LumSmartS2_Onboarding_wait_for_green_light_why:
    '太早更換，可能會讓下一組牙套無法密合。稍待片刻，療程才能順利進行。',
  LumSmartS2_Onboarding_why: '為什麼？',
  LumSmartS2_OthersInstruction_more_information:
    '您的療程有一些新的狀況，我們想與您討論。我們會在 48 小時內與您聯絡，在此期間請繼續配戴牙套。以下是關於您療程進度的更多資訊：',
  LumSmartS2_PhotoOverdue_photo_overdue: '照片已逾期！',
  LumSmartS2_PhotoUploaded_dont_switch:
    '先不要更換牙套。我們會在 1-2 個工作天內回覆您是否可以更換。請繼續配戴目前的牙套！',
  LumSmartS2_PreviousPhotoSummary_could_not_assess:
    '您先前的照片有以下問題，因此我們無法準確評估：',
  LumSmartS2_PreviousPhotoSummary_dental_experts: '我們的牙科專家需要您重新拍攝照片',
  LumSmartS2_PreviousPhotoSummary_look_forward: '期待收到您的新照片！',
  LumSmartS2_ResubmitPhotosPopUp_issues_with_photos:
    '您的照片有些問題（例如太模糊、未戴開口器或角度不正確）。請重新拍攝並上傳，以便我們準確評估。',
  LumSmartS2_ResubmitPhotosPopUp_please_reupload_photos: '請重新上傳照片',
  LumSmartS2_ResubmitPhotosPopUp_reupload_photo: '重新上傳照片',
  LumSmartS2_SwitchAligners_follow_instructions: '請依照以下說明進行：',
  LumSmartS2_Switch_continue_to_next: '更換至下一組牙套',
  LumSmartS2_Switch_wear_current_aligners: '請再配戴目前的牙套 {0} 天',
  LumSmartS2_TMDashboard_book_appointment: '客服團隊會協助您預約牙醫看診。',
  LumSmartS2_TMDashboard_current_aligners_instruction:
    '您需要再多配戴目前的牙套幾天。<1>顯示更多</1>',
  LumSmartS2_TMDashboard_others: '我們想進一步與您討論您的療程，很快會與您聯絡！<1>顯示更多</1>',
  LumSmartS2_TMDashboard_resubmit_photo_instruction:
    '您的照片有些問題，請重新上傳新照片。<1>顯示更多</1>',
  LumSmartS2_TMDashboard_switch_aligners_instruction:
    '您可以更換至下一組牙套了。<1>點選查看詳細說明</1>',
  LumSmartS2_TMDashboard_wait_for_feedback: '請繼續配戴目前的牙套！我們會在 1–2 個工作天內通知您。',
};
