import { cropPhoto, resizePhoto } from '@/platform/camera/photos';
import type { PhotoSize, PickedPhoto } from '@/platform/camera/photos';
import { deleteFile } from '@/platform/files/files';

const SENT_SIZE = { maxWidth: 1200, maxHeight: 1200, quality: 80 };

const middleThird = ({ width, height }: PhotoSize) => {
  const third = Math.floor(height / 3);
  return { x: 0, y: third, width, height: third };
};

/** The middle third of a camera's photo, where the outline stands. The whole face is not kept. */
export const cropToSmile = async (taken: PickedPhoto): Promise<PickedPhoto> => {
  const { uri } = await resizePhoto(taken.uri, SENT_SIZE);
  const band = await cropPhoto(uri, middleThird, { quality: 90 });
  void Promise.allSettled([taken.uri, uri].map((whole) => deleteFile(whole)));
  return band;
};
