import { Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { typography } from '@/components/text/typography';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { HelperBox } from './HelperBox';

type Props = {
  /** Stands over the box. */
  mainTitle?: string;
  title?: string;
  content?: string;
  offer?: string;
  date?: string;
  helperBoxStyle?: StyleProp<ViewStyle>;
};

export const Offers = ({ mainTitle, helperBoxStyle, ...texts }: Props) => (
  <View>
    {mainTitle ? (
      <Text accessibilityRole="header" style={styles.heading}>
        {mainTitle}
      </Text>
    ) : null}
    <HelperBox type="secondary-referral-box" secondaryBoxInfo={texts} boxStyle={helperBoxStyle} />
  </View>
);

const styles = ScaledSheet.create({
  heading: { ...typography.section, marginBottom: '24@ms' },
});
