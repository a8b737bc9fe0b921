import type * as Phone from './pngOf';

const PIXELS_PER_POINT = 2;

const pictureAt = async (address: string) => {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
  return picture;
};

export const pngOf: typeof Phone.pngOf = async (drawing) => {
  const { width, height, backgroundColor, ground, strokes, ink } = drawing;
  const canvas = document.createElement('canvas');
  canvas.width = width * PIXELS_PER_POINT;
  canvas.height = height * PIXELS_PER_POINT;
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser cannot draw.');
  context.scale(PIXELS_PER_POINT, PIXELS_PER_POINT);
  context.fillStyle = backgroundColor;
  context.fillRect(0, 0, width, height);

  if (ground) {
    const picture = await pictureAt(ground);
    const factor = Math.min(width / picture.width, height / picture.height);
    const [across, down] = [picture.width * factor, picture.height * factor];
    context.drawImage(picture, (width - across) / 2, (height - down) / 2, across, down);
  }

  context.strokeStyle = ink.color;
  context.lineWidth = ink.width;
  context.lineCap = 'round';
  context.lineJoin = 'round';
  for (const stroke of strokes) context.stroke(new Path2D(stroke));
  return canvas.toDataURL('image/png');
};
