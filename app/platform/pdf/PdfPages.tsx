import { StyleSheet } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';

import { isWebAddress } from '../files/fileNames';
import { deleteFile, downloadToCache, fileSize } from '../files/files';

/** With `cache`, a phone downloads the document once while the app runs. */
export type PdfSource = { uri: string; cache?: boolean };

export type OpenPdf = { file: string; close: () => Promise<void>; forget?: () => void };

export type PdfPagesProps<Pdf = OpenPdf> = {
  pdf: Pdf;
  firstPageOnly: boolean;
  onError: (error: unknown) => void;
};

const kept = new Map<string, Promise<string>>();
let downloads = 0;

// The names begin anew at each start, so that old copies are written over instead of piling up.
const download = (uri: string) => downloadToCache(uri, `shown-${(downloads += 1)}.pdf`);
const leave = async () => undefined;

/** The phone empties the cache when it likes, and so does a sign-out. */
const keptCopy = async (uri: string, earlier: Promise<string>) => {
  const file = await earlier;
  try {
    await fileSize(file);
    return file;
  } catch {
    return download(uri);
  }
};

/** The phones' own PDF views read local files only. */
export const openPdf = async ({ uri, cache }: PdfSource): Promise<OpenPdf> => {
  if (!isWebAddress(uri)) return { file: uri, close: leave };
  if (!cache) {
    const file = await download(uri);
    return { file, close: () => deleteFile(file) };
  }
  const earlier = kept.get(uri);
  const copy = earlier ? keptCopy(uri, earlier) : download(uri);
  kept.set(uri, copy);
  const forget = () => kept.delete(uri);
  copy.catch(forget);
  return { file: await copy, close: leave, forget };
};

export const PdfPages = ({ pdf, firstPageOnly, onError }: PdfPagesProps) => (
  <PdfRendererView
    source={pdf.file}
    singlePage={firstPageOnly}
    distanceBetweenPages={firstPageOnly ? 0 : 8}
    onError={() => {
      pdf.forget?.();
      onError(new Error('The document cannot be read.'));
    }}
    style={styles.pages}
    testID="pdf-pages"
  />
);

const styles = StyleSheet.create({ pages: { backgroundColor: 'transparent' } });
