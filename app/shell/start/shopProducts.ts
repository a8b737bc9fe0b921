/** Links name a product of the web shop by one of these. */
export const shopProducts: readonly string[] = [
  'dorvik-sonic',
  'dorvik-white',
  'lumfresh-day',
  'lumfresh-night',
  'lumfresh-shield',
  'lumfresh-floss',
  'grin-routine',
];
