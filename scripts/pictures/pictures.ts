/*
 * Joins the sibling modules' picture tables into one record; on a duplicate file name the table
 * spread later wins.
 */
import { backgrounds } from './backgrounds';
import { cards, icons, logos } from './icons';
import { journey } from './journey';
import type { Picture } from './picture';
import { poses } from './poses';
import { referral } from './referral';
import { shop } from './shop';

/**
 * `onboard_background1.png` also gets the key `onboard_background1.webp` with the same picture
 * object; two-digit numbers don't match.
 */
const introductionForBrowsers = Object.fromEntries(
  Object.entries(backgrounds)
    .filter(([file]) => /^onboard_background\d\.png$/.test(file))
    .map(([file, picture]) => [file.replace('.png', '.webp'), picture]),
);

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
  ...introductionForBrowsers,
};
