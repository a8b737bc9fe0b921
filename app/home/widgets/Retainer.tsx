import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { AlignerIcon } from '@/components/icons/AlignerIcon';
import { ChevronRightBlack } from '@/components/icons/ChevronRightBlack';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { homeLook } from '../homeLook';

export const Retainer = ({ onPressRetainerJourney }: { onPressRetainerJourney: () => unknown }) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.7}
    onPress={() => onPressRetainerJourney()}
    style={[homeLook.card, homeLook.row, styles.row]}
  >
    <AlignerIcon color={Colors.LIGHT_BLUE} />
    <Text style={[typography.strong, homeLook.fill]}>
      {translations.retainer_journey_My_journey}
    </Text>
    <ChevronRightBlack width={20} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ row: { padding: 16 } });
