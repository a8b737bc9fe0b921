import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import type { Country } from '@/components/fields/countryPicker/Country';
import { Page } from '@/components/layout/Page';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { LabeledInput } from '@/components/fields/LabeledInput';
import { PhoneInputWithCountryPicker } from '@/components/fields/PhoneInputWithCountryPicker';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { showUnconfirmed } from '@/core/messages/showFailure';
import { navigateAndReset, navigateTo } from '@/core/navigation/navigationService';
import type { User } from '@/core/records/User';
import { isBody } from '@/core/requests/answers';
import { getUserDetails } from '@/core/requests/CoreApi';
import { silent } from '@/core/requests/onFailure';
import { refreshProfile } from '@/core/requests/refreshProfile';
import { currentSession } from '@/core/requests/session/session';
import { useLoad } from '@/core/requests/useLoad';
import { useReloadOnReturn } from '@/core/requests/useReloadOnReturn';
import { useSend } from '@/core/requests/useSend';
import { editProfile, getUserDeleteStatus } from '@/core/requests/UserApi';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import type { ScreenProps } from '@/core/navigation/ScreenProps';

import { phoneCodeOf } from '../authentication/accountForm';
import { DeletionButton } from './DeletionButton';
import { findProblem, formOf, isNumberOf, profileBody } from './profileForm';
import type { ProfileErrors, ProfileForm } from './profileForm';

const textOf = (key: TextKey | undefined) => key && translations[key];

const saveProfile = async (body: ReturnType<typeof profileBody>) => {
  const { appFirstName, appLastName, isdCode, phoneNumber } = body;
  logEvent(events.profile_changed.id, {
    profile_change: [appFirstName, appLastName, isdCode, phoneNumber],
  });
  const answer = await editProfile(body);
  if (isBody(answer)) void getUserDetails(silent);
  return answer;
};

export const EditProfile = ({ navigation, route }: ScreenProps<'EditProfile'>) => {
  const user = useAppSelector(({ auth }) => auth.user);
  const connection = useAppSelector(({ auth }) => auth.countryDetails);
  const deleteStatus = useAppSelector(({ auth }) => auth.deleteStatus);
  const params = route.params ?? {};

  const scrollView = useRef<ScrollViewInstance>(null);
  const [typed, setTyped] = useState<Partial<ProfileForm>>({});
  const [errors, setErrors] = useState<ProfileErrors>({});
  // All else is as the server has it by now: it may have been changed on another device.
  const formWith = (stored: User) => ({ ...formOf(stored, connection), ...typed });
  const form = formWith(user);
  const canSave = Object.keys(typed).length > 0;

  // Both go to the store. Where the profile cannot be had, the saved one is edited.
  useLoad(getUserDeleteStatus, []);
  const profile = useLoad(getUserDetails, []);
  useReloadOnReturn(getUserDetails);
  const { send, isSending } = useSend();
  const isLoading = profile.status === 'loading' || isSending;
  useFocusEffect(useCallback(() => bugReports.setScreen('Edit Profile'), []));

  const change = (changes: Partial<ProfileForm>, solved: ProfileErrors) => {
    // Phones fill in several fields at once.
    setTyped((current) => ({ ...current, ...changes }));
    setErrors((current) => ({ ...current, ...solved }));
  };

  const changeCountry = (chosen: Country) => {
    const { cca2: country } = chosen;
    // The list of countries calls what it was opened with.
    const { phoneNumber } = formWith(store.getState().auth.user);
    change(
      { country, isdCode: phoneCodeOf(chosen), phoneNumber },
      {
        isdCode: undefined,
        ...(isNumberOf(country, phoneNumber) && { phoneNumber: undefined }),
      },
    );
  };

  const leave = (goBack: () => void) => {
    if (params.source !== 'Obt') return goBack();
    navigateAndReset('MyProfile');
    navigateTo('OBTAssessment', { obtId: params.obtId });
  };

  const save = () => {
    const problem = findProblem(form);
    if (problem) {
      setErrors({ ...errors, ...problem });
      // On a small phone the names are out of sight here.
      if (problem.appFirstName || problem.appLastName) scrollView.current?.scrollTo({ y: 0 });
      return;
    }

    const session = currentSession();
    const saveTyped = async () => {
      // All of the form is sent, and the other device may lie beside this one.
      await refreshProfile();
      // It would go out in the name of the next person.
      if (session !== currentSession()) return undefined;
      const { user: newest } = store.getState().auth;
      return saveProfile(profileBody(formWith(newest), newest.address));
    };
    void send(saveTyped, {
      onSuccess: () => setTyped({}),
      leadOn: () => leave(() => navigation.goBack()),
      onFailure: showUnconfirmed,
    });
  };

  const isDeletionUnderWay =
    deleteStatus === 'DELETED_INITIATED' || params.deleteInitiated === true;
  const startDeletion = () => {
    logEvent(events.account_deletion_request_initiated.id);
    // They come back with the person, who may still have to return to the assessment.
    navigateTo('DeleteAccount', params);
  };

  const phoneError =
    errors.phoneNumber && errors.isdCode ? 'invalid_country_code_and_phone_number' : errors.isdCode;
  return (
    <Page
      title={translations.edit_profile_small}
      scrollView={scrollView}
      onBack={() => leave(() => navigateTo('MyProfile'))}
      isLoading={isLoading}
      isForm
    >
      <Text style={[typography.strong, styles.subheading]}>{translations.account_information}</Text>
      {isLoading ? (
        <View style={styles.fields}>
          {['first name', 'last name', 'phone number', 'email'].map((field) => (
            <CustomSkeleton key={field} customStyle={styles.skeleton} />
          ))}
        </View>
      ) : (
        <View style={styles.fields}>
          <LabeledInput
            label={translations.first_name}
            placeholder={translations.EditProfile_enter_your_first_name}
            autoCapitalize="words"
            value={form.appFirstName}
            error={textOf(errors.appFirstName)}
            onChangeValue={(_, appFirstName) =>
              change({ appFirstName }, { appFirstName: undefined })
            }
          />
          <LabeledInput
            label={translations.last_name}
            placeholder={translations.EditProfile_enter_your_last_name}
            autoCapitalize="words"
            value={form.appLastName}
            error={textOf(errors.appLastName)}
            onChangeValue={(_, appLastName) => change({ appLastName }, { appLastName: undefined })}
          />
          <PhoneInputWithCountryPicker
            title={translations.phone_number}
            placeholder={translations.phone_number}
            countryCode={form.country}
            phoneCode={form.isdCode}
            mobileNumber={form.phoneNumber}
            mobileError={textOf(errors.phoneNumber)}
            errorMessage={textOf(phoneError)}
            onSelect={changeCountry}
            onChangeMobile={(phoneNumber) =>
              change(
                { country: form.country, isdCode: form.isdCode, phoneNumber },
                { phoneNumber: undefined },
              )
            }
          />
          <LabeledInput
            label={translations.email}
            placeholder={translations.email}
            value={user.email}
            isEditable={false}
            onChangeValue={() => {}}
          />
          <View style={styles.buttons}>
            <ActionButton text={translations.save_changes} disabled={!canSave} onPress={save} />
            <DeletionButton kind="outlined" disabled={isDeletionUnderWay} onPress={startDeletion} />
          </View>
        </View>
      )}
    </Page>
  );
};

const styles = ScaledSheet.create({
  subheading: { marginBottom: 16 },
  fields: { gap: 20 },
  skeleton: { height: '50@ms', borderRadius: '8@ms' },
  buttons: { gap: 12, marginTop: 12 },
});
