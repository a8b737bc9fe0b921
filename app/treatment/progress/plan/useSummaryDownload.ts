import { useRef, useState } from 'react';

import { AppConfig } from '@/core/config/AppConfig';
import { Logger } from '@/core/logging/Logger';
import { showToast } from '@/core/messages/showToast';
import type { ToastContent } from '@/core/records/Overlays';
import { checkForPermissionsAndDownloadPDF } from '@/core/storage/downloadPDF';
import { translations } from '@/localization/translations';

import { summaryFileName } from './summaryFileName';

const TOAST_STAYS = 1500;

const displayToastForType = (type: ToastContent['type'], content: string) =>
  showToast({ type, content }, TOAST_STAYS);

/** Saves the smile summary. iOS shows the file itself, so it needs no toast and may do it again. */
export const useSummaryDownload = () => {
  /** From 0 to 1 while a download runs. */
  const [progress, setProgress] = useState<number>();
  const stage = useRef<'idle' | 'running' | 'saved'>('idle');

  const download = (address: string) => {
    if (stage.current === 'running') return;
    if (stage.current === 'saved' && !AppConfig.IS_IOS)
      return displayToastForType('default', translations.file_is_already_downloaded);

    const end = (isSaved: boolean) => {
      stage.current = isSaved ? 'saved' : 'idle';
      setProgress(undefined);
    };
    stage.current = 'running';
    setProgress(0);
    void checkForPermissionsAndDownloadPDF({
      pdfInfo: { pdfName: summaryFileName(address), pdfSource: address },
      inProgressCallback: (received, total) => setProgress(total > 0 ? received / total : 0),
      onDownloadSuccess: () => {
        end(true);
        if (!AppConfig.IS_IOS) displayToastForType('success', translations.file_downloaded);
      },
      onDownloadFailed: () => {
        end(false);
        Logger.error(
          new Error('The smile summary was not saved'),
          'error with downloading the PDF for refinement TPV',
        );
        displayToastForType('error', translations.download_failed);
      },
      onDownloadCancelled: () => end(false),
      onPermissionDenied: () => {
        end(false);
        displayToastForType('default', translations.file_download_permission);
      },
    });
  };

  return { progress, download };
};

export type SummaryDownload = ReturnType<typeof useSummaryDownload>;
