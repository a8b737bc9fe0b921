import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { DownloadIcon } from '@/components/icons/DownloadIcon';
import { PdfIcon } from '@/components/icons/PdfIcon';
import { cardOutline } from '@/components/layout/cardOutline';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { navigateTo } from '@/core/navigation/navigationService';
import { translations } from '@/localization/translations';
import { PdfView } from '@/platform/pdf/PdfView';

import { FillBar } from './FillBar';
import { progressLook } from '../progressLook';
import { Passage } from './Passage';
import type { SummaryDownload } from './useSummaryDownload';

/** The plan's document: its first page, which opens it, and the way to keep it. */
export const SmileSummary = ({ uri, progress, download }: { uri: string } & SummaryDownload) => {
  const source = { uri, cache: true };
  const isRunning = progress !== undefined;
  return (
    <View style={styles.summary}>
      <Passage heading="your_smile_summary" text="have_better_understanding" />
      <Pressable
        role="button"
        aria-label={translations.your_smile_summary}
        onPress={() => navigateTo('PDFViewer', { source })}
        style={({ pressed }) => [styles.frame, pressed && progressLook.pressed]}
      >
        <PdfView
          source={source}
          firstPageOnly
          renderFailure={() => <PdfIcon width={48} style={styles.standIn} />}
          style={progressLook.fill}
        />
      </Pressable>
      {progress ? (
        <View
          accessible
          role="progressbar"
          aria-label={translations.download_pdf}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={Math.round(progress * 100)}
          style={styles.progress}
        >
          <FillBar share={progress} color={Colors.LIGHT_GREEN} trackColor={Colors.GRAY_76} />
        </View>
      ) : (
        <Pressable
          role="button"
          aria-busy={isRunning}
          onPress={() => download(uri)}
          style={({ pressed }) => [styles.link, pressed && progressLook.pressed]}
        >
          {isRunning ? (
            <ActivityIndicator aria-hidden color={Colors.LIGHT_BLUE} />
          ) : (
            <DownloadIcon width={16} height={18} color={Colors.LIGHT_BLUE} />
          )}
          <Text style={[typography.strong, typography.accent]}>{translations.download_pdf}</Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  summary: { gap: 12 },
  frame: { ...cardOutline, aspectRatio: 327 / 428, overflow: 'hidden' },
  standIn: { alignSelf: 'center' },
  progress: { height: 44, justifyContent: 'center' },
  link: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
