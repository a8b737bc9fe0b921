/*
 * Builds the content of a page that sells aligners: texts, picture paths, prices and clinics in
 * one object. Only the market of the shop matters here; the texts are English whatever its
 * language. One discounted price is the base for every treatment price, which keeps the comparison
 * of tiers, the single payment and the instalments in line with each other. Nothing is stored, so
 * each call works the page out afresh.
 */
import { discountedPriceIn } from '../treatmentPrices';
import { currencyOf, priceIn } from './market';
import type { Shop } from './market';

/**
 * In each row the first text is the region and the rest are its areas: the first row of SG reads
 * as region Central with Orchard, Tanjong Pagar and Novena. The order of rows and areas is the
 * order in the answer. The keys are plain strings, so the type does not demand a row for a new
 * market, which would then get an empty list of locations.
 */
const clinics: Record<string, readonly (readonly [region: string, ...area: string[]])[]> = {
  SG: [
    ['Central', 'Orchard', 'Tanjong Pagar', 'Novena'],
    ['East', 'Tampines', 'Katong'],
    ['West', 'Jurong East'],
  ],
  MY: [
    ['Klang Valley', 'Bangsar', 'Petaling Jaya', 'Subang Jaya'],
    ['Penang', 'George Town'],
    ['Johor', 'Johor Bahru'],
  ],
  HK: [
    ['Hong Kong Island', 'Central', 'Causeway Bay'],
    ['Kowloon', 'Tsim Sha Tsui', 'Mong Kok'],
    ['New Territories', 'Sha Tin'],
  ],
  TW: [
    ['Taipei', 'Da’an', 'Xinyi'],
    ['Taichung', 'Xitun'],
    ['Kaohsiung', 'Lingya'],
  ],
  VN: [
    ['Hồ Chí Minh', 'Quận 1', 'Quận 3'],
    ['Hà Nội', 'Hoàn Kiếm'],
  ],
  TH: [
    ['Bangkok', 'Sukhumvit', 'Siam', 'Ari'],
    ['Chiang Mai', 'Nimman'],
  ],
  ID: [
    ['Jakarta', 'Kemang', 'Kelapa Gading', 'Senopati'],
    ['Surabaya', 'Gubeng'],
  ],
  JP: [
    ['Tokyo', 'Shibuya', 'Ginza'],
    ['Osaka', 'Umeda'],
  ],
};

/**
 * Here {backend} has no dollar sign, so it is literal text that goes out in the answer as it
 * stands, and only the name is filled in. The caller supplies the file extension.
 */
const mark = (name: string) => `{backend}/pictures/marks/${name}`;

/** The page that presents the aligner treatment, with the prices and clinics of the market. */
export const alignerStoryOf = ({ market }: Shop) => {
  // The price of the smallest tier, already for this market, so it must not go through priceIn
  // again as the fixed amounts 99 and 199 do.
  const lowest = discountedPriceIn(market);
  // Rounds to whole units and groups thousands in the English way in every market: 2490.4 becomes
  // the currency followed by 2,490. Rounding happens last, so the tiers are multiplied from the
  // exact price.
  const money = (price: number) =>
    `${currencyOf(market)} ${Math.round(price).toLocaleString('en')}`;
  // The 24 must match the notes that promise 24 months without interest. A price of 2,400 gives
  // 100 a month; 2,490 gives 103.75, shown as 104, so the monthly figure is a rounded one. The <1>
  // marks are part of the text and must stay in pairs.
  const monthly = (price: number) => `${money(price / 24)} <1>a month</1>`;
  // The middle tier costs 1.5 times the lowest price and the top tier twice as much: a base of
  // 2,000 gives 3,000 and 4,000, or 83, 125 and 167 a month. The multipliers stand in both the
  // one-time and the instalment part, so change them together. The notes on the scan and the
  // retainers use priceIn on their own amounts and do not move with the discounted price.
  return {
    banner: { title: 'A smile that feels like you', description: 'Clear aligners, made for you' },
    buttonLabel: 'Take the free smile assessment',
    reviewSummary: { reviews: '1,248 reviews', rating: '4.8' },
    imageUrls: {
      bannerImage: '{backend}/pictures/banners/aligner-story.png',
      brandIcons: ['daily-grin', 'city-post', 'health-now'].map((name) => mark(`${name}.svg`)),
      sliderImages: [10, 7].map((crowded) => ({
        before: `{backend}/pictures/smiles/${crowded}.png`,
        after: '{backend}/pictures/smiles/0.png',
      })),
      stepIcons: ['scan', 'delivery', 'wear', 'smile'].map((name) => mark(`${name}.png`)),
      paymentOptionIcons: ['visa', 'mastercard', 'amex'].map((name) => mark(`${name}.svg`)),
    },
    sliderImage: { title: 'See what a few months can do' },
    feelGoodSmileSteps: {
      title: 'Four steps to a smile that feels good',
      steps: [
        {
          stepNo: '1',
          description: 'Tell us about your teeth in a <1>free assessment</1>',
          priceRange: 'Free',
        },
        {
          stepNo: '2',
          description: 'Get a <1>3D scan</1> and an X-ray at a clinic near you',
          priceRange: money(priceIn(market, 99)),
          notes: 'Taken off the price of your treatment',
        },
        {
          stepNo: '3',
          description: 'Wear your aligners for <1>22 hours a day</1>',
          priceRange: `From ${money(lowest)}`,
        },
        {
          stepNo: '4',
          description: 'Keep your new smile with <1>retainers</1>',
          priceRange: `From ${money(priceIn(market, 199))}`,
        },
      ],
    },
    comparisonTable: {
      title: 'Which one is yours?',
      description: 'Your dentist helps you to choose.',
      dorvikClear: {
        title: 'DorvikClear',
        list: [
          { text: 'Small gaps and light crowding' },
          { text: '3 to 6 months' },
          { text: 'Front teeth', note: 'The six upper and six lower teeth that show in a smile.' },
        ],
      },
      dorvikClearPlus: {
        title: 'DorvikClear Plus',
        list: [
          { text: 'Moderate crowding' },
          { text: '6 to 12 months' },
          { text: 'All teeth' },
          { text: 'One refinement', note: 'A second set of aligners for the last touches.' },
        ],
      },
      dorvikClearExtra: {
        title: 'DorvikClear Extra',
        list: [
          { text: 'Bite problems' },
          { text: '12 months and more' },
          { text: 'All teeth' },
          { text: 'Refinements until you are happy' },
        ],
      },
      footerNote: 'How long a treatment takes differs from mouth to mouth.',
    },
    paymentSection: {
      title: 'One price, nothing hidden',
      description: 'Pay at once, or month by month.',
      dorvikClear: 'DorvikClear',
      dorvikClearPlus: 'DorvikClear Plus',
      dorvikClearExtra: 'DorvikClear Extra',
      oneTime: {
        title: 'Pay once',
        dorvikClearPrice: money(lowest),
        dorvikClearPriceNote: 'Everything included',
        dorvikClearPlusPrice: money(lowest * 1.5),
        dorvikClearPlusPriceNote: 'Everything included',
        dorvikClearExtraPrice: money(lowest * 2),
        dorvikClearExtraPriceNote: 'Everything included',
      },
      instalment: {
        title: 'Pay monthly',
        dorvikClearPrice: monthly(lowest),
        dorvikClearPriceNote: 'For 24 months, without interest',
        dorvikClearPlusPrice: monthly(lowest * 1.5),
        dorvikClearPlusPriceNote: 'For 24 months, without interest',
        dorvikClearExtraPrice: monthly(lowest * 2),
        dorvikClearExtraPriceNote: 'For 24 months, without interest',
      },
      benefits: ['All visits to the dentist', 'All aligners', 'Support in the app, every day'],
      footerNote: 'Prices include taxes.',
    },
    reviewsSection: {
      title: 'Smiles that speak for themselves',
      reviews: [
        {
          title: 'I smile in photos again',
          comment: 'Nobody noticed that I wore them, and everybody noticed the result.',
          name: 'Rachel',
        },
        {
          title: 'Easier than I thought',
          comment: 'The app told me when to switch, and my dentist checked my photos.',
          name: 'Daniel',
        },
      ],
    },
    locationsInfo: {
      title: 'Close to you',
      description: 'Visit one of our partner clinics for your scan.',
    },
    locations: (clinics[market] ?? []).map(([region, ...area]) => ({ region, area })),
  };
};
