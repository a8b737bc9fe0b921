import { ScrollView } from 'react-native';

import { PlatformHosts } from '@/platform/PlatformHosts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { followPageLanguage } from '../pageLanguage';
import { PhoneColumn } from '../PhoneColumn';
import { ComponentGallery } from './ComponentGallery';
import { PhoneFacilities } from './PhoneFacilities';

followPageLanguage();

const showsComponents = () => window.location.pathname.startsWith('/development/components');

const DevelopmentPage = () => (
  <PhoneColumn>
    <ScrollView contentContainerStyle={styles.page}>
      {showsComponents() ? <ComponentGallery /> : <PhoneFacilities />}
    </ScrollView>
    <PlatformHosts />
  </PhoneColumn>
);

export default DevelopmentPage;

const styles = ScaledSheet.create({ page: { padding: '20@ms' } });
