import { StyleSheet } from 'react-native';

import { Page } from '@/components/layout/Page';
import { FailedState } from '@/components/loading/FailedState';
import { Logger } from '@/core/logging/Logger';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { withoutQueries } from '@/core/website/withoutQueries';
import { PdfView } from '@/platform/pdf/PdfView';

export const PDFViewer = ({ route }: ScreenProps<'PDFViewer'>) => (
  <Page scrolls={false}>
    <PdfView
      source={route.params.source}
      onError={(error) =>
        Logger.error(new Error(withoutQueries(String(error))), 'error with opening pdf')
      }
      renderFailure={(tryAgain) => <FailedState onTryAgain={tryAgain} />}
      style={styles.document}
    />
  </Page>
);

const styles = StyleSheet.create({ document: { flex: 1 } });
