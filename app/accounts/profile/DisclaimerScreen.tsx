import { Page } from '@/components/layout/Page';
import { Disclaimer } from '@/components/text/Disclaimer';
import { typography } from '@/components/text/typography';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export const DisclaimerScreen = () => (
  <Page>
    <Disclaimer
      containerStyle={styles.block}
      titleStyle={typography.heading}
      contentContainerStyle={styles.body}
      contentStyle={typography.body}
    />
  </Page>
);

const styles = ScaledSheet.create({
  block: { paddingVertical: 0, borderTopWidth: 0 },
  body: { marginTop: 16 },
});
