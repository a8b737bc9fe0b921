import { ActivityIndicator, Platform, Pressable, StyleSheet, View } from 'react-native';

import { translations } from '@/localization/translations';

import { useCode } from '../../device/useCode';
import { Modal } from '../../modals/Modal';
import { look } from '../../shared/look';
import { usesSdk } from '../services';
import { Button } from '../shared/Button';
import { showNotOpened } from '../shared/showNotOpened';
import { isAwaited, isOpen } from './messengerState';

const close = () => isOpen.set(false);
const loadPage = () => import('./ConversationPage');

const StandInsPage = () => {
  const code = useCode(loadPage, isOpen.use(), () => {
    close();
    showNotOpened();
  });
  return code ? <code.default /> : null;
};

/**
 * What lies under the provider's own page: people see that it is coming. A browser's page lies in this one's window,
 * where the way back has to close it.
 */
const Ground = () => {
  const isComing = isAwaited.use();
  const isInWindow = isOpen.use() && Platform.OS === 'web';
  return (
    <Modal
      visible={isComing || isInWindow}
      animationType="fade"
      label={translations.care_team}
      isUnderPage={!isComing}
      onRequestClose={close}
    >
      {isComing ? (
        <View style={styles.shade}>
          <ActivityIndicator size="large" color={look.ground} />
          <Button text={translations.close} onPress={close} />
        </View>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translations.close}
          onPress={close}
          style={styles.ground}
        />
      )}
    </Modal>
  );
};

/** The chat over the app, while it is open. */
export const MessengerHost = usesSdk('messenger') ? Ground : StandInsPage;

const styles = StyleSheet.create({
  ground: { flex: 1 },
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    backgroundColor: look.shade,
  },
});
