import { useState } from 'react';
import { Pressable, Text } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { TextAlert } from '@/components/dialogs/TextAlert';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../retainerLook';
import { Scene } from './Scene';

type Props = { handleSignin: () => void; handleRegister: () => void; handleGuest: () => void };

export const SignInScreen = ({ handleSignin, handleRegister, handleGuest }: Props) => {
  const [isAsking, setIsAsking] = useState(false);
  return (
    <Scene
      colors={[Colors.NAVY_BLUE_2, Colors.DODGER_BLUE_2]}
      picture={global_images.refill_purchase_sign_in}
      pictureStyle={styles.picture}
      sheet={global_images.bottomSheetWhite}
      sheetHeight="45.5%"
    >
      <Text
        accessibilityRole="header"
        style={[typography.heading, typography.centred, styles.heading]}
      >
        {translations.sign_in_or_create_an_account}
      </Text>
      <ActionButton text={translations.sign_in} onPress={handleSignin} />
      <ActionButton text={translations.register} kind="outlined" onPress={handleRegister} />
      <Pressable
        accessibilityRole="button"
        onPress={() => setIsAsking(true)}
        style={({ pressed }) => [styles.guest, pressed && look.pressed]}
      >
        <Text style={[typography.note, typography.centred]}>
          <CustomText
            text={translations.or_continue_as_guest}
            textStyles={{ 1: typography.underlined }}
          />
        </Text>
      </Pressable>
      <TextAlert
        isVisible={isAsking}
        title={translations.are_you_sure}
        description={translations.are_you_sure_content}
        secondaryText={translations.continue}
        onClickSecondary={handleGuest}
        primaryText={translations.create_account}
        onClickPrimary={handleRegister}
      />
    </Scene>
  );
};

const styles = ScaledSheet.create({
  picture: { aspectRatio: 8 / 9 },
  heading: { marginBottom: 12 },
  guest: { minHeight: 44, justifyContent: 'center' },
});
