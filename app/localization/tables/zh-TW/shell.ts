import type { shell as base } from '../en/shell';

export const shell: typeof base = {
  back_to_app: '返回應用程式',
  care_team: '客服團隊',
  chat_not_open: '您目前還無法使用對話',
  chat_not_open_content: '登入並有負責您療程的客服團隊後，即可使用對話。',
  could_not_connect: '無法連上網際網路，請檢查您的網路連線。',
  intercom_chat_info_1:
    '{0} 是您的客服專員，也是您整個療程期間的主要聯絡人。請注意，{0} 不提供醫療建議。',
  intercom_chat_info_2:
    '{0} 醫師與 Dorvik 醫師團隊可以看到此對話，以便為您提供正確的建議。{1} 會盡快回覆您。',
  intercom_chat_info_3:
    '如遇緊急醫療狀況，請務必直接聯絡診所的 {0} 醫師；如需立即就醫，請撥打急救電話。',
  onboarding_body_1: '記錄配戴時間、更換牙套並追蹤進度，一次搞定。',
  onboarding_body_2: '探索讓笑容健康亮白的口腔護理產品。',
  onboarding_body_3: '傳送您的牙齒照片，讓牙醫師告訴您牙套是否適合您。',
  onboarding_body_4: '閱讀牙科專家的訣竅，學會照顧您的牙齒與笑容。',
  onboarding_caption_1: 'DorvikClear 旅程',
  onboarding_caption_2: '選購 更多',
  onboarding_caption_3: 'Zazir 評估',
  onboarding_caption_4: '我們的 部落格',
  onboarding_heading_1: '您的微笑旅程，輕鬆簡單',
  onboarding_heading_2: '滿足您笑容的所有需求',
  onboarding_heading_3: '看看牙套適不適合您',
  onboarding_heading_4: '好文章，成就好笑容',
  open_link: '開啟連結',
  please_check_your_network: '請檢查您的網路連線。',
  redirect_blog: '正在前往我們的部落格。',
  redirect_lumplus_3d_viewer: '正在前往 3D 檢視器',
  redirect_privacy_policy: '正在前往隱私權政策。',
  redirect_shop: '正在前往我們的線上商店。',
  redirect_terms_conditions: '正在前往條款與條件。',
  redirect_to_sky_trail: '正在前往 Dorvik 網站',
  redirect_website: '正在前往我們的新手引導網站',
  shop_button: '商店',
  thanks_for_reaching_out: '感謝您與我們聯絡！',
};
