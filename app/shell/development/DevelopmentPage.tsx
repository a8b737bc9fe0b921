import { ScrollView } from 'react-native';
import { PersistGate } from 'redux-persist/integration/react';

import { createPersistor } from '@/core/store/persistence';
import { store } from '@/core/store/store';
import { ModalHost } from '@/platform/modals/ModalHost';
import { PlatformHosts } from '@/platform/PlatformHosts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { followPageLanguage } from '../pageLanguage';
import { PhoneColumn } from '../PhoneColumn';
import { ComponentGallery } from './ComponentGallery';

followPageLanguage();
// Some of the components load what belongs to the person signed in.
const persistor = createPersistor(store);

const DevelopmentPage = () => (
  <PhoneColumn>
    <ModalHost>
      <PersistGate persistor={persistor}>
        <ScrollView contentContainerStyle={styles.page}>
          <ComponentGallery />
        </ScrollView>
      </PersistGate>
    </ModalHost>
    <PlatformHosts />
  </PhoneColumn>
);

export default DevelopmentPage;

const styles = ScaledSheet.create({ page: { padding: '20@ms' } });
