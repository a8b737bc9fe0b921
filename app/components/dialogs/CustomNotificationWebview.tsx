import { StyleSheet, View } from 'react-native';

import { CustomLoader } from '@/components/loading/CustomLoader';
import { FailedState } from '@/components/loading/FailedState';
import { Modal } from '@/platform/modals/Modal';
import { StatusBar } from '@/platform/screen/StatusBar';
import { WebPage } from '@/platform/webPages/WebPage';

import { HeaderBar } from '../layout/HeaderBar';
import { PictureArrow } from '../layout/PictureArrow';
import { WebPageRoom } from '../layout/WebPageRoom';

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
      <WebPageRoom>
        <StatusBar barStyle="dark-content" />
        <HeaderBar arrow={<PictureArrow onPress={close} />} />
        <WebPage
          url={url}
          allowsInlineMediaPlayback
          onLoadEnd={() => setWebviewLoading(false)}
          renderFailure={(tryAgain) => <FailedState onTryAgain={tryAgain} />}
        />
        {webviewLoading && (
          <View pointerEvents="none" style={StyleSheet.absoluteFill}>
            <CustomLoader />
          </View>
        )}
      </WebPageRoom>
    </Modal>
  );
};
