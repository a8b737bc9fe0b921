import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { Page } from '@/components/layout/Page';
import { logScreenViewedEvent } from '@/core/analytics/screenTracking';
import { resetRoot } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { sideways } from '@/platform/screen/sideways';

import { Heading } from '../Heading';
import { look } from '../warrantyLook';
import { ActivateWarrantyCard } from './ActivateWarrantyCard';
import { DeviceCarouselCard } from './DeviceCarouselCard';
import type { CarouselItem } from './DeviceCarouselCard';

const plusCard: CarouselItem = { plusIcon: true };

/** Only switching tabs would leave this page in the profile tab, with no way back to the menu. */
const goHome = () => resetRoot([{ name: 'NewHome' }]);

export const MyWarranty = ({ navigation, route }: ScreenProps<'MyWarranty'>) => {
  const entryPoint = route.params?.entryPoint ?? '';
  const devices = useAppSelector(({ warranty }) => warranty.devices);
  // A new list ends the view of the old one.
  useFocusEffect(
    useCallback(() => {
      const since = new Date();
      return () => logScreenViewedEvent(since, 'My Warranty', { total_devices: devices.length });
    }, [devices]),
  );

  const navigateToActivateWarranty = () => navigation.navigate('ActivateWarranty', { entryPoint });
  const handleCarouselCardClick = (item: CarouselItem) =>
    'plusIcon' in item
      ? navigateToActivateWarranty()
      : navigation.navigate('DeviceDetails', { deviceId: item.id });

  return (
    <Page onBack={goHome}>
      <View style={look.groups}>
        <Heading>{translations.my_warranty}</Heading>
        <ActivateWarrantyCard onCardPress={navigateToActivateWarranty} />
        <View style={look.row}>
          <Heading kind="section" style={look.fill}>
            {translations.warranty_my_devices}
          </Heading>
          <TextLink text={translations.see_all} onPress={() => navigation.navigate('MyDevices')} />
        </View>
      </View>
      <FlatList<CarouselItem>
        {...sideways}
        data={[...devices, plusCard]}
        keyExtractor={(item) => ('plusIcon' in item ? 'plusIcon' : item.id)}
        renderItem={({ item }) => (
          <DeviceCarouselCard device={item} handleClick={() => handleCarouselCardClick(item)} />
        )}
        style={styles.carousel}
        contentContainerStyle={styles.cards}
      />
    </Page>
  );
};

const styles = StyleSheet.create({
  carousel: { flexGrow: 0, marginTop: 16 },
  cards: { paddingLeft: 24, paddingRight: 8 },
});
