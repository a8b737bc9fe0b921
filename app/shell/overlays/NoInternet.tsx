import { useState } from 'react';
import { Image, Pressable, ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { getNetworkState } from '@/platform/device/networkState';
import { Modal } from '@/platform/modals/Modal';
import { COLUMN_WIDTH, ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

type Props = { isVisible: boolean; setNetworkConnected: (isConnected: boolean) => void };

const TOAST_TIME = 2000;

/**
 * Covers the app while the phone has no connection. It is always there, so that its picture has been
 * loaded by then.
 */
export const NoInternet = ({ isVisible, setNetworkConnected }: Props) => {
  const [hasToast, setHasToast] = useState(false);
  const { bottom } = useSafeAreaInsets();

  const retestNetwork = async () => {
    const { isConnected } = await getNetworkState();
    if (isConnected) return setNetworkConnected(true);
    setHasToast(true);
    setTimeout(() => setHasToast(false), TOAST_TIME);
  };

  return (
    <Modal visible={isVisible} keepsContent label={translations.could_not_connect}>
      <View style={styles.page}>
        {isVisible && <StatusBar barStyle="dark-content" />}
        <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
          <Image source={global_images.no_internet} resizeMode="contain" style={styles.picture} />
          <AlertBox words={isVisible && translations.could_not_connect}>
            <Text style={styles.text}>{translations.could_not_connect}</Text>
          </AlertBox>
          <Pressable
            accessibilityRole="button"
            onPress={() => void retestNetwork()}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Text style={styles.buttonText}>{translations.try_again}</Text>
          </Pressable>
        </ScrollView>
        {hasToast && (
          <AlertBox
            words={translations.please_check_your_network}
            style={[styles.toast, { bottom: 32 + bottom }]}
          >
            <Text style={styles.toastText}>{translations.please_check_your_network}</Text>
          </AlertBox>
        )}
      </View>
    </Modal>
  );
};

const styles = ScaledSheet.create({
  page: {
    flex: 1,
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    backgroundColor: Colors.WHITE,
  },
  fill: { width: '100%' },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 48,
    paddingHorizontal: '40@ms',
  },
  picture: { width: '100%', height: 'auto', aspectRatio: 1088 / 816 },
  text: { ...typography.body, marginTop: 24, textAlign: 'center' },
  button: { minHeight: 48, justifyContent: 'center', marginTop: 12, paddingHorizontal: 24 },
  pressed: { opacity: 0.6 },
  buttonText: {
    ...typography.strong,
    color: Colors.CERULEAN,
  },
  toast: {
    position: 'absolute',
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: Colors.BLACK,
  },
  toastText: { ...typography.small, color: Colors.WHITE },
});
