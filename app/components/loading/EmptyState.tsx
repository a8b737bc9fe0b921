import { Image, Text, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { ActionButton } from '../buttons/ActionButton';
import { typography } from '../text/typography';

type Props = {
  title: string;
  description?: string;
  picture?: ImageSourcePropType;
  /** The way on from here. */
  action?: { text: string; onPress: () => void };
};

/** Fills a page or a list that was loaded and holds nothing. */
export const EmptyState = ({ title, description, picture, action }: Props) => (
  <View style={styles.frame}>
    {picture && <Image aria-hidden source={picture} resizeMode="contain" style={styles.picture} />}
    <Text style={styles.title}>{title}</Text>
    {description ? <Text style={styles.description}>{description}</Text> : null}
    {action && (
      <View style={styles.row}>
        <ActionButton {...action} kind="outlined" style={styles.button} />
      </View>
    )}
  </View>
);

const styles = ScaledSheet.create({
  frame: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 20 },
  picture: { width: '160@ms', height: '140@ms', marginBottom: 8 },
  title: { ...typography.section, textAlign: 'center' },
  description: { ...typography.note, textAlign: 'center' },
  // Phones give a button that is as wide as its text all the height there is, but for one in a row.
  row: { flexDirection: 'row', marginTop: 16 },
  button: { flexShrink: 1, minWidth: '184@ms' },
});
