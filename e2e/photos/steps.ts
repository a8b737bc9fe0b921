import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import sharp from 'sharp';

import type { MediaItem } from '../../app/core/records/PhotoRecords';
import { fieldsOf } from '../../backend/service';
import { askBackend, openRoute } from '../app';
import { waitForRequests } from '../requests';
import { arrivesAt, button, click, press, seesNo, signInByEmail } from '../steps';

export const STORAGE = 'PUT /photos/*';
export const RECORD = 'PUT /control-panel/v1/treatment/v4/image';
export const PHOTO_LIST = 'GET /control-panel/v1/treatment/v2/images';

export const inEnglish = (person: string) =>
  askBackend('POST', '/dev/profile', { person, profile: { language: 'en' } });

/** Answers the alert, which must be the only one. */
export const dismiss = async (page: Page, title: string) => {
  await click(page.getByRole('alertdialog', { name: title }).getByRole('button'));
  await seesNo(page.getByRole('alertdialog'));
};

const colours = { red: '#ff0000', green: '#00ff00', blue: '#0000ff', black: '#000000' };
type Colour = keyof typeof colours;

/** A PNG of 800 by 600 in one colour, or with a stripe of another one down its middle. */
export const picture = (ground: Colour, middle: Colour = ground, stripe = 400) =>
  sharp({ create: { width: stripe, height: 600, channels: 3, background: colours[middle] } })
    .extend({ left: 400 - stripe / 2, right: 400 - stripe / 2, background: colours[ground] })
    .png()
    .toBuffer();

export const pickFromLibrary = async (page: Page, buffer: Buffer) => {
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Upload');
  await (await chooser).setFiles({ name: 'smile.png', mimeType: 'image/png', buffer });
  await button(page, 'Confirm').waitFor();
};

/** The photos that the back-end holds for the person's treatment, or for another. */
export const photosOf = async (
  person: string,
  treatment = `treatment-${person}`,
): Promise<MediaItem[]> => {
  const { idToken } = await askBackend('POST', '/dev/sign-in', { person });
  const path = `/control-panel/v1/treatment/v2/images?treatmentIds=${treatment}`;
  return askBackend('GET', path, undefined, idToken);
};

/** What the person does with her treatment on another phone. */
export const onAnotherPhone = async (person: string, change: string, body: object) => {
  const { idToken } = await askBackend('POST', '/dev/sign-in', { person });
  await askBackend('PUT', `/control-panel/v1/treatment${change}`, body, idToken);
};

/** Of a stored photo, to file it once more. */
export const keyOf = ({ url = '' }: MediaItem) =>
  decodeURIComponent(new URL(url).pathname.replace('/photos/', ''));

/** The stored photo, which must be a JPEG, and its colours at these shares of its width. */
export const coloursOf = async (url = '', shares = [0.5]) => {
  const photo = sharp(Buffer.from(await (await fetch(url)).arrayBuffer()));
  assert.equal((await photo.metadata()).format, 'jpeg');
  const { data, info } = await photo.raw().toBuffer({ resolveWithObject: true });
  return shares.map((share) => {
    const at =
      (Math.floor(info.height / 2) * info.width + Math.floor(info.width * share)) * info.channels;
    const hex = [...data.subarray(at, at + 3)].map((part) => (part > 127 ? 'ff' : '00')).join('');
    return Object.entries(colours).find(([, value]) => value === `#${hex}`)?.[0] ?? hex;
  });
};

/** The last of so many records of photos, without the keys of its files. */
export const sentRecord = async (count = 1) => {
  const { image_urls: _keys, ...record } = fieldsOf(
    (await waitForRequests(RECORD, count)).at(-1)?.body,
  );
  return record;
};

/** How many photos the browser's database holds. */
export const countKept = (page: Page) =>
  page.evaluate<number>(`new Promise((counted) => {
    indexedDB.open('photo-store').onsuccess = ({ target }) => {
      const count = target.result.transaction('files').objectStore('files').count();
      count.onsuccess = () => counted(count.result);
    };
  })`);

/** One that was put there so many days ago. */
export const keepOldPhoto = (page: Page, days: number) =>
  page.evaluate(`new Promise((kept) => {
    indexedDB.open('photo-store').onsuccess = ({ target }) => {
      const files = target.result.transaction('files', 'readwrite').objectStore('files');
      const time = Date.now() - ${days} * 24 * 60 * 60 * 1000;
      files.put(new Blob(['teeth']), time + '-old').onsuccess = kept;
    };
  }).then(() => {})`);

/** What the store holds has reached the device's storage, and would outlast a reload. */
export const untilKept = (page: Page, text: string) =>
  page.waitForFunction(
    (wanted) => Object.values(localStorage).some((held) => String(held).includes(wanted)),
    text,
  );

/** The next request finds that the session is over for good. */
export const endSessions = async () => {
  await askBackend('POST', '/dev/forget-refresh-tokens');
  await askBackend('POST', '/dev/expire-sessions');
};

/** From Home, where a session has ended. */
export const signInAgain = async (page: Page, email: string) => {
  await press(page, 'Profile');
  await signInByEmail(page, email);
  await arrivesAt(page, 'NewHome');
};

export const signOut = async (page: Page) => {
  await openRoute(page, { name: 'MyProfile' });
  await press(page, 'Sign out');
  await press(page, 'YES');
  await arrivesAt(page, 'NewHome');
};
