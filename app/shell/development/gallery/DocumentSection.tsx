import { StyleSheet } from 'react-native';

import { LoadFailure } from '@/components/loading/LoadFailure';
import { AppConfig } from '@/core/config/AppConfig';
import { translations } from '@/localization/translations';
import { PdfView } from '@/platform/pdf/PdfView';

import { Sample, Section } from './Section';

const { origin } = new URL(AppConfig.BASE_URL);
const plan = { uri: `${origin}/website/files/plan.pdf`, cache: true };

const failure = (tryAgain: () => void) => (
  <LoadFailure message={translations.something_went_wrong_title} onTryAgain={tryAgain} />
);

export const DocumentSection = () => (
  <Section title="PDF documents">
    <Sample label="All pages">
      <PdfView source={plan} renderFailure={failure} style={styles.pages} />
    </Sample>
    <Sample label="The first page as a picture">
      <PdfView source={plan} firstPageOnly style={styles.picture} />
    </Sample>
    <Sample label="Not a PDF">
      <PdfView source={{ uri: `${origin}/pictures/smiles/10.png` }} renderFailure={failure} />
    </Sample>
  </Section>
);

const styles = StyleSheet.create({
  pages: { height: 520 },
  picture: { width: 160, aspectRatio: 327 / 428, borderRadius: 12 },
});
