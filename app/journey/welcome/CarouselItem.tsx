import { Image, Text, TouchableOpacity, View } from 'react-native';

import { CustomText } from '@/components/text/CustomText';
import { font } from '@/components/text/font';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { NEXT_ANY_ENQUIRIES, NEXT_PAYMENT, RECIEVE_CONSENT_FORM } from './topics';
import type { Slide } from './topics';

type Props = { content: Slide; onLinkClick?: () => void };

export const CarouselItem = ({ content, onLinkClick }: Props) => {
  const body = translations[`${content}_description`];
  return (
    <View style={styles.slide}>
      <View style={styles.frame}>
        <Image
          aria-hidden
          source={global_images[content]}
          resizeMode="contain"
          style={styles.picture}
        />
      </View>
      <Text style={styles.heading}>{translations[content]}</Text>
      <Text style={typography.small}>
        {content === NEXT_ANY_ENQUIRIES ? (
          <CustomText
            text={body}
            textStyles={{ 1: styles.link }}
            onPressHandlers={{ 1: onLinkClick }}
          />
        ) : (
          body
        )}
      </Text>
      {content === NEXT_PAYMENT && (
        <View>
          <Text style={typography.small}>{translations.next_payment_description_i}</Text>
          <Bullet text={translations.next_payment_description_ii} />
          <Bullet text={translations.next_payment_description_iii} />
        </View>
      )}
      {content === RECIEVE_CONSENT_FORM && (
        <TouchableOpacity accessibilityRole="link" onPress={onLinkClick} style={look.touchable}>
          <Text style={[typography.small, styles.link]}>{translations.view_consent_form}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
};

const Bullet = ({ text }: { text: string }) => (
  <View style={styles.bullet}>
    <View style={styles.dot} />
    <Text style={[typography.small, look.shrinks]}>{text}</Text>
  </View>
);

const styles = ScaledSheet.create({
  slide: { gap: 8, paddingHorizontal: 20 },
  frame: { aspectRatio: 1.3625 },
  picture: { width: '100%', height: '100%' },
  heading: { ...font.semiBold(20), marginTop: 8 },
  link: { color: Colors.SUMMER_SKY, textDecorationLine: 'underline' },
  bullet: { flexDirection: 'row' },
  dot: { width: 4, height: 4, margin: '8@ms', borderRadius: 2, backgroundColor: Colors.GRAY_58 },
});
