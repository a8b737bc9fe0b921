import { decoded, safeFileName } from '@/platform/files/fileNames';

/** The last part of the address, as the name of one file: decoding can bring "../" back. */
export const summaryFileName = (address: string) => {
  const last = address.split(/[?#]/)[0]?.split('/').at(-1) ?? '';
  const name = decoded(last)
    .replace(/[/\\]/g, '')
    .replace(/^[.\s]+/, '');
  return safeFileName(name || 'smile-summary.pdf');
};
