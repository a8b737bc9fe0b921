import { useRef } from 'react';
import type { ViewInstance } from 'react-native';

import { translations } from '@/localization/translations';
import { captureFramedPhoto } from '@/platform/camera/framedPhoto';
import type { Framing } from '@/platform/camera/framedPhoto';
import { untilSo } from '@/platform/device/timeLimit';

const DRAWING_LIMIT = 5000;
/** For the picture, and the last gesture, to be on the screen. */
const SETTLING = 200;

type Capture = Pick<Framing, 'photo' | 'quality'> & { zoom: () => Framing['zoom'] };

/**
 * The frame of a photo that is captured as it stands there. A phone captures what the frame shows, which
 * is nothing, or half of it, until the picture in it is drawn. `picture` names that picture: another
 * view of the same photo is drawn anew.
 */
export const usePhotoFrame = (picture: string) => {
  const frame = useRef<ViewInstance>(null);
  const drawn = useRef<string>(undefined);

  const capture = async ({ zoom, ...framing }: Capture) => {
    await untilSo(DRAWING_LIMIT, () => drawn.current === picture).catch(() => {
      throw new Error(translations.something_went_wrong_description);
    });
    await new Promise((resolve) => setTimeout(resolve, SETTLING));
    return captureFramedPhoto({ view: frame, zoom: zoom(), ...framing });
  };

  const onLoad = () => {
    drawn.current = picture;
  };
  return { frame, onLoad, capture };
};

export type PhotoFrame = ReturnType<typeof usePhotoFrame>;
