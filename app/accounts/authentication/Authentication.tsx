import { useState } from 'react';
import { Image, Text, View } from 'react-native';

import { marketOf } from '@/core/constants/markets';
import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomButton } from '@/components/buttons/CustomButton';
import { ErrorView } from '@/components/fields/ErrorView';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { isBody } from '@/core/requests/answers';
import { useSend } from '@/core/requests/useSend';
import { GUEST_TURNED_BACK } from '@/core/store/ActionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { hasService } from '@/platform/outside/services';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import type { ScreenProps } from '@/core/navigation/ScreenProps';

import { verifyAccesstoken } from './authenticationRequests';
import { finishLineSignIn } from './afterSignIn/finishLineSignIn';
import { keepSession } from './afterSignIn/keepSession';
import { loginWithLine } from './loginWithLine';
import { navigateToMyProfile } from './afterSignIn/navigateAfterProcess';
import { useGuestCheck } from './useGuestCheck';

/** Somebody who was on their way to one of these comes back to it, however they sign in. */
const returningSources = ['RefillPurchase', 'Activate Warranty', 'employee-rating'];

const beginLineSession = async (accessToken: string) => {
  const answer = await verifyAccesstoken({ accessToken });
  const tokens = isBody(answer) ? answer.data : undefined;
  return tokens && (await keepSession(tokens)) ? tokens : undefined;
};

/** The door to an account. */
export const Authentication = ({ navigation, route }: ScreenProps<'AuthenticationScreen'>) => {
  const source = route.params?.source ?? 'AuthenticationScreen';
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(({ auth }) => auth.countryDetails.countryCode);
  const { send, isSending } = useSend();
  const [hasLineFailed, setHasLineFailed] = useState(false);
  const isGuest = useGuestCheck(() => navigateToMyProfile(navigation));
  if (!isGuest) return <View />;

  const goBack = () => {
    navigation.goBack();
    dispatch({ type: GUEST_TURNED_BACK });
  };

  const signInWithLine = async () => {
    const accessToken = await loginWithLine();
    if (!accessToken) return;
    const comesBack = returningSources.includes(source);
    setHasLineFailed(false);
    await send(() => beginLineSession(accessToken), {
      leadOn: () =>
        navigation.navigate('OTPVerification', { loginType: 'LINE', ...(comesBack && { source }) }),
      tellElsewhere: () => finishLineSignIn(source),
      onFailure: () => setHasLineFailed(true),
    });
  };

  return (
    <Page onBack={goBack} isLoading={isSending} isForm>
      <Image source={global_images.sign_in_img} resizeMode="contain" style={styles.picture} />
      <Text accessibilityRole="header" style={typography.heading}>
        {translations.sign_in}
      </Text>
      <Text style={[typography.strong, styles.greeting]}>{translations.hi_there}</Text>
      <Text style={typography.body}>{translations.register_to_signin}</Text>
      {hasLineFailed && (
        <ErrorView text={translations.sign_in_error} containerStyle={styles.error} />
      )}
      <View style={styles.buttons}>
        <ActionButton
          text={translations.sign_in_combined}
          onPress={() => navigation.push('SignIn', { source })}
        />
        {marketOf(countryCode).hasLineSignIn && hasService('line') && (
          <CustomButton
            text={translations.sign_in_line}
            handleButtonClick={() => void signInWithLine()}
            startIcon={<Image source={global_images.icon_line} style={styles.lineLogo} />}
            containerStyle={styles.lineFrame}
            buttonStyle={styles.line}
            textStyle={typography.strong}
          />
        )}
        <ActionButton
          kind="outlined"
          text={translations.register}
          onPress={() => navigation.push('CreateAccount', { source })}
        />
      </View>
    </Page>
  );
};

const styles = ScaledSheet.create({
  picture: {
    width: '100%',
    maxWidth: 320,
    height: '220@vs',
    alignSelf: 'center',
    marginBottom: 24,
  },
  greeting: { marginTop: 12 },
  error: { marginTop: 12 },
  buttons: { gap: 12, marginTop: 24 },
  lineFrame: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minHeight: '48@ms' },
  line: { gap: 8, paddingVertical: '8@ms', borderWidth: 1, borderColor: Colors.GRAY_80 },
  lineLogo: { width: 24, height: 24 },
});
