import type { Progress } from './files';
import { REQUEST_TIME_LIMIT, withinTime } from '../device/timeLimit';

/** Fails once the server has been silent for too long, however large the file is. */
export const download = (url: string, onProgress?: Progress): Promise<Blob> =>
  withinTime(REQUEST_TIME_LIMIT, async (signal, onSignOfLife) => {
    // The browser is to keep no copy, and one that an image view left was fetched without leave to read it.
    const answer = await fetch(url, { cache: 'no-store', signal });
    if (!answer.ok) throw new Error(`The download failed (${answer.status}).`);
    const total = Number(answer.headers.get('Content-Length') ?? -1);
    const chunks: Uint8Array<ArrayBuffer>[] = [];
    let received = 0;
    const reader = answer.body?.getReader();
    for (let next = await reader?.read(); next?.value; next = await reader?.read()) {
      onSignOfLife();
      chunks.push(next.value);
      received += next.value.length;
      onProgress?.(received, total);
    }
    return new Blob(chunks, { type: answer.headers.get('Content-Type') ?? '' });
  });
