import { jpegName } from '../files/fileNames';
import { holdBlob, readBlob } from './photoDatabase.web';
import type * as Phone from './photos';

type Picture = ImageBitmap | HTMLImageElement;

const bitmapOf = async (uri: string) => createImageBitmap(await readBlob(uri));

/** Upright, however the phone was held: until version 17, Safari's bitmaps lie on their side. */
const openFile = async (file: File) => {
  const picture = new Image();
  const address = URL.createObjectURL(file);
  try {
    await new Promise((resolve, reject) => {
      picture.onload = resolve;
      picture.onerror = () => reject(new Error(`The browser can't open this photo: ${file.type}`));
      picture.src = address;
    });
  } finally {
    URL.revokeObjectURL(address);
  }
  return picture;
};

const pickFile = (capture?: string): Promise<File | undefined> =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.hidden = true;
    if (capture) input.setAttribute('capture', capture);
    const finish = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    // Some browsers forget an input that is in no page.
    document.body.append(input);
    input.click();
  });

const redraw = async (
  image: Picture,
  { x, y, width, height }: Phone.Rectangle,
  size: Phone.PhotoSize,
  quality: number,
): Promise<Phone.PickedPhoto> => {
  const canvas = document.createElement('canvas');
  canvas.width = size.width;
  canvas.height = size.height;
  canvas.getContext('2d')?.drawImage(image, x, y, width, height, 0, 0, size.width, size.height);
  const blob = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, 'image/jpeg', quality / 100),
  );
  if (!blob) throw new Error('The photo is too large for this browser.');
  return { uri: holdBlob(blob), size: blob.size };
};

const shrink = (image: Picture, { maxWidth, maxHeight, quality }: Phone.PhotoBox) => {
  const factor = Math.min(1, maxWidth / image.width, maxHeight / image.height);
  const size = {
    width: Math.round(image.width * factor),
    height: Math.round(image.height * factor),
  };
  return redraw(image, { x: 0, y: 0, width: image.width, height: image.height }, size, quality);
};

/** Phones' browsers draw nothing larger. */
const WHOLE = { maxWidth: 4096, maxHeight: 4096, quality: 90 };

/** Drawn anew: the file itself tells where the photo was taken, and with which phone. */
const pickOne = async (box = WHOLE, capture?: string): Promise<Phone.PickedPhoto | null> => {
  const file = await pickFile(capture);
  if (!file) return null;
  return { ...(await shrink(await openFile(file), box)), fileName: jpegName(file.name) };
};

export const pickPhoto: typeof Phone.pickPhoto = pickOne;

export const takePhotoWithSystemCamera: typeof Phone.takePhotoWithSystemCamera = () =>
  pickOne(WHOLE, 'environment');

export const resizePhoto: typeof Phone.resizePhoto = async (uri, box) =>
  shrink(await bitmapOf(uri), box);

export const cropPhoto: typeof Phone.cropPhoto = async (uri, partOf, { quality = 100 } = {}) => {
  const image = await bitmapOf(uri);
  const part = partOf(image);
  const size = { width: Math.round(part.width), height: Math.round(part.height) };
  return redraw(image, part, size, quality);
};
