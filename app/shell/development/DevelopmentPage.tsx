import { ScrollView } from 'react-native';

import { PlatformHosts } from '@/platform/PlatformHosts';
import { ScaledSheet } from '@/platform/scaledSizes';
import { PhoneColumn } from '../PhoneColumn';
import { PhoneFacilities } from './PhoneFacilities';

const DevelopmentPage = () => (
  <PhoneColumn>
    <ScrollView contentContainerStyle={styles.page}>
      <PhoneFacilities />
    </ScrollView>
    <PlatformHosts />
  </PhoneColumn>
);

export default DevelopmentPage;

const styles = ScaledSheet.create({ page: { padding: '20@ms' } });
