/*
 * Holds the shop's catalogue as plain data: the product lines with their variants, prices and
 * starting stock, and the tags that group these lines. Everything is joined by hand-written ids: a
 * bundle names its lines in `contents`, a tag in `lines`, and the compiler checks neither against
 * the list. The reviews read the list as well, by id, by category and by place, so the order of
 * the entries carries meaning. A renamed line has to be followed through bundles and tags.
 */
import type { Texts } from './market';

/**
 * One version of a line, with a stock of its own. The colour alone does not tell variants apart:
 * the aligner kit has two GREEN ones, the first with 0 units and the second with 20 of the double
 * pack.
 */
type Variant = {
  /**
   * Left out where there is no colour to choose, as with the retainers. A lone variant may still
   * name one: the floss comes in WHITE only.
   */
  color?: string;
  /** Units at the start. */
  stock: number;
  /** What this one holds, where it differs from the others. */
  pack?: string;
};

/**
 * `readonly` covers the lists inside and not the plain fields, so an assignment to `price` or to a
 * variant's `stock` compiles, and would last for as long as the module stays loaded.
 */
export type ProductLine = {
  /** Also the name under which links open its page. */
  id: string;
  /**
   * A plain string, so a misspelt value compiles. The reviews compare it with 'GWP' and give such
   * a line none, whatever its place in the list; the entry of the same spelling in `tags` has no
   * part in that.
   */
  category: string;
  subCategory: string;
  /**
   * Six texts in a fixed order: English, Chinese, Vietnamese, Thai, Indonesian, Japanese. The
   * place is the only sign of the language, so a swap compiles and puts a name under the wrong
   * one. A name that two languages share is written twice, as the waterflosser's first and fifth.
   */
  name: Texts;
  /**
   * No key to a line: five of them share 'LumFresh™', and some have none.
   */
  tradeMark?: string;
  description: string;
  /**
   * Holds for each variant that has no `pack` of its own. In a bundle it counts the lines, so '4
   * products' has to keep step with the four ids in `contents`.
   */
  pack: string;
  /** In Singapore dollars; `before` is struck through beside it. */
  price: number;
  /**
   * Set on three lines, and above `price` on each: 129 over 99, 159 over 139, 249 over 199. The
   * same three are under the SALE tag, which is a list of its own, so a price that is cut or
   * restored has to be changed in both places.
   */
  before?: number;
  variants: readonly Variant[];
  /**
   * Apart from the chips in `shopTags`: no value here is a key there, and neither is derived from
   * the other.
   */
  tags?: readonly string[];
  /** The lines in a bundle. */
  contents?: readonly string[];
};

export const productLines: readonly ProductLine[] = [
  {
    id: 'dorvik-sonic',
    category: 'DORVIK',
    subCategory: 'SONIC',
    name: [
      'Dorvik Sonic Toothbrush',
      'Dorvik 聲波電動牙刷',
      'Bàn chải điện Dorvik Sonic',
      'แปรงสีฟันไฟฟ้า Dorvik Sonic',
      'Sikat Gigi Elektrik Dorvik Sonic',
      'Dorvik 音波電動歯ブラシ',
    ],
    tradeMark: 'Dorvik Sonic™',
    description: '40,000 gentle strokes a minute, and a timer that tells you when to move on.',
    pack: '1 handle, 2 brush heads, 1 charger',
    price: 99,
    before: 129,
    variants: [
      { color: 'BLACK', stock: 60 },
      { color: 'WHITE', stock: 4 },
      { color: 'PINK', stock: 0 },
      { color: 'BLUE', stock: 45 },
    ],
  },
  {
    id: 'sonic-heads',
    category: 'DORVIK',
    subCategory: 'HEADS',
    name: [
      'Dorvik Sonic Brush Heads',
      'Dorvik 聲波牙刷替換刷頭',
      'Đầu bàn chải Dorvik Sonic',
      'หัวแปรง Dorvik Sonic',
      'Kepala Sikat Dorvik Sonic',
      'Dorvik 音波歯ブラシ替えブラシ',
    ],
    description: 'A fresh head every three months keeps your brush as gentle as on the first day.',
    pack: '4 brush heads',
    price: 24.9,
    variants: [
      { color: 'BLACK', stock: 120 },
      { color: 'WHITE', stock: 80 },
    ],
    tags: ['Upsell'],
  },
  {
    id: 'waterflosser-pro',
    category: 'DORVIK',
    subCategory: 'WATERFLOSSER',
    name: [
      'Dorvik Waterflosser Pro',
      'Dorvik 專業沖牙機',
      'Máy tăm nước Dorvik Pro',
      'เครื่องฉีดน้ำทำความสะอาดฟัน Dorvik Pro',
      'Dorvik Waterflosser Pro',
      'Dorvik 口腔洗浄器 Pro',
    ],
    tradeMark: 'Dorvik Waterflosser™',
    description: 'Reaches where a brush cannot: between teeth, and around attachments.',
    pack: '1 flosser, 4 nozzles, 1 travel bag',
    price: 139,
    before: 159,
    variants: [
      { color: 'WHITE', stock: 30 },
      { color: 'BLACK_PINK', stock: 12 },
    ],
  },
  {
    id: 'grin-routine',
    category: 'BUNDLE',
    subCategory: 'GRIN_ROUTINE',
    name: [
      'The Grin Routine',
      '完美笑容護理組合',
      'Bộ chăm sóc nụ cười',
      'ชุดดูแลรอยยิ้ม',
      'Paket Rutinitas Senyum',
      'スマイルケアセット',
    ],
    tradeMark: 'Dorvik™',
    description: 'Everything for the morning and the evening, in one box.',
    pack: '4 products',
    price: 229,
    variants: [
      { color: 'BLACK', stock: 25 },
      { color: 'WHITE', stock: 18 },
    ],
    contents: ['dorvik-sonic', 'waterflosser-pro', 'lumfresh-day', 'lumfresh-floss'],
  },
  {
    id: 'fresh-duo',
    category: 'BUNDLE',
    subCategory: 'FRESH_DUO',
    name: [
      'Fresh Duo',
      '清新雙重組合',
      'Bộ đôi thơm mát',
      'ชุดคู่หอมสดชื่น',
      'Paket Segar Berdua',
      'フレッシュデュオ',
    ],
    tradeMark: 'LumFresh™',
    description: 'Toothpaste at home, spray on the way.',
    pack: '2 products',
    price: 24.9,
    variants: [{ stock: 50 }],
    contents: ['lumfresh-day', 'lumfresh-shield'],
  },
  {
    id: 'dorvik-white',
    category: 'DORVIK',
    subCategory: 'WHITE',
    name: [
      'DorvikBright™ Pro Whitening Pen',
      'DorvikBright™ Pro 牙齒美白筆',
      'Bút làm trắng răng DorvikBright™ Pro',
      'ปากกาฟอกสีฟัน DorvikBright™ Pro',
      'Pena Pemutih Gigi DorvikBright™ Pro',
      'DorvikBright™ Pro ホワイトニングペン',
    ],
    tradeMark: 'DorvikBright™',
    description: 'Brush on, put in your aligners, and let them do the rest.',
    pack: '2 pens of 2 ml',
    price: 49,
    variants: [{ stock: 70 }],
    tags: ['Upsell'],
  },
  {
    id: 'aligner-kit',
    category: 'CARE',
    subCategory: 'KIT',
    name: [
      'Aligner Care Kit',
      '隱形牙套護理套裝',
      'Bộ chăm sóc khay niềng',
      'ชุดดูแลอุปกรณ์จัดฟันใส',
      'Paket Perawatan Aligner',
      'アライナーケアキット',
    ],
    description: 'Keeps your aligners clean, safe and snug wherever you eat.',
    pack: '1 case, 1 remover, 2 chewies, 10 cleaning tablets',
    price: 29.9,
    variants: [
      { color: 'BLUE', stock: 40 },
      // The single kit is gone, the double one is there: the colour can still be had.
      { color: 'GREEN', stock: 0 },
      { color: 'GREEN', stock: 20, pack: '2 cases, 2 removers, 4 chewies, 20 cleaning tablets' },
    ],
    tags: ['Upsell'],
  },
  {
    id: 'retainers',
    category: 'CARE',
    subCategory: 'RETAINERS',
    name: [
      'DorvikClear Retainers',
      'DorvikClear 牙齒固定器',
      'Hàm duy trì DorvikClear',
      'รีเทนเนอร์ DorvikClear',
      'Retainer DorvikClear',
      'DorvikClear リテーナー',
    ],
    tradeMark: 'DorvikClear™',
    description: 'Made from your last scan, to keep your teeth where you brought them.',
    pack: '2 pairs',
    price: 199,
    before: 249,
    variants: [{ stock: 200 }],
  },
  {
    id: 'lumfresh-day',
    category: 'LUMFRESH',
    subCategory: 'DAY',
    name: [
      'LumFresh Day Toothpaste',
      'LumFresh 日用牙膏',
      'Kem đánh răng ban ngày LumFresh',
      'ยาสีฟันกลางวัน LumFresh',
      'Pasta Gigi Siang LumFresh',
      'LumFresh デイ 歯みがき',
    ],
    tradeMark: 'LumFresh™',
    description: 'Mint and green tea, for a breath that lasts through the meeting.',
    pack: '100 g',
    price: 12.9,
    variants: [{ stock: 150 }],
    tags: ['Upsell'],
  },
  {
    id: 'lumfresh-night',
    category: 'LUMFRESH',
    subCategory: 'NIGHT',
    name: [
      'LumFresh Night Toothpaste',
      'LumFresh 夜用牙膏',
      'Kem đánh răng ban đêm LumFresh',
      'ยาสีฟันกลางคืน LumFresh',
      'Pasta Gigi Malam LumFresh',
      'LumFresh ナイト 歯みがき',
    ],
    tradeMark: 'LumFresh™',
    description: 'Fluoride and camomile work while you sleep.',
    pack: '100 g',
    price: 12.9,
    variants: [{ stock: 0 }],
    tags: ['Upsell'],
  },
  {
    id: 'lumfresh-shield',
    category: 'LUMFRESH',
    subCategory: 'SHIELD',
    name: [
      'LumFresh Breath Shield',
      'LumFresh 口氣清新噴霧',
      'Xịt thơm miệng LumFresh',
      'สเปรย์ระงับกลิ่นปาก LumFresh',
      'Semprotan Napas LumFresh',
      'LumFresh ブレスシールド',
    ],
    tradeMark: 'LumFresh™',
    description: 'Two sprays, and you are ready to talk to anybody.',
    pack: '30 ml',
    price: 15.9,
    variants: [{ stock: 5 }],
    tags: ['Upsell'],
  },
  {
    id: 'lumfresh-floss',
    category: 'LUMFRESH',
    subCategory: 'FLOSS',
    name: [
      'LumFresh Expanding Floss',
      'LumFresh 膨脹牙線',
      'Chỉ nha khoa LumFresh',
      'ไหมขัดฟัน LumFresh',
      'Benang Gigi LumFresh',
      'LumFresh デンタルフロス',
    ],
    tradeMark: 'LumFresh™',
    description: 'Swells in the gap and takes along what the brush left behind.',
    pack: '50 m',
    price: 6.9,
    variants: [{ color: 'WHITE', stock: 300 }],
    tags: ['Upsell'],
  },
  {
    id: 'smile-voucher',
    category: 'DORVIK',
    subCategory: 'VOUCHER',
    name: [
      'Dorvik Sonic Voucher',
      'Dorvik 聲波牙刷禮券',
      'Phiếu quà tặng Dorvik Sonic',
      'บัตรกำนัล Dorvik Sonic',
      'Voucher Dorvik Sonic',
      'Dorvik Sonic 引換券',
    ],
    description: 'Bought with a partner, redeemed here.',
    pack: '1 voucher',
    price: 79,
    variants: [{ stock: 500 }],
    tags: ['KLOOK'],
  },
  {
    id: 'travel-pouch',
    category: 'GWP',
    subCategory: 'POUCH',
    name: [
      'Travel Pouch',
      '旅行收納袋',
      'Túi du lịch',
      'กระเป๋าเดินทาง',
      'Pouch Perjalanan',
      'トラベルポーチ',
    ],
    description: 'Our thank-you for a full cart.',
    pack: '1 pouch',
    price: 0,
    variants: [{ stock: 1000 }],
    tags: ['GWP'],
  },
];

/**
 * A line may be under several tags, as the toothbrush is under BESTSELLER, ORAL_CARE and SALE, or
 * under none, as the voucher and the pouch are.
 */
type ShopTag = {
  key: string;
  /**
   * Three of the types have one entry each: ALL is the FILTER_TAG, BESTSELLER the PRODUCT_TAG and
   * SALE the SALE_TAG. ALL has an empty list, so there its lines cannot tell what to show.
   */
  type: 'FILTER_TAG' | 'CATEGORY_TAG' | 'PRODUCT_TAG' | 'SALE_TAG';
  value: Texts;
  /** The lines that carry it, in the order of its list. */
  lines: readonly string[];
};

/** The chips over the shop, in their order. */
export const shopTags: readonly ShopTag[] = [
  {
    key: 'ALL',
    type: 'FILTER_TAG',
    value: ['All', '全部', 'Tất cả', 'ทั้งหมด', 'Semua', 'すべて'],
    lines: [],
  },
  {
    key: 'BESTSELLER',
    type: 'PRODUCT_TAG',
    value: ['Bestseller', '熱賣', 'Bán chạy', 'ขายดี', 'Terlaris', 'ベストセラー'],
    lines: ['dorvik-sonic', 'grin-routine', 'aligner-kit'],
  },
  {
    key: 'INVISIBLE_BRACES',
    type: 'CATEGORY_TAG',
    value: [
      'Invisible braces',
      '隱形牙套',
      'Niềng răng trong suốt',
      'จัดฟันใส',
      'Behel transparan',
      'マウスピース矯正',
    ],
    lines: ['aligner-kit', 'retainers'],
  },
  {
    key: 'ORAL_CARE',
    type: 'CATEGORY_TAG',
    value: [
      'Oral care',
      '口腔護理',
      'Chăm sóc răng miệng',
      'ดูแลช่องปาก',
      'Perawatan mulut',
      'オーラルケア',
    ],
    lines: [
      'dorvik-sonic',
      'waterflosser-pro',
      'lumfresh-floss',
      'lumfresh-day',
      'lumfresh-night',
      'lumfresh-shield',
      'sonic-heads',
    ],
  },
  {
    key: 'WHITENING',
    type: 'CATEGORY_TAG',
    value: ['Whitening', '美白', 'Làm trắng', 'ฟอกสีฟัน', 'Pemutih', 'ホワイトニング'],
    lines: ['dorvik-white'],
  },
  {
    key: 'BUNDLES',
    type: 'CATEGORY_TAG',
    value: ['Bundles', '套裝', 'Combo', 'ชุดสุดคุ้ม', 'Paket', 'セット'],
    lines: ['grin-routine', 'fresh-duo'],
  },
  // Nothing of it is left: the app hides the chip.
  {
    key: 'SLEEP',
    type: 'CATEGORY_TAG',
    value: ['Sleep', '睡眠', 'Giấc ngủ', 'การนอน', 'Tidur', '睡眠'],
    lines: ['lumfresh-night'],
  },
  {
    key: 'SALE',
    type: 'SALE_TAG',
    value: ['Sale', '特價', 'Giảm giá', 'ลดราคา', 'Diskon', 'セール'],
    lines: ['waterflosser-pro', 'dorvik-sonic', 'retainers'],
  },
];
