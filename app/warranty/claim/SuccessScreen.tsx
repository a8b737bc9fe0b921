import { Image, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { useScreenTime } from '@/core/analytics/useScreenTime';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { resetRoot } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Heading } from '../Heading';
import { look } from '../warrantyLook';

const goHome = () => resetRoot([{ name: 'NewHome' }]);

/** Confirms that something was sent. No way leads back to the form. */
export const SuccessScreen = ({ route }: ScreenProps<'SuccessScreen'>) => {
  const {
    title = '',
    description,
    customDescription,
    image,
    buttonText = '',
    screenName,
    productName,
  } = route.params ?? {};
  useScreenTime(screenName, { product_type: productName });

  return (
    <Page onBack={goHome} header={<View />}>
      <View style={[look.groups, styles.middle]}>
        {image && (
          <Image
            aria-hidden
            source={global_images[image]}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
        <View style={look.group}>
          <Heading style={typography.centred}>{title}</Heading>
          {description ? (
            <Text style={[typography.body, typography.centred]}>{description}</Text>
          ) : null}
          {customDescription ? (
            <Text style={[typography.body, typography.centred]}>
              <CustomText
                text={customDescription}
                textStyles={{ 1: [typography.semiBold, styles.accent] }}
              />
            </Text>
          ) : null}
        </View>
        <ActionButton text={buttonText} onPress={goHome} />
      </View>
    </Page>
  );
};

const styles = ScaledSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', paddingTop: 48 },
  picture: { width: '100%', height: '200@ms' },
  accent: { color: Colors.LIGHT_BLUE },
});
