import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/scaledSizes';
import type { ScreenProps } from '@/shell/ScreenProps';

import { Disclaimer } from './Disclaimer';
import { ProfilePage } from './ProfilePage';

export const DisclaimerScreen = ({ navigation }: ScreenProps) => (
  <ProfilePage onBack={() => navigation.goBack()}>
    <Disclaimer
      containerStyle={styles.block}
      titleStyle={styles.title}
      contentContainerStyle={styles.body}
      contentStyle={styles.text}
    />
  </ProfilePage>
);

const styles = ScaledSheet.create({
  block: { paddingVertical: 0, borderTopWidth: 0 },
  title: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '22@ms',
    lineHeight: '31@ms',
    color: Colors.JAGUAR,
  },
  body: { marginTop: 16 },
  text: { fontSize: '16@ms', lineHeight: '24@ms', color: Colors.JAGUAR },
});
