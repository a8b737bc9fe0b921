import { ScrollView } from 'react-native';

import { ModalHost } from '@/platform/modals/ModalHost';
import { PlatformHosts } from '@/platform/PlatformHosts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { followPageLanguage } from '../pageLanguage';
import { PhoneColumn } from '../PhoneColumn';
import { ComponentGallery } from './ComponentGallery';

followPageLanguage();

const DevelopmentPage = () => (
  <PhoneColumn>
    <ModalHost>
      <ScrollView contentContainerStyle={styles.page}>
        <ComponentGallery />
      </ScrollView>
    </ModalHost>
    <PlatformHosts />
  </PhoneColumn>
);

export default DevelopmentPage;

const styles = ScaledSheet.create({ page: { padding: '20@ms' } });
