/*
 * Composes one overview page of image files, laid out in a grid with a caption under each. The
 * app's registry is read first to find the names, then the tiles and captions are drawn as SVG,
 * and finally the files themselves are shrunk and pasted over them. The files are read from the
 * target folder, so they must have been written before this runs.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import sharp from 'sharp';

import { rect, svg, text } from './canvas';
import { pictures } from './pictures';
import { drawn, target } from './render';

const CELL = { width: 300, height: 250 };
const COLUMNS = 6;

/** The key under which the app reaches each file, as the registry has it. */
async function keys(): Promise<Map<string, string>> {
  // Read as text instead of being imported, so none of the images it requires gets loaded.
  const registry = await readFile(
    path.resolve(__dirname, '../../app/core/constants/global_images.ts'),
    'utf8',
  );
  // An entry such as logo: require('../../images/logo.png') yields the pair logo.png and logo,
  // since the pattern keeps what follows the last slash. It expects single quotes and one space
  // after the colon. A file that is registered under two keys ends up with the later one.
  return new Map(
    [...registry.matchAll(/(\w+): require\('[^']*\/([^/']+)'\)/g)].map(
      ([, key = '', file = '']) => [file, key],
    ),
  );
}

/** One page with the packaged files, their keys and their sizes in points. */
export async function drawSheet(page: string, files: readonly string[]): Promise<void> {
  const keyOf = await keys();
  // Fills row by row: the file at index 7 lands in the second column of the second row, at left
  // 300 and top 250.
  const cells = files.map((file, i) => ({
    file,
    left: (i % COLUMNS) * CELL.width,
    top: Math.floor(i / COLUMNS) * CELL.height,
  }));
  const width = COLUMNS * CELL.width;
  // A row that is partly filled still needs its full height: 13 files take three rows, so 750.
  const height = Math.ceil(files.length / COLUMNS) * CELL.height;
  // The tiles under the images. Pictures meant for dark surfaces get a blue one, as their white
  // parts would be lost on white.
  const ground = cells.map(({ file, left, top }) => {
    const picture = pictures[file];
    const label = `${keyOf.get(file) ?? file}  ${picture?.width}×${picture?.height}`;
    return [
      rect(
        left + 6,
        top + 6,
        CELL.width - 12,
        CELL.height - 32,
        8,
        picture?.onDark ? '#2F7FBF' : '#FFFFFF',
      ),
      text(label, left + CELL.width / 2, top + CELL.height - 10, 12, '#444444', { weight: 500 }),
    ].join('');
  });
  const images = await Promise.all(
    cells.map(async ({ file, left, top }) => {
      // Fits the image into 276 by 206, inside the tile of 288 by 218, so a margin of at least 6
      // remains. Small images keep their size. Of an animation sharp reads the first frame by
      // default. The size after resizing comes back with the data, because centring needs it.
      const { data, info } = await sharp(path.join(target, file))
        .resize({
          width: CELL.width - 24,
          height: CELL.height - 44,
          fit: 'inside',
          withoutEnlargement: true,
        })
        .png()
        .toBuffer({ resolveWithObject: true });
      // Centres the image in its tile, not in the whole cell, whose lower part belongs to the
      // caption. Sharp accepts whole pixels for offsets, hence the rounding. A 206 by 206 image in
      // the first cell goes to left 47 and top 12.
      return {
        input: data,
        left: Math.round(left + (CELL.width - info.width) / 2),
        top: Math.round(top + 6 + (CELL.height - 32 - info.height) / 2),
      };
    }),
  );
  // Density 1 makes one SVG unit one pixel, so the tiles line up with the pixel offsets of the
  // pasted images.
  await drawn(svg(width, height, [rect(0, 0, width, height, 0, '#E3E6EA'), ...ground]), 1)
    .composite(images)
    .png()
    .toFile(page);
}
