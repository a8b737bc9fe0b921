/*
 * Renders the picture list to files in the target folder, either all of it or just the names that
 * contain a command-line argument. Drawing, clearing out files that are no longer listed and the
 * app icons run in that order unless --keep is given; a sheet of the chosen pictures can follow.
 */
import { mkdir, readdir, unlink, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { parseArgs } from 'node:util';

import { drawAppIcons } from './appIcons';
import { pictures } from './pictures';
import { encode, target } from './render';
import { drawSheet } from './sheet';

async function drawFiles(files: readonly string[]): Promise<void> {
  await mkdir(target, { recursive: true });
  const sizes: [string, number][] = [];
  const queue = [...files];
  const worker = async () => {
    // Taking from the queue has no await inside it, so no two workers get the same file; an empty
    // queue gives undefined and ends the loop.
    for (let file = queue.shift(); file; file = queue.shift()) {
      const picture = pictures[file];
      if (!picture) continue;
      const data = await encode(file, picture);
      await writeFile(path.join(target, file), data);
      sizes.push([file, data.length]);
    }
  };
  await Promise.all(Array.from({ length: 6 }, worker));
  const total = sizes.reduce((sum, [, size]) => sum + size, 0);
  console.log(`${sizes.length} pictures, ${(total / 1024 / 1024).toFixed(2)} MB. The largest:`);
  for (const [file, size] of sizes.sort((a, b) => b[1] - a[1]).slice(0, 8)) {
    console.log(`${Math.round(size / 1024)} KB`.padStart(8), file);
  }
}

async function removeLeftovers(): Promise<void> {
  // Compares with the full list, not the filtered one, so drawing a few pictures doesn't delete
  // the rest.
  const leftovers = (await readdir(target)).filter((file) => !(file in pictures));
  await Promise.all(leftovers.map((file) => unlink(path.join(target, file))));
}

async function main(): Promise<void> {
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: { sheet: { type: 'string' }, keep: { type: 'boolean' } },
  });
  const files = Object.keys(pictures).filter(
    (file) => positionals.length === 0 || positionals.some((part) => file.includes(part)),
  );
  if (!values.keep) {
    await drawFiles(files);
    await removeLeftovers();
    await drawAppIcons();
  }
  if (values.sheet) await drawSheet(values.sheet, files);
}

main().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
