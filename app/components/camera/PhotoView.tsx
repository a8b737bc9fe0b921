import { useState } from 'react';
import { ActivityIndicator, Image, Platform, StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { usePhotoSource } from '@/platform/camera/photoStore';
import { sharpUpTo } from '@/platform/media/sharpUpTo';

import { SideMarks } from './SideMarks';

type Props = {
  /** On the phone or in storage. */
  uri: string | undefined;
  /** Without one, screen readers pass over the photo. */
  label?: string;
  hasSpinner?: boolean;
  hasSideMarks?: boolean;
  resizeMode?: 'cover' | 'contain';
  /** How many times its frame the photo may be enlarged, and still be sharp. */
  maxZoom?: number;
  onLoad?: () => void;
  onError?: () => void;
  /** The frame, which needs a size. */
  style?: StyleProp<ViewStyle>;
};

/** A photo that fills its frame, under a spinner while it loads. */
export const PhotoView = ({
  uri,
  label,
  hasSpinner = true,
  hasSideMarks,
  resizeMode = 'cover',
  maxZoom = 1,
  onLoad,
  onError,
  style,
}: Props) => {
  const source = usePhotoSource(uri);
  const [settled, setSettled] = useState<string>();
  return (
    <View
      {...(label
        ? { accessible: true, role: 'img', 'aria-label': label }
        : { 'aria-hidden': true })}
      accessibilityIgnoresInvertColors
      style={[styles.frame, style]}
    >
      {source && (
        <Image
          source={{ uri: source }}
          resizeMode={resizeMode}
          // Android would hold a photo from storage in its full size, 48 MB, also for a thumbnail.
          resizeMethod="resize"
          // Android's alone.
          resizeMultiplier={maxZoom}
          fadeDuration={0}
          onLoad={onLoad}
          onError={onError}
          onLoadEnd={() => setSettled(source)}
          style={Platform.OS === 'ios' ? sharpUpTo(maxZoom) : StyleSheet.absoluteFill}
        />
      )}
      {hasSideMarks && source ? <SideMarks /> : null}
      {hasSpinner && source && source !== settled && (
        <ActivityIndicator aria-hidden color={Colors.LIGHT_BLUE} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
