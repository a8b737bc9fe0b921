import { StyleSheet, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { capitalizeWords } from '@/localization/formatters';
import { findText } from '@/localization/translations';

type Props = {
  /** The name of a text, or the text itself. */
  name: string | undefined;
  label?: string;
  status?: string;
};

export const Title = ({ name = '', label, status }: Props) => (
  <View style={styles.block}>
    {status ? (
      <Text style={[typography.smallStrong, typography.accent]}>{capitalizeWords(status)}</Text>
    ) : null}
    {label ? <Text style={typography.small}>{label}</Text> : null}
    <Text role="heading" style={typography.heading}>
      {findText(name) ?? name}
    </Text>
  </View>
);

const styles = StyleSheet.create({ block: { gap: 2 } });
