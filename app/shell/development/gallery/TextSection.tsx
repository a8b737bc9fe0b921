import { useState } from 'react';
import { Text } from 'react-native';

import { CustomText } from '@/components/text/CustomText';
import { GradientText } from '@/components/text/GradientText';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Sample, Section } from './Section';

export const TextSection = () => {
  const [presses, setPresses] = useState(0);
  return (
    <Section title="Texts">
      <Sample label={`Marked text, link pressed ${presses} times`}>
        <Text style={typography.body}>
          <CustomText
            text={translations.email_already_exist}
            textStyles={{ '1': styles.link }}
            onPressHandlers={{ '1': () => setPresses((count) => count + 1) }}
          />
        </Text>
      </Sample>
      <Sample label="Gradient">
        <GradientText text={translations.Referafriend_invite_a_friend} textStyle={styles.heading} />
        <GradientText
          text={translations.get_started_small}
          colors={[Colors.PURPLE_HEART, Colors.BITTERSWEET_1]}
          textStyle={styles.heading}
        />
      </Sample>
    </Section>
  );
};

const styles = ScaledSheet.create({
  link: { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD, color: Colors.LIGHT_BLUE },
  heading: { fontFamily: fonts.PRIMARY_FONT_BOLD, fontSize: '26@ms', lineHeight: '36@ms' },
});
