import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Page } from '@/components/layout/Page';
import { EmptyState } from '@/components/loading/EmptyState';
import { events } from '@/core/analytics/events';
import { useScreenTime } from '@/core/analytics/useScreenTime';
import { navigateTo } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { Heading } from '../Heading';
import { look } from '../warrantyLook';
import { DeviceCard } from './DeviceCard';

const Line = () => <View style={[look.divider, styles.line]} />;

const navigateToDeviceDetails = (deviceId: string) => navigateTo('DeviceDetails', { deviceId });

export const MyDevices = () => {
  const devices = useAppSelector(({ warranty }) => warranty.devices);
  const [atOpening] = useState({ total_devices: devices.length });
  useScreenTime(events.warranty_device_list.name, atOpening);

  return (
    <Page scrolls={false}>
      <FlatList
        showsVerticalScrollIndicator={false}
        data={devices}
        keyExtractor={({ id }) => id}
        ListHeaderComponent={
          <Heading style={styles.heading}>{translations.warranty_my_devices}</Heading>
        }
        ListEmptyComponent={<EmptyState title={translations.no_items} />}
        ItemSeparatorComponent={Line}
        renderItem={({ item }) => (
          <DeviceCard device={item} onCardPress={() => navigateToDeviceDetails(item.id)} />
        )}
        contentContainerStyle={styles.list}
      />
    </Page>
  );
};

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 24, paddingBottom: 48 },
  heading: { marginBottom: 24 },
  line: { marginVertical: 16 },
});
