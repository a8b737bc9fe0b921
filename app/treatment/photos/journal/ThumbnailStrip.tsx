import { useRef } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { PhotoView } from '@/components/camera/PhotoView';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import type { MediaItem } from '@/core/records/PhotoRecords';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { CELL, PITCH, useStripScrolling } from './useStripScrolling';
import type { StripControl } from './useStripScrolling';

type Props = StripControl & {
  photos: readonly MediaItem[];
  sourceOf: (photo: MediaItem) => string | undefined;
  labelOf: (photo: MediaItem) => string;
  tagOf: (photo: MediaItem) => string;
};

const FIRST_DRAWN = 6;

export const ThumbnailStrip = ({ photos, sourceOf, labelOf, tagOf, ...control }: Props) => {
  const { width } = useAppWindow();
  const { list, centre, scrollProps } = useStripScrolling(photos.length, control);
  // Room for the first and the last thumbnail to reach the middle.
  const lead = (width - CELL) / 2;

  const hasOpened = useRef(false);
  const openAtCentred = (contentWidth: number) => {
    if (hasOpened.current || contentWidth < width + control.centred * PITCH - 1) return;
    hasOpened.current = true;
    centre(control.centred, false);
  };

  return (
    <FlatList
      ref={list}
      horizontal
      data={photos}
      keyExtractor={({ id }) => String(id)}
      getItemLayout={(_, index) => ({ index, length: PITCH, offset: lead + PITCH * index })}
      onContentSizeChange={openAtCentred}
      initialNumToRender={FIRST_DRAWN}
      windowSize={5}
      updateCellsBatchingPeriod={50}
      removeClippedSubviews={false}
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      scrollEventThrottle={16}
      {...scrollProps}
      style={styles.strip}
      contentContainerStyle={{ paddingLeft: lead, paddingRight: lead - (PITCH - CELL) }}
      renderItem={({ item, index }) => {
        const isCentred = index === control.centred;
        return (
          <Pressable
            role="button"
            aria-label={`${labelOf(item)} ${tagOf(item)}`}
            {...currentProps(isCentred)}
            onPress={() => centre(index)}
            style={styles.cell}
          >
            <View style={[styles.thumbnail, isCentred && styles.centred]}>
              <PhotoView uri={sourceOf(item)} hasSpinner={false} style={StyleSheet.absoluteFill} />
              <Text aria-hidden allowFontScaling={false} numberOfLines={1} style={styles.tag}>
                {tagOf(item)}
              </Text>
            </View>
          </Pressable>
        );
      }}
    />
  );
};

const styles = ScaledSheet.create({
  strip: { flexGrow: 0 },
  cell: {
    width: CELL,
    height: CELL,
    marginRight: PITCH - CELL,
    alignItems: 'center',
    justifyContent: 'center',
  },
  thumbnail: {
    width: 48,
    height: 48,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: Colors.GRAY_35,
  },
  centred: { width: CELL, height: CELL, borderWidth: 1.5, borderColor: Colors.LIGHT_BLUE },
  tag: {
    paddingVertical: 1,
    fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD,
    fontSize: 10,
    textAlign: 'center',
    color: Colors.WHITE,
    backgroundColor: Colors.LUCKY_POINT,
    textShadowColor: Colors.BLACK,
    textShadowRadius: 3,
  },
});
