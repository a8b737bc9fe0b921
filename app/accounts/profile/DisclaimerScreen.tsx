import { Page } from '@/components/layout/Page';
import { Disclaimer } from '@/components/text/Disclaimer';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { accountLook } from '../accountLook';

export const DisclaimerScreen = () => (
  <Page>
    <Disclaimer
      containerStyle={styles.block}
      titleStyle={accountLook.heading}
      contentContainerStyle={styles.body}
      contentStyle={accountLook.text}
    />
  </Page>
);

const styles = ScaledSheet.create({
  block: { paddingVertical: 0, borderTopWidth: 0 },
  body: { marginTop: 16 },
});
