// The keys join the country and the language of the person. Where the website has no page in
// English, the person gets the one in the local language.

export const SkyTrailLocale: Readonly<Record<string, string>> = {
  sg_en: 'sg-en',
  my_en: 'my-en',
  hk_zh: 'hk-zh',
  hk_en: 'hk-en',
  tw_zh: 'tw-zh',
  tw_en: 'tw-en',
  vn_vi: 'vn-vi',
  vn_en: 'vn-vi',
  jp_ja: 'jp-ja',
  jp_en: 'jp-ja',
  th_th: 'th-th',
  th_en: 'th-th',
  id_id: 'id-id',
  id_en: 'id-id',
};

/** Countries without an entry have no shop on the website. */
export const SHOP_LOCALE: Readonly<Record<string, string>> = {
  sg_en: 'sg-en',
  my_en: 'my-en',
  hk_zh: 'hk-zh',
  hk_en: 'hk-en',
  tw_zh: 'tw-zh',
  tw_en: 'tw-zh',
  vn_vi: 'vn-vi',
  vn_en: 'vn-vi',
};

/** Locales with a page to activate a warranty; the others use "sg-en". */
export const WARRANTY_LOCALES: readonly string[] = [
  'sg-en',
  'my-en',
  'hk-zh',
  'hk-en',
  'tw-zh',
  'th-th',
  'vn-vi',
  'jp-ja',
  'id-id',
];
