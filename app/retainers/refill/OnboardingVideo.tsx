import { useIsFocused } from '@react-navigation/native';
import { Platform, Text, View } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { VideoSurface } from '@/platform/media/VideoSurface';
import { StatusBar } from '@/platform/screen/StatusBar';

import { look } from '../retainerLook';
import { ONBOARDING_SCREENS } from './steps';
import type { StepProps } from './steps';

// scripts/pictures/openingFilm.ts makes it.
const OpeningFA: number = require('../../assets/videos/OpeningFA.mp4');

export const OnboardingVideo = ({ onNext }: StepProps) => {
  const isFocused = useIsFocused();
  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <VideoSurface
        uri={OpeningFA}
        fit="cover"
        isLooping
        isPaused={!isFocused}
        // A browser starts no film with sound unasked.
        isMuted={Platform.OS === 'web'}
      />
      <View style={styles.invitation}>
        <Text
          accessibilityRole="header"
          style={[look.display, typography.onDark, typography.centred]}
        >
          {translations.rp_onboarding_video_title}
        </Text>
        <Text style={[typography.body, typography.onDark, typography.centred]}>
          {translations.rp_onboarding_video_description}
        </Text>
        <CustomButton
          text={translations.rp_onboarding_video_button_label}
          handleButtonClick={() => onNext(ONBOARDING_SCREENS.Questionnaire1)}
          activeOpacity={0.8}
          containerStyle={styles.button}
          textStyle={[typography.strong, styles.buttonText]}
        />
      </View>
    </View>
  );
};

const styles = ScaledSheet.create({
  screen: { flex: 1, backgroundColor: Colors.COBALT },
  invitation: { position: 'absolute', right: 20, bottom: '5%', left: 20, gap: 12 },
  button: { flexGrow: 0, flexBasis: 'auto', minHeight: '48@ms', marginTop: 12 },
  buttonText: { color: Colors.NAVY_BLUE_2 },
});
