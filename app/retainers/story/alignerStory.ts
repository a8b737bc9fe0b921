import { isRecord } from '@/core/records/readRecord';
import { listReader, readList, recordReader, text } from '@/core/records/recordReader';
import type { RecordIn } from '@/core/records/recordReader';

const readColumn = recordReader('ComparisonColumn', {
  title: text,
  list: listReader(recordReader('ComparisonColumn.list', { text, note: text })),
});

const readOption = recordReader('PaymentOption', {
  title: text,
  dorvikClearPrice: text,
  dorvikClearPriceNote: text,
  dorvikClearPlusPrice: text,
  dorvikClearPlusPriceNote: text,
  dorvikClearExtraPrice: text,
  dorvikClearExtraPriceNote: text,
});

const readStep = recordReader('SmileStep', {
  stepNo: text,
  description: text,
  priceRange: text,
  notes: text,
});
export type SmileStep = RecordIn<typeof readStep>;

/** Regions, and their areas as points: the clinics are a list that opens. */
const mapLocationData = listReader((sent: unknown) =>
  isRecord(sent)
    ? {
        question: text(sent.region),
        answer: readList(sent.area, text).map((point) => ({ point })),
      }
    : undefined,
);

/** The whole text of the page that presents the aligner treatment. */
export const readAlignerStory = recordReader('AlignerStory', {
  banner: recordReader('AlignerStory.banner', { title: text, description: text }),
  buttonLabel: text,
  reviewSummary: recordReader('AlignerStory.reviewSummary', { reviews: text, rating: text }),
  imageUrls: recordReader('AlignerStory.imageUrls', {
    bannerImage: text,
    brandIcons: listReader(text),
    sliderImages: listReader(
      recordReader('AlignerStory.sliderImages', { before: text, after: text }),
    ),
    stepIcons: listReader(text),
    paymentOptionIcons: listReader(text),
  }),
  sliderImage: recordReader('AlignerStory.sliderImage', { title: text }),
  feelGoodSmileSteps: recordReader('AlignerStory.feelGoodSmileSteps', {
    title: text,
    steps: listReader(readStep),
  }),
  comparisonTable: recordReader('AlignerStory.comparisonTable', {
    title: text,
    description: text,
    dorvikClear: readColumn,
    dorvikClearPlus: readColumn,
    dorvikClearExtra: readColumn,
    footerNote: text,
  }),
  paymentSection: recordReader('AlignerStory.paymentSection', {
    title: text,
    description: text,
    dorvikClear: text,
    dorvikClearPlus: text,
    dorvikClearExtra: text,
    oneTime: readOption,
    instalment: readOption,
    benefits: listReader(text),
    footerNote: text,
  }),
  reviewsSection: recordReader('AlignerStory.reviewsSection', {
    title: text,
    reviews: listReader(
      recordReader('AlignerStory.reviews', { title: text, comment: text, name: text }),
    ),
  }),
  locationsInfo: recordReader('AlignerStory.locationsInfo', { title: text, description: text }),
  locations: mapLocationData,
});
export type AlignerStory = RecordIn<typeof readAlignerStory>;
