import type * as ImagePicker from 'expo-image-picker';
import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { keepPhoto } from './photoStore';
import { writeBase64File } from '../files/files';

export type PickedPhoto = {
  uri: string;
  width: number;
  height: number;
  fileName?: string;
  mimeType?: string;
  /** In bytes, where it is known. */
  size?: number;
};

type PhotoBox = { maxWidth: number; maxHeight: number; /** 1 to 100 */ quality: number };
export type Rectangle = { x: number; y: number; width: number; height: number };
type CaptureOptions = {
  format?: 'jpg' | 'png';
  /** 1 to 100, for "jpg" */
  quality?: number;
  width?: number;
  height?: number;
};

const photoOf = async (asset: ImagePicker.ImagePickerAsset): Promise<PickedPhoto> => ({
  uri: await keepPhoto(asset.uri),
  width: asset.width,
  height: asset.height,
  ...(asset.fileName && { fileName: asset.fileName }),
  ...(asset.mimeType && { mimeType: asset.mimeType }),
  ...(asset.fileSize && { size: asset.fileSize }),
});

const photoIn = ({ assets }: ImagePicker.ImagePickerResult) =>
  assets?.[0] ? photoOf(assets[0]) : null;

/** One photo from the library, null when the person picked none. */
export const pickPhoto = async ({ crop = false } = {}): Promise<PickedPhoto | null> => {
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const result = await launchImageLibraryAsync({ mediaTypes: 'images', allowsEditing: crop });
  return photoIn(result);
};

/** A photo taken with the phone's own camera app, null when the person took none. */
export const takePhotoWithSystemCamera = async ({
  crop = false,
} = {}): Promise<PickedPhoto | null> => {
  const { launchCameraAsync } = await import('expo-image-picker');
  const result = await launchCameraAsync({ mediaTypes: 'images', allowsEditing: crop });
  return photoIn(result);
};

const jpeg = async (
  uri: string,
  quality: number,
  change: (size: { width: number; height: number }) => {
    resize?: { width: number; height: number };
    crop?: Rectangle;
  },
): Promise<PickedPhoto> => {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const context = ImageManipulator.manipulate(uri.startsWith('/') ? `file://${uri}` : uri);
  const original = await context.renderAsync();
  const { resize, crop } = change(original);
  if (crop) {
    const { x, y, width, height } = crop;
    context.crop({ originX: x, originY: y, width, height });
  }
  if (resize) context.resize(resize);
  const image = resize || crop ? await context.renderAsync() : original;
  const saved = await image.saveAsync({ compress: quality / 100, format: SaveFormat.JPEG });
  return {
    uri: await keepPhoto(saved.uri),
    width: saved.width,
    height: saved.height,
    mimeType: 'image/jpeg',
  };
};

/** A JPEG copy that fits into the box with its proportions kept; a smaller photo is not enlarged. */
export const resizePhoto = (uri: string, { maxWidth, maxHeight, quality }: PhotoBox) =>
  jpeg(uri, quality, ({ width, height }) => {
    const factor = Math.min(maxWidth / width, maxHeight / height);
    if (factor >= 1) return {};
    return { resize: { width: Math.round(width * factor), height: Math.round(height * factor) } };
  });

/** A JPEG copy of one part of the photo, in pixels from its top left corner. */
export const cropPhoto = (uri: string, crop: Rectangle, { quality = 100 } = {}) =>
  jpeg(uri, quality, () => ({ crop }));

/** A picture of what a view shows. */
export const captureViewAsImage = async (
  view: RefObject<ViewInstance | null>,
  { format = 'jpg', quality = 100, ...size }: CaptureOptions = {},
): Promise<string> => {
  const { captureRef } = await import('react-native-view-shot');
  // A file of the library's own would lie where a sign-out cannot delete it.
  const base64 = await captureRef(view, {
    format,
    quality: quality / 100,
    result: 'base64',
    ...size,
  });
  const fileName = `${Date.now()}-${Math.random().toString(36).slice(2)}.${format}`;
  return writeBase64File({ fileName, base64, folder: 'cache' });
};
