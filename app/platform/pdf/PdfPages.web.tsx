import type { PDFPageProxy } from 'pdfjs-dist';
import type { TextContent } from 'pdfjs-dist/types/src/display/api';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { REQUEST_TIME_LIMIT, withinTime } from '../device/timeLimit';
import { readBytes } from '../files/files';
import type { PdfPagesProps, PdfSource } from './PdfPages';

type OpenPdf = { pages: PDFPageProxy[]; close: () => Promise<void> };

export const openPdf = async ({ uri }: PdfSource): Promise<OpenPdf> => {
  const reader = withinTime(REQUEST_TIME_LIMIT, () => import('./readPdf'));
  const [{ readPdf }, bytes] = await Promise.all([reader, readBytes(uri)]);
  return readPdf(bytes);
};

// Finer than the screen, so that a page stays sharp when the browser is pinched.
const SHARPNESS = 1.5;
const MAX_PIXELS = 2048;

/** Read part by part: Safari can't loop over a stream, as the library's own `getTextContent` does. */
const wordsOn = async (page: PDFPageProxy) => {
  const reader = page.streamTextContent().getReader();
  const words: string[] = [];
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    const { items }: TextContent = part.value;
    words.push(...items.map((item) => ('str' in item ? item.str : '')));
  }
  return words.join(' ');
};

type PageProps = { page: PDFPageProxy; isRead: boolean; onError: (error: unknown) => void };

/** Drawn only near the screen: a browser has little memory for canvases. */
const Page = ({ page, isRead, onError }: PageProps) => {
  const sheet = useRef<HTMLCanvasElement>(null);
  const [isNear, setIsNear] = useState(false);
  const [words, setWords] = useState('');
  const fail = useEffectEvent(onError);

  useEffect(() => {
    const canvas = sheet.current;
    if (!canvas) return;
    const observer = new IntersectionObserver(
      (changes) => setIsNear(changes.at(-1)?.isIntersecting ?? false),
      { root: canvas.parentElement, rootMargin: '100% 0px' },
    );
    observer.observe(canvas);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    const canvas = sheet.current;
    if (!canvas || !isNear) return;
    const { width, height } = page.getViewport({ scale: 1 });
    const scale = Math.min(
      (canvas.clientWidth * devicePixelRatio * SHARPNESS) / width,
      MAX_PIXELS / Math.max(width, height),
    );
    const viewport = page.getViewport({ scale });
    canvas.width = viewport.width;
    canvas.height = viewport.height;
    let isWanted = true;
    const drawing = page.render({ canvas, viewport });
    drawing.promise
      .then(() => wordsOn(page))
      .then(setWords)
      .catch((error: unknown) => isWanted && fail(error));
    return () => {
      isWanted = false;
      drawing.cancel();
      canvas.width = 0;
    };
  }, [isNear, page]);

  const { width, height } = page.getViewport({ scale: 1 });
  // Screen readers read what stands inside a canvas.
  return (
    <canvas
      ref={sheet}
      style={{ flex: 'none', width: '100%', aspectRatio: width / height, background: 'white' }}
    >
      {isRead && words}
    </canvas>
  );
};

export const PdfPages = ({ pdf, firstPageOnly, onError }: PdfPagesProps<OpenPdf>) => (
  <div
    role="document"
    aria-hidden={firstPageOnly}
    tabIndex={firstPageOnly ? undefined : 0}
    data-testid="pdf-pages"
    style={{
      display: 'flex',
      flexDirection: 'column',
      gap: 8,
      height: '100%',
      overflowY: firstPageOnly ? 'hidden' : 'auto',
    }}
  >
    {pdf.pages.slice(0, firstPageOnly ? 1 : undefined).map((page) => (
      <Page key={page.pageNumber} page={page} isRead={!firstPageOnly} onError={onError} />
    ))}
  </div>
);
