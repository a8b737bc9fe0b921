import type { Page } from 'playwright-core';
import sharp from 'sharp';

import { askBackend } from '../app';
import { click, field, press, seesExactly } from '../steps';

export const CREATE = 'POST /integrations/salesforce/userdetails';
export const UPDATE = 'PUT /integrations/salesforce/userdetails';
export const UPLOAD = 'POST /integrations/s3/userdetails/image';

export const leadOf = (email: string) =>
  askBackend('GET', `/dev/lead?${new URLSearchParams({ email })}`);
export const tile = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
export const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
export const agree = (page: Page) => click(page.getByRole('checkbox', { name: /^By clicking/ }));

export const enterContact = async (page: Page, email = 'tan.mei@example.com') => {
  await field(page, 'Full name').fill('Tan Mei');
  await field(page, 'Email address').fill(email);
  await field(page, 'Contact number').fill('81234567');
  await agree(page);
};

export const answerQuestions = async (page: Page) => {
  await click(radio(page, '21-35'));
  for (const name of ['Crowding teeth', 'Gaps in teeth', 'Price', 'Pain'])
    await click(tile(page, name));
};

/** From the empty form to the first pose. */
export const reachCamera = async (page: Page) => {
  await enterContact(page);
  await press(page, 'Continue');
  await answerQuestions(page);
  await press(page, 'Continue');
  await seesExactly(page, 'Photo 1 of 4.');
};

export const takePhoto = async (page: Page, number: number) => {
  await seesExactly(page, `Photo ${number} of 4.`);
  await press(page, 'Take photo');
};

export const bytesAt = async (address: string) =>
  Buffer.from(await (await fetch(address)).arrayBuffer());

/** Picks a JPEG that tells, as a phone's own photos do, where it was taken and with what. */
export const pickPhoto = async (page: Page, photo: Buffer) => {
  const place = { GPSLatitudeRef: 'N', GPSLatitude: '1/1 17/1 0/1' };
  const buffer = await sharp(photo)
    .jpeg()
    .withExif({ IFD0: { Model: 'A phone' }, IFD3: place })
    .toBuffer();
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Upload');
  await (await chooser).setFiles({ name: 'smile.jpg', mimeType: 'image/jpeg', buffer });
};
