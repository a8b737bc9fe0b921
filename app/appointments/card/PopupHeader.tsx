import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { CloseIconBlack } from '@/components/icons/CloseIconBlack';
import { translations } from '@/localization/translations';

import { look } from '../appointmentLook';

export const PopupHeader = ({ heading, onClose }: { heading: string; onClose: () => void }) => (
  <View style={look.row}>
    <Text role="heading" style={[look.heading, look.fills]}>
      {heading}
    </Text>
    <IconButton
      accessible
      accessibilityRole="button"
      accessibilityLabel={translations.close}
      icon={<CloseIconBlack width={12} />}
      onClick={onClose}
      containerStyle={styles.close}
    />
  </View>
);

const styles = StyleSheet.create({
  close: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
