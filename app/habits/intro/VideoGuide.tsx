import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icons } from '@/components/icons/Icons';
import { PauseIcon } from '@/components/icons/PauseIcon';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { CustomLoader } from '@/components/loading/CustomLoader';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { buildSetting } from '@/core/config/buildSettings';
import { Colors } from '@/core/constants/Colors';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { translations } from '@/localization/translations';
import { REQUEST_TIME_LIMIT } from '@/platform/device/timeLimit';
import { useTimeout } from '@/platform/device/useTimeout';
import { VideoSurface } from '@/platform/media/VideoSurface';
import type { VideoHandle } from '@/platform/media/VideoSurface';
import { StatusBar } from '@/platform/screen/StatusBar';

import { RowButton } from '../RowButton';

type Playback = 'loading' | 'playing' | 'paused' | 'ended' | 'failed';

/** The short film that introduces habits. */
export const VideoGuide = ({ navigation }: ScreenProps<'OnBoardingWithMedia'>) => {
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const video = useRef<VideoHandle>(null);
  const [playback, setPlayback] = useState<Playback>('loading');
  const [isMuted, setIsMuted] = useState(true);
  const isPaused = playback === 'paused' || playback === 'ended';

  // A film that never comes reports no error.
  useTimeout(() => setPlayback('failed'), REQUEST_TIME_LIMIT, playback === 'loading');

  const replay = () => {
    video.current?.seek(0);
    setPlayback('playing');
  };
  const togglePaused = () =>
    playback === 'ended' ? replay() : setPlayback(isPaused ? 'playing' : 'paused');
  const skip = () => {
    if (playback === 'loading' || playback === 'playing') setPlayback('paused');
    navigation.navigate('Habits', { comingFrom: 'VideoGuide' });
  };

  const icon = { size: 22, color: playback === 'failed' ? Colors.GRAY_58 : Colors.JAGUAR };
  return (
    <View style={styles.screen}>
      {isFocused && <StatusBar barStyle="light-content" />}
      {playback === 'failed' ? (
        <LoadFailure
          isOnDark
          message={translations.video_not_available}
          onTryAgain={() => setPlayback('loading')}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <>
          <VideoSurface
            ref={video}
            uri={buildSetting('HABIT_VIDEO_URL')}
            fit="cover"
            isPaused={isPaused}
            isMuted={isMuted}
            onLoad={() => setPlayback((now) => (now === 'loading' ? 'playing' : now))}
            onEnd={() => setPlayback('ended')}
            onError={() => setPlayback('failed')}
          />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={isPaused ? translations.video_play : translations.video_pause}
            onPress={togglePaused}
            style={[StyleSheet.absoluteFill, styles.middle]}
          >
            {isPaused && (
              <View style={[styles.middle, styles.pause]}>
                <PauseIcon width={40} color={Colors.WHITE} />
              </View>
            )}
          </Pressable>
        </>
      )}
      {/* Under the ways out: a video that never comes must hold nobody here. */}
      {playback === 'loading' && (
        <View collapsable={false} style={[StyleSheet.absoluteFill, styles.loader]}>
          <CustomLoader />
        </View>
      )}
      <CustomHeader />
      <View style={[styles.buttons, { marginBottom: bottom + 32 }]}>
        <RowButton
          text={playback === 'ended' ? translations.next : translations.skip}
          onPress={skip}
        />
        {playback === 'ended' ? (
          <RowButton
            accessibilityLabel={translations.video_play_again}
            svgIcon={<Icons.MaterialCommunityIcons name="restart" {...icon} />}
            onPress={replay}
          />
        ) : (
          <RowButton
            accessibilityLabel={isMuted ? translations.video_sound_on : translations.video_mute}
            svgIcon={<Icons.Feather name={isMuted ? 'volume-x' : 'volume-2'} {...icon} />}
            disabled={playback === 'failed'}
            onPress={() => setIsMuted(!isMuted)}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between', backgroundColor: Colors.DARK_BLUE },
  middle: { alignItems: 'center', justifyContent: 'center' },
  pause: { width: 72, height: 72, borderRadius: 36, backgroundColor: Colors.NEW_MIDNIGHT_BLUE },
  loader: { zIndex: 0 },
  buttons: { flexDirection: 'row', gap: 12, marginHorizontal: 48 },
});
