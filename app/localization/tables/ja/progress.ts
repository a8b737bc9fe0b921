import type { progress as base } from '../en/progress';

const whatHappens = 'このステップの内容';
const whatsNext = '次のステップ';

export const progress: typeof base = {
  Appointments_manage: 'すべての予約をここでまとめて確認・管理できます。',
  Appointments_upcoming: '今後の予約',
  Appointments_view: '予約を見る',
  LumSmartS2_Onboarding_have_your_aligners: 'アライナーの準備はできましたか？',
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
    '追加矯正の計画を承認いただくと、新しいアライナーを製作し、クリニックにお送りします。',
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
    '追加矯正のアライナーができあがり次第、クリニックにお送りします。',
  Yourjourney_review_outcome: '確認の結果',
  Yourjourney_reviewoutcome_after_10_days: '{0}日後に経過写真を送信し、確認を受けてください',
  Yourjourney_reviewoutcome_chat_with_us: 'チャットでご相談ください。喜んでお手伝いします！',
  Yourjourney_reviewoutcome_continue_to_lumstage_1: 'LumStage 1のアライナーに進んでください',
  Yourjourney_reviewoutcome_get_rescans: 'クリニックで新しく3Dスキャンを撮ります',
  Yourjourney_reviewoutcome_please_continue_with_lumstages: 'LumStagesに進んでください',
  Yourjourney_reviewoutcome_please_continue_with_refinement: '追加矯正で笑顔を仕上げましょう',
  Yourjourney_reviewoutcome_questions: 'ご質問はありますか？',
  Yourjourney_reviewoutcome_retainers_are_recommended:
    '新しい歯並びを保つため、リテーナーの装着をおすすめします。',
  Yourjourney_reviewoutcome_review_outcome_desc_1:
    '担当医が写真を確認し、笑顔を仕上げるための追加矯正をおすすめしています。次のステップは追ってご連絡します。',
  Yourjourney_reviewoutcome_review_outcome_desc_1_aftersales:
    '担当医が写真を確認し、さらなる治療をおすすめしています。次のステップは追ってご連絡します。',
  Yourjourney_reviewoutcome_review_outcome_desc_2:
    'それまでは、<1>最後のアライナーセットを着け続けてください。</1>ご質問があれば、チャットでご相談ください！',
  Yourjourney_reviewoutcome_review_outcome_desc_2_no_chat:
    'それまでは、<1>最後のアライナーセットを着け続けてください。</1>',
  Yourjourney_reviewoutcome_view_the_outcome: '担当医による確認の結果を見る',
  Yourjourney_reviewoutcome_we_will_be_in_touch: '各ステップでご連絡し、サポートします。',
  Yourjourney_reviewoutcome_we_will_get_refinement_aligners_soon:
    '追加矯正のアライナーをまもなくクリニックにお送りします',
  Yourjourney_reviewoutcome_well_done: 'お疲れさまでした！治療は完了です',
  Yourjourney_reviewoutcome_you_are_suitable_for_refinement: '追加矯正に適しています',
  Yourjourney_reviewoutcome_you_are_suitable_for_treatment: 'さらなる治療に適しています',
  Yourjourney_reviewoutcome_you_may_finish:
    '治療を終えるか、LumStageアライナーをさらに続けるかを選べます',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed:
    '担当医が写真を確認し、よい結果が得られたと判断しました。新しい笑顔をお楽しみください！',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_lumstages:
    '担当医が写真を確認しました。LumStageアライナーで、歯を最終的な位置に整えます。',
  Yourjourney_reviewoutcome_your_doctor_has_reviewed_refinement:
    '担当医が写真を確認しました。あと少しアライナーを続けると、歯が最適な位置に整います。',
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
  ZUZ_dental_consultation_at_clinic: 'クリニックでの診察',
  ZUZ_doctors_reviews: '歯科医師による確認',
  ZUZ_payment: 'お支払い',
  ZUZ_production_of_aligners: 'アライナーの製作',
  ZUZ_progress_details_browse: 'お待ちの間に、ショップで<1>オーラルケア製品</1>をご覧ください。',
  ZUZ_progress_details_stage1_desc1:
    'ご回答と写真をもとに、マウスピース矯正が適しているかを確認します。',
  ZUZ_progress_details_stage1_desc2: '適している場合は、提携クリニックの受診日時をお選びください。',
  ZUZ_progress_details_stage1_info:
    '明るい場所で撮った鮮明な写真があると、より早くご回答できます。',
  ZUZ_progress_details_stage1_title1: whatHappens,
  ZUZ_progress_details_stage1_title2: whatsNext,
  ZUZ_progress_details_stage2_desc1: '歯科医師が歯を診察し、3Dスキャンとレントゲン撮影を行います。',
  ZUZ_progress_details_stage2_desc2: '検査結果をもとに治療計画を作成します。',
  ZUZ_progress_details_stage2_info: '10分前にお越しください。',
  ZUZ_progress_details_stage2_title1: whatHappens,
  ZUZ_progress_details_stage2_title2: whatsNext,
  ZUZ_progress_details_stage3_desc1: 'アライナーごとの歯の動きを計画します。',
  ZUZ_progress_details_stage3_desc2: 'お送りする前に、歯科医師が計画を確認します。',
  ZUZ_progress_details_stage3_title1: whatHappens,
  ZUZ_progress_details_stage3_title2: whatsNext,
  ZUZ_progress_details_stage4_desc1: '計画が安全で適切かどうかを歯科医師が確認します。',
  ZUZ_progress_details_stage4_desc2: '新しい歯並びのシミュレーションとともに計画をお送りします。',
  ZUZ_progress_details_stage4_title1: whatHappens,
  ZUZ_progress_details_stage4_title2: whatsNext,
  ZUZ_progress_details_stage5_desc1: 'シミュレーションと計画の概要をご確認ください。',
  ZUZ_progress_details_stage5_desc2: 'ご承認後、治療費をお支払いいただけます。',
  ZUZ_progress_details_stage5_info: 'ご決定の前に、何でもお気軽にご相談ください。',
  ZUZ_progress_details_stage5_title1: whatHappens,
  ZUZ_progress_details_stage5_title2: whatsNext,
  ZUZ_progress_details_stage6_desc1: '治療費のお支払い方法をお選びください。',
  ZUZ_progress_details_stage6_desc2: 'アライナーの製作を始めます。',
  ZUZ_progress_details_stage6_info: 'ご入金を確認次第、アライナーを発注します。',
  ZUZ_progress_details_stage6_title1: whatHappens,
  ZUZ_progress_details_stage6_title2: whatsNext,
  ZUZ_progress_details_stage7_desc1: '一つひとつ、歯に合わせて製作します。',
  ZUZ_progress_details_stage7_desc2: '完成しましたらお知らせします。その後、治療を始められます。',
  ZUZ_progress_details_stage7_info: '通常、数週間かかります。',
  ZUZ_progress_details_stage7_title1: whatHappens,
  ZUZ_progress_details_stage7_title2: whatsNext,
  ZUZ_smile_assessment: 'スマイル診断',
  ZUZ_treatment_plan_preparation: '治療計画の作成',
  ZUZ_your_progress_title: '進捗状況',
  ZUZ_your_treatment_plan_approval: '治療計画のご承認',
  aligners_being_made: 'アライナーを製作中です',
  aligners_being_made_content_1:
    '歯にぴったり合うアライナーをお作りしています。できあがり次第、発送します。',
  aligners_being_made_content_1_refinement_additional_oc:
    '歯にぴったり合うアライナーをお作りしています。できあがり次第、クリニックにお送りします。',
  aligners_being_made_content_2: 'お待ちの間にご質問があれば、チャットでご相談ください！',
  aligners_processing_status_content:
    'アライナーの製作に向けて準備を進めています。進み具合はこちらでお知らせします。',
  daily_wear_time: '1日の装着時間',
  download_pdf: 'PDFをダウンロード',
  faq_ans_1:
    '外すたびに水ですすぎ、やわらかい歯ブラシでやさしく磨いてください。1日1回、洗浄液に浸しましょう。お湯はアライナーが変形することがあるため、絶対に使わないでください。',
  faq_ans_10:
    '水泳のときは着けたままで大丈夫です。ダイビングやマリンスポーツのときは、紛失したり、口にくわえる器具の邪魔になったりすることがあるため、外してケースに入れてください。',
  faq_ans_11:
    'はい、ほとんどのスポーツで着けたままで大丈夫です。接触の多いスポーツでは外して、代わりにマウスガードを着けてください。終わったらすぐにアライナーを着け直しましょう。',
  faq_ans_12:
    'はい。歯は動いている間、少しぐらつくように感じることがありますが、新しい位置に落ち着くとしっかり固定されます。大きくぐらつく場合や痛む場合は、歯科医にご連絡ください。',
  faq_ans_13:
    '片側の奥歯から、指先で内側を引っかけてアライナーをゆるめます。反対側も同じようにゆるめてから、前歯のほうへ持ち上げて外してください。手を乾かしておくか、アライナーリムーバーを使うと外しやすくなります。',
  faq_ans_14:
    'アライナーに慣れるまでの間、口内炎ができることがあります。塩水で口をすすぎ、アライナーの角をなめらかにして、矯正用ワックスで覆ってください。2週間たっても治らない場合は、歯科医の診察を受けてください。',
  faq_ans_15:
    '歯ぎしりをするとき、アライナーは歯を守ってくれますが、早くすり減ることがあります。ひびがないか確認し、割れたり合わなくなったりした場合はご連絡ください。',
  faq_ans_2:
    '清潔な爪やすりで角を少しずつやさしくなめらかにし、アライナーをすすいでください。当たる部分を矯正用ワックスで覆う方法もあります。それでも痛む場合は、ご連絡ください。',
  faq_ans_3:
    '歯ぐきの周りに歯垢がたまると、出血しやすくなります。毎食後にやさしく歯をみがき、毎日フロスを使ってください。出血が1週間以上続く場合は、歯科医の診察を受けてください。',
  faq_ans_4:
    'はい。新しいセットに替えてから数日間は、圧迫感や痛みを感じることがよくあります。これは歯が動いているしるしです。寝る前に交換すると楽になることがあります。痛みがひどい場合や、数日たっても治まらない場合は、歯科医にご連絡ください。',
  faq_ans_5:
    'ひびが小さく、アライナーがまだ合っている場合は、そのまま着け続けてください。割れている場合や合わなくなった場合は、歯が後戻りしないよう1つ前のセットを着け、すぐにご連絡ください。',
  faq_ans_6:
    '新しいセットに替えて数日間は、小さな隙間があることがよくあります。チューイーを1日に数回、5〜10分ずつ噛み、アライナーを1日22時間着けてください。交換の時期になっても隙間が残っている場合は、現在のセットを続けて、ご連絡ください。',
  faq_ans_7:
    'はい。使い終わったセットはすべて洗ってケースに入れ、治療が終わるまで保管してください。アライナーをなくしたり割ったりしたときに、1つ前のセットで歯の位置を保つことができます。',
  faq_ans_8:
    '歯が計画どおりに動いていない可能性があります。交換の前に現在のセットをあと数日着け、ぴったり合っていることを確認してください。次のセットがきつすぎる場合は、元のセットに戻し、ご連絡ください。',
  faq_ans_9:
    'アライナーは外すのがおすすめです。お酒は着色の原因になり、アライナーの内側に残った糖分は歯を傷めることがあります。口をすすいでから、アライナーを着け直してください。',
  faq_qstn_1: 'アライナーはどうやって洗えばよいですか？',
  faq_qstn_10: '水泳やダイビングのとき、アライナーを着けたままでもよいですか？',
  faq_qstn_11: 'スポーツをするとき、アライナーを着けたままでもよいですか？',
  faq_qstn_12: '歯がぐらつく感じがします。これは普通ですか？',
  faq_qstn_13: 'アライナーがうまく外せません。どうすればよいですか？',
  faq_qstn_14: '口内炎ができました。どうすればよいですか？',
  faq_qstn_15: '歯ぎしりをします。アライナーが傷みますか？',
  faq_qstn_2: 'アライナーの縁が歯ぐきや舌に当たって痛いです。どうすればよいですか？',
  faq_qstn_3: '歯ぐきから血が出るのはなぜですか？',
  faq_qstn_4: '痛みや違和感があるのは普通ですか？',
  faq_qstn_5: 'アライナーにひびが入りました。どうすればよいですか？',
  faq_qstn_6: 'チューイーを使っても、アライナーと歯の間に隙間が残ります。どうすればよいですか？',
  faq_qstn_7: '使い終わったアライナーは取っておくべきですか？',
  faq_qstn_8: 'アライナーを着けた時間が1日20時間未満でした。どうすればよいですか？',
  faq_qstn_9: 'アライナーを着けたままお酒を飲んでもよいですか？',
  file_is_already_downloaded: 'このファイルはすでにダウンロードされています',
  got_your_refinement_aligners: '追加矯正のアライナーは届きましたか？',
  great_news_our_council_of_dental:
    'うれしいお知らせです！歯科専門家の審査会が治療計画を承認しました。',
  have_better_understanding: 'サマリーを見て、治療への理解を深めましょう。',
  i_would_love_to_introduce:
    '新しい笑顔がとても気に入っています！ぜひDorvikを紹介させてください。お互いに特典がもらえます😁🎁',
  let_us_know_: 'ご意見をお聞かせください',
  meet_your_new_smile: '新しい笑顔に出会う',
  my_dorvik_journey: 'Dorvikジャーニー',
  my_photo_journal: 'フォト記録',
  no_aligners_worn: '装着したアライナーの数',
  no_lum_aligners_worn: '装着したLumStageアライナーの数',
  observe_movement_of_teeth:
    '歯が週ごとにどう動くか、治療が終わるとどんな笑顔になるかをご覧ください。',
  one_dream_smile: '理想の笑顔まで、もうすぐです！',
  one_dream_smile_is_coming: '理想の笑顔が形になってきました！',
  ready_to_begin: '始める準備はできましたか？',
  ready_to_begin_content:
    '追加矯正の計画ができました。今すぐ始めましょう。次のステップをご案内します。',
  refinement_plan: '追加矯正の計画',
  refinement_plan_next_content:
    '追加矯正の計画をご覧ください。ご満足いただけた場合も、ご質問がある場合も、チャットでお知らせください。承認をいただいてから、新しいアライナーを製作します。',
  refinement_plan_next_content_no_chat:
    '追加矯正の計画をご覧ください。ご満足いただけた場合も、ご質問がある場合も、お問い合わせください。承認をいただいてから、新しいアライナーを製作します。',
  share_your_picture: '写真をシェア',
  show_3d_viewer: '3Dビューアーを表示',
  slide_to_browse_tabs: '横にスライドしてタブを切り替えると、経過を詳しく確認できます。',
  smile_is_on_its_way: '新しい笑顔まで、あと少しです！',
  still_on_the_way:
    '追加矯正のアライナーがまだ届いていない場合は、最後のアライナーセットを着け続けてください。',
  thanks_trusting_us: '大切な笑顔をお任せいただき、ありがとうございます',
  this_is_simulation_for_illustration:
    'このシミュレーションはイメージです。実際の結果とは異なる場合があります。',
  threeD_viewer: '3Dビューアー',
  total_days: '合計日数',
  watch_video_to_see_teeth_structure: '歯並びがどのように変わるか、動画でご覧ください。',
  we_also_cannot_treat: 'また、次の症状は治療できません：{0}',
  we_are_on_it: '対応を進めています！',
  what_next: '次のステップ',
  what_to_look_out_for: '気をつけること',
  your_aligners_may_be_still_on_their_way:
    'アライナーは配送中かもしれません。まだ届いていない場合は、チャットでお知らせください！',
  your_aligners_may_be_still_on_their_way_no_chat:
    'アライナーは配送中かもしれません。届き次第、始めましょう。',
  your_dorvikclear_journey: 'DorvikClear™ジャーニー',
  your_smile_summary: 'スマイルサマリー',
};
