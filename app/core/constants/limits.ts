/** Bytes; a photo above it is made smaller before use. */
export const IMAGE_SIZE_LIMIT = 10 * 1024 * 1024;
/** Orders on a page; a page with fewer is the last one. */
export const PAGINATION_LIMIT = 10;
/** Seconds: how long aligners should be worn in a day, and the day. */
export const Hr22InSec = 79_200;
export const Hr24InSec = 86_400;
