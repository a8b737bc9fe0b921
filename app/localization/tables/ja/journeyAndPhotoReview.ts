import type { journeyAndPhotoReview as base } from '../en/journeyAndPhotoReview';

export const journeyAndPhotoReview: typeof base = {
  Refinement: '追加矯正',
  SearchBar_type_to_search: 'キーワードで検索',
  TMA_AddTimePopUp_doc_unavailable: '担当医の診療時間外です',
  TMA_AddTimePopUp_overlap_time_slot: 'ほかの希望日時と重なっています',
  TMA_AddTimePopUp_past_slot: '日時が正しくありません',
  View_History: '履歴を見る',
  WHITE: 'ホワイト',
  When_switch_aligner: 'アライナーセットを交換したのはいつですか？',
  YourJourney_your_journey: 'Zazirジャーニー',
  Yourjourney_FAQs: 'よくある質問',
  Yourjourney_doctors_review: '担当医の確認',
  Yourjourney_doctorsreview_further_refinement:
    '笑顔を仕上げるため、新しいアライナーによる追加矯正が必要です',
  Yourjourney_doctorsreview_keep_wearing_your_current_set:
    '確認が終わるまで、現在のアライナーセットを着け続けてください。',
  Yourjourney_doctorsreview_the_doctor_is_reviewing:
    '担当医が追加矯正の結果を確認しています。結果が出ましたら、すぐにお知らせします。',
  Yourjourney_doctorsreview_tighten_your_teeth:
    '歯を最終的な位置に整えるため、LumStageアライナーが必要です',
  Yourjourney_doctorsreview_treatment_completed: '治療は完了です',
  Yourjourney_doctorsreview_treatment_success: '治療は成功です。リテーナーに進めます',
  Yourjourney_doctorsreview_whats_next: '次のステップ',
  Yourjourney_doctorsreview_your_dentist_reviews: '歯科医が写真を確認し、次のステップを決めます',
  Yourjourney_doctorsreview_your_dentists_review_refinement: '歯科医が追加矯正の結果を確認します',
  Yourjourney_doctorsreview_your_doctor_is_reviewing:
    '担当医が写真を確認しています。結果が出ましたら、すぐにお知らせします。',
  Yourjourney_doctorsreview_your_review_outcome: '確認の結果は、次のいずれかになります：',
  Yourjourney_futuredesc_1: 'アライナーを1日20〜22時間着け、時期が来たら次のセットに交換します。',
  Yourjourney_futuredesc_2:
    '最後のアライナーセットになりましたら、担当医に見せる写真の撮影をお知らせします。',
  Yourjourney_futuredesc_3: '担当医が治療の結果を確認できるよう、歯の写真を送信します。',
  Yourjourney_futuredesc_4: '担当医が写真を確認し、次のステップを決めます。',
  Yourjourney_futuredesc_5:
    '追加矯正の計画を承認いただくと、新しいアライナーを製作してお届けします。',
  Yourjourney_futuredesc_6:
    '追加矯正のアライナーが届いたら、開始日を選び、最初のセットを着け始めます。',
  Yourjourney_futuredesc_7: '担当医が追加矯正の結果を確認できるよう、歯の写真を送信します。',
  Yourjourney_futuredesc_8: '治療は完了です。リテーナーに進めます',
  Yourjourney_in_treatment: '治療中',
  Yourjourney_intreatment_any_questions: 'ご質問はありますか？',
  Yourjourney_intreatment_keep_your_aligners_clean: 'アライナーを清潔に保ちましょう',
  Yourjourney_intreatment_read_our_FAQ:
    'よくある質問をご覧いただくか、いつでもチャットでご相談ください。',
  Yourjourney_intreatment_remember_to_use:
    '外すのは、食事、飲み物、歯みがきのときだけにしましょう。アライナーがぴったり合うよう、チューイーも忘れずに使ってください。',
  Yourjourney_intreatment_use_your_aligner:
    'アライナー用の洗浄剤を毎日使い、外すたびに水ですすいでください。',
  Yourjourney_intreatment_wear_your_aligners: 'アライナーを1日20〜22時間着けましょう',
  Yourjourney_intreatment_what_to_do_during_refinement: '追加矯正中にすること',
  Yourjourney_intreatment_what_to_do_during_treatment: '治療中にすること',
  Yourjourney_lastset_congratulations: 'おめでとうございます！',
  Yourjourney_lastset_front_view: '正面',
  Yourjourney_lastset_left_profile: '左側',
  Yourjourney_lastset_lower_teeth: '下の歯',
  Yourjourney_lastset_right_profile: '右側',
  Yourjourney_lastset_upper_teeth: '上の歯',
  Yourjourney_lastset_what_to_do_when_reach_last_set: '最後のセットになったらすること',
  Yourjourney_lastset_what_to_submit: '送信するもの',
  Yourjourney_lastset_you_are_on_final_set:
    '最後のアライナーセットです。{0}日後に写真を送信すると、担当医が治療の結果を確認します。',
  Yourjourney_main_treatment: '本治療',
  Yourjourney_main_treatment_you_completed_main_treatment: 'DorvikClear™による本治療が完了しました',
  Yourjourney_number_first: '1回目',
  Yourjourney_number_nth: '{0}回目',
  Yourjourney_number_second: '2回目',
  Yourjourney_number_third: '3回目',
  Yourjourney_on_last_aligner_set: '最後のアライナーセット',
  Yourjourney_on_last_refinements_aligner_set: '追加矯正の最後のアライナーセット',
  Yourjourney_photo_submission: '写真の送信',
  Yourjourney_photosubmission_photos_uploaded: '写真をアップロード済み',
  Yourjourney_photosubmission_remove_your_aligners: '写真を撮る前に、アライナーを外してください。',
  Yourjourney_photosubmission_submit_the_following: '次の5枚の写真を送信してください：',
  Yourjourney_photosubmission_upload_photos_now: '写真をアップロード',
  Yourjourney_photosubmission_your_last_photo_submission: 'この治療で最後の写真の送信です',
  Yourjourney_photosubmission_your_last_photo_submission_refinement:
    'この追加矯正で最後の写真の送信です',
  Yourjourney_refinement: '追加矯正{0}',
  Yourjourney_refinement_planning: '追加矯正{0}の治療計画',
  Yourjourney_refinement_production: '追加矯正のアライナー製作',
  Yourjourney_refinement_start: '追加矯正の開始',
  Yourjourney_refinement_treatment_planning: '追加矯正の治療計画',
  Yourjourney_refinementplanning_approve_plan: '計画を承認する',
  Yourjourney_refinementplanning_expect_to_receive_treatment_plan:
    '追加矯正の治療計画がまもなく届きます',
  Yourjourney_refinementplanning_receive_plan: '追加矯正の治療計画を受け取る',
  Yourjourney_refinementplanning_we_will_get_aligners_made: '追加矯正のアライナーを製作します',
  Yourjourney_refinementplanning_you_will_receive_soon:
    '歯科医が追加矯正の計画を立てています。治療計画はまもなくお届けします。',
  Yourjourney_refinementplanning_your_treatment_plan: '追加矯正の治療計画',
  Yourjourney_refinementproduction_receive_aligners_soon: '追加矯正のアライナーがまもなく届きます',
  Yourjourney_refinementproduction_refinement_aligners_made: '追加矯正のアライナーを製作中です',
  Yourjourney_refinementproduction_thanks_for_patience:
    'お待ちいただきありがとうございます！歯の位置を保つため、最後のアライナーセットを着け続けてください。',
  Yourjourney_refinementproduction_we_will_ship_aligners:
    '追加矯正のアライナーができあがり次第、発送します。',
  Yourjourney_review_outcome: '確認の結果',
  Yourjourney_reviewoutcome_after_10_days: '{0}日後に経過写真を送信し、確認を受けてください',
  Yourjourney_reviewoutcome_chat_with_us: 'チャットでご相談ください。喜んでお手伝いします！',
  Yourjourney_reviewoutcome_continue_to_lumstage_1: 'LumStage 1のアライナーに進んでください',
  Yourjourney_reviewoutcome_get_rescans: 'クリニックで新しく3Dスキャンを撮ります',
  Yourjourney_reviewoutcome_please_continue_with_refinement: '追加矯正で笑顔を仕上げましょう',
  Yourjourney_reviewoutcome_please_continue_with_lumstages: 'LumStagesに進んでください',
  Yourjourney_reviewoutcome_questions: 'ご質問はありますか？',
  Yourjourney_reviewoutcome_retainers_are_recommended:
    '新しい歯並びを保つため、リテーナーの装着をおすすめします。',
  Yourjourney_reviewoutcome_review_outcome_desc_1:
    '担当医が写真を確認し、笑顔を仕上げるための追加矯正をおすすめしています。次のステップは追ってご連絡します。',
  Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales:
    '担当医が写真を確認し、さらなる治療をおすすめしています。次のステップは追ってご連絡します。',
  Yourjourney_reviewoutcome_review_outcome_desc_2:
    'それまでは、<1>最後のアライナーセットを着け続けてください。</1>ご質問があれば、チャットでご相談ください！',
  Yourjourney_reviewoutcome_view_the_outcome: '担当医による確認の結果を見る',
  Yourjourney_reviewoutcome_we_will_be_in_touch: '各ステップでご連絡し、サポートします。',
  Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon:
    '追加矯正のアライナーをまもなくお届けします',
  Yourjourney_reviewoutcome_well_done: 'お疲れさまでした！治療は完了です',
  Yourjourney_reviewoutcome_you_are_suitable_for_refinement: '追加矯正に適しています',
  Yourjourney_reviewoutcome_you_are_suitable_for_treatment: 'さらなる治療に適しています',
  Yourjourney_reviewoutcome_you_may_finish:
    '治療を終えるか、LumStageアライナーをさらに続けるかを選べます',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed:
    '担当医が写真を確認し、よい結果が得られたと判断しました。新しい笑顔をお楽しみください！',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement:
    '担当医が写真を確認しました。あと少しアライナーを続けると、歯が最適な位置に整います。',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages:
    '担当医が写真を確認しました。LumStageアライナーで、歯を最終的な位置に整えます。',
  Yourjourney_reviewoutcome_your_refinement_aligners:
    '新しいスキャンをもとに、追加矯正のアライナーを製作します',
  Yourjourney_smile_assessment: 'スマイル診断',
  Yourjourney_smileassessment_you_have_been_assessed:
    '診断の結果、治療に適していることがわかりました',
  Yourjourney_treatment_start: '治療の開始',
  Yourjourney_treatmentstart_avoid_heavy_pressure:
    '強い力、熱、お湯は変形の原因になるため避けましょう',
  Yourjourney_treatmentstart_clean_them_regularly: 'こまめに洗いましょう',
  Yourjourney_treatmentstart_grab_a_glass: 'コップにぬるま湯を入れ、洗浄タブレットを加えます',
  Yourjourney_treatmentstart_how_to_clean: 'アライナーの洗い方',
  Yourjourney_treatmentstart_how_to_take_care: 'アライナーのお手入れ方法',
  Yourjourney_treatmentstart_keep_them_safely: '着けていないときは、ケースに入れて保管しましょう',
  Yourjourney_treatmentstart_soak_as_instructed:
    'パッケージの説明どおりにアライナーを浸し、よくすすぎます',
  Yourjourney_treatmentstart_you_have_received_aligners: 'アライナーが届きました',
  Yourjourney_you_have_completed_refinement_treatment:
    'DorvikClear™による{0}の追加矯正が完了しました',
  LumCal_OpenLumCal: 'このページを「LumCal」で開きますか？',
  LumCal_ThankYouCSNameDate:
    'Dorvikの担当者とのお電話のご依頼を受け付けました。{1} {2}に担当{0}よりお電話し、クリニックのご予約をお手伝いします。',
  LumCal_ThankYouHeader: 'ありがとうございます！',
  LumSmartS1_AlreadySwitchedInstruction_before_you_say_cheese: '「はい、チーズ」の前に',
  LumSmartS1_AlreadySwitchedInstruction_how_to_take:
    'もう交換しましたか？大丈夫です。経過写真は次のように撮ってください：',
  LumSmartS1_AlreadySwitchedInstruction_instruction1: '<1>1つ前</1>のアライナーセットを着ける',
  LumSmartS1_AlreadySwitchedInstruction_instruction1_underlined:
    '<1>1つ前のアライナー</1>セットを着ける',
  LumSmartS1_AlreadySwitchedInstruction_instruction4: '新しいアライナーセットに戻す',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner:
    '終えたばかりのセットを着けた歯を撮影します。',
  LumSmartS1_AlreadySwitchedInstruction_previous_aligner_description:
    '新しいアライナーを外し、終えたばかりのセットを着けてください。歯が計画どおりに動いているかを、歯科医が確認できます。',
  LumSmartS1_AlreadySwitchedInstruction_switch_back:
    '撮影が終わったら、新しいアライナーを着け直します。',
  LumSmartS1_AlreadySwitchedInstruction_switch_back_description:
    '写真を送信したら、新しいアライナーを着け直し、いつもどおり治療を続けてください。',
  LumSmartS1_Instruction_switch_aligners: '撮影が終わったら、新しいアライナーを着けます。',
  LumSmartS1_Instruction_switch_aligners_description:
    '写真を送信したら、次のアライナーセットに交換してください。歯科医が気になる点を見つけた場合は、ご連絡します。',
  LumSmartS2_BookAppointmentInstruction_more_information:
    'カスタマーケアチームが歯科のご予約をお手伝いします。経過の詳しい情報は次のとおりです：',
  LumSmartS2_Camera_instruction: '開口器を着け、歯を噛み合わせないでください。',
  LumSmartS2_Guide_keep_your_current_aligners_on:
    '現在のアライナーを着け続けてください！1〜2営業日でお知らせします。',
  LumSmartS2_Guide_our_dentists_will_review:
    '写真を送信すると、歯科医が確認します。交換の時期になると、ここに表示されます。',
  LumSmartS2_Guide_reminder_of_expert_review: '専門家による確認のお知らせ',
  LumSmartS2_Guide_this_will_turn_red: '写真の提出期限を過ぎると、赤に変わります。',
  LumSmartS2_Guide_this_will_turn_yellow:
    '経過写真をアップロードする時期になると、黄色に変わります。',
  LumSmartS2_Guide_we_will_alert_after_progress_reviewed:
    '経過の確認が終わると、アライナーの交換をお知らせします。',
  LumSmartS2_Instruction_before_you_say_cheese: '「はい、チーズ」の前に',
  LumSmartS2_Instruction_how_to_take: '経過写真の撮り方：',
  LumSmartS2_Onboarding_3angles: '正面、左、右の3方向です。',
  LumSmartS2_Onboarding_3angles_description:
    '正面、左、右から1枚ずつ撮影します。口元の位置は、画面のガイドに合わせてください。',
  LumSmartS2_Onboarding_3angles_why:
    '3方向から撮ることで、歯科医が前歯だけでなく、すべての歯の動きを確認できます。',
  LumSmartS2_Onboarding_dont_switch: 'まだ次のセットに交換しないでください。',
  LumSmartS2_Onboarding_dont_switch_description:
    'まだ次のアライナーセットに交換しないでください。写真は、現在のアライナーを着けたまま撮影します。',
  LumSmartS2_Onboarding_dont_switch_why:
    '歯科医が現在のアライナーのフィット具合を見て、次へ進める状態かどうかを判断します。',
  LumSmartS2_Onboarding_expert_dentists: '専門の歯科医が笑顔を見守ります',
  LumSmartS2_Onboarding_follow_guide:
    '交換のたびに写真を送信すると、歯科医が経過を確認します。上手に撮るためのガイドはこちらです：',
  LumSmartS2_Onboarding_for_this_first_photo:
    '最初の写真は、奥歯を自然に噛み合わせて、歯を見せて笑ってください。',
  LumSmartS2_Onboarding_have_your_aligners: 'アライナーの準備はできましたか？',
  LumSmartS2_Onboarding_instruction1: '<1>現在</1>のアライナーセットを着けたままにする',
  LumSmartS2_Onboarding_instruction2: '開口器を着ける',
  LumSmartS2_Onboarding_instruction3: '3方向から写真を撮る',
  LumSmartS2_Onboarding_instruction4: '交換のお知らせを待つ',
  LumSmartS2_Onboarding_retractors_allow_us_to_get_better_view:
    '開口器で唇を歯から離すと、歯科医が歯をよりはっきり確認できます。',
  LumSmartS2_Onboarding_show_video: '着け方は動画をご覧ください。',
  LumSmartS2_Onboarding_show_video_description: '開口器を口の両側にはめ、唇の力を抜いてください。',
  LumSmartS2_Onboarding_try_camera: 'カメラを試す',
  LumSmartS2_Onboarding_wait_for_green_light: '交換の時期をお知らせします。',
  LumSmartS2_Onboarding_wait_for_green_light_description:
    '歯科医が写真を確認するまで、現在のアライナーを着け続けてください。1〜2営業日でお知らせします。',
  LumSmartS2_Onboarding_wait_for_green_light_why:
    '交換が早すぎると、次のアライナーが合いにくくなることがあります。少し待つことで、治療が計画どおりに進みます。',
  LumSmartS2_Onboarding_why: 'なぜ？',
  LumSmartS2_OthersInstruction_more_information:
    '治療の経過について、ご相談したいことがあります。48時間以内にご連絡しますので、それまではアライナーを着け続けてください。経過の詳しい情報は次のとおりです：',
  LumSmartS2_PhotoOverdue_photo_overdue: '写真の提出が遅れています！',
  LumSmartS2_PhotoUploaded_dont_switch:
    'まだアライナーを交換しないでください。1〜2営業日以内に、交換してよいかどうかをご連絡します。それまでは現在のアライナーを着け続けてください！',
  LumSmartS2_PreviousPhotoSummary_could_not_assess:
    '前回の写真に次の問題があり、正確に確認できませんでした：',
  LumSmartS2_PreviousPhotoSummary_dental_experts:
    '歯科の専門家による確認のため、新しい写真が必要です',
  LumSmartS2_PreviousPhotoSummary_look_forward: '新しい写真をお待ちしています！',
  LumSmartS2_ResubmitPhotosPopUp_issues_with_photos:
    '写真に問題がありました（ぼやけている、開口器を着けていない、角度が違うなど）。正確に確認できるよう、撮り直してもう一度アップロードしてください。',
  LumSmartS2_ResubmitPhotosPopUp_please_reupload_photos: '写真をもう一度アップロードしてください',
  LumSmartS2_ResubmitPhotosPopUp_reupload_photo: '写真を再アップロード',
  LumSmartS2_SwitchAligners_follow_instructions: '次の指示に従ってください：',
  LumSmartS2_Switch_continue_to_next: '次のアライナーに進む',
  LumSmartS2_Switch_wear_current_aligners: '現在のアライナーセットをあと{0}日間着ける',
  LumSmartS2_TMDashboard_book_appointment: 'カスタマーケアチームが歯科のご予約をお手伝いします。',
  LumSmartS2_TMDashboard_current_aligners_instruction:
    '現在のアライナーをあと数日着ける必要があります。<1>詳しく見る</1>',
  LumSmartS2_TMDashboard_others:
    '治療について詳しくご相談したいことがあります。まもなくご連絡します！<1>詳しく見る</1>',
  LumSmartS2_TMDashboard_resubmit_photo_instruction:
    '写真に問題がありました。新しい写真をアップロードしてください。<1>詳しく見る</1>',
  LumSmartS2_TMDashboard_switch_aligners_instruction:
    '次のアライナーセットに進めます。<1>詳しい手順を見る</1>',
  LumSmartS2_TMDashboard_wait_for_feedback:
    '現在のアライナーを着け続けてください！1〜2営業日でお知らせします。',
};
