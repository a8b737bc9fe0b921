import { Page } from '@/components/layout/Page';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { accountLook } from '../accountLook';
import { Disclaimer } from './Disclaimer';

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
