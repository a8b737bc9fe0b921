import { ActivityIndicator, Pressable, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Icons } from '../icons/Icons';

type Props = {
  playing?: boolean;
  /** The video has come to its end. */
  restart?: boolean;
  isLoading?: boolean;
  /** Shows a spinner while it loads. */
  showLoader?: boolean;
  isFullScreen?: boolean;
  blueEnabled?: boolean;
  onPlay: () => void;
  onPause?: () => void;
  onRestart?: () => void;
};

/** The one button in the middle of a video. */
export const PlayerControls = ({
  playing = false,
  restart = false,
  isLoading = false,
  showLoader = false,
  isFullScreen = false,
  blueEnabled = false,
  onPlay,
  onPause,
  onRestart,
}: Props) => {
  const size = isFullScreen ? 40 : 32;
  const look = { size, color: Colors.WHITE };
  if (isLoading && showLoader) {
    return (
      <View style={styles.button}>
        <ActivityIndicator aria-label={translations.loading} size="large" color={Colors.WHITE} />
      </View>
    );
  }
  const [label, onPress, icon] = restart
    ? [
        translations.video_play_again,
        onRestart,
        <Icons.MaterialCommunityIcons key="icon" name="restart" {...look} />,
      ]
    : playing
      ? [
          translations.video_pause,
          onPause,
          <Icons.Entypo key="icon" name="controller-paus" {...look} />,
        ]
      : [
          translations.video_play,
          onPlay,
          <Icons.Entypo key="icon" name="controller-play" {...look} />,
        ];

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        isFullScreen && styles.large,
        blueEnabled && styles.blue,
        pressed && styles.pressed,
      ]}
    >
      {icon}
    </Pressable>
  );
};

const styles = ScaledSheet.create({
  button: {
    width: '56@ms',
    height: '56@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '36@ms',
  },
  large: { width: '68@ms', height: '68@ms' },
  blue: { backgroundColor: Colors.LIGHT_BLUE },
  pressed: { opacity: 0.6 },
});
