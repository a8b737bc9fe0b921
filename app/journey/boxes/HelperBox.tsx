import type { ReactNode } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';
import { BulbIconNew } from '@/components/icons/BulbIconNew';
import { GiftIconOutline } from '@/components/icons/GiftIconOutline';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { formatString, translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

type Texts = { title?: string; content?: string };

type SecondaryInfo = Texts & {
  /** These two fill "{0}" and "{1}" in the content of an offer. */
  offer?: string;
  date?: string;
  primaryButtonHandler?: () => void;
  secondaryButtonHandler?: () => void;
};

type HelperBoxProps = {
  /** A hint, a question, a warning, an offer. */
  type?: 'primary' | 'secondary' | 'danger' | 'secondary-referral-box';
  primaryBoxInfo?: Texts;
  secondaryBoxInfo?: SecondaryInfo;
  dangerBoxInfo?: { title?: string; content?: ReactNode };
  /** Of the offer. */
  boxStyle?: StyleProp<ViewStyle>;
};

export const HelperBox = ({
  type = 'secondary',
  primaryBoxInfo,
  secondaryBoxInfo,
  dangerBoxInfo,
  boxStyle,
}: HelperBoxProps) => {
  switch (type) {
    case 'secondary':
      return <Question {...secondaryBoxInfo} />;
    case 'secondary-referral-box':
      return <Offer {...secondaryBoxInfo} style={boxStyle} />;
    case 'danger':
      return (
        <View style={[styles.box, styles.danger]}>
          <Text style={[styles.title, styles.dangerTitle]}>{dangerBoxInfo?.title}</Text>
          {dangerBoxInfo?.content}
        </View>
      );
    default:
      return <Hint {...primaryBoxInfo} />;
  }
};

const Hint = ({ title, content }: Texts) => (
  <View style={[styles.box, styles.hint]}>
    <BulbIconNew width={moderateScale(20)} />
    <View style={look.fills}>
      {title ? <Text style={[typography.small, styles.hintTitle]}>{title}</Text> : null}
      {content ? <Text style={[styles.title, styles.hintContent]}>{content}</Text> : null}
    </View>
  </View>
);

const Question = ({
  title,
  content,
  primaryButtonHandler,
  secondaryButtonHandler,
}: SecondaryInfo) => (
  <View style={[styles.box, styles.question]}>
    <Text style={styles.title}>{title}</Text>
    <Text style={[typography.small, styles.questionContent]}>{content}</Text>
    <CustomButton
      text={translations.yes}
      handleButtonClick={primaryButtonHandler}
      containerStyle={styles.yesFrame}
      buttonStyle={styles.yes}
      textStyle={typography.onDark}
    />
    <TouchableOpacity
      accessibilityRole="button"
      onPress={secondaryButtonHandler}
      style={look.touchable}
    >
      <Text style={[typography.small, typography.link, typography.centred]}>
        {translations.no_thanks}
      </Text>
    </TouchableOpacity>
  </View>
);

type OfferProps = SecondaryInfo & { style: StyleProp<ViewStyle> };

const Offer = ({ title, content = '', offer, date, style }: OfferProps) => (
  <View style={[style, styles.box, styles.offer]}>
    <View style={look.row}>
      <GiftIconOutline width={moderateScale(20)} color={Colors.LIGHT_BLUE} />
      <Text style={[styles.title, styles.blue, look.shrinks]}>{title}</Text>
    </View>
    <Text style={typography.small}>{formatString(content, offer, date)}</Text>
  </View>
);

const styles = ScaledSheet.create({
  box: {
    width: '100%',
    gap: 8,
    paddingHorizontal: '16@ms',
    paddingVertical: '12@ms',
    borderRadius: '10@ms',
  },
  title: typography.strong,
  hint: { flexDirection: 'row', backgroundColor: Colors.IVORY },
  blue: { color: Colors.LIGHT_BLUE },
  hintTitle: { color: Colors.NOBEL_LIGHT },
  hintContent: { color: Colors.SUNGLOW },
  question: { backgroundColor: Colors.SNOW },
  questionContent: { color: Colors.NOBEL },
  yesFrame: { flexGrow: 0, flexBasis: 'auto', marginTop: 8 },
  yes: { minHeight: '40@ms', backgroundColor: Colors.LIGHT_BLUE },
  offer: { backgroundColor: Colors.ALICE_BLUE },
  danger: { backgroundColor: Colors.REDSMOKE },
  dangerTitle: { color: Colors.ALIZARIN },
});
