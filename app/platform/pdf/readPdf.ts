import { Asset } from 'expo-asset';
import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
// With its parser in the bundle, the library fetches no script of its own.
import 'pdfjs-dist/legacy/build/pdf.worker.mjs';
import jbig2 from 'pdfjs-dist/wasm/jbig2.wasm';
import openJpeg from 'pdfjs-dist/wasm/openjpeg.wasm';

import { readBytes } from '../files/files';

const decoders: Partial<Record<string, number>> = {
  'jbig2.wasm': jbig2,
  'openjpeg.wasm': openJpeg,
};

/** Scanned pages need these decoders, which the app brings along. */
class BinaryDataFactory {
  async fetch({ filename }: { filename: string }) {
    const decoder = decoders[filename];
    if (!decoder) throw new Error(`${filename} does not come with the app.`);
    return readBytes(Asset.fromModule(decoder).uri);
  }
}

/** For the browser. The library is large: this file is imported when a document is first opened. */
export const readPdf = async (data: Uint8Array) => {
  const reading = getDocument({ data, BinaryDataFactory, isEvalSupported: false });
  try {
    const pdf = await reading.promise;
    const pages = await Promise.all(
      Array.from({ length: pdf.numPages }, (_, index) => pdf.getPage(index + 1)),
    );
    return { pages, close: () => reading.destroy() };
  } catch (error) {
    await reading.destroy();
    throw error;
  }
};
