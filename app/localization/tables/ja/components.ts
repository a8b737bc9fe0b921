import type { components as base } from '../en/components';

export const components: typeof base = {
  Phone: '電話番号',
  ReferralCampaign_limited: '期間限定',
  absolutely: '強くそう思う',
  accept_proceed: '同意して進む',
  all_done: '完了です！',
  allergic_reaction: 'アレルギー反応',
  allergic_reaction_content:
    'まれに、アライナーの素材に対してアレルギー反応が出ることがあります。腫れ、発疹、かゆみに気づいた場合は、アライナーの使用を中止し、すぐに歯科医師にご連絡ください。',
  alternatives_benefits_risks_inconveniences: '{0}{1}ほかの治療法とその利点・リスク・不便な点',
  alternatives_benefits_risks_inconveniences_info:
    '歯並びを整える方法には、金属やセラミックの装置を使うワイヤー矯正などもあります。複雑な症例にはそちらのほうが適している場合がありますが、目立ちやすく、食事や歯みがきの際に取り外せず、通院回数が増えることがあります。治療を受けないという選択もできますが、その場合、歯は現在の状態のままか、時間とともに動き続ける可能性があります。',
  and: 'および',
  benefits_of_procedure: '{0}{1}治療の利点',
  benefits_of_procedure_info:
    '歯並びが整うと歯をみがきやすくなり、むし歯や歯周病の予防につながります。噛み合わせ、笑顔、自信の改善も期待できます。',
  bite: '噛み合わせ',
  bite_content:
    '治療中に噛み合わせが変わり、しばらく違和感が出ることがあります。治療後にさらに調整が必要になる場合もあります。',
  bonded_retainers: '固定式リテーナー',
  bonded_retainers_content:
    '歯の裏側に固定式リテーナーが付いている場合は、治療の前に歯科医師が取り外す必要があります。取り外しには別途費用がかかることがあります。',
  by_accepting: '「同意して進む」を押すと、次の内容に同意したものとみなされます：',
  click_to_change: 'タップして変更',
  comfortable: '快適',
  comfortable_content:
    '歯ぐきのラインに沿って整えたなめらかなアライナーで、金属のワイヤーやブラケットは使いません。',
  date_part_day: '日',
  date_part_month: '月',
  date_part_year: '年',
  disclaimer_content:
    'このアプリの情報は一般的な情報提供のみを目的としており、医学的な助言ではありません。お口の健康や治療についてのご質問は、担当の歯科医師にご相談ください。',
  dorvik_product_description: '{0}{1}Dorvik製品の説明',
  dorvik_product_description_info:
    'Dorvikマウスピース矯正は、一人ひとりに合わせて作られる、透明で取り外しできる一連のアライナーです。セットを替えるごとに、歯を計画した位置へ少しずつ近づけます。',
  effective: '効果的',
  effective_content: '治療により、短期間で最適かつ精密な結果が得られます。',
  explanation: '説明',
  fairly_priced: '適正な価格',
  fairly_priced_content: '他社のマウスピース矯正より最大70%安い価格です。',
  giving_you_a_better:
    '私たちは、個人情報を安全に守りながら、よりよい体験をお届けすることに努めています。',
  in_order_to_optimise:
    'よりよい体験をお届けするため、サービスの運営を支える信頼できるパートナーとこの情報を共有することがあります。同意は、ご連絡いただければいつでも撤回できます。',
  incomplete_treatment: '治療の中断',
  incomplete_treatment_content:
    'ケアチームまたは歯科医師からの連絡に3か月間応答がない場合、治療は終了したものとみなされ、以後のアライナーは提供されません。',
  jaw_pain: 'あごの痛み',
  jaw_pain_content: 'あごの痛み、頭痛、耳の不調を感じることがあります。',
  likely: 'そう思う',
  not_at_all: 'まったく思わない',
  ok_got_it: 'わかりました！',
  other_risks: 'その他のリスク',
  other_risks_content:
    'アライナーは、すり減ったり、ひびが入ったり、紛失したりすることがあり、ごく小さな破片を誤って飲み込むこともあります。計画どおりに動かない歯があり、さらに治療が必要になる場合もあります。',
  our_dorvik_invisible_braces: 'Dorvikマウスピース矯正の特長：',
  outline_of_procedure: '{0}{1}治療の概要',
  outline_of_procedure_info:
    '歯科医師が歯を診察し、レントゲン撮影と、3Dスキャンまたは型取りを行います。これをもとに歯科医師が治療計画を作成し、承認をいただいてからアライナーを製作します。各セットを1日22時間以上、約7〜10日間装着してから、次のセットに交換します。',
  past_conditions: '過去の病歴・治療歴',
  past_conditions_content:
    '過去のけが、歯科治療、病気が、歯や治療に影響することがあります。歯科および医科の病歴と、服用中の薬を歯科医師にお伝えください。',
  patient_transfer: '転院',
  patient_transfer_content:
    '転居する場合や担当の歯科医師の変更を希望する場合は、できるだけ早くお知らせください。ほかに利用できる提携クリニックがあれば、転院をお手伝いします。追加費用がかかることがあります。',
  patients_informed_consent:
    '{0}{1}Dorvikの歯列矯正治療に関する\n患者様のインフォームド・コンセント',
  patients_informed_consent_info:
    'この情報は、治療について十分に理解したうえでお決めいただくためのものです。よくお読みいただき、不明な点があれば、同意の前に歯科医師にお尋ねください。',
  periodontal_or_gum_disease_cavities: '歯周病とむし歯',
  periodontal_or_gum_disease_cavities_content:
    '歯みがきやフロスが不十分な場合や、アライナーを着けたまま糖分を含む飲食物をとった場合、歯周病、むし歯、歯に残る跡が生じることがあります。',
  refinement_content:
    '歯が計画どおりに動かないことがあります。その場合、計画した結果を得るために、さらにアライナーを使う追加矯正が必要になることがあります。',
  refresh: '更新',
  removable: '取り外し可能',
  removable_content: '食事、飲み物、歯みがき、フロスのときは、アライナーを外せます。',
  resorption_shortening_of_the_roots: '歯根吸収（歯の根が短くなること）',
  resorption_shortening_of_the_roots_content:
    '治療中に、一部の歯の根が短くなることがあります。影響が出ることはまれですが、重度の場合は、時間とともに歯の安定性が損なわれることがあります。',
  risks_inconveniences_of_procedure: '{0}{1}治療のリスクと不便な点',
  risks_inconveniences_of_procedure_info:
    'ほかの歯科治療と同じく、アライナーにもリスクや不便な点があります。ほとんどは軽度で一時的なものです。よくお読みいただき、気になることがあれば歯科医師にご相談ください。',
  survey_has_expired: 'このアンケートは受付を終了しました',
  temporary_side_effects: '一時的な副作用',
  temporary_side_effects_content:
    '数日間、発音が少し変わったり、唾液が増えたり、口が乾いたりすることがあります。また、歯が動いている間は、痛みや軽いぐらつきを感じることがあります。',
  terms_conditions_big: '利用規約',
  thank_you_for_taking_survey:
    'アンケートにご協力いただき、ありがとうございます。いただいたご意見は、よりよいサービスに役立てます。',
  uncomfortable_feeling_in_your_mouth: '口の中の違和感',
  uncomfortable_feeling_in_your_mouth_content:
    '治療を始めたときと、新しいセットに交換するたびに、歯、歯ぐき、頬、唇に痛みを感じることがあります。',
  video_full_screen: '全画面',
  video_leave_full_screen: '全画面を終了',
  video_position: '再生位置',
  what_are_they_reviewing: '何を確認しているのですか？',
  what_are_they_reviewing_answer:
    '歯科医が歯の位置、噛み合わせ、歯ぐきを見て、透明なアライナーで理想の笑顔が得られるかどうかを確認します。',
  why_is_reviewing_needed: 'なぜ確認が必要なのですか？',
  why_is_reviewing_needed_answer:
    '笑顔は一人ひとり違います。治療を始める前に、アライナーが安全で効果的な選択肢かどうかを歯科医が確認します。',
  with_your_consent:
    '同意をいただいたうえで、お名前や連絡先などの個人情報、端末の情報、アプリの利用状況に関する情報を収集します。',
};
