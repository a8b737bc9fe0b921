import { AppConfig } from '@/core/config/AppConfig';
import { Logger } from '@/core/logging/Logger';
import { loggableAddress } from '@/core/requests/httpClient';
import { deviceFacts } from '@/platform/device/deviceFacts';
import { saveForUser } from '@/platform/files/files';
import { requestPermission } from '@/platform/device/permissions';

type Progress = (receivedBytes: number, totalBytes: number) => void;

type PDFDownload = {
  /** The name to save it under, and the address to get it from. */
  pdfInfo: { pdfName: string; pdfSource: string };
  inProgressCallback?: Progress;
  onDownloadInit?: () => void;
  onDownloadSuccess?: () => void;
  onDownloadFailed?: () => void;
  /** The person chose no place for the file. */
  onDownloadCancelled?: () => void;
  appendExt?: string;
};

const PROGRESS_INTERVAL = 100;

const atMostOften = (tell: Progress): Progress => {
  let last = 0;
  return (received, total) => {
    if (performance.now() - last < PROGRESS_INTERVAL) return;
    last = performance.now();
    tell(received, total);
  };
};

/** Addresses also come from web pages. A development build has a back-end without HTTPS. */
const isSafeSource = (address: string) =>
  /^https:\/\//i.test(address) || address.startsWith(`${AppConfig.BASE_URL}/`);

const withExtension = (name: string, extension: string) =>
  name.toLowerCase().endsWith(`.${extension.toLowerCase()}`) ? name : `${name}.${extension}`;

/** Starts a download; what becomes of it, the callbacks tell. */
export const actualDownload = ({
  pdfInfo: { pdfName, pdfSource },
  inProgressCallback,
  onDownloadInit,
  onDownloadSuccess,
  onDownloadFailed,
  onDownloadCancelled,
  appendExt = 'pdf',
}: PDFDownload): void => {
  onDownloadInit?.();
  const failed = () => {
    Logger.log('The download failed:', loggableAddress(pdfSource));
    onDownloadFailed?.();
  };
  if (!isSafeSource(pdfSource)) return failed();
  saveForUser({
    source: pdfSource,
    fileName: withExtension(pdfName, appendExt),
    mimeType: appendExt === 'pdf' ? 'application/pdf' : 'application/octet-stream',
    onProgress: inProgressCallback && atMostOften(inProgressCallback),
  }).then((isSaved) => (isSaved ? onDownloadSuccess : onDownloadCancelled)?.(), failed);
};

/** Android before version 10 has one permission for the gallery and all other shared files. */
const mayBeSaved = async () =>
  !AppConfig.IS_ANDROID ||
  deviceFacts.apiLevel >= 29 ||
  (await requestPermission('gallery')) === 'granted';

export const checkForPermissionsAndDownloadPDF = async ({
  onPermissionDenied,
  ...download
}: PDFDownload & { onPermissionDenied?: () => void }): Promise<void> => {
  try {
    if (await mayBeSaved()) actualDownload(download);
    else onPermissionDenied?.();
  } catch (error) {
    Logger.log('The permission could not be asked for', error);
    download.onDownloadFailed?.();
  }
};
