import { StyleSheet, View } from 'react-native';

import { CustomLoader } from '@/components/loading/CustomLoader';
import { Colors } from '@/core/constants/Colors';
import { Modal } from '@/platform/modals/Modal';
import { KeyboardRoom } from '@/platform/input/keyboard';
import { COLUMN_WIDTH } from '@/platform/screen/scaledSizes';
import { WebPage } from '@/platform/webPages/WebPage';
import { HeaderBar } from '../layout/HeaderBar';
import { PictureArrow } from '../layout/PictureArrow';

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
  const close = () => setWebModalVisible(false);
  return (
    <Modal visible={webModalVisible} animationType="slide" onRequestClose={close}>
      <KeyboardRoom style={styles.column}>
        <HeaderBar arrow={<PictureArrow onPress={close} />} />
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
});
