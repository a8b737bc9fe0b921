import type { ComponentType } from 'react';
import { Pressable, View } from 'react-native';

import { GalleryIcon } from '@/components/icons/GalleryIcon';
import type { IconProps } from '@/components/icons/Icon';
import { RetakeIcon } from '@/components/icons/RetakeIcon';
import { SwitchCameraIcon } from '@/components/icons/SwitchCameraIcon';
import { TickIcon } from '@/components/icons/TickIcon';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type SideButtonProps = {
  label: string;
  icon: ComponentType<IconProps>;
  onPress: () => void;
  disabled: boolean;
  /** Sets the next step apart. */
  color?: string;
};

const SideButton = ({ label, icon: Icon, onPress, disabled, color }: SideButtonProps) => (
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
  </Pressable>
);

type LiveProps = { isBusy: boolean; onPick: () => void; onCapture: () => void; onFlip: () => void };

export const LiveControls = ({ isBusy, onPick, onCapture, onFlip }: LiveProps) => (
  <View style={styles.bar}>
    <SideButton
      label={translations.OBT_Camera_upload}
      icon={GalleryIcon}
      onPress={onPick}
      disabled={isBusy}
    />
    <Pressable
      role="button"
      aria-label={translations.take_photo}
      disabled={isBusy}
      onPress={onCapture}
      style={({ pressed }) => [styles.ring, (pressed || isBusy) && styles.faded]}
    >
      <View style={styles.disc} />
    </Pressable>
    <SideButton
      label={translations.OBT_Camera_flip}
      icon={SwitchCameraIcon}
      onPress={onFlip}
      disabled={isBusy}
    />
  </View>
);

type PreviewProps = {
  disabled: boolean;
  onRetake: () => void;
  onConfirm: () => void;
  confirmColor?: string;
};

export const PreviewControls = ({
  disabled,
  onRetake,
  onConfirm,
  confirmColor = Colors.LIGHT_BLUE,
}: PreviewProps) => (
  <View style={styles.bar}>
    <SideButton
      label={translations.retake}
      icon={RetakeIcon}
      onPress={onRetake}
      disabled={disabled}
    />
    <View style={[styles.ring, styles.faded]} />
    <SideButton
      label={translations.confirm}
      icon={TickIcon}
      onPress={onConfirm}
      disabled={disabled}
      color={confirmColor}
    />
  </View>
);

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = ScaledSheet.create({
  bar: {
    height: '80@ms',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: '40@ms',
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
