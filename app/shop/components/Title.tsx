import { StyleSheet, Text, View } from 'react-native';

import { findText } from '@/localization/translations';

import { shopText } from './shopText';

type Props = {
  /** The name of a text, or the text itself. */
  name: string | undefined;
  label?: string;
  status?: string;
};

export const Title = ({ name = '', label, status }: Props) => (
  <View style={styles.block}>
    {status ? (
      <Text style={[shopText.strong, shopText.accent, shopText.capitals]}>{status}</Text>
    ) : null}
    {label ? <Text style={shopText.body}>{label}</Text> : null}
    <Text role="heading" style={shopText.heading}>
      {findText(name) ?? name}
    </Text>
  </View>
);

const styles = StyleSheet.create({ block: { gap: 2 } });
