import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { IconButton } from '@/components/buttons/IconButton';
import { TextAlert } from '@/components/dialogs/TextAlert';
import { DropDown } from '@/components/fields/DropDown';
import { fieldLook } from '@/components/fields/formFieldLook';
import { LabeledInput } from '@/components/fields/LabeledInput';
import { HeadsetIcon } from '@/components/icons/HeadsetIcon';
import { QuestionIconInCircle } from '@/components/icons/QuestionIconInCircle';
import { ScanIcon } from '@/components/icons/ScanIcon';
import { Page } from '@/components/layout/Page';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { logScreenViewedEvent } from '@/core/analytics/screenTracking';
import { Colors } from '@/core/constants/Colors';
import { navigateTo, resetRoot } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useBack } from '@/core/navigation/useBack';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { WEBVIEW_TYPES } from '@/core/website/externalUrls';
import { openWebsitePage } from '@/core/website/openWebsitePage';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { Heading } from '../Heading';
import { GetHelpSection } from '../help/GetHelpSection';
import { purchaseOptionsIn } from '../warrantyConstants';
import { look } from '../warrantyLook';
import { DeviceNotLoaded } from './DeviceNotLoaded';
import { useActivation } from './useActivation';

/** One view from opening to closing, whatever covers the screen in between. */
const useVisitReport = (entryPoint: string) => {
  const describe = useEffectEvent(() => ({
    is_first_warranty: store.getState().warranty.devices.length === 0,
    warranty_entry_point: entryPoint,
  }));
  useEffect(() => {
    const [since, properties] = [new Date(), describe()];
    return () => logScreenViewedEvent(since, 'Warranty Activation', properties);
  }, []);
  useFocusEffect(useCallback(() => bugReports.setScreen('Activate Warranty'), []));
};

export const ActivateWarranty = (props: ScreenProps<'ActivateWarranty'>) => {
  const { navigation, route } = props;
  const fromScreen = route.params?.fromScreen;
  const countryCode = useAppSelector(({ auth }) => auth.countryDetails.countryCode);
  const form = useActivation(props);
  const { entryPoint } = form;
  const { fontScale } = useAppWindow();
  const [isListOpen, setIsListOpen] = useState(false);
  useVisitReport(entryPoint);
  useBack(() => resetRoot([{ name: 'NewHome' }]), fromScreen === 'LoadingScreen');
  if (form.unloaded) return <DeviceNotLoaded activated={form.unloaded} />;

  const openHelp = (topic: string, screen: 'FindSerialNo' | 'WarrantyForm') => () => {
    logEvent(events.warranty_activation_help_clicked.id, { topic });
    navigation.navigate(screen);
  };
  const signIn = () => {
    form.closeSignIn();
    form.park();
    navigateTo('AuthenticationScreen', { source: 'Activate Warranty' });
  };

  return (
    <Page>
      <View style={look.groups}>
        <View style={look.group}>
          <Heading>{translations.warranty_activate_warranty}</Heading>
          <Text style={typography.small}>
            <CustomText
              text={translations.warranty_activate_warranty_description}
              textStyles={{ 1: typography.semiBold }}
            />
          </Text>
          <Text style={typography.note}>
            {translations.warranty_you_can_claim_after_signing_in}
          </Text>
        </View>
        <View>
          <LabeledInput
            label={translations.warranty_enter_serial_number}
            placeholder={translations.warranty_enter_serial_number}
            autoCapitalize="characters"
            value={form.serialNo}
            onChangeValue={(_, text) => form.setSerialNo(text)}
            error={form.isInvalid && translations.warranty_invalid_serial_number_try_again}
            numberOfLines={1}
            customInputContainerStyle={styles.besideScan}
          />
          <IconButton
            accessible
            accessibilityLabel={translations.warranty_scan_qr_code}
            icon={<ScanIcon width={28} color={Colors.LIGHT_BLUE} />}
            onClick={() => navigation.navigate('QRCodeScanner', { fromScreen, entryPoint })}
            containerStyle={[
              styles.scan,
              { top: moderateScale(20) * fontScale + moderateScale(8) },
            ]}
          />
        </View>
        <View>
          <Text style={fieldLook.label}>{translations.warranty_where_did_you_purchase}</Text>
          <DropDown
            accessibilityLabel={translations.warranty_where_did_you_purchase}
            placeholder="warranty_purchase_from"
            items={purchaseOptionsIn(countryCode)}
            selectedItem={form.purchaseSource}
            isDropdownVisible={isListOpen}
            toggleDropdown={() => {
              Keyboard.dismiss();
              setIsListOpen(!isListOpen);
            }}
            onSelectItem={({ option }) => form.setPurchaseSource(option)}
          />
        </View>
        <View style={look.group}>
          <ActionButton
            text={translations.warranty_activate}
            disabled={!form.canActivate}
            isLoading={form.isSending}
            onPress={form.onActivateClick}
          />
          <Text style={[typography.caption, typography.centred]}>
            <CustomText
              text={translations.warranty_by_continuing_you_agree_with_our_policies}
              textStyles={{ 1: typography.underlined, 2: typography.underlined }}
              onPressHandlers={{
                1: () => void openWebsitePage(WEBVIEW_TYPES.TermsCondition),
                2: () => void openWebsitePage(WEBVIEW_TYPES.PrivacyPolicy),
              }}
            />
          </Text>
        </View>
      </View>
      <GetHelpSection
        content={[
          {
            icon: <QuestionIconInCircle width={24} color={Colors.JAGUAR} />,
            text: translations.warranty_how_to_find_a_serial_number,
            onPressHandler: openHelp('How to find a serial number', 'FindSerialNo'),
          },
          {
            icon: <HeadsetIcon width={24} />,
            text: translations.warranty_invalid_serial_number,
            onPressHandler: openHelp('Invalid serial number', 'WarrantyForm'),
          },
        ]}
      />
      <TextAlert
        isVisible={form.asksToSignIn}
        title={translations.warranty_sign_in_to_activate_warranty}
        description={translations.warranty_sign_in_to_activate_warranty_description}
        columnButtons
        primaryText={translations.warranty_sign_in_or_create}
        onClickPrimary={signIn}
        secondaryText={translations.cancel}
        onClickSecondary={form.closeSignIn}
      />
    </Page>
  );
};

const styles = ScaledSheet.create({
  besideScan: { marginRight: 64 },
  // Level with the field's box: below its label, whether or not an error stands under it.
  scan: {
    position: 'absolute',
    right: 0,
    width: 52,
    height: '50@mvs',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '8@ms',
    backgroundColor: Colors.ALICE_BLUE_7,
  },
});
