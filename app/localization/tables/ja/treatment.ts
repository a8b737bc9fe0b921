import type { treatment as base } from '../en/treatment';

export const treatment: typeof base = {
  Cant_wait_to_start_aftersales:
    '<1>治療の開始</1>が待ちきれませんか？それまでは最後のアライナーセットを着け続けてください。',
  Cant_wait_to_start_refinements:
    '<1>追加矯正の開始</1>が待ちきれませんか？それまでは最後のアライナーセットを着け続けてください。',
  LumSmartS2_BookAppointmentInstruction_more_information:
    'カスタマーケアチームが歯科のご予約をお手伝いします。経過の詳しい情報は次のとおりです：',
  LumSmartS2_OthersInstruction:
    '治療の経過について、ご相談したいことがあります。48時間以内にご連絡しますので、それまではアライナーを着け続けてください。',
  LumSmartS2_OthersInstruction_more_information:
    '治療の経過について、ご相談したいことがあります。48時間以内にご連絡しますので、それまではアライナーを着け続けてください。経過の詳しい情報は次のとおりです：',
  LumSmartS2_SwitchAligners_follow_instructions: '次の指示に従ってください：',
  LumSmartS2_Switch_continue_to_next: '次のアライナーに進む',
  LumSmartS2_Switch_wear_current_aligners: '現在のアライナーセットを[あと{0}日間]着ける',
  LumSmartS2_Switch_wear_current_aligners_singular: '現在のアライナーセットをあと{0}日間着ける',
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
  YourJourney_your_journey: 'Zazirジャーニー',
  add_image: '画像を追加',
  aligners: 'アライナー',
  as_we_review: '写真を確認している間は、最後のLumStageアライナーセットを着け続けてください。',
  ask_about_next_aligner: 'ケアチームにご確認ください',
  ask_about_next_aligner_description:
    '次は{0}の予定でしたが、治療の記録は{1}になっています。別のアライナーを着ける前に、ケアチームにご確認ください。',
  before_switching_aligners:
    'アライナーを交換する前に、フロスチェックをして写真を送信してください。<1>詳しく見る</1>',
  bite_down: '奥歯を自然に噛み合わせて、笑ってください。',
  congrats_on_completion:
    '治療完了おめでとうございます！笑顔がどれほど変わったか、ぜひ振り返ってみてください。',
  dentist_review: '歯科医の確認',
  dont_reach_for_those_lumstage:
    'LumStageアライナーを着けるのは、もう少しお待ちください。まずは<1>新しい笑顔</1>を見せてください！',
  face_forward: '正面を向く',
  faq: 'よくある質問',
  from_previous_treatment: '前回の治療から',
  hours: '時間',
  hours_cap: '時間',
  keep_wearing_your_aligners_for_now:
    '今はアライナーを着け続けてください！まだの方は<1>フロスチェック</1>もお願いします。',
  looks_like_your: '写真の送信が途中のようです。<1>今すぐ完了する</1>',
  my_progress_small: '治療の経過',
  no_photos_available: '写真がありません',
  not_time_to_switch: 'まだ交換の時期ではありません',
  not_time_to_switch_description:
    '現在のアライナーを着け続けてください。次のステップはダッシュボードで確認できます。',
  photo: '写真',
  photo_next: '次の写真',
  photo_previous: '前の写真',
  please_remove_aligners: 'アライナーを外してください',
  questions: 'ご質問はありますか？',
  start_now_capital: '今すぐ始める',
  take_photo_now: '今すぐ写真を撮る',
  take_photo_to_mark_start: 'スマイルジャーニーの始まりを写真に残しましょう。',
  use_the_guide: 'ガイドに歯の位置を合わせてください',
  wanting_to_look_at_refinement_plan:
    '<1>追加矯正の計画はこちら</1>からもう一度ご覧いただけます。今は最後のアライナーセットを着け続けてください。',
  we_are_here_to_help: 'いつでもお気軽にご連絡ください。',
  we_have_latest_pictures:
    '最後のアライナーセットを終えた後の最新の写真を、追加矯正の開始時の写真として使うか、新しく撮ってください。',
  we_will_design_produce:
    'LumStageアライナーを追加で製作しています。<1>詳しくはチャットでお尋ねください！</1>',
  we_will_design_produce_no_chat: 'LumStageアライナーを追加で製作しています。',
  wear_aligners: 'アライナーを着けてください',
  your_aligners_are_being_made_for_now:
    '<1>アライナーを製作中です！</1>今は最後のアライナーセットを着け続けてください。',
  your_review_is_in_progress:
    '確認が終わるまで、最後のアライナーセット（LumStageではないもの）を着けてください。',
};
