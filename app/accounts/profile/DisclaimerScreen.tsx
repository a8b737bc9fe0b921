import { Page } from '@/components/layout/Page';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import type { ScreenProps } from '@/core/navigation/ScreenProps';

import { accountLook } from '../accountLook';
import { Disclaimer } from './Disclaimer';

export const DisclaimerScreen = ({ navigation }: ScreenProps<'Disclaimer'>) => (
  <Page onBack={() => navigation.goBack()}>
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
