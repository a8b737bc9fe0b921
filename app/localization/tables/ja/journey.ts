import type { journey as base } from '../en/journey';

export const journey: typeof base = {
  LumCal_OpenLumCal: 'このページを「LumCal」で開きますか？',
  LumCal_ThankYouCSNameDate:
    'Dorvikの担当者とのお電話のご依頼を受け付けました。{1} {2}に担当{0}よりお電話し、クリニックのご予約をお手伝いします。',
  LumCal_ThankYouHeader: 'ありがとうございます！',
  OBTRejected_offer: '健康で明るい笑顔を保ちましょう。コード「SMILE20」で20%オフになります。',
  ZUZ_AppointmentBookingConfirmSlots_description:
    '以下の希望日時を受け付けました。現在、クリニックの空き状況を確認しています。今しばらくお待ちください。',
  ZUZ_AppointmentBookingConfirmSlots_title: 'まもなくご連絡します！',
  ZUZ_InviteReschedule_description:
    'お会いできず残念でした。ご都合のよい日時をお選びください。クリニックと調整し、新しい予約をお取りします。',
  ZUZ_NoShowSelectReason_clinic_location: 'クリニックの場所',
  ZUZ_NoShowSelectReason_considering_metal_braces: 'ワイヤー矯正を検討中',
  ZUZ_NoShowSelectReason_considering_other_aligner_brand: '他社のマウスピース矯正を検討中',
  ZUZ_NoShowSelectReason_consultation_fees_too_high: 'カウンセリング料が高い',
  ZUZ_NoShowSelectReason_delaying_treatment: '治療を延期したい',
  ZUZ_NoShowSelectReason_description:
    'ご予約の日にお会いできませんでした。次回お越しいただきやすくするため、理由をお聞かせください。',
  ZUZ_NoShowSelectReason_feedback: '来院できなかった理由は何ですか？',
  ZUZ_NoShowSelectReason_hi_customer: '[{0}さん、]こんにちは！',
  ZUZ_NoShowSelectReason_not_interested_in_recommended_prior_treatment:
    '事前にすすめられた治療を受けたくない',
  ZUZ_NoShowSelectReason_others: 'その他',
  ZUZ_NoShowSelectReason_personal_reasons: '個人的な理由',
  ZUZ_NoShowSelectReason_skip: 'スキップ',
  ZUZ_NoShowSelectReason_tell_us_more: '詳しくお聞かせください',
  ZUZ_RescheduleConfirmSlots_description:
    'この日時でよろしいですか？「戻る」を押すと、希望日時を6つまで変更・追加できます。',
  ZUZ_RescheduleHoldingScreen_description:
    'ご希望の日時とクリニックの空き状況を照らし合わせています。予約が確定しましたら、すぐにお知らせします。',
  ZUZ_RescheduleHoldingScreen_title: '希望日時を受け付けました！',
  ZUZ_ShowUpOrNoShow_did_you_show_up_question: 'ご予約の日に来院されましたか？',
  ZUZ_ShowUpOrNoShow_i_could_not_make_it: '行けませんでした',
  ZUZ_ShowUpOrNoShow_i_showed_up: '来院しました',
  ZUZ_ShowUpOrNoShow_we_would_love_your_feedback: 'ご感想をお聞かせください！',
  ZUZ_Wow_LumCal_BookClinicAppointmentMyself: '自分でクリニックを予約する',
  ZUZ_Wow_LumCal_Button: '希望日時を見る',
  ZUZ_Wow_LumCal_ThankYouCSNameDate:
    '希望日時とお電話のご依頼を受け付けました。{1} {2}にDorvikの担当{0}よりお電話し、クリニックのご予約の確定をお手伝いします。',
  ZUZ_Wow_LumCal_ThankYouCSNameDateWithoutSlots:
    'お電話のご依頼を受け付けました。{1} {2}にDorvikの担当{0}よりお電話し、クリニックのご予約をお手伝いします。',
  ZUZ_book_my_appointment_now: '今すぐ予約する',
  ZUZ_contact_us_content:
    '初回の来院を予約して、3Dスキャンとレントゲン撮影を受けましょう。その結果をもとに、歯科医が一人ひとりに合った治療計画を立てます。',
  ZUZ_contact_us_subtitle: 'Dorvikマウスピース矯正での治療に適しています。',
  ZUZ_contact_us_title: 'うれしいお知らせです！',
  ZUZ_need_any_help: 'お困りですか？<1>お問い合わせ</1>',
  acknowledgement_and_acceptance: '確認および同意',
  add_signature: '署名する',
  'almost_there!': 'あと少しです！',
  behind_the_scenes: 'ただいま準備を進めています',
  behind_the_scenes_content:
    '歯科医がスキャンとレントゲンを確認し、新しい笑顔のための計画を立てています。治療計画ができるまで約14営業日かかります。できあがりましたら、すぐにお知らせします！',
  by_clicking_here_i_acknowledge:
    'ここを押すことで、本同意書を読んで理解し、その内容に同意したことを確認します。',
  call_clinic: 'クリニックに電話する',
  checked_in_content: 'チェックインが完了しました。',
  checkedin: 'チェックイン済み',
  checkedin_content: '3Dスキャンとレントゲン撮影の前に、歯科医が同意書の内容をご説明します。',
  clinic_check_in: '来院チェックイン',
  concerns: '気になる点',
  consent_form: '同意書',
  consent_form_acknowledge_that: '私は、次のことを確認します：',
  consent_form_acknowledge_that_description:
    '歯科医師から、治療の利点、リスク、ほかの治療法を含めた説明を受けました。質問をする機会があり、納得のいく回答を得ました。特定の結果が保証されるものではなく、結果は歯科医師の指示をどの程度守るかによって左右されることを理解しています。',
  consent_form_authorisation: '許諾',
  consent_form_authorisation_description:
    '私は、レントゲン、スキャン、写真、歯型を含む私の歯科記録を、Dorvikおよび提携クリニックが収集・利用し、私の治療に携わる歯科医師、技工士、技工所と共有することを許諾します。また、個人を特定できない形で、研修および品質向上の目的に記録が利用されることがあります。',
  consent_form_considered_original: '本同意書の写しは原本とみなされます',
  consent_form_considered_original_description:
    '署名済みの本同意書の複写または電子的な写しは、原本と同一の効力を有します。',
  consent_form_guardian_details_needed:
    '署名する保護者の方は、氏名と身分証明書番号も入力してください。',
  consent_form_information_about: '治療に関する情報',
  consent_form_information_about_description:
    '本書は、Dorvikマウスピース矯正による歯列矯正治療についての情報を提供するものです。別紙1の治療に関する情報とあわせてよくお読みいただき、不明な点があれば、署名の前に歯科医師にお尋ねください。',
  consent_form_preview: 'ConsentFormPreview',
  consent_form_read_and_undertsand_terms: '私は、本条件を読み、理解しました',
  consent_form_read_and_undertsand_terms_description:
    '私は、本書の条件および別紙1の治療に関する情報を読み、理解しました。治療を受けること、指示どおりにアライナーを装着すること、予約どおりに来院することに同意します。この同意は、歯科医師に伝えることにより、いつでも撤回できます。',
  consent_form_sign_again: '同意書を再送信するには、もう一度署名してください。',
  'contact_us!': 'お問い合わせください！',
  contact_us_for_further_info: '詳しくはお問い合わせください',
  countries: {
    HongKong: '香港',
    Indonesia: 'インドネシア',
    Japan: '日本',
    Malaysia: 'マレーシア',
    Singapore: 'シンガポール',
    Taiwan: '台湾',
    Thailand: 'タイ',
    Vietnam: 'ベトナム',
  },
  customer_concerns: '詳細',
  days_from_today: '本日から2〜3営業日',
  dental_appointment: '歯科の予約',
  edit_submisstion: '送信内容を編集',
  exclusive_offer: '限定オファー',
  exclusive_zuredavuvad_offer: 'ZuredaVuvad™限定オファー',
  expect_about_30_to_60_mins: '所要時間は約30〜60分です',
  expect_about_30_to_60_mins_description:
    '来院時に、歯科医がレントゲン撮影と、歯の3Dスキャンまたは型取りを行います。気になることは何でもご質問いただけます。',
  expect_consultation: 'カウンセリング',
  expect_consultation_description:
    '歯科医とゆっくり話せる時間です。歯や治療について知りたいことを、何でもお尋ねください。',
  expect_payment: 'クリニックでのお支払い',
  expect_payment_description:
    '今回の来院でお支払いいただくのは、カウンセリング料（レントゲンと3Dスキャンを含む）のみです。クリーニングや詰め物などの処置には、別途費用がかかります。',
  expect_replicating_current_smile: '現在の歯並びの記録',
  expect_replicating_current_smile_description:
    '歯の3Dスキャンまたは型取りには、約6〜8分かかります。治療計画とアライナーの製作に使用します。',
  expect_xray: 'レントゲン',
  expect_xray_description:
    'レントゲン撮影には約6〜10分かかります。歯の根や周りの骨を歯科医が確認し、安全に歯を動かせるかどうかを確かめます。',
  good_news: 'よいお知らせがあります！',
  good_to_see_you_again_content:
    'スマイル診断はすでにお済みです。続けて、アカウントの作成またはログインをしてください。',
  hear_back_around: 'ご連絡の目安',
  here_are_the_photos: 'スマイル診断のために送信した写真です。',
  hi_username: '[{0}さん、]こんにちは',
  it_is_good_to_see_you_again: 'またお会いできてうれしいです',
  just_for_you: '特別なご案内',
  location: '場所',
  name_and_signature_of_guardian: '親または保護者の氏名と署名',
  name_and_signature_of_guardian_placeholder: '保護者の氏名を入力',
  name_of_patient: '患者様の氏名',
  name_of_patient_placeholder: '患者様の氏名を入力',
  next_any_enquiries: 'ご質問はありますか？',
  next_any_enquiries_description:
    '詳しい情報をご希望の場合は、<1>お問い合わせください</1>。カスタマーサービスチームが、営業時間内はWhatsAppで、メールではいつでも承ります。',
  next_payment_description_i: '次のお支払いをもって、承認が確定します：',
  next_payment_description_ii: '一括払い、および／または',
  next_payment_description_iii: '月々の分割払い。',
  next_treatment_plan: '治療計画',
  next_treatment_plan_description:
    '約14営業日後に治療計画をお届けします。歯の動きを示す3Dシミュレーションも含まれます。',
  no_thanks: 'いいえ、結構です',
  'obt_photo_rejected-Irrelevant photos': '事前診断のため、歯の写真をお送りください',
  'obt_photo_rejected-Lips Covering':
    '唇で歯が隠れている写真があります。指で唇をよけて撮影してみてください',
  'obt_photo_rejected-Lower Teeth Obstructed': '下の前歯8本がはっきり写るように撮影してください',
  'obt_photo_rejected-No Side Bite Photo': '横からの写真をもう一度お送りください',
  'obt_photo_rejected-Not Biting Down Fully': '奥歯を自然に噛み合わせて、写真を撮り直してください',
  'obt_photo_rejected-Photos Not Uploaded': '事前診断のため、歯の写真をお送りください',
  'obt_photo_rejected-Photos Unclear': '事前診断のため、歯の写真をお送りください',
  'obt_photo_rejected-Upper Teeth Obstructed': '上の前歯8本がはっきり写るように撮影してください',
  'obt_rejected-Already Straight':
    'すでにきれいな歯並びで、改善できるところがほとんどありません。😊 そのすてきな笑顔を保つためのリテーナーはご用意しています！',
  'obt_rejected-Anterior Open Bite':
    '上下の前歯の噛み合わせの状態から、ワイヤー矯正のほうが適していると考えられます。',
  'obt_rejected-Arch Form': '歯列の形から、ワイヤー矯正のほうが適しています！',
  'obt_rejected-Bimax':
    '歯が前方に出ており、抜歯が必要になる可能性があります。抜歯を伴う治療は行っておりません。',
  'obt_rejected-Bite': '噛み合わせの状態から、ワイヤー矯正のほうが改善しやすいと考えられます。',
  'obt_rejected-Class 3':
    '下の歯が上の歯よりも前に出ています。ワイヤー矯正のほうが適しているかもしれません！',
  'obt_rejected-Class2div2':
    '噛み合わせの状態から、ワイヤー矯正のほうが改善しやすいと考えられます。',
  'obt_rejected-Crossbite':
    '上下の歯が正しく噛み合っていないようです。この交叉咬合には、ワイヤー矯正のほうが適していると考えられます！',
  'obt_rejected-Crowding':
    '歯が重なり合っているため、マウスピース矯正では整えにくい状態です。抜歯が必要になる可能性もありますが、抜歯を伴う治療は行っておりません。',
  'obt_rejected-Deciduous Teeth':
    '乳歯が残っており、マウスピース矯正で動かすのに適していない歯があります。',
  'obt_rejected-Gaps':
    '歯の間に隙間がいくつかあり、改善にはワイヤー矯正が必要になる可能性があります。',
  'obt_rejected-Gummy Zazir':
    '上あごの高さによるものです。歯科医師によるさらに詳しい診察が必要になる可能性があります。',
  'obt_rejected-Midline':
    'あごの骨に左右差があり、ワイヤー矯正のほうが改善しやすいと考えられます。',
  'obt_rejected-Occlusal Cant':
    '噛み合わせの状態から、ワイヤー矯正のほうが改善しやすいと考えられます。',
  'obt_rejected-Periodontal Disease':
    '歯ぐきの一部が、歯列矯正に適した状態ではない可能性があります。',
  'obt_rejected-Poor Oral Hygiene':
    '歯ぐきの一部が、歯列矯正に適した状態ではない可能性があります。',
  'obt_rejected-Posterior Open Bite':
    '上下の奥歯の噛み合わせの状態から、ワイヤー矯正のほうが適していると考えられます。',
  'obt_rejected-Prosthesis (Bridge/Denture)':
    '歯科治療を受けた歯があるようです。歯並びを整える妨げになる可能性があります。',
  'obt_rejected-Protrusion':
    '上の歯が下の歯よりも前に出ています。改善には抜歯が必要になる可能性が高く、抜歯を伴う治療は行っておりません。',
  'obt_rejected-Retroclined Teeth':
    '前歯が内側に傾いています。ワイヤー矯正のほうが適しているかもしれません！',
  'obt_rejected-Rotation': '歯がねじれているため、ワイヤー矯正のほうが適していると考えられます！',
  'obt_rejected-Skeletal Problem':
    '噛み合わせのずれは、ワイヤー矯正のほうが改善しやすいと考えられます。歯科医師によるさらに詳しい診察が必要になる可能性があります。',
  'obt_rejected-Supernumerary':
    '歯が重なり合っているため、歯並びを整えにくい状態です。抜歯が必要になる可能性もありますが、抜歯を伴う治療は行っておりません。',
  'obt_rejected-Wearing Braces':
    '現在、ほかの方法で歯列矯正を受けていらっしゃいます。その治療の妨げにならないよう、お受けすることができません。',
  'obt_rejected-peg lateral':
    '特有の形をした歯があり、修復治療と、歯科医師へのさらなる相談が必要になる可能性があります。',
  oh_no: '残念ですが…',
  onboarding_contact_us_content:
    '歯科医が写真を確認しました。Dorvikマウスピース矯正での治療に適しています！',
  onboarding_image_rejected_content:
    '歯科医が写真を確認しました。残念ながら、現在の状態ではDorvikマウスピース矯正は最適な方法ではありません。',
  onboarding_image_rejected_others_content:
    '診断を完了するために、歯についてもう少し詳しくお伺いする必要があります。',
  onboarding_image_review_failed_content:
    'お送りいただいた写真では、診断ができませんでした。もう一度撮影してください。1分で終わります。',
  onboarding_review_status_content:
    'Dorvikマウスピース矯正が合うかどうか、歯科医が写真を確認しています。',
  open: '開く',
  open_in_google_maps: 'このページをGoogleマップで開きますか？',
  plan_being_reviewed: '治療計画を確認しています',
  plan_being_reviewed_details: 'お届けする前に、歯科医師が治療計画の最終確認を行っています。',
  pre_assessment: '事前診断',
  prepare_arrive_early: '10〜15分前にお越しください',
  prepare_arrive_early_description: '診察の前に、受付を済ませてゆっくりお待ちいただけます。',
  prepare_dos_and_donts: '来院前のお願い',
  prepare_dos_and_donts_description:
    '来院の前に、歯みがきとフロスをお済ませください。口紅、イヤリング、ネックレスは、レントゲンやスキャンの妨げになるため、着けずにお越しください。',
  prepare_for_your_dental_visit_subtitle: 'お出かけ前にすること',
  prepare_proceed_to_reception: '受付へお進みください',
  prepare_proceed_to_reception_description:
    '受付でDorvikの予約があることを伝え、このアプリでチェックインしてください。',
  prepare_receive_consent_form: '同意書を受け取る',
  prepare_receive_consent_form_description:
    'チェックインすると、このアプリに同意書が届きます。ご自分のペースでお読みになり、治療の前に署名してください。',
  prepare_safety_measure: '安全を第一に考えています',
  prepare_safety_measure_description:
    'クリニックでは、診察のたびに部屋と器具をすべて清掃・消毒しています。体調がすぐれない場合は、事前にお知らせください。',
  reason_for_rejection: 'お受けできない理由：',
  redirecting: '移動しています…',
  reschedule_appointment: '予約を変更',
  resubmit: '再送信',
  retake_your_photo: '写真を撮り直してください',
  schedule_1: '別紙1',
  schedule_30_min_call:
    '次のステップは？カスタマーサービスチームとの15分間のお電話を予約して、詳しい説明をお聞きください。',
  schedule_call_with_us: 'お電話をご予約ください。一緒に解決しましょう。',
  signature: '署名',
  smile_profile_photo_accepted: '承認済み',
  smile_profile_photo_rejected: '撮り直しが必要です',
  start_treatment_status_content:
    'Dorvikマウスピース矯正の治療がすでに登録されています。続けて、治療の状況をご確認ください。',
  submission_summary: '送信内容のまとめ',
  swipe_to_check_in: 'スワイプしてチェックイン',
  teeth_type: '歯の状態',
  three_d_scan_and_xray: '3Dスキャンとレントゲン',
  under_18_year_old_patient_clause:
    '※ 患者様が18歳未満の場合は、親または法定代理人も同意の証として署名する必要があります。',
  under_review: '確認中',
  undo_signature: '署名をやり直す',
  unique_id_number: '身分証明書・パスポート番号',
  unique_id_number_placeholder: '身分証明書またはパスポートの番号を入力',
  view_consent_form: '同意書を見る',
  view_submitted_photos: '送信した写真を見る',
  we_are_working_on_it: 'ただいま確認中です！',
  we_have_put_together: '来院の前に知っておきたいことを、すべてまとめました。',
  we_have_questions: 'いくつか質問があります',
  welcome_: 'ようこそ！',
  welcome_back: 'おかえりなさい！',
  what_to_expect_on_your_first_dental_visit_subtitle: 'レントゲン、3Dスキャン、歯科医との相談',
  what_went_wrong: '写真の問題点',
  whats_next_subtitle: '治療計画とお支払い',
  yet_to_check_in_content:
    'クリニックに着いたら、スワイプしてチェックインしてください。ご予約の15分前からチェックインできます。',
  you_got_a_date: '予約が決まりました！',
  you_will_receive_consent_form:
    'この同意書はクリニックでお渡しします。こちらで事前にお読みいただけます。',
  your_details: 'お客様の情報',
  your_smile_profile: 'スマイルプロフィール',
};
