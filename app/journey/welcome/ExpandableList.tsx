import { Text, TouchableOpacity, View } from 'react-native';

import { BlueArrowRight } from '@/components/icons/BlueArrowRight';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { VisitTopic } from '@/core/navigation/params/journey';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  listItem: { title: VisitTopic; subtitle: TextKey };
  handleExpandListItem: (title: VisitTopic) => void;
};

/** The row that leads to one topic about the first visit. */
export const ExpandableList = ({ listItem: { title, subtitle }, handleExpandListItem }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={() => handleExpandListItem(title)}
    style={styles.row}
  >
    <View style={styles.texts}>
      <Text style={typography.body}>{translations[title]}</Text>
      <Text style={[typography.caption, styles.subtitle]}>{translations[subtitle]}</Text>
    </View>
    <BlueArrowRight />
  </TouchableOpacity>
);

const styles = ScaledSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: Colors.GRAY_92,
  },
  texts: { width: '90%', gap: 8 },
  subtitle: { color: Colors.NOBEL },
});
