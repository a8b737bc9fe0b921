import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';
import { SvgPicture } from '@/platform/media/SvgPicture';

import { look } from '../retainerLook';
import type { AlignerStory } from './alignerStory';
import { SectionTitle } from './SectionTitle';
import { productLinesOf } from './storyRules';

type Props = {
  data: NonNullable<AlignerStory['paymentSection']>;
  paymentOptionIcons: readonly string[];
  showDorvikClearExtraInfo: boolean;
};

const PAYMENT_OPTIONS = ['oneTime', 'instalment'] as const;

export const PaymentSection = ({ data, paymentOptionIcons, showDorvikClearExtraInfo }: Props) => {
  const offered = PAYMENT_OPTIONS.filter((name) => data[name]);
  const [chosen, setChosen] = useState(offered[0]);
  const option = chosen && data[chosen];

  return (
    <View style={styles.section}>
      <SectionTitle text={data.title} style={typography.onDark} />
      <Text style={[typography.note, typography.centred, styles.description]}>
        {data.description}
      </Text>
      <View style={styles.toggle}>
        {offered.map((name) => (
          <Pressable
            key={name}
            accessibilityRole="button"
            {...currentProps(name === chosen)}
            onPress={() => setChosen(name)}
            style={({ pressed }) => [
              styles.button,
              name === chosen && styles.chosen,
              pressed && look.pressed,
            ]}
          >
            <Text
              style={[
                typography.smallStrong,
                typography.centred,
                name !== chosen && typography.onDark,
              ]}
            >
              {data[name]?.title}
            </Text>
          </Pressable>
        ))}
      </View>
      {option && (
        <View style={[styles.box, chosen === 'oneTime' && styles.tinted]}>
          <Text style={[typography.section, typography.centred]}>{option.title}</Text>
          {productLinesOf(showDorvikClearExtraInfo).map((line, index) => (
            <View key={line} style={[styles.block, index > 0 && styles.ruled]}>
              <Text style={[typography.smallStrong, typography.centred]}>{data[line]}</Text>
              <Text style={[look.display, typography.centred]}>
                <CustomText
                  text={option[`${line}Price`] ?? ''}
                  textStyles={{ 1: typography.note }}
                />
              </Text>
              <Text style={[typography.caption, typography.centred]}>
                {option[`${line}PriceNote`]}
              </Text>
            </View>
          ))}
        </View>
      )}
      <View style={styles.benefits}>
        {data.benefits?.map((benefit, index) => (
          <Text key={index} style={[typography.note, typography.onDark, typography.centred]}>
            {benefit}
          </Text>
        ))}
      </View>
      <View style={styles.icons}>
        {paymentOptionIcons.map((uri, index) => (
          <SvgPicture key={index} uri={uri} height={moderateScale(48)} />
        ))}
      </View>
      <Text style={[typography.caption, typography.onDark, typography.centred]}>
        {data.footerNote}
      </Text>
    </View>
  );
};

const styles = ScaledSheet.create({
  section: { gap: 16, paddingVertical: 32, paddingHorizontal: 20, backgroundColor: Colors.JAGUAR },
  description: { marginTop: -4, color: Colors.GHOST_WHITE_1 },
  toggle: { flexDirection: 'row', justifyContent: 'space-between' },
  button: {
    width: '48%',
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: Colors.PAYNES_GREY_1,
  },
  chosen: { backgroundColor: Colors.WHITE },
  box: { paddingTop: 20, paddingHorizontal: 20, borderRadius: 12, backgroundColor: Colors.WHITE },
  tinted: { backgroundColor: Colors.ALICE_BLUE_6 },
  block: { gap: 4, paddingVertical: 20 },
  ruled: { borderTopWidth: 1, borderTopColor: Colors.GRAY_80 },
  benefits: { gap: 8 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
