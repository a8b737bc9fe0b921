import { REQUEST_TIME_LIMIT, withinTime } from '../device/timeLimit';
import { keepBlob, readBlob } from './photoDatabase.web';
import { keepPhoto } from './photoStore';
import type * as Phone from './photos';

const bitmapOf = async (uri: string) => createImageBitmap(await readBlob(uri));

const photoOf = async (file: File): Promise<Phone.PickedPhoto> => {
  const { width, height } = await createImageBitmap(file);
  return {
    uri: await keepBlob(file),
    width,
    height,
    fileName: file.name,
    mimeType: file.type,
    size: file.size,
  };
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

const pickOne = async (capture?: string) => {
  const file = await pickFile(capture);
  return file ? photoOf(file) : null;
};

export const pickPhoto: typeof Phone.pickPhoto = () => pickOne();

export const takePhotoWithSystemCamera: typeof Phone.takePhotoWithSystemCamera = () =>
  pickOne('environment');

const redraw = async (
  image: ImageBitmap,
  { x, y, width, height }: Phone.Rectangle,
  size: { width: number; height: number },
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
  return { uri: await keepBlob(blob), ...size, mimeType: blob.type, size: blob.size };
};

export const resizePhoto: typeof Phone.resizePhoto = async (uri, box) => {
  const image = await bitmapOf(uri);
  const factor = Math.min(1, box.maxWidth / image.width, box.maxHeight / image.height);
  const size = {
    width: Math.round(image.width * factor),
    height: Math.round(image.height * factor),
  };
  return redraw(image, { x: 0, y: 0, width: image.width, height: image.height }, size, box.quality);
};

export const cropPhoto: typeof Phone.cropPhoto = async (uri, part, { quality = 100 } = {}) => {
  const size = { width: Math.round(part.width), height: Math.round(part.height) };
  return redraw(await bitmapOf(uri), part, size, quality);
};

export const captureViewAsImage: typeof Phone.captureViewAsImage = async (
  view,
  { format = 'jpg', quality = 100, ...size } = {},
) => {
  const { captureRef } = await withinTime(
    REQUEST_TIME_LIMIT,
    () => import('react-native-view-shot'),
  );
  const options = { format, quality: quality / 100, result: 'data-uri', ...size } as const;
  return keepPhoto(await captureRef(view, options));
};
