import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { staffLook } from '../staffLook';

type Props = {
  source: ImageSourcePropType;
  label: string;
  onPress: () => void;
  /** Makes it a switch. */
  isOn?: boolean;
  isWaiting?: boolean;
  /** Lies over the picture. */
  children?: ReactNode;
};

export const PictureButton = ({
  source,
  label,
  onPress,
  isOn,
  isWaiting = false,
  children,
}: Props) => (
  <Pressable
    role={isOn === undefined ? 'button' : 'switch'}
    aria-label={label}
    aria-checked={isOn}
    aria-busy={isWaiting}
    onPress={onPress}
    style={({ pressed }) => [styles.button, (pressed || isWaiting) && staffLook.pressed]}
  >
    <Image aria-hidden source={source} style={styles.picture} />
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 22, height: 22 },
});
