import type { retainers as base } from '../en/retainers';

export const retainers: typeof base = {
  are_you_sure: 'よろしいですか？',
  are_you_sure_content: 'Dorvikアカウントを作成すると、アプリをさらに便利にお使いいただけます。',
  breath_shield: 'Breath Shield',
  create_account: 'アカウントを作成',
  dorvik_invisible_braces: 'Dorvikマウスピース矯正',
  dorvik_products_bought_question: 'Dorvik製品をどこで購入しましたか？',
  dorvik_products_tried_question: 'これまでに使ったことのあるDorvik製品は？',
  floss: 'フロス',
  from: 'から',
  get_started_small: 'はじめる',
  lazada: 'Lazada',
  not_applicable: '該当なし',
  onboarding_notification:
    '通知を許可すると、新製品の先行情報、健康習慣のリマインダー、アプリ限定オファー、ご注文の最新情報を受け取れます。',
  onboarding_terms_conditions:
    'オンラインでの利用状況をDorvikが利用し、パートナーと共有することを許可すると、製品をより早く見つけられ、自分に合ったオファーが表示されます。',
  or_continue_as_guest: 'または<1>ゲスト</1>として続ける',
  price_from: '{0}から',
  refill_purchase_activate_your_warranty: '保証を有効にする',
  refill_purchase_activate_your_warranty_content:
    '購入から30日以内にアプリで製品を登録すると、保証が始まります。',
  refill_purchase_book_appointments_track_aligner_montior:
    '予約、装着時間の記録、治療の経過確認ができます。',
  refill_purchase_browse_our_full_products:
    'すべての製品をご覧いただき、特別割引をご利用ください。',
  refill_purchase_see_your_smile_transform: '笑顔の変化を見る',
  refill_purchase_shop_oral_products: 'オーラルケア製品を購入',
  retainer_journey_a_slight_relapse:
    'はい。歯は時間とともに自然に動く傾向があるため、わずかな後戻りはよくあることです。指示どおりにリテーナーを着けることで、最小限に抑えられます。',
  retainer_journey_about_retainers: 'リテーナーのすべて',
  retainer_journey_after_your_invisible_braces:
    'マウスピース矯正が終わったあと、歯の周りの骨と歯ぐきが落ち着くまでには時間がかかります。リテーナーは歯の位置を保ち、お気に入りの笑顔を守ります。',
  retainer_journey_designed_to_stabilise: '噛み合わせを安定させる設計',
  retainer_journey_dorvikFresh: 'DorvikFresh™',
  retainer_journey_dorvik_retainers: 'Dorvikリテーナー',
  retainer_journey_find_out_more: '詳しく見る',
  retainer_journey_find_out_more_about_retainers: 'リテーナーについて詳しくはこちら',
  retainer_journey_follow_us: 'SNSをフォローする',
  retainer_journey_gently_push_the_retainer:
    '指先でリテーナーを歯にやさしく押し込み、ぴったり合わせてください。傷むことがあるため、噛んではめないでください。',
  retainer_journey_get_an_update: '最新情報を\n受け取りましょう！',
  retainer_journey_get_your_retainers: 'Dorvikリテーナーを手に入れましょう！',
  retainer_journey_help_you_adapt: 'リテーナーは、新しい噛み合わせに慣れるのを助けます。',
  retainer_journey_helps_stabilise:
    'リテーナーを着けると、歯ぐきと骨が落ち着くまでの間、歯を安定させるのに役立ちます。',
  retainer_journey_heres_what_you_need_to_know:
    '美しい笑顔を長く保つために、知っておきたいことをご紹介します。',
  retainer_journey_heres_your_grin_routine: 'こんにちは！新しい\n笑顔の習慣：DorvikFresh™',
  retainer_journey_how_do_you_wear: 'リテーナーはどうやって着けますか？',
  retainer_journey_how_long_should_you_wear: 'リテーナーはどのくらいの期間着けますか？',
  retainer_journey_how_may_types: 'リテーナーには何種類ありますか？',
  retainer_journey_is_it_common: '治療後に歯が動くのは、よくあることですか？',
  retainer_journey_keep_your_smile_forever: 'マウスピース矯正が終わったあとも、ずっとその笑顔で',
  retainer_journey_keeps_teeth_in_place: '歯の位置を保つ',
  retainer_journey_once_you_purchase:
    'リテーナーをご購入いただくと、歯に合わせて製作し、できあがりましたらお知らせします。それまでは、最後のアライナーセットを着け続けてください。',
  retainer_journey_order_retainers: 'リテーナーを注文',
  retainer_journey_purchased_on: '購入日',
  retainer_journey_reatiners_keep_your_teeth_straight: 'リテーナーは、治療後の歯並びを保ちます。',
  retainer_journey_reduces_teeth_movement: '歯の動きを抑える',
  retainer_journey_replace_reatiners_every_six:
    '歯並びを保つため、リテーナーは6か月ごとに交換しましょう！',
  retainer_journey_retainer_info:
    'リテーナーは、治療後の歯を新しい位置に保つために歯にはめる、オーダーメイドの装置です。',
  retainer_journey_retainer_types:
    '2種類あります。取り外し式リテーナーは透明で、食事やお手入れのときに外せます。固定式リテーナーは細いワイヤーで、歯科医が歯の裏側に固定します。',
  retainer_journey_retainer_wear_and_care: 'リテーナーの装着とお手入れ',
  retainer_journey_retainers_need_to_be_worn:
    'リテーナーは、最初の数か月は1日22時間、その後は毎晩着ける必要があります。一人ひとりに合った着け方は、担当の歯科医がご説明します。',
  retainer_journey_wanted_more_information: 'もっと知りたい方へ',
  retainer_journey_what_is_retainer: 'リテーナーとは？',
  retainer_journey_what_you_need_to_know: '知っておきたいこと',
  retainer_journey_when_can_you_start: 'リテーナーはいつから着けられますか？',
  retainer_journey_when_i_purchase: 'リテーナーを購入したあとの流れは？',
  retainer_journey_when_you_can_start: 'リテーナーは\nいつから着けられますか？',
  retainer_journey_why_is_it_important: 'リテーナーを着けることがなぜ大切なのですか？',
  retainer_journey_why_wear_retainers: 'リテーナーを着ける理由',
  retainer_journey_your_treating_denstist:
    '治療が完了し、リテーナーを着け始められる時期になりましたら、担当の歯科医がお伝えします。',
  rp_onboarding_video_button_label: 'さあ、始めましょう！',
  rp_onboarding_video_description:
    'アカウントを作成すると、見逃せない特別なオファーをお届けします。',
  rp_onboarding_video_title: '新規登録して、VIP特典を受け取りましょう。',
  shopee: 'Shopee',
  smile_goal_1: '歯並びを整えたい／噛み合わせを治したい。',
  smile_goal_2: '口の中をもっと清潔に保ちたい。',
  smile_goal_3: '歯を白くしたい。',
  smile_goal_4: 'その他。',
  smile_goals_info: 'Dorvikアプリを、一人ひとりにより合った内容にするために役立てます。',
  smile_goals_question: '笑顔の目標は何ですか？',
  toothbrushes: '歯ブラシ',
  toothpastes: '歯みがき粉',
};
