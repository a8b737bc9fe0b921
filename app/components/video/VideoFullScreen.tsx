import { useRef } from 'react';
import { View } from 'react-native';
import type { ViewInstance } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { useBack } from '@/core/navigation/useBack';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';
import { useWholeScreen } from '@/platform/screen/useWholeScreen';

import { CustomVideoPlayer } from './CustomVideoPlayer';
import { readFullScreenParams } from './fullScreenParams';
import type { HostNavigation } from './playerProps';

type Props = {
  navigation: HostNavigation & { pop: () => void };
  route: { params?: object };
};

/** The route on which a video has the whole screen. */
export const VideoFullScreen = ({ navigation, route }: Props) => {
  const page = useRef<ViewInstance>(null);
  const isClosing = useRef(false);
  const params = readFullScreenParams(route.params);

  const leave = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    navigation.pop();
  };
  const standUpright = useWholeScreen(page, leave);
  const close = () => {
    standUpright();
    leave();
  };

  useBack(close);

  return (
    <View ref={page} style={styles.page}>
      <StatusBar hidden />
      <CustomVideoPlayer
        {...params}
        navigation={navigation}
        isFullScreen
        useIOSPlayerControls={false}
        closeFullScreen={close}
      />
    </View>
  );
};

const styles = ScaledSheet.create({ page: { flex: 1, backgroundColor: Colors.BLACK } });
