import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';

import type { Visit } from './visit';

const folder = resolve('dist/phones/visits');

const written = (value: unknown): string => {
  if (value instanceof RegExp) return String(value);
  return Array.isArray(value) ? `[${value.map(written).join()}]` : JSON.stringify(value);
};

/** Keeps the visit as a line of script: a phone's engine reads no files. */
export const keepVisit = async (title: string, { steps, ...visit }: Visit) => {
  await mkdir(folder, { recursive: true });
  const rest = JSON.stringify({ title, ...visit });
  const whole = `Object.assign(${rest}, { steps: ${written(steps)} })`;
  await writeFile(join(folder, `${title}.js`), whole);
};

export const keptVisits = async () => {
  const files = await readdir(folder).catch(() => []);
  return Promise.all(files.map((file) => readFile(join(folder, file), 'utf8')));
};

export const forgetVisits = () => rm(folder, { recursive: true, force: true });
