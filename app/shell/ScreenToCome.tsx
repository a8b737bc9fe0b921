import { ScrollView, Text, View } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { navigateAndReset } from '@/core/navigation/navigationService';
import { RouteNames } from '@/core/navigation/RouteNames';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import type { AnyScreenProps } from '@/core/navigation/ScreenProps';

/** Stands where a screen is still to come: says which, and leads back. */
export const ScreenToCome = ({ navigation, route }: AnyScreenProps) => {
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigateAndReset(RouteNames.NEWHOME);
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text accessibilityRole="header" style={styles.name}>
        {route.name}
      </Text>
      <View style={styles.button}>
        <CustomButton
          text={translations.back}
          handleButtonClick={goBack}
          buttonStyle={styles.buttonFace}
        />
      </View>
    </ScrollView>
  );
};

const styles = ScaledSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: '20@ms' },
  name: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '22@ms',
    lineHeight: '31@ms',
    textAlign: 'center',
    color: Colors.JAGUAR,
  },
  button: { height: '48@ms', marginTop: '24@ms' },
  buttonFace: { borderWidth: 1, borderColor: Colors.GRAY_92 },
});
