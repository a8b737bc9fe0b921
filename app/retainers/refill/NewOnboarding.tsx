import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GradientText } from '@/components/text/GradientText';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { inTab, land, navigateToHomeScreen } from '@/core/navigation/landings';
import type { Landing } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { look } from '../retainerLook';
import { SignInScreen } from './SignInScreen';
import { Slides } from './Slides';
import { ONBOARDING_SCREENS } from './steps';
import type { StepProps } from './steps';

const params = { source: 'RefillPurchase' };

const toForm = (name: 'SignIn' | 'CreateAccount') =>
  inTab('Profile', { name: 'AuthenticationScreen', params }, { name, params });

/** What the app offers and, for a guest, the choice of an account after it. */
export const NewOnboarding = ({ onNext }: StepProps) => {
  const isSignedIn = useAppSelector(({ auth }) => Boolean(auth.user.email));
  const [isChoosing, setIsChoosing] = useState(false);
  const { bottom } = useSafeAreaInsets();

  // Every way on replaces the root stack, so that Back never leads into the finished flow.
  const onCompleteOnboarding = (landing: Landing) => {
    onNext(ONBOARDING_SCREENS.RpOnboardingCompleted);
    land(landing);
  };
  const goHome = () => onCompleteOnboarding(navigateToHomeScreen());
  const handleComplete = () => (isSignedIn ? goHome() : setIsChoosing(true));

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      {isChoosing ? (
        <SignInScreen
          handleSignin={() => onCompleteOnboarding(toForm('SignIn'))}
          handleRegister={() => onCompleteOnboarding(toForm('CreateAccount'))}
          handleGuest={goHome}
        />
      ) : (
        <>
          <Slides />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={translations.get_started_small}
            onPress={handleComplete}
            style={({ pressed }) => [
              styles.button,
              { bottom: bottom + 32 },
              pressed && look.pressed,
            ]}
          >
            <View>
              <GradientText
                text={translations.get_started_small}
                colors={[Colors.NAVY_BLUE_2, Colors.DODGER_BLUE_3]}
                textStyle={typography.strong}
              />
            </View>
          </Pressable>
        </>
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  screen: { flex: 1 },
  button: {
    position: 'absolute',
    right: 20,
    left: 20,
    minHeight: '48@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '24@ms',
    backgroundColor: Colors.WHITE,
  },
});
