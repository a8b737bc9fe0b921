import { decoded } from '@/platform/files/fileNames';

import { makersFile } from './knownPages';

type PageFile = { source: string; fileName: string; extension: string };

/** The file that a page asks the app to save, under a name of its own; none when it is not the maker's. */
export const pageFileOf = (message: string, now: number): PageFile | undefined => {
  const source = makersFile(message);
  if (!source) return undefined;
  const segment = decoded(new URL(source).pathname.split('/').at(-1) ?? '').replaceAll(
    /[^\p{L}\p{N}._ -]/gu,
    '_',
  );
  const [, name = segment, extension = 'pdf'] = /^(.*)\.([^.]+)$/.exec(segment) ?? [];
  return { source, fileName: `${name}_${now}.${extension}`, extension };
};
