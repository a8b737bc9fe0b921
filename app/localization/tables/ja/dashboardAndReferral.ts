import type { dashboardAndReferral as base } from '../en/dashboardAndReferral';

export const dashboardAndReferral: typeof base = {
  As_of: '更新日',
  BLACK: 'ブラック',
  BLUE: 'ブルー',
  Cant_wait_to_start_aftersales:
    '<1>治療の開始</1>が待ちきれませんか？それまでは最後のアライナーセットを着け続けてください。',
  Cant_wait_to_start_refinements:
    '<1>追加矯正の開始</1>が待ちきれませんか？それまでは最後のアライナーセットを着け続けてください。',
  Checkout_enter_your_address: '住所を入力',
  Checkout_enter_your_area: 'エリアを選択',
  Checkout_enter_your_country_region: '国・地域を選択',
  Checkout_enter_your_postcode: '郵便番号を入力',
  Checkout_enter_your_street_name_and_number: '町名・番地を入力',
  Checkout_select_your_city: '市区町村を選択',
  Checkout_select_your_district: '地区を選択',
  Checkout_select_your_ward: '区を選択',
  Checkout_tw_cod_description:
    '「代金引換」を選ぶと、お支払い総額の端数は切り上げられます。例：$54.50の場合は$55.00になります。',
  Current_set: '現在のセット：{0} / {1}',
  Dashboard_WeeklyCalendar_access_all:
    'アライナーを装着した日をすべて確認できます。青い点は目標を達成した日、黄色い点は交換日です。',
  Dashboard_WeeklyCalendar_calendar: 'カレンダー',
  Dashboard_WeeklyCalendar_click_here_to_view:
    'ここをタップすると、過去の装着時間を確認・編集できます。',
  Dashboard_WeeklyCalendar_day_small: '日',
  Dashboard_WeeklyCalendar_edit_your_wear_time: '装着時間を編集',
  Dashboard_WeeklyCalendar_history_of_weartime: '装着時間の履歴',
  Dashboard_WeeklyCalendar_hour: '時間',
  Dashboard_WeeklyCalendar_navigate_through:
    '今週の各日を切り替えて確認できます。ほかの日を見るには、カレンダーのアイコンをタップしてください。',
  Dashboard_WeeklyCalendar_no_timer_activity:
    'この日はタイマーの記録がありません。装着時間を追加してください。',
  Dashboard_WeeklyCalendar_no_timer_activity_and_edit:
    'タイマーの記録がありません。お困りの場合はDorvikまでお問い合わせください。',
  Dashboard_WeeklyCalendar_wearing_your_aligners_for:
    '{0}さん、歯を計画どおりに動かすには、アライナーを1日20〜22時間以上着けることが欠かせません。この調子で続けましょう。未来の自分がきっと感謝します！',
  Dashboard_WeeklyCalendar_weekly_view: '週表示',
  Dashboard_WeeklyCalendar_your_average: '平均装着時間（過去7日間）',
  Dashboard_WeeklyCalendar_your_summary: 'サマリー',
  Dashboard_lets_go: '始めましょう',
  Dashboard_refinements: '追加矯正',
  Dashboard_swipe_to_start_refinements: 'スワイプして追加矯正を開始',
  Dashboard_swipe_to_start_lumstage: 'スワイプしてLumStagesを開始',
  Dashboard_wear_your_refinement_aligners:
    '追加矯正の最初のアライナーを着けて、装着時間の記録を始めましょう。',
  Dashboard_wear_lumstage_aligner: 'LumStage 1のアライナーを着けて、装着時間の記録を始めましょう。',
  Dashboard_lumstages: 'LumStages',
  EditProfile_enter_your_first_name: '名を入力',
  EditProfile_enter_your_last_name: '姓を入力',
  EditProfile_invalid_country_code_try_again: '国番号を正しく入力してください',
  EditProfile_invalid_first_name_try_again: '「名」を正しく入力してください',
  EditProfile_invalid_last_name_try_again: '「姓」を正しく入力してください',
  EditProfile_invalid_phone_number_try_again: '電話番号を正しく入力してください',
  GREEN: 'グリーン',
  HowRefferalWork_friend_uses_your_link: 'お友達が紹介リンクからスマイル診断を受けます。',
  HowRefferalWork_receive_reward:
    'お友達が紹介リンクを使って来院し、Dorvikのアライナーのお支払いを完了すると、{0}を受け取れます。',
  HowRefferalWork_share_your_link: '専用の紹介リンクをシェアします。',
  HowRefferalWork_title: 'お友達紹介のしくみ',
  HowRefferalWork_unlock_reward: '特典の受け取りまで、かんたん3ステップ：',
  OBTRejected_offer: '健康で明るい笑顔を保ちましょう。コード「SMILE20」で20%オフになります。',
  OBT_Camera_bottom_view_instruction:
    'あごを少し引き、口を大きく開けてください。唇を歯から離し、下の歯全体が見えるようにします。',
  OBT_Camera_flip: '切替',
  OBT_Camera_front_view_instruction: '奥歯を自然に噛み合わせて、歯を見せて笑ってください。',
  OBT_Camera_guideline: 'ガイドの枠に口元を合わせてください',
  OBT_Camera_photo_count: '写真 {0}/4',
  OBT_Camera_side_view_instruction: '顔を横に向けて、奥歯を噛み合わせてください。',
  OBT_Camera_top_view_instruction:
    'あごを少し上げ、口を大きく開けてください。唇を歯から離し、上の歯全体が見えるようにします。',
  OBT_Camera_upload: '写真を選択',
  OBT_disclaimer_content:
    '本ソフトウェアは医療目的で使用するものではありません。健康に関する情報は一般的な情報提供のみを目的としており、医学的な助言ではありません。病状については、必ず医師にご相談ください。',
  OBT_user_edit_profile_description:
    'この情報はDorvikアカウントに登録されているものです。ここで変更すると、アカウントの情報も更新されます。',
  OBT_user_edit_profile_header: 'アカウント情報を変更しますか？',
  OBT_user_logout: 'ご本人ではありませんか？<1>別のアカウントを使う</1>',
  OBT_user_logout_popup_description:
    '別のアカウントで診断を受けるには、先にログアウトしてください。',
  OBT_user_logout_popup_header: '{0}でログイン中です',
  PINK: 'ピンク',
  Phone: '電話番号',
  Profile_DeleteAccount_by_clicking_this: 'アカウントを削除すると元に戻せないことを理解しました。',
  Profile_DeleteAccount_delete_account: 'アカウントの削除',
  Profile_DeleteAccount_delete_my_account: 'アカウントを削除する',
  Profile_DeleteAccount_keep_my_account: 'アカウントを残す',
  Profile_DeleteAccount_modal_message:
    'ご依頼の内容を確認し、手続きが完了しましたらメールでお知らせします。',
  Profile_DeleteAccount_modal_title: 'ご依頼を受け付けました',
  Profile_DeleteAccount_some_information_retained: '一部の情報は保管されることがあります',
  Profile_DeleteAccount_some_information_retained_point_1:
    '法律により保存が義務づけられている診療・治療の記録',
  Profile_DeleteAccount_some_information_retained_point_2:
    '会計および保証のために必要な、ご注文とお支払いの記録',
  Profile_DeleteAccount_why_request_rejected: '削除のご依頼をお受けできない場合',
  Profile_DeleteAccount_why_request_rejected_point_1: '治療が進行中の場合',
  Profile_DeleteAccount_why_request_rejected_point_2: 'ご注文またはお支払いが完了していない場合',
  Profile_DeleteAccount_you_missing_out: '削除すると利用できなくなるもの',
  Profile_DeleteAccount_you_missing_out_point_1: '治療、装着時間、経過写真の記録',
  Profile_DeleteAccount_you_missing_out_point_2: 'カスタマーケアチームとのチャット',
  Profile_DeleteAccount_you_missing_out_point_3: 'お友達紹介の特典と会員限定オファー',
  Profile_DeleteAccount_you_missing_out_point_4: '注文履歴と製品の保証',
  Referafriend_Congratulations: 'おめでとうございます！',
  Referafriend_No_activity: '{0}のご紹介はありません',
  Referafriend_activities: '紹介の状況',
  Referafriend_addressDetails_personal_information: '個人情報',
  Referafriend_addressDetails_placeholder_1: '氏名（例：山田 花子）',
  Referafriend_addressDetails_placeholder_2: '電話番号（例：09012345678）',
  Referafriend_addressDetails_placeholder_3: '銀行名（例：〇〇銀行）',
  Referafriend_addressDetails_placeholder_4: '口座名義（例：YAMADA HANAKO）',
  Referafriend_addressDetails_placeholder_5: '口座番号\n（例：1234567）',
  Referafriend_addressDetails_placeholder_6: 'お届け先住所\n（例：東京都〇〇区〇〇1-2-3）',
  Referafriend_addressDetails_placeholder_7: 'お届け先の郵便番号（例：1234567）',
  Referafriend_addressDetails_placeholder_8: '銀行コード（例：011）',
  Referafriend_addressDetails_please_share:
    '現金の特典をお振り込みしますので、以下の情報をご入力ください。',
  Referafriend_copied: 'コピー済み',
  Referafriend_copy: 'コピー',
  Referafriend_earn: '{0}を獲得',
  Referafriend_email_subject: 'Dorvikのキャッシュバック特典にご招待します！💰🎁',
  Referafriend_endless_rewards: '特典に上限はありません！どんどん紹介して、もっと獲得しましょう。',
  Referafriend_every_dorvik_app_user_eligible:
    'Dorvikアプリをお使いの方なら、どなたでもお友達紹介プログラムをご利用いただけます',
  Referafriend_how_do_i_earn: '現金[{0}]を獲得するには？',
  Referafriend_how_do_i_redeem: '特典を受け取るには？',
  Referafriend_how_referal_works: 'お友達紹介のしくみ',
  Referafriend_how_to_redeem: '特典の受け取り方',
  Referafriend_invite_a_friend: 'お友達を招待します。',
  Referafriend_need_help: 'お困りですか？',
  Referafriend_new: '新着',
  Referafriend_no_referral:
    '現在、お友達紹介プログラムをご利用いただけません。次の理由が考えられます：',
  Referafriend_no_referral_activity: 'ご紹介の記録はまだありません',
  Referafriend_not_eligible: 'まだ参加条件を満たしていない、または',
  Referafriend_not_in_your_country: 'お住まいの国では紹介プログラムを実施していない',
  Referafriend_once_verified_transfer_cash:
    '確認が済みましたら、現金の特典を銀行口座にお振り込みします。',
  Referafriend_reach_out_to_us_once_friend:
    'お友達がDorvikマウスピース矯正のお支払いを済ませたら、ご連絡ください。',
  Referafriend_read_the_terms: 'お友達紹介プログラムの利用規約は<1>こちら</1>',
  Referafriend_receive_cash:
    'お友達がDorvikマウスピース矯正のお支払いを済ませると、現金[{0}]を受け取れます。',
  Referafriend_receive_cash_for_successful:
    'ご紹介が成立するたびに、現金{0}を受け取れます。お友達のDorvikマウスピース矯正も{1}割引になります！',
  Referafriend_received_your_details: 'ご入力内容を受け付けました！',
  Referafriend_redeem: '受け取る',
  Referafriend_refer_a_friend_heading: 'お友達を紹介して、現金{0}を獲得！',
  Referafriend_reward_completed_status_description:
    'おめでとうございます！現金の特典を口座に入金しました。',
  Referafriend_reward_pending_status_description:
    '口座情報を受け付けました。現金の特典はまもなくお届けします。もうしばらくお待ちください！',
  Referafriend_reward_status:
    'ご入力内容を受け付けました。特典の手続きが始まりましたら、こちらでお知らせします！',
  Referafriend_reward_status_last_updated: '最終更新：{0}',
  Referafriend_score_cash: '2024年10月1日以降、ご紹介が成立するたびに現金[{0}]を獲得できます',
  Referafriend_send: '送信',
  Referafriend_share: 'リンクをシェア',
  Referafriend_share_copy_link: 'リンクをコピー',
  Referafriend_share_email: 'メール',
  Referafriend_share_facebook: 'Facebook',
  Referafriend_share_line: 'LINE',
  Referafriend_share_messenger: 'Messenger',
  Referafriend_share_more: 'その他',
  Referafriend_share_on_social: 'SNSでシェア',
  Referafriend_share_sms: 'SMS',
  Referafriend_share_telegram: 'Telegram',
  Referafriend_share_title: '大切な人にシェアしましょう！',
  Referafriend_share_twitter: 'Twitter',
  Referafriend_share_whatsapp: 'WhatsApp',
  Referafriend_share_your_unique_code:
    '専用リンクをシェアして、Dorvikマウスピース矯正を始める方を1人ご紹介いただくごとに{0}を獲得しましょう。',
  Referafriend_start_earning: '紹介を始める',
  Referafriend_successful: '成立',
  Referafriend_tap_to_redeem: '「受け取る」ボタンをタップして、個人情報を入力してください',
  Referafriend_track_your_referrals: '紹介の状況を確認',
  Referafriend_unlock_your_referral: '紹介特典の受け取りまで、かんたん3ステップ：',
  Referafriend_useful_information: 'お役立ち情報',
  Referafriend_you_have_earned: '特典を獲得しました。どうぞご遠慮なくお受け取りください！',
  Referafriend_your_earnings: '獲得した特典',
  Referafriend_your_friend_must_complete:
    '<1>紹介の対象条件とプランの切り替え：</1>紹介が有効になるのは、お友達が新規のお客様で、最初の歯科受診の前に紹介リンクから無料のオンラインスマイルチェックを完了した場合に限ります。',
  Referafriend_your_friend_must_use:
    'お二人とも特典を受け取れるよう、お友達には必ず専用リンクを使ってもらってください。',
  ReferralCampaign_booster_price_1: 'ペアでクルーズ旅行',
  ReferralCampaign_booster_price_2: 'ペアでホテル2泊',
  ReferralCampaign_booster_price_3: '最新タブレット',
  ReferralCampaign_booster_price_extended_till: '{0}まで延長！',
  ReferralCampaign_booster_price_heading: 'ブースター賞',
  ReferralCampaign_booster_price_or: 'または',
  ReferralCampaign_booster_price_subheading:
    '第1回ランキングの1位になると、次からお好きな賞品を選べます：',
  ReferralCampaign_button: '必ずもらえる賞品を見る！',
  ReferralCampaign_campaign_rules: 'キャンペーンルール',
  ReferralCampaign_campaign_rules_heading: 'キャンペーンルール',
  ReferralCampaign_contest_card: '賞品{0}をゲット！',
  ReferralCampaign_description:
    '必ずもらえるDorvikBright™の特典[に加えて、ボーナス{0}が当たるチャンス]！🎉',
  ReferralCampaign_ended: '終了済み',
  ReferralCampaign_ends: '終了予定',
  ReferralCampaign_ends_capital: '終了予定',
  ReferralCampaign_guide_content_1:
    '第1回ランキングの締め切りです。お友達にカウンセリングの予約をすすめましょう。',
  ReferralCampaign_guide_content_2:
    '最終ランキングの締め切りです。アライナーのお支払いを済ませたお友達が対象になります。',
  ReferralCampaign_guide_heading: 'お友達を紹介して賞品をゲット！',
  ReferralCampaign_heading: '紹介でトップを目指そう！',
  ReferralCampaign_hide_full_list: '閉じる',
  ReferralCampaign_leaderboard_consultations: 'カウンセリング',
  ReferralCampaign_leaderboard_empty_text:
    '始まったばかりなので、まだ何もありません🙇 またあとで順位を見に来てください！',
  ReferralCampaign_leaderboard_rankings: '順位',
  ReferralCampaign_leaderboard_title: '現在の順位：{0}',
  ReferralCampaign_limited: '期間限定',
  ReferralCampaign_paid_for_aligners: 'アライナーのお支払いが完了',
  ReferralCampaign_phase_1_description: 'カウンセリングを予約。',
  ReferralCampaign_phase_1_ended_description: 'マイルストーン2に進んで、ゴールを目指しましょう！',
  ReferralCampaign_phase_1_title: 'Dorvikフレンズ',
  ReferralCampaign_phase_2_title: 'Dorvikベスティーズ',
  ReferralCampaign_phase_ends: 'マイルストーン{0}は終了しました！',
  ReferralCampaign_phase_number: 'マイルストーン{0}',
  ReferralCampaign_rule1:
    '[{0} 午前0時（シンガポール時間）の時点で]Dorvikの患者様は、全員自動的に参加となります。',
  ReferralCampaign_rule2:
    'お友達には、[{0} 午前0時から{1} 午後11時59分（シンガポール時間）までに]カウンセリングを予約していただく必要があります。',
  ReferralCampaign_rule3:
    '[第2回ランキングは{0} 午後11時59分（シンガポール時間）に締め切ります。]当選者は[{1}に]発表されます。',
  ReferralCampaign_rules_ans1:
    '[{0}の時点で]Dorvikの患者様は、全員自動的に参加となります。アプリを最新バージョンに更新すると、順位を確認できます。',
  ReferralCampaign_rules_ans2:
    '専用の紹介リンクをシェアしてください。お友達がリンクからカウンセリングを予約し、アライナーのお支払いを済ませると、最終賞品の対象としてカウントされます。',
  ReferralCampaign_rules_ans3:
    '[ランキングは{0}に締め切ります。][上位3名の賞品：\n1位：現金{1}][\n2位：現金{2}][\n3位：現金{3}]',
  ReferralCampaign_rules_heading: '参加ルール',
  ReferralCampaign_rules_qstn1: '1. 参加方法',
  ReferralCampaign_rules_qstn2: '2. 進め方',
  ReferralCampaign_rules_qstn3: '3. 豪華賞品のチャンス',
  ReferralCampaign_rules_sub1: '結果と受け取り方法のご案内は、上位3名の当選者にのみお送りします。',
  ReferralCampaign_rules_sub2: 'キャンペーン終了時に獲得できる上記の特典は、お一人様1つまでです。',
  ReferralCampaign_rules_sub3: '本キャンペーンには、本ルールと利用規約が適用されます。',
  ReferralCampaign_rules_sub4:
    '同じ順位の当選者が複数いる場合、その順位の賞金は均等に分配されます。',
  ReferralCampaign_see_full_list: 'すべて見る',
  ReferralCampaign_started: '開始済み',
  ReferralCampaign_starts: '開始予定',
  ReferralCampaign_terms_1:
    '本キャンペーンは、有効なDorvikアプリのアカウントをお持ちのすべてのDorvikの患者様が対象です。',
  ReferralCampaign_terms_2:
    '最終ランキングの対象となるのは、[{0}までに]カウンセリングを予約し、[{1}までに]アライナーのお支払いを済ませたお友達のみです。',
  ReferralCampaign_terms_3:
    'お友達には専用の紹介リンクを使っていただく必要があります。ほかの方法による紹介はカウントされません。',
  ReferralCampaign_terms_4: 'ご自身や、すでにDorvikのお客様である方を紹介することはできません。',
  ReferralCampaign_terms_5:
    'お友達が治療をキャンセルした場合、または返金を受けた場合、その紹介はカウントされなくなります。',
  ReferralCampaign_terms_6: '賞金は、当選者ご本人名義の銀行口座にお支払いします。',
  ReferralCampaign_terms_7: '賞品の譲渡や、ほかの製品との交換はできません。',
  ReferralCampaign_terms_8:
    'キャンペーンの不正利用やルール違反があった場合、Dorvikはその方の参加資格を取り消すことがあります。',
  ReferralCampaign_terms_9:
    'Dorvikは、いつでも本規約を変更し、またはキャンペーンを終了することがあります。キャンペーンに関するすべての事項について、Dorvikの決定を最終的なものとします。',
  ReferralCampaign_terms_and_conditions: '利用規約',
  ReferralCampaign_time_duration_days: '残り{0}日',
  ReferralCampaign_time_duration_hours: '残り{0}時間',
  ReferralCampaign_time_duration_months: '残り{0}か月',
  ReferralCampaign_time_duration_months_and_half: '残り{0}か月半',
  ReferralCampaign_time_duration_weeks: '残り{0}週間',
  ReferralCampaign_try_luck: '挑戦してみる！',
};
