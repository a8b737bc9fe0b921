import { Text, View } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';
import { HeadsetIcon } from '@/components/icons/HeadsetIcon';
import { QuestionIconInCircle } from '@/components/icons/QuestionIconInCircle';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { ROLES, VEVOZUZUZA } from '@/core/constants/kinds';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { WarrantyDevice } from '@/core/records/Warranty';
import { useAppSelector } from '@/core/store/hooks';
import { checkShopifyRedirection } from '@/core/website/shopRedirect';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Heading } from '../Heading';
import { GetHelpSection } from '../help/GetHelpSection';
import { look } from '../warrantyLook';
import { AboutDevice } from './AboutDevice';
import { CrossSellBanner } from './CrossSellBanner';
import { DevicePicture } from './DevicePicture';
import { SuccessPopup } from './SuccessPopup';
import { useActivationView } from './useActivationView';
import { writtenDay } from './warrantyStatus';

const formatWarrantyData = (devices: readonly WarrantyDevice[]) =>
  new Map(devices.map((device) => [device.id, device]));

const showSimilarProducts = () => {
  // Only these markets have the shop's tab.
  if (checkShopifyRedirection()) navigateTo('Shop');
  logEvent(events.warranty_activation_view_similar_products_clicked.id, {
    topic: 'Warranty Activation',
  });
};

export const DeviceDetails = ({ navigation, route }: ScreenProps<'DeviceDetails'>) => {
  const { deviceId = '', isWarrantyActivationSuccess: isJustActivated = false } =
    route.params ?? {};
  const device = useAppSelector(({ warranty }) =>
    formatWarrantyData(warranty.devices).get(deviceId),
  );

  const crossSell = useAppSelector(({ warranty }) => warranty.crossSellBannerContent);
  const isCustomer = useAppSelector(
    ({ auth }) => auth.user.roles?.includes(ROLES.CUSTOMER) ?? false,
  );
  const { isActivationView, isPopupVisible, closePopup } = useActivationView({
    isJustActivated,
    isCustomer,
    device,
  });

  // After an activation the overview does not lie below this page, and takes its place.
  const openMyWarranty = () =>
    navigation.getState().routes.at(-2)?.name === 'MyWarranty'
      ? navigation.goBack()
      : navigation.replace('MyWarranty');
  const handleBannerClick = () => navigation.navigate('InvisibleBraces', { source: VEVOZUZUZA });
  const openHelp = (topic: string, screen: 'WarrantyPolicy' | 'Troubleshooting') => () => {
    logEvent(events.warranty_activation_claim_help_clicked.id, { topic });
    navigation.navigate(screen);
  };

  return (
    <Page
      onBack={openMyWarranty}
      header={isActivationView ? <HeaderBar arrow={null} /> : undefined}
    >
      <View style={look.groups}>
        <Heading>{translations.warranty_device_details}</Heading>
        {device ? (
          <>
            <View style={styles.device}>
              <DevicePicture device={device} style={styles.picture} />
              <Text style={[typography.strong, typography.centred]}>{device.product.name}</Text>
              <Text style={[typography.note, typography.centred]}>
                {`${translations.warranty_serial_number_small}: ${device.serialNumber ?? ''}`}
              </Text>
            </View>
            <View style={look.divider} />
            <AboutDevice key={device.id} device={device} />
          </>
        ) : (
          <Text style={typography.note}>{translations.something_went_wrong}</Text>
        )}
        {isCustomer && (
          <CrossSellBanner bannerContent={crossSell} onBannerPress={handleBannerClick} />
        )}
        {isActivationView && (
          <View style={styles.waysOn}>
            <CustomButton
              text={translations.warranty_show_similar_products}
              handleButtonClick={showSimilarProducts}
              containerStyle={look.buttonFrame}
              buttonStyle={styles.outlined}
              textStyle={typography.strong}
            />
            <CustomButton
              text={translations.warranty_back_to_my_warranty}
              handleButtonClick={openMyWarranty}
              containerStyle={look.buttonFrame}
              textStyle={typography.strong}
            />
          </View>
        )}
      </View>
      <GetHelpSection
        content={[
          {
            icon: <QuestionIconInCircle width={24} color={Colors.JAGUAR} />,
            text: translations.warranty_what_can_i_claim,
            onPressHandler: openHelp('What can I claim', 'WarrantyPolicy'),
          },
          {
            icon: <HeadsetIcon width={24} />,
            text: translations.warranty_how_to_claim_your_warranty,
            onPressHandler: openHelp('How to claim your warranty', 'Troubleshooting'),
          },
        ]}
      />
      {isJustActivated && isCustomer && (
        <SuccessPopup
          crossSellBannerContent={crossSell}
          expirationDate={writtenDay(device?.warrantyExpirationDate)}
          isVisible={isPopupVisible}
          handleBannerClick={handleBannerClick}
          onClosePopup={closePopup}
        />
      )}
    </Page>
  );
};

const styles = ScaledSheet.create({
  device: { alignItems: 'center', gap: 4 },
  picture: { width: '200@ms', marginBottom: 12, borderRadius: 12 },
  waysOn: { gap: 8, marginTop: 16 },
  outlined: { borderWidth: 1, borderColor: Colors.JAGUAR },
});
