import { readFileSync } from 'node:fs';
import { join, posix } from 'node:path';
import { preProcessFile } from 'typescript';

import { namesBelow } from './files';

const root = join(__dirname, '..');
const files = new Set(
  namesBelow(join(root, 'app'))
    .map((file) => `app/${file}`)
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file)),
);

/** As the compiler finds it: a browser's version stands in only where there is no other. */
const fileOf = (path: string) =>
  ['.ts', '.tsx', '.web.ts', '.web.tsx', '.d.ts']
    .map((ending) => path + ending)
    .find((file) => files.has(file));

const importsOf = (file: string) =>
  preProcessFile(readFileSync(join(root, file), 'utf8')).importedFiles.flatMap(
    ({ fileName: name }) =>
      (name.startsWith('@/') && fileOf(`app/${name.slice(2)}`)) ||
      (name.startsWith('.') && fileOf(posix.join(posix.dirname(file), name))) ||
      [],
  );

// Types count too, and what is loaded later: who reads one file of a circle has to read them all.
test('no file of the app imports one that leads back to it', () => {
  const imports = new Map([...files].map((file) => [file, importsOf(file)]));
  const done = new Set<string>();
  const circles: string[] = [];
  const follow = (file: string, way: readonly string[]) => {
    if (way.includes(file)) circles.push([...way.slice(way.indexOf(file)), file].join(' -> '));
    if (done.has(file)) return;
    done.add(file);
    imports.get(file)?.forEach((next) => follow(next, [...way, file]));
  };
  files.forEach((file) => follow(file, []));

  expect([...imports.values()].flat().length).toBeGreaterThan(files.size);
  expect(circles).toEqual([]);
});
