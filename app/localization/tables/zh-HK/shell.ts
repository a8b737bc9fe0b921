import type { shell as base } from '../en/shell';

export const shell: typeof base = {
  back_to_app: '返回應用程式',
  care_team: '客戶服務團隊',
  chat_not_open: '你暫時未能使用對話',
  chat_not_open_content: '登入並有負責你療程的客戶服務團隊後，即可使用對話。',
  could_not_connect: '無法連接互聯網，請檢查你的網絡。',
  intercom_chat_info_1:
    '{0} 是你的客戶服務主任，也是你整個療程期間的主要聯絡人。請注意，{0} 不會提供醫療意見。',
  intercom_chat_info_2:
    '{0} 醫生及 Dorvik 醫生團隊可以閱讀此對話，以便為你提供正確的意見。{1} 會盡快回覆你。',
  intercom_chat_info_3:
    '如有緊急醫療情況，請務必直接聯絡診所的 {0} 醫生；如需即時醫療協助，請致電緊急求助電話。',
  onboarding_body_1: '記錄佩戴時間、更換牙箍及追蹤進度，一個應用程式就做到。',
  onboarding_body_2: '發掘讓笑容保持健康亮白的口腔護理產品。',
  onboarding_body_3: '傳送你的牙齒相片，讓牙醫告訴你牙箍是否適合你。',
  onboarding_body_4: '閱讀牙科專家的貼士，學習護理牙齒和笑容。',
  onboarding_caption_1: 'DorvikClear 旅程',
  onboarding_caption_2: '選購 更多',
  onboarding_caption_3: 'Zazir 評估',
  onboarding_caption_4: '我們的 網誌',
  onboarding_heading_1: '你的笑容旅程，簡單易行',
  onboarding_heading_2: '你的笑容所需，一應俱全',
  onboarding_heading_3: '看看牙箍是否適合你',
  onboarding_heading_4: '好文章，成就好笑容',
  open_link: '開啟連結',
  please_check_your_network: '請檢查你的網絡。',
  redirect_blog: '正在前往我們的網誌。',
  redirect_lumplus_3d_viewer: '正在前往 3D 檢視器',
  redirect_privacy_policy: '正在前往私隱政策。',
  redirect_shop: '正在前往我們的網上商店。',
  redirect_terms_conditions: '正在前往條款及細則。',
  redirect_to_sky_trail: '正在前往 Dorvik 網站',
  redirect_website: '正在前往我們的新用戶網站',
  shop_button: '商店',
  thanks_for_reaching_out: '多謝你聯絡我們！',
};
