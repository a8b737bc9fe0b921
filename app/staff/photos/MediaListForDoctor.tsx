import { memo } from 'react';
import { FlatList } from 'react-native';

import type { MediaItem } from '@/core/records/Patient';

import { ChatImageListItem } from './ChatImageListItem';

type Props = {
  media?: readonly MediaItem[];
  onPressImage?: (item: MediaItem, index: number) => void;
};

export const MediaListForDoctor = memo(function MediaListForDoctor({
  media = [],
  onPressImage,
}: Props) {
  return (
    <FlatList
      data={media}
      numColumns={4}
      // Each photo comes in its full size, and anew each time.
      windowSize={3}
      keyExtractor={({ id }, index) => `${id} ${index}`}
      renderItem={({ item, index }) => (
        <ChatImageListItem
          comefrom="doctor"
          image={item.image}
          date={item.date}
          onPressItem={() => onPressImage?.(item, index)}
        />
      )}
    />
  );
});
