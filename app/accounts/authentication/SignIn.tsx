import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { Page } from '@/components/layout/Page';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { showErrorTimer } from '@/core/constants/formErrors';
import type { Routes } from '@/core/navigation/params/Routes';
import { fieldOf } from '@/core/records/readRecord';
import { errorCodeOf } from '@/core/requests/errorRecord';
import type { ErrorRecord } from '@/core/requests/errorRecord';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { getMessageFromErrorCode } from '@/core/validation/getMessageFromErrorCode';
import { translations } from '@/localization/translations';
import type { ScreenProps } from '@/core/navigation/ScreenProps';

import { generateOtpSignin } from './authenticationRequests';
import { leaveSignIn } from './afterSignIn/leaveSignIn';
import type { CallSignIn } from './signInForm';
import { SignInOptions } from './SignInOptions';
import type { SignInTab } from './SignInOptions';

const preferredTab = (params: Routes['SignIn']): SignInTab =>
  params?.signInPreference ?? 'sign-in-via-email';

/** Where somebody with an account asks for a one-time password. */
export const SignIn = ({ navigation, route }: ScreenProps<'SignIn'>) => {
  const { params } = route;
  const source = params?.source ?? 'AuthenticationScreen';
  const registeredNumber = params?.registeredNumber;
  const pageParams = useAppSelector(({ shop }) => shop.guestSession.pageParams);
  const countryDetails = useAppSelector(({ auth }) => auth.countryDetails);
  const scrollView = useRef<ScrollViewInstance>(null);
  const errorTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [currentTab, setCurrentTab] = useState(() => preferredTab(params));
  const { send, isSending } = useSend();

  // Opened again for something else, it begins with the tab that this asks for.
  const [shownParams, setShownParams] = useState(params);
  if (shownParams !== params) {
    setShownParams(params);
    setCurrentTab(preferredTab(params));
  }

  useEffect(() => () => clearTimeout(errorTimer.current), []);

  const callSigninAPI: CallSignIn = (body, sent, setError, setIsDisabled, setPrefixError) => {
    clearTimeout(errorTimer.current);
    const onFailure = (error?: ErrorRecord) => {
      const { errorType, errorMessage } = getMessageFromErrorCode(
        errorCodeOf(error?.details),
        fieldOf(error?.details, 'errors'),
      );
      if (errorType === 'phoneCode') setPrefixError?.(errorMessage);
      else setError(errorMessage);
      // Nothing about the field is wrong: the same can be tried again.
      if (errorType === '') setIsDisabled(false);
      if (errorType === 'general')
        errorTimer.current = setTimeout(() => {
          setError('');
          setIsDisabled(false);
        }, showErrorTimer);
    };
    void send(() => generateOtpSignin(body), {
      onSuccess: () => {
        const login_type = sent.emailId ? 'email' : 'mobile';
        logEvent(events.login_otp_sent.id, { login_type, signin_page: 'profile' });
        setIsDisabled(false);
      },
      leadOn: () =>
        navigation.navigate('OTPVerification', {
          ...sent,
          comingFrom: 'signin',
          source,
        }),
      onFailure,
    });
  };

  return (
    <Page
      title={translations.sign_in}
      onBack={() => leaveSignIn(navigation, source, pageParams)}
      isLoading={isSending}
      scrollView={scrollView}
      isForm
    >
      <SignInOptions
        currentTab={currentTab}
        setCurrentTab={(tab) => {
          scrollView.current?.scrollTo({ y: 0, animated: false });
          setCurrentTab(tab);
        }}
        signinData={{
          callSignIn: callSigninAPI,
          navigation,
          source,
        }}
        emailSigninData={{ registeredEmailId: params?.registeredEmailId ?? '' }}
        smsSigninData={{
          mobileNumber: registeredNumber?.registeredMobileNumber ?? '',
          phoneCode: registeredNumber?.registeredPhoneCode ?? countryDetails.ISDCode ?? '',
          countryCode: registeredNumber?.registeredCountryCode ?? countryDetails.countryCode,
        }}
      />
    </Page>
  );
};
