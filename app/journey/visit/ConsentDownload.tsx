import { useRef, useState } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';

import { PdfIcon } from '@/components/icons/PdfIcon';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { countryList } from '@/core/constants/countries';
import { showToast } from '@/core/messages/showToast';
import { navigateTo } from '@/core/navigation/navigationService';
import { notePlace } from '@/core/navigation/place';
import { checkForPermissionsAndDownloadPDF } from '@/core/storage/downloadPDF';
import { translations } from '@/localization/translations';
import { useTimeout } from '@/platform/device/useTimeout';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const SUCCESS_STAYS = 500;
const FAILURE_STAYS = 1500;

const consentFileName = (countryCode: string) => {
  const market = countryList.find(({ id }) => id === countryCode.toUpperCase());
  const country = market ? translations.countries[market.value] : countryCode.toUpperCase();
  return `${country}_${translations.consent_form_preview}.pdf`;
};

/** The consent form to read beforehand: saved at the first press, shown at every later one. */
export const ConsentDownload = ({ url, countryCode }: { url: string; countryCode: string }) => {
  const [progress, setProgress] = useState(0);
  const stage = useRef<'none' | 'running' | 'saved'>('none');
  const [isAboutToOpen, setIsAboutToOpen] = useState(false);
  const isInFront = useRef(notePlace());
  const fileName = consentFileName(countryCode);

  const open = () => {
    setIsAboutToOpen(false);
    if (isInFront.current()) openViewer(url);
  };
  useTimeout(open, SUCCESS_STAYS, isAboutToOpen);

  const startOver = () => {
    stage.current = 'none';
    setProgress(0);
  };

  const giveUp = (content: string) => {
    startOver();
    showToast({ type: 'default', content }, FAILURE_STAYS);
  };

  const finish = () => {
    stage.current = 'saved';
    setProgress(0);
    // iOS shows the saved file by itself.
    if (!AppConfig.IS_ANDROID) return;
    showToast({ type: 'success', content: translations.file_downloaded }, SUCCESS_STAYS);
    setIsAboutToOpen(true);
  };

  const press = () => {
    if (stage.current === 'saved') return openViewer(url);
    if (stage.current === 'running') return;
    stage.current = 'running';
    isInFront.current = notePlace();
    void checkForPermissionsAndDownloadPDF({
      pdfInfo: { pdfName: fileName, pdfSource: url },
      inProgressCallback: (received, total) => {
        if (stage.current === 'running' && total > 0) setProgress(Math.min(received / total, 1));
      },
      onDownloadSuccess: finish,
      onDownloadFailed: () => giveUp(translations.download_failed),
      onDownloadCancelled: startOver,
      onPermissionDenied: () => giveUp(translations.file_download_permission),
    });
  };

  if (progress === 0)
    return (
      <TouchableOpacity accessibilityRole="button" onPress={press} style={look.touchableRow}>
        <PdfIcon color={Colors.LIGHT_BLUE} />
        <Text style={[typography.small, typography.link, look.shrinks]}>{fileName}</Text>
      </TouchableOpacity>
    );

  const percent = Math.round(progress * 100);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label={fileName}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={look.touchable}
    >
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${percent}%` }]} />
      </View>
    </View>
  );
};

const openViewer = (uri: string) => navigateTo('PDFViewer', { source: { uri } });

const styles = ScaledSheet.create({
  track: { height: 6, overflow: 'hidden', borderRadius: 3, backgroundColor: Colors.GRAY_76 },
  fill: { height: '100%', backgroundColor: Colors.LIGHT_GREEN },
});
