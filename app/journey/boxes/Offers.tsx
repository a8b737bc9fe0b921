import { Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { font } from '@/components/text/font';
import { Colors } from '@/core/constants/Colors';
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
  heading: { ...font.semiBold(20, Colors.ECLIPSE), marginBottom: '24@ms' },
});
