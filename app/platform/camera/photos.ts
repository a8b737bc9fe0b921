import { Directory, File, Paths } from 'expo-file-system';
import type { ImagePickerResult } from 'expo-image-picker';
import { Platform } from 'react-native';

import { jpegName } from '../files/fileNames';
import { deviceStorage } from '../storage/deviceStorage';
import { presentAddress } from './photoFolder';
import { keepPhoto } from './photoStore';

/** Always a JPEG. */
export type PickedPhoto = {
  uri: string;
  fileName?: string;
  /** In bytes, where it is known. */
  size?: number;
};

export type PhotoBox = { maxWidth: number; maxHeight: number; /** 1 to 100 */ quality: number };
export type PhotoSize = { width: number; height: number };
export type Rectangle = PhotoSize & { x: number; y: number };

/** Pixels. Some phones take photos so large that no app could open them whole. */
const LONGEST_SIDE = 4096;
const WHOLE = { maxWidth: LONGEST_SIDE, maxHeight: LONGEST_SIDE, quality: 90 };

/** Android writes as much of a photo as there is room for, and calls that saved. */
const refuseFragment = (uri: string) => {
  const isFull = Platform.OS === 'android' && Paths.availableDiskSpace < 2 ** 20;
  if (!isFull) return;
  new File(uri).delete();
  throw new Error('The phone is full.');
};

const asJpeg = async (
  uri: string,
  { quality, ...box }: PhotoBox,
  partOf?: (size: PhotoSize) => Rectangle,
): Promise<PickedPhoto> => {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const address = uri.startsWith('/') ? `file://${uri}` : presentAddress(uri);
  const context = ImageManipulator.manipulate(address, box);
  const whole = await context.renderAsync();
  if (partOf) {
    const { x, y, width, height } = partOf(whole);
    context.crop({ originX: x, originY: y, width, height });
  }
  const image = partOf ? await context.renderAsync() : whole;
  const saved = await image.saveAsync({ compress: quality / 100, format: SaveFormat.JPEG });
  // Each holds up to 64 MB, and the engine may be long in collecting them.
  for (const used of new Set([context, whole, image])) used.release();
  refuseFragment(saved.uri);
  return { uri: await keepPhoto(saved.uri) };
};

/** A JPEG copy that fits into the box with its proportions kept; a smaller photo is not enlarged. */
export const resizePhoto = (uri: string, box: PhotoBox) => asJpeg(uri, box);

/**
 * A JPEG copy of one part of the photo, in pixels from its top left corner. The part is told from the
 * size that the photo really has: cameras have told others.
 */
export const cropPhoto = (
  uri: string,
  partOf: (size: PhotoSize) => Rectangle,
  { quality = 100 } = {},
) => asJpeg(uri, { ...WHOLE, quality }, partOf);

/** Where the picker puts its copies, and the phone's camera app is told to put its photo. */
const handedOver = () => {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  return folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];
};

/** Drawn anew: the file itself tells where the photo was taken, and with which phone. */
const photoIn = async (
  { assets }: ImagePickerResult,
  box: PhotoBox = WHOLE,
): Promise<PickedPhoto | null> => {
  const asset = assets?.[0];
  if (!asset) return null;
  const { uri, fileName } = asset;
  try {
    const photo = await asJpeg(uri, box);
    return { ...photo, ...(fileName && { fileName: jpegName(fileName) }) };
  } finally {
    handedOver()
      .find(({ name }) => uri.endsWith(`/${name}`))
      ?.delete();
  }
};

/** One photo from the library, whole unless it is to fit into a box; null when the person picked none. */
export const pickPhoto = async (box?: PhotoBox): Promise<PickedPhoto | null> => {
  const { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } =
    await import('expo-image-picker');
  const result = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // iOS knows best how to make a JPEG of its own formats, HDR among them.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  return photoIn(result, box);
};

const CAMERA_APP_OPEN = 'camera_app_open';

/** The photo for which Android had to end this app, while the phone's camera app was open. Only its file tells of it. */
const rescuedPhoto = async () => {
  if (!(await deviceStorage.getItem(CAMERA_APP_OPEN))) return null;
  const photo = handedOver().find(({ size }) => size > 0);
  return photo ? asJpeg(photo.uri, WHOLE) : null;
};

/**
 * A photo taken with the phone's own camera app, null when the person took none. One that was taken
 * before, and could not be handed over, comes first.
 */
export const takePhotoWithSystemCamera = async (): Promise<PickedPhoto | null> => {
  const rescued = await rescuedPhoto().catch(() => null);
  try {
    if (rescued) return rescued;
    const { launchCameraAsync } = await import('expo-image-picker');
    for (const photo of handedOver()) photo.delete();
    await deviceStorage.setItem(CAMERA_APP_OPEN, 'true');
    return await photoIn(await launchCameraAsync({ mediaTypes: 'images' }));
  } finally {
    await deviceStorage.removeItem(CAMERA_APP_OPEN);
  }
};
