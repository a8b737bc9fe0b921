/*
 * Turns a picture description into the bytes of an image file. Drawn pictures become SVG markup
 * that Resvg rasterises, painted ones are filled pixel by pixel, and both end as raw RGBA that
 * sharp compresses. The entry point is encode, which branches on the picture's kind first and
 * looks at the file name for stills alone. Sizes are given in points and multiplied by a density
 * on the way to pixels, so a mix-up of the two units shows as a wrongly sized file.
 */
import path from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import type { Sharp } from 'sharp';
import sharp from 'sharp';

import { svg } from './canvas';
import type { Animation, Picture, Pixels } from './picture';

/** Phones show up to three pixels a point: every picture is packaged at that density or more. */
const DENSITY = 3;
/** For the lighter copies that a browser downloads. */
const DOWNLOAD_DENSITY = 2;
const root = path.resolve(__dirname, '../..');
export const target = path.join(root, 'app/assets/images/global_images');
/**
 * With system fonts switched off in render, these three weights are what text can be drawn with,
 * so the result does not depend on the fonts installed on the machine.
 */
const fontFiles = ['500Medium', '700Bold', '800ExtraBold'].map((weight) =>
  path.join(
    root,
    'node_modules/@expo-google-fonts/plus-jakarta-sans',
    weight,
    `PlusJakartaSans_${weight}.ttf`,
  ),
);

/**
 * Raw pixels, four bytes each in the order red, green, blue, alpha, row after row from the top.
 * Width and height count pixels, not points, and data must hold exactly width × height × 4 bytes,
 * or sharp cannot read it.
 */
interface Bitmap {
  data: Buffer;
  width: number;
  height: number;
}

function render(markup: string, density: number): Bitmap {
  const image = new Resvg(markup, {
    fitTo: { mode: 'zoom', value: density },
    font: { fontFiles, loadSystemFonts: false },
  }).render();
  // Resvg multiplies colours by their opacity; image files keep them apart.
  const data = Buffer.from(image.pixels);
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3] ?? 0;
    // Full opacity leaves a colour as it is, and zero opacity would divide by zero, so both are
    // passed over.
    if (alpha === 0 || alpha === 255) continue;
    for (let k = i; k < i + 3; k += 1) {
      // A stored 100 at alpha 128 becomes 100 × 255 / 128 = 199. The cap at 255 catches a colour
      // that rounding left slightly above its alpha, which would otherwise wrap round in the byte.
      data[k] = Math.min(255, Math.round(((data[k] ?? 0) * 255) / alpha));
    }
  }
  return { data, width: image.width, height: image.height };
}

const bitmap = ({ data, width, height }: Bitmap): Sharp =>
  sharp(data, { raw: { width, height, channels: 4 } });

export const drawn = (markup: string, density: number): Sharp => bitmap(render(markup, density));

function painted({ width, height, paint }: Pixels): Sharp {
  const [w, h] = [width * DENSITY, height * DENSITY];
  const data = Buffer.alloc(w * h * 4);
  for (let y = 0; y < h; y += 1) {
    for (let x = 0; x < w; x += 1) {
      // Samples at the pixel's centre, so paint gets fractions strictly between 0 and 1: with 300
      // pixels across, from 0.5/300 to 299.5/300. It has to return red, green, blue and alpha, as
      // the four bytes go straight into the pixel's slot.
      data.set(paint((x + 0.5) / w, (y + 0.5) / h), (y * w + x) * 4);
    }
  }
  return bitmap({ data, width: w, height: h });
}

function animated(animation: Animation): Sharp {
  const { width, height, frames: count, delay, draw, density = 2, colours = 128 } = animation;
  // Progress runs from 0 up to, but not including, 1: twenty frames end at 0.95. A drawing that
  // looks the same at 0 and 1 therefore loops without showing that frame twice.
  const frames = Array.from({ length: count }, (_, i) =>
    render(svg(width, height, draw(i / count)), density),
  );
  const [first] = frames;
  if (!first) throw new Error('An animation needs at least one frame');
  // Sharp takes an animation as one tall image with the frames stacked, and pageHeight says where
  // to cut. Twenty frames of 200 by 200 pixels make 200 by 4000. This needs frames of equal size,
  // which holds because they share width, height and density. A loop of 0 repeats for ever.
  return sharp(Buffer.concat(frames.map((frame) => frame.data)), {
    raw: {
      width: first.width,
      height: first.height * count,
      channels: 4,
      pageHeight: first.height,
    },
  }).gif({
    loop: 0,
    delay: frames.map(() => delay),
    effort: 10,
    dither: 0,
    interFrameMaxError: 8,
    colours,
  });
}

/** The picture as its packaged file, in the format that the file's name says. */
export function encode(file: string, picture: Picture): Promise<Buffer> {
  if (picture.kind === 'animation') return animated(picture).toBuffer();
  if (picture.kind === 'pixels') return painted(picture).png({ palette: true }).toBuffer();
  const { width, height, draw, density = DENSITY, dither = 0.5 } = picture;
  // Here the picture's own density and dither are not used. The alpha channel is dropped without
  // blending onto a background, so a drawing saved as WebP has to cover its whole canvas.
  if (file.endsWith('.webp'))
    return drawn(svg(width, height, draw()), DOWNLOAD_DENSITY)
      .removeAlpha()
      .webp({ quality: 76, effort: 6, smartSubsample: true })
      .toBuffer();
  const image = drawn(svg(width, height, draw()), density);
  // JPEG has no transparency, so clear areas are laid on white first. Names with other endings
  // fall through to a palette PNG, where dither softens the steps that a limited set of colours
  // leaves in gradients.
  return file.endsWith('.jpg')
    ? image.flatten({ background: '#FFFFFF' }).jpeg({ quality: 88, mozjpeg: true }).toBuffer()
    : image.png({ palette: true, quality: 92, effort: 10, compressionLevel: 9, dither }).toBuffer();
}
