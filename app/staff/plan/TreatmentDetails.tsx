import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { outOfReach } from '@/components/layout/outOfReach';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { CustomVideoPlayer } from '@/components/video/CustomVideoPlayer';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { pressBack } from '@/core/navigation/back';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useBack } from '@/core/navigation/useBack';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';

import { NavigationHeader } from '../components/NavigationHeader';
import { staffLook } from '../staffLook';
import { InfoBox } from './InfoBox';
import { PlanProgress } from './PlanProgress';
import { getNumberOfVideos } from './planRules';
import type { VideoTile } from './planRules';

export const TreatmentDetails = ({ navigation }: ScreenProps<'TreatmentDetails'>) => {
  const patient = useAppSelector(({ auth }) => auth.treatment);
  const [video, setVideo] = useState<VideoTile>();
  const closeVideo = () => setVideo(undefined);
  useBack(closeVideo, video !== undefined);

  return (
    <View style={staffLook.fill}>
      <View {...outOfReach(video !== undefined)} style={staffLook.fill}>
        <Page header={<NavigationHeader text="Treatment Plan" leftIcon onPress={pressBack} />}>
          <View style={styles.summary}>
            {patient && <PlanProgress patient={patient} />}
            <Text style={[typography.note, typography.centred]}>
              {translations.the_video_below}
            </Text>
          </View>
          <View style={styles.tiles}>
            {getNumberOfVideos(patient?.treatmentPlan ?? {}).map((tile) => (
              <InfoBox
                key={tile.title}
                iconSource={global_images.play_blue}
                text={tile.title}
                isDisabled={false}
                onPress={() => setVideo(tile)}
              />
            ))}
          </View>
        </Page>
      </View>
      {video && (
        <View style={[StyleSheet.absoluteFill, styles.overlay]}>
          <NavigationHeader text={translations.treatment_plan} leftIcon onPress={closeVideo} />
          <View style={styles.stage}>
            <View style={styles.frame}>
              <CustomVideoPlayer
                navigation={navigation}
                videoUri={video.link}
                isFullScreen={false}
                blueEnabled
                resizeMode="contain"
              />
            </View>
          </View>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  summary: { gap: 24, paddingTop: 12, paddingBottom: 12, paddingHorizontal: 20 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 10 },
  overlay: { backgroundColor: Colors.WHITE },
  stage: { flex: 1, justifyContent: 'center', backgroundColor: Colors.BLACK },
  frame: { width: '100%', aspectRatio: 303 / 212 },
});
