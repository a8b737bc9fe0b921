import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { CustomVideoPlayer } from '@/components/video/CustomVideoPlayer';
import { VideoFullScreen } from '@/components/video/VideoFullScreen';
import { AppConfig } from '@/core/config/AppConfig';
import { global_images } from '@/core/constants/global_images';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import type { HostNavigation } from '@/components/video/playerProps';

import { createScreenStack } from '../../navigators/createScreenStack';
import { Note, Sample, Section } from './Section';

const videos = `${new URL(AppConfig.BASE_URL).origin}/videos`;
const videoUri = `${videos}/teeth-simulation.mp4`;
const Stack = createScreenStack();

const Players = ({ navigation }: { navigation: HostNavigation }) => {
  const [ratio, setRatio] = useState(16 / 9);
  const [active, setActive] = useState(0);
  const frame = [styles.frame, { aspectRatio: ratio }];
  const blue = { navigation, videoUri, setActive, blueEnabled: true };
  return (
    <View style={styles.players}>
      <Sample label="First of two: one plays at a time">
        <View style={frame} testID="first-video">
          <CustomVideoPlayer {...blue} id={1} isActive={active === 1} setAspectRatio={setRatio} />
        </View>
      </Sample>
      <Sample label="Second, with a poster">
        <View style={frame} testID="second-video">
          <CustomVideoPlayer
            {...blue}
            id={2}
            isActive={active === 2}
            blueEnabled={false}
            poster={global_images.vidiv_troubleshooting_video_cover}
          />
        </View>
      </Sample>
      <Sample label="With the phone's own controls">
        <View style={frame}>
          <CustomVideoPlayer {...blue} useIOSPlayerControls />
        </View>
      </Sample>
      <Sample label="Cannot be loaded">
        <View style={frame} testID="broken-video">
          <CustomVideoPlayer navigation={navigation} videoUri={`${videos}/none.mp4`} />
        </View>
      </Sample>
      <Note>{`Playing ${active}`}</Note>
    </View>
  );
};

export const VideoSection = () => (
  <Section title="Videos">
    <View style={styles.app}>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Stack.Navigator>
            <Stack.Screen name="Players" component={Players} />
            <Stack.Screen name="VideoFullScreen" component={VideoFullScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </View>
  </Section>
);

const styles = ScaledSheet.create({
  app: { height: '1080@ms' },
  players: { flex: 1, gap: '16@ms', backgroundColor: 'white' },
  frame: { width: '100%' },
});
