import { Text, TouchableOpacity, View } from 'react-native';

import { ArrowRight } from '@/components/icons/ArrowRight';
import { WarrantyIcon } from '@/components/icons/WarrantyIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { look } from '../warrantyLook';

export const ActivateWarrantyCard = ({ onCardPress }: { onCardPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.7}
    onPress={onCardPress}
    style={[look.panel, look.row]}
  >
    <WarrantyIcon width={48} color={Colors.LIGHT_BLUE} />
    <View style={look.fill}>
      <Text style={typography.strong}>{translations.activate_warranty_home}</Text>
      <Text style={typography.caption}>{translations.warranty_you_can_activate_the_warranty}</Text>
    </View>
    <ArrowRight width={16} />
  </TouchableOpacity>
);
