import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { CustomVideoPlayer } from '@/components/video/CustomVideoPlayer';
import type { HostNavigation } from '@/components/video/playerProps';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import type { Treatment } from '@/core/records/Treatment';
import { translations } from '@/localization/translations';
import { useTimeout } from '@/platform/device/useTimeout';

import { open3dViewer } from '../../open3dViewer';
import { progressLook } from '../../progressLook';
import { refinementName, treatmentSelected } from '../progressRules';
import { useHostLoader } from '../useHostLoader';
import type { SetLoading } from '../useHostLoader';

type Props = {
  /** One treatment, or all those of a completed journey. */
  treatmentDetails: Treatment | readonly Treatment[];
  /** Each plan is captioned with its treatment. */
  isCompleted: boolean;
  navigation: HostNavigation;
  setLoading: SetLoading;
};

/** Players are slow to set up: the chip that was pressed shows first. */
const BEFORE_PLAYERS = 400;

const handleShow3dViewerPress = (url: string) => {
  logEvent(events._3d_viewer_opened.id);
  open3dViewer(url);
};

/** How the teeth were planned to move: as a video, and to be turned in 3D. */
export const TeethSimulation = ({
  treatmentDetails,
  isCompleted,
  navigation,
  setLoading,
}: Props) => {
  const [isReady, setIsReady] = useState(false);
  const [aspectRatio, setAspectRatio] = useState(4 / 3);
  const [playing, setPlaying] = useState<number>();
  useHostLoader(setLoading, !isReady);
  useTimeout(() => setIsReady(true), BEFORE_PLAYERS, !isReady);

  const frame = [progressLook.videoFrame, { aspectRatio }];
  if (!isReady)
    return (
      <View style={frame}>
        <CustomSkeleton />
      </View>
    );

  const isList = 'length' in treatmentDetails;
  const plans = (isList ? treatmentDetails : [treatmentDetails]).map(
    ({ treatment_plan_in_effect: plan }, index) => ({
      id: index + 1,
      video: plan?.treatment_plan,
      viewer: plan?.d3_viewer?.url,
      caption: isCompleted && (
        <Text style={[typography.note, typography.centred]}>
          {index === 0 ? translations.aligners : refinementName(index)}
        </Text>
      ),
    }),
  );
  if (plans.length === 0)
    return <Text style={[typography.note, typography.centred]}>{translations.no_items}</Text>;

  return (
    <>
      {plans.map(({ id, video, caption }) => (
        <View key={id} style={styles.entry}>
          <View style={[frame, !video && styles.withoutVideo]}>
            {video ? (
              <CustomVideoPlayer
                videoUri={video}
                navigation={navigation}
                setAspectRatio={setAspectRatio}
                blueEnabled
                comingFrom="MyProgress"
                treatmentType={isList ? 'Refinement' : treatmentSelected(treatmentDetails)}
                id={id}
                isActive={playing === id}
                setActive={setPlaying}
              />
            ) : (
              <Text style={typography.note}>{translations.video_not_available}</Text>
            )}
          </View>
          {caption}
        </View>
      ))}
      {plans.map(({ id, viewer, caption }) =>
        viewer ? (
          <View key={id} style={styles.entry}>
            <ActionButton
              kind={plans.length > 1 ? 'outlined' : 'filled'}
              text={translations.show_3d_viewer}
              onPress={() => handleShow3dViewerPress(viewer)}
            />
            {caption}
          </View>
        ) : null,
      )}
    </>
  );
};

const styles = StyleSheet.create({
  entry: { gap: 8, marginBottom: 8 },
  withoutVideo: { alignItems: 'center', justifyContent: 'center' },
});
