import { refuse } from '../service';
import { catalogueOf, wholeCatalogue } from './catalogue';
import { translated } from './market';
import type { Shop, Texts } from './market';
import { productLines } from './products';
import type { ProductLine } from './products';

const takeBundle: Texts = [
  'Save with a bundle',
  '選購套裝更優惠',
  'Tiết kiệm hơn với combo',
  'ประหยัดกว่าเมื่อซื้อเป็นชุด',
  'Lebih hemat dengan paket',
  'セットでお得に',
];
const questions: Texts = [
  'Good to know',
  '常見問題',
  'Câu hỏi thường gặp',
  'คำถามที่พบบ่อย',
  'Pertanyaan umum',
  'よくある質問',
];
const benefits: Record<string, Texts> = {
  warranty: [
    '1-year warranty',
    '一年保養',
    'Bảo hành 1 năm',
    'รับประกัน 1 ปี',
    'Garansi 1 tahun',
    '1年保証',
  ],
  delivery: [
    'Delivered in 3 days',
    '三天內送達',
    'Giao trong 3 ngày',
    'ส่งถึงใน 3 วัน',
    'Tiba dalam 3 hari',
    '3日でお届け',
  ],
  dentist: [
    'Chosen by dentists',
    '牙醫推薦',
    'Nha sĩ khuyên dùng',
    'ทันตแพทย์แนะนำ',
    'Pilihan dokter gigi',
    '歯科医推奨',
  ],
};

const faqOf = ({ id, description, pack }: ProductLine) => [
  { id: `${id}-what`, question: 'What does it do?', answer: `<p>${description}</p>` },
  {
    id: `${id}-box`,
    question: 'What is in the box?',
    answer: `<ul>${pack
      .split(', ')
      .map((part) => `<li>${part}</li>`)
      .join('')}</ul>`,
  },
  {
    id: `${id}-aligners`,
    question: 'Can I use it while I wear aligners?',
    answer: '<p>Yes. Take your aligners out first, and <b>rinse</b> before you put them back.</p>',
  },
];

/** Some products are bought together, and share the page of the first. */
const companions: Record<string, readonly string[]> = {
  'dorvik-sonic': ['sonic-heads'],
  'lumfresh-day': ['lumfresh-night'],
};

const bannerOf = (id: string, color: string) => ({
  type: 'IMAGE',
  url: `{backend}/pictures/products/${id}/${color}/banner.png`,
  coverImageUrl: '',
});

const videoOf = (id: string) => ({
  type: 'VIDEO',
  url: '{backend}/videos/teeth-simulation.mp4',
  coverImageUrl: bannerOf(id, 'GREEN').url,
});
const linesWithVideo = ['dorvik-sonic', 'retainers'];

export const pageOf = (shop: Shop, id: string) => {
  const line = productLines.find((each) => each.id === id) ?? refuse(404, 'No such page');
  const colors = line.variants.flatMap(({ color }) => color ?? []);
  return {
    id,
    name: translated(shop, line.name),
    trademarkName: line.tradeMark ?? '',
    label:
      catalogueOf(shop, id).tags.find(({ tag }) => tag.type !== 'CATEGORY_TAG')?.tag.value ?? '',
    banners: [
      ...(colors.length > 0 ? colors : ['WHITE']).map((color) => bannerOf(id, color)),
      ...(linesWithVideo.includes(id) ? [videoOf(id)] : []),
    ],
    benefits: Object.entries(benefits).map(([name, texts]) => ({
      id: name,
      iconImageUrl: `{backend}/pictures/marks/${name}.png`,
      name: translated(shop, texts),
    })),
    catalogues: [id, ...(companions[id] ?? [])].map((each) => catalogueOf(shop, each)),
    saveWithBundle: translated(shop, takeBundle),
    saveWithBundleCatalogues: productLines
      .filter(({ contents }) => contents?.includes(id))
      .map((bundle) => catalogueOf(shop, bundle.id)),
    faqTitle: translated(shop, questions),
    faq: faqOf(line),
  };
};

/** A banner leads to a product's page, or to one that shows all products with a tag. */
export const bannerPageOf = (shop: Shop, id: string) => {
  if (productLines.some((line) => line.id === id)) return pageOf(shop, id);
  // The page of a campaign outlives its products.
  if (id === 'past-campaign') return { id, name: 'Summer smiles', banners: [], catalogues: [] };
  const key = id.replaceAll('-', '_').toUpperCase();
  const catalogues = wholeCatalogue(shop).filter(({ tags }) =>
    tags.some(({ tag }) => tag.key === key),
  );
  const [first] = catalogues;
  if (!first) return refuse(404, 'No such page');
  return {
    ...pageOf(shop, first.id),
    name: first.tags.find(({ tag }) => tag.key === key)?.tag.value ?? first.name,
    catalogues,
  };
};
