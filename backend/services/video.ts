import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

import { refuse } from '../service';
import type { Reply, Service } from '../service';

const folder = join(__dirname, '../videos');

/** The part of a file that a player asks for: it reads the end first, and seeks by parts. */
const partOf = (file: Buffer, range = ''): Reply => {
  const headers = { 'content-type': 'video/mp4', 'accept-ranges': 'bytes' };
  const [, first = '', last = ''] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  if (!first && !last) return { body: file, headers };
  const from = first ? Number(first) : Math.max(0, file.length - Number(last));
  const to = first && last ? Math.min(Number(last), file.length - 1) : file.length - 1;
  if (from > to)
    return { status: 416, headers: { ...headers, 'content-range': `bytes */${file.length}` } };
  return {
    status: 206,
    body: file.subarray(from, to + 1),
    headers: { ...headers, 'content-range': `bytes ${from}-${to}/${file.length}` },
  };
};

/** The videos that treatment plans and instructions link to. */
export const service: Service = {
  routes: {
    'GET /videos/:name': ({ params, headers }) => {
      const name = params.name ?? '';
      if (!readdirSync(folder).includes(name)) return refuse(404, `There is no video ${name}`);
      return partOf(readFileSync(join(folder, name)), headers.range);
    },
  },
};
