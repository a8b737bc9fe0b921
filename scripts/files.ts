import { readdirSync } from 'node:fs';

/** The names of all that lies below a folder, with "/" on Windows too. */
export const namesBelow = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((name) =>
    name.replaceAll('\\', '/'),
  );
