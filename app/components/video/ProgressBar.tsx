import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Icons } from '../icons/Icons';
import { Slider } from '../fields/Slider';
import { typography } from '../text/typography';
import { getMinutesFromSeconds } from './timeLabel';

type Props = {
  /** Seconds, as is `duration`. */
  currentTime?: number;
  duration?: number;
  muted?: boolean;
  isFullScreen?: boolean;
  blueEnabled?: boolean;
  onSlideStart: () => void;
  onSlideComplete: () => void;
  onSlideCapture: (slide: { seekTime: number }) => void;
  handleMute: () => void;
  onFullScreen: () => void;
};

/** What stands along the lower edge of a video: where it is, its sound, its size. */
export const ProgressBar = ({
  currentTime = 0,
  duration = 0,
  muted = false,
  isFullScreen = false,
  blueEnabled = false,
  onSlideStart,
  onSlideComplete,
  onSlideCapture,
  handleMute,
  onFullScreen,
}: Props) => {
  const time = `${getMinutesFromSeconds(currentTime)}/${getMinutesFromSeconds(duration)}`;
  const icon = { size: 22, color: Colors.WHITE };
  return (
    <View style={styles.row}>
      <Slider
        value={currentTime}
        maximum={duration}
        color={blueEnabled ? Colors.LIGHT_BLUE : Colors.LIGHT_RED}
        onSlideStart={onSlideStart}
        onSlide={(seekTime) => onSlideCapture({ seekTime })}
        onSlideComplete={onSlideComplete}
        accessibilityLabel={translations.video_position}
        valueText={time}
      />
      <Text style={styles.time}>{time}</Text>
      <BarButton
        label={muted ? translations.video_sound_on : translations.video_mute}
        onPress={handleMute}
      >
        <Icons.Feather name={muted ? 'volume-x' : 'volume-2'} {...icon} />
      </BarButton>
      <BarButton
        label={isFullScreen ? translations.video_leave_full_screen : translations.video_full_screen}
        onPress={onFullScreen}
      >
        <Icons.Feather name={isFullScreen ? 'minimize' : 'maximize'} {...icon} />
      </BarButton>
    </View>
  );
};

type ButtonProps = { label: string; onPress: () => void; children: ReactNode };

const BarButton = ({ label, onPress, children }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
);

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: '16@ms', paddingRight: '4@ms' },
  time: {
    marginLeft: '14@ms',
    marginRight: '4@ms',
    ...typography.captionStrong,
    fontVariant: ['tabular-nums'],
    color: Colors.WHITE,
  },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
