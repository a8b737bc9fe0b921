import { StyleSheet, Text, View } from 'react-native';

import { CloseButton } from '@/components/buttons/CloseButton';
import { CloseIconBlack } from '@/components/icons/CloseIconBlack';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';

export const PopupHeader = ({ heading, onClose }: { heading: string; onClose: () => void }) => (
  <View style={look.row}>
    <Text role="heading" style={[typography.section, look.fills]}>
      {heading}
    </Text>
    <CloseButton onPress={onClose} icon={<CloseIconBlack width={12} />} style={styles.close} />
  </View>
);

const styles = StyleSheet.create({
  close: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
});
