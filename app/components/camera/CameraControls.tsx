import { useEffect } from 'react';
import type { ComponentType } from 'react';
import { Pressable, Text, View } from 'react-native';

import { GalleryIcon } from '@/components/icons/GalleryIcon';
import type { IconProps } from '@/components/icons/Icon';
import { RetakeIcon } from '@/components/icons/RetakeIcon';
import { SwitchCameraIcon } from '@/components/icons/SwitchCameraIcon';
import { TickIcon } from '@/components/icons/TickIcon';
import { NextStep } from '@/components/layout/NextStep';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { noteAnswer } from '@/platform/modals/layers';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { say } from '../text/say';
import { typography } from '../text/typography';

type SideButtonProps = {
  label: string;
  icon: ComponentType<IconProps>;
  onPress: () => void;
  disabled: boolean;
  /** Sets the next step apart. */
  color?: string;
  hasCaption?: boolean;
};

const SideButton = ({
  label,
  icon: Icon,
  onPress,
  disabled,
  color,
  hasCaption,
}: SideButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [
      styles.sideButton,
      color !== undefined && { backgroundColor: color },
      (pressed || disabled) && styles.faded,
    ]}
  >
    <Icon color={Colors.WHITE} />
    {hasCaption && (
      <Text numberOfLines={1} style={styles.caption}>
        {label}
      </Text>
    )}
  </Pressable>
);

type LiveProps = {
  isBusy: boolean;
  canCapture?: boolean;
  hasCaptions?: boolean;
  onPick: () => void;
  onCapture: () => void;
  onFlip: () => void;
};

export const LiveControls = ({
  isBusy,
  canCapture = true,
  hasCaptions,
  onPick,
  onCapture,
  onFlip,
}: LiveProps) => (
  <NextStep style={[styles.bar, hasCaptions && styles.captioned]}>
    <SideButton
      label={translations.OBT_Camera_upload}
      icon={GalleryIcon}
      onPress={onPick}
      hasCaption={hasCaptions}
      disabled={isBusy}
    />
    <Pressable
      role="button"
      aria-label={translations.take_photo}
      disabled={isBusy || !canCapture}
      onPress={onCapture}
      style={({ pressed }) => [styles.ring, (pressed || isBusy || !canCapture) && styles.faded]}
    >
      <View style={styles.disc} />
    </Pressable>
    <SideButton
      label={translations.OBT_Camera_flip}
      icon={SwitchCameraIcon}
      onPress={onFlip}
      hasCaption={hasCaptions}
      disabled={isBusy}
    />
  </NextStep>
);

type PreviewProps = {
  disabled: boolean;
  onRetake: () => void;
  onConfirm: () => void;
  confirmColor?: string;
  confirmLabel?: string;
  confirmIcon?: ComponentType<IconProps>;
  hasCaptions?: boolean;
};

export const PreviewControls = ({
  disabled,
  onRetake,
  onConfirm,
  confirmColor = Colors.PERSIAN_GREEN,
  confirmLabel = translations.confirm,
  confirmIcon = TickIcon,
  hasCaptions,
}: PreviewProps) => {
  // The shutter that was pressed has gone.
  useEffect(() => say(`${translations.retake}, ${confirmLabel}`), [confirmLabel]);
  return (
    <NextStep style={[styles.bar, hasCaptions && styles.captioned]}>
      <SideButton
        label={translations.retake}
        icon={RetakeIcon}
        onPress={onRetake}
        hasCaption={hasCaptions}
        disabled={disabled}
      />
      <View style={[styles.ring, styles.faded]} />
      <SideButton
        label={confirmLabel}
        icon={confirmIcon}
        onPress={() => {
          // The camera may give way at once, to its summary or to the page that opened it.
          noteAnswer();
          onConfirm();
        }}
        hasCaption={hasCaptions}
        disabled={disabled}
        color={confirmColor}
      />
    </NextStep>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = ScaledSheet.create({
  bar: {
    height: '80@ms',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: '40@ms',
  },
  captioned: { marginBottom: '20@ms' },
  caption: {
    position: 'absolute',
    top: '52@ms',
    left: '-26@ms',
    width: '100@ms',
    maxWidth: '100@ms',
    ...typography.caption,
    textAlign: 'center',
    color: Colors.WHITE,
  },
  sideButton: {
    ...centred,
    width: '48@ms',
    height: '48@ms',
    borderRadius: '24@ms',
    backgroundColor: Colors.JAGUAR,
  },
  ring: {
    ...centred,
    width: '56@ms',
    height: '56@ms',
    borderWidth: 3,
    borderRadius: '28@ms',
    borderColor: Colors.WHITE,
  },
  disc: { width: '40@ms', height: '40@ms', borderRadius: '20@ms', backgroundColor: Colors.WHITE },
  faded: { opacity: 0.4 },
});
