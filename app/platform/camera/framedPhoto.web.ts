import type * as Phone from './framedPhoto';
import { holdBlob, readBlob } from './photoDatabase.web';

const LONGEST_SIDE = 2400;

/**
 * Drawn anew from the photo's bytes. A picture of the page would be as coarse as the screen, and would
 * silently lack a photo from a host that lets no page read it.
 */
export const captureFramedPhoto: typeof Phone.captureFramedPhoto = async ({
  view,
  photo,
  zoom,
  quality,
}) => {
  const frame: unknown = view.current;
  if (!(frame instanceof HTMLElement)) throw new Error('The photo is not on show.');
  const { offsetWidth: width, offsetHeight: height } = frame;
  const image = await createImageBitmap(await readBlob(photo));
  const pointsAPixel = Math.max(width / image.width, height / image.height) * zoom.scale;
  const density = Math.min(
    Math.max(1 / pointsAPixel, devicePixelRatio),
    LONGEST_SIDE / Math.max(width, height),
  );

  const canvas = document.createElement('canvas');
  canvas.width = Math.round(width * density);
  canvas.height = Math.round(height * density);
  const pen = canvas.getContext('2d', { alpha: false });
  pen?.scale(density, density);
  pen?.translate(width / 2 + zoom.x, height / 2 + zoom.y);
  pen?.scale(pointsAPixel, pointsAPixel);
  pen?.drawImage(image, -image.width / 2, -image.height / 2);

  const blob = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, 'image/jpeg', quality / 100),
  );
  if (!pen || !blob) throw new Error('The photo is too large for this browser.');
  return holdBlob(blob);
};
