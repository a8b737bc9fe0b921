import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomLoader } from '@/components/loading/CustomLoader';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { KeyboardRoom } from '@/platform/input/keyboard';
import { COLUMN_WIDTH } from '@/platform/screen/scaledSizes';
import { WebPage } from '@/platform/webPages/WebPage';

type Props = {
  webModalVisible?: boolean;
  webviewLoading?: boolean;
  url: string;
  setWebviewLoading?: (isLoading: boolean) => void;
  setWebModalVisible?: (isVisible: boolean) => void;
};

/** The page that a message from the care team links to. */
export const CustomNotificationWebview = ({
  webModalVisible = false,
  webviewLoading = false,
  url,
  setWebviewLoading = () => {},
  setWebModalVisible = () => {},
}: Props) => {
  const { top } = useSafeAreaInsets();
  return (
    <Modal
      visible={webModalVisible}
      animationType="slide"
      onRequestClose={() => setWebModalVisible(false)}
    >
      <KeyboardRoom style={styles.column}>
        <View style={[styles.bar, { paddingTop: top }]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={translations.back}
            onPress={() => setWebModalVisible(false)}
            style={({ pressed }) => [styles.back, pressed && styles.pressed]}
          >
            <Image source={global_images.left_arrow} resizeMode="contain" style={styles.arrow} />
          </Pressable>
        </View>
        <WebPage url={url} allowsInlineMediaPlayback onLoadEnd={() => setWebviewLoading(false)} />
        {webviewLoading && (
          <View pointerEvents="none" style={StyleSheet.absoluteFill}>
            <CustomLoader />
          </View>
        )}
      </KeyboardRoom>
    </Modal>
  );
};

const styles = StyleSheet.create({
  column: {
    flex: 1,
    width: '100%',
    maxWidth: COLUMN_WIDTH,
    alignSelf: 'center',
    backgroundColor: Colors.WHITE,
  },
  bar: { paddingHorizontal: 8 },
  back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  arrow: { width: 24, height: 24 },
});
