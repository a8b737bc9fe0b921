import type { warranty as base } from '../en/warranty';

export const warranty: typeof base = {
  activate_warranty_home: '保証を有効にする',
  camera_permission: 'カメラの使用許可',
  camera_permission_message: 'カメラを使用するには許可が必要です',
  select: '選択',
  warranty_about_this_device: 'この製品について',
  warranty_activate: '有効にする',
  warranty_activate_warranty: '保証を有効にする',
  warranty_activate_warranty_description:
    'シリアル番号を入力すると、Dorvik製品の保証状況を確認できます。<1>保証を有効にできるのは、購入日から30日以内に限ります。</1>',
  warranty_activation_shall_be_accepted:
    '保証を有効にできるのは、<1>最初の購入日から30日以内</1>に限ります。1年間の保証期間は<1>保証を有効にした日</1>から始まります。',
  warranty_back_to_home: 'ホームに戻る',
  warranty_back_to_my_warranty: 'マイ保証に戻る',
  warranty_by_continuing_you_agree_with_our_policies:
    '続けると、<1>利用規約</1>と<2>プライバシーポリシー</2>に\n同意したものとみなされます',
  warranty_claim_not_confirmed:
    'まだ応答がありませんが、申請は届いている可能性があります。数分後に確認メールが届いていない場合のみ、もう一度お送りください。',
  warranty_date_of_activation: '保証の開始日',
  warranty_day_31st_to_one_end: '31日目から1年保証期間の終了まで',
  warranty_day_31st_to_one_end_policy_description:
    '通常の使用（業務用を除く）で生じた電気・機械部品の不具合が保証の対象です。製品を無料で交換します。\n替えブラシなどの消耗品、および事故や誤った使用による損傷は対象外です。当社が認めていない改造や修理を行うと、保証は無効になります。\n保証は、製品を購入した国でのみ有効です。',
  warranty_device_detail: '製品の詳細',
  warranty_device_details: '製品の詳細',
  warranty_device_not_loaded:
    '保証は有効になりましたが、製品情報を読み込めませんでした。シリアル番号を再入力する必要はありません。',
  warranty_dorvik_vidiv_go_toothbrush: 'ZuredaVuvad™ Go 歯ブラシ',
  warranty_dorvik_vidiv_pro_toothbrush: 'ZuredaVuvad™ Pro 歯ブラシ',
  warranty_dorvik_waterflosser_pro: 'Dorvik ウォーターフロッサー Pro',
  warranty_duration_year: '{0}年',
  warranty_eligible_coverage: '保証期間',
  warranty_email_us: 'メールを送る',
  warranty_email_us_description:
    'お名前、製品名と色、申請の理由をお知らせください。購入証明と、不具合がわかる写真または動画を添付してください。',
  warranty_email_us_warranty: 'メールで保証を申請する',
  warranty_enter_serial_number: 'シリアル番号を入力',
  warranty_first_30_days: '最初の30日間の返金保証期間',
  warranty_first_30_days_policy_description:
    '製品にご満足いただけない場合、この期間内に返金または交換をお申し出いただけます。',
  warranty_for_the_following_dorvik_devices: '対象のDorvik製品：',
  warranty_get_help: 'サポート',
  warranty_get_help_note:
    'ご注意：保証は、購入から30日以内に有効にする必要があります。この条件を満たさない申請はお受けできません。',
  warranty_get_in_touch_with_us: 'お問い合わせください。できるだけ早くご連絡します。',
  warranty_how_to_claim_your_warranty: '保証の申請方法',
  warranty_how_to_find_a_serial_number: 'シリアル番号の確認方法',
  warranty_how_to_find_a_serial_number_description_1:
    'シリアル番号は、製品の箱に入っている保証書に記載されています。',
  warranty_how_to_find_a_serial_number_description_2:
    'シリアル番号は、製品の箱に入っている保証書に記載されています。',
  warranty_how_to_reset_toothbrush: '歯ブラシのリセット方法：',
  warranty_i_misplaced_my_warranty_card: '保証書をなくしました',
  warranty_invalid_email_try_again: 'メールアドレスを正しく入力してください',
  warranty_invalid_full_name_try_again: '氏名を正しく入力してください',
  warranty_invalid_serial_number: 'シリアル番号が正しくありません',
  warranty_invalid_serial_number_try_again: 'シリアル番号を正しく入力してください',
  warranty_misplaced_warranty_card: '保証書の紛失',
  warranty_my_devices: 'マイ製品',
  warranty_okay: 'OK',
  warranty_order_id: '注文番号',
  warranty_order_id_optional: '注文番号（任意）',
  warranty_personal_information: '個人情報',
  warranty_photo_library: 'フォトライブラリ',
  warranty_policy: '保証規定',
  warranty_problems_submit_warranty: 'お困りですか？保証を申請する',
  warranty_purchase_from: '購入店',
  warranty_purchased_from: '購入店',
  warranty_receive_replacement: '交換品のお届け',
  warranty_receive_replacement_description: '交換品をご自宅までお届けします。',
  warranty_required_upload_proof_of_purchase: '購入証明をアップロードしてください',
  warranty_scan_qr_code: 'Dorvik製品のQRコードを読み取ってください',
  warranty_select_device: '製品を選択',
  warranty_select_device_color: '製品の色を選択',
  warranty_serial_number_small: 'シリアル番号',
  warranty_show_similar_products: '類似商品を見る',
  warranty_sign_in_or_create: 'ログイン／アカウント作成',
  warranty_sign_in_to_activate_warranty: 'ログイン／アカウント作成をして\n保証を有効にしましょう',
  warranty_sign_in_to_activate_warranty_description:
    'ログインするかアカウントを作成すると、保証の有効化と状況の確認ができ、会員特典もご利用いただけます。',
  warranty_still_having_trouble: 'まだお困りですか？',
  warranty_submit_screen_description_invalid_serial_no:
    'お知らせいただきありがとうございます。シリアル番号の件でご不便をおかけし、申し訳ございません。まもなくご連絡します。確認メールを<1>{0}</1>にお送りします',
  warranty_submit_screen_description_misplaced_card:
    'お知らせいただきありがとうございます。保証書が見当たらないとのこと、お困りのことと存じます。まもなくご連絡します。確認メールを<1>{0}</1>にお送りします',
  warranty_success_popup_description:
    '製品の保証は<1>{0}</1>に終了します。\n確認メールをお送りしましたので、ご覧ください。',
  warranty_successfully_submitted: '送信しました！',
  warranty_take_a_photo: '写真を撮る',
  warranty_troubleshooting: 'トラブルシューティング',
  warranty_troubleshooting_step_one: '1. 歯ブラシを充電器に置きます。',
  warranty_troubleshooting_step_three: '3. 歯ブラシの電源を入れ直します。',
  warranty_troubleshooting_step_two:
    '2. 3つの表示ランプが点滅して電源が切れるまで、プラスボタンを5秒間長押しします。',
  warranty_upload_file: 'ファイルを選択',
  warranty_upload_proof_of_purchase: '購入証明をアップロード',
  warranty_wait_for_claim: '申請の承認をお待ちください',
  warranty_wait_for_claim_description:
    '申請が承認されましたら、メールで今後の手順をご案内し、郵送先の住所を確認します。',
  warranty_warranty_activated: '保証が有効になりました',
  warranty_warranty_activated_check_your_email:
    '保証が有効になりました！確認メールをご覧ください。',
  warranty_warranty_expiration: '保証の終了日',
  warranty_warranty_expired: '保証期間終了',
  warranty_warranty_till: '保証期限：{0}',
  warranty_what_can_i_claim: '保証の対象',
  warranty_where_did_you_buy_it_from: 'どこで購入しましたか？',
  warranty_where_did_you_purchase: 'どちらで購入されましたか？',
  warranty_you_can_activate_the_warranty: 'ほかのDorvik製品の保証も、ここで有効にできます。',
  warranty_you_can_claim_after_signing_in: 'アカウントにログインすると、保証を申請できます。',
};
