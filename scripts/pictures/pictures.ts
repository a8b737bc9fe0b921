import { backgrounds } from './backgrounds';
import { cards, icons, logos } from './icons';
import { journey } from './journey';
import type { Picture } from './picture';
import { poses } from './poses';
import { referral } from './referral';
import { shop } from './shop';

/** Every packaged picture by its file name. */
export const pictures: Record<string, Picture> = {
  ...icons,
  ...logos,
  ...cards,
  ...poses,
  ...journey,
  ...shop,
  ...referral,
  ...backgrounds,
};
