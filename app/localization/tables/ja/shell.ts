import type { shell as base } from '../en/shell';

export const shell: typeof base = {
  back_to_app: 'アプリに戻る',
  care_team: 'ケアチーム',
  chat_not_open: 'チャットはまだご利用いただけません',
  chat_not_open_content: 'ログインし、治療の担当チームが決まるとご利用いただけます。',
  could_not_connect: 'インターネットに接続できませんでした。ネットワークをご確認ください。',
  intercom_chat_info_1:
    'カスタマーケア担当{0}が、治療期間中の窓口となります。なお、担当{0}から医学的な助言を行うことはありません。',
  intercom_chat_info_2:
    '適切な助言ができるよう、担当の{0}先生とDorvikの歯科医師団もこのチャットを閲覧できます。担当{1}ができるだけ早くお返事します。',
  intercom_chat_info_3:
    '医療上の緊急時は、必ずクリニックの{0}先生に直接ご連絡ください。すぐに治療が必要な場合は、現地の緊急通報番号に電話してください。',
  onboarding_body_1: '装着時間の記録、アライナーの交換、経過の確認がこのアプリひとつでできます。',
  onboarding_body_2: '健康で明るい笑顔を保つオーラルケア製品をご覧ください。',
  onboarding_body_3: '歯の写真を送ると、アライナーが合うかどうかを歯科医がお知らせします。',
  onboarding_body_4: '歯と笑顔のお手入れについて、歯科の専門家のアドバイスをお読みいただけます。',
  onboarding_caption_1: 'DorvikClear ジャーニー',
  onboarding_caption_2: 'もっと お買い物',
  onboarding_caption_3: 'Zazir 診断',
  onboarding_caption_4: '公式 ブログ',
  onboarding_heading_1: '笑顔への道のりを、もっとシンプルに',
  onboarding_heading_2: '笑顔に必要なものをすべて',
  onboarding_heading_3: 'アライナーが合うか確かめよう',
  onboarding_heading_4: 'すてきな笑顔のための読みもの',
  open_link: 'リンクを開く',
  please_check_your_network: 'ネットワークをご確認ください。',
  redirect_blog: 'ブログに移動します。',
  redirect_lumplus_3d_viewer: '3Dビューアーに移動します',
  redirect_privacy_policy: 'プライバシーポリシーに移動します。',
  redirect_shop: 'オンラインストアに移動します。',
  redirect_terms_conditions: '利用規約に移動します。',
  redirect_to_sky_trail: 'Dorvikのウェブサイトに移動します',
  redirect_website: '診断サイトに移動します',
  shop_button: 'ショップ',
  thanks_for_reaching_out: 'お問い合わせありがとうございます！',
};
