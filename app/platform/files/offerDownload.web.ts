import { safeFileName } from './fileNames';

/** Lets the browser save a file, as a click on a download link does. */
export const offerDownload = (content: Blob, fileName: string) => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = safeFileName(fileName);
  link.click();
  // The browser reads the file after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};
