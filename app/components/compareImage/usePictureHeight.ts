import { useEffect, useEffectEvent, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { pictureSize } from '@/platform/camera/pictureSize';

type Answer = { of: string; heightPerWidth: number };

/** The height of a picture as wide as `width`: 0 until its natural size is known. */
export const usePictureHeight = (picture: ImageSourcePropType, width: number) => {
  // Pages give a new record at every drawing; only another picture is asked for again.
  const name = JSON.stringify(picture);
  const [answer, setAnswer] = useState<Answer>();
  const [failed, setFailed] = useState<string>();
  const ask = useEffectEvent(() => pictureSize(picture));

  useEffect(() => {
    if (failed === name) return;
    let isWanted = true;
    ask().then(
      (size) => isWanted && setAnswer({ of: name, heightPerWidth: size.height / size.width }),
      () => isWanted && setFailed(name),
    );
    return () => {
      isWanted = false;
    };
  }, [failed, name]);

  return {
    height: answer?.of === name ? width * answer.heightPerWidth : 0,
    hasFailed: failed === name,
    tryAgain: () => setFailed(undefined),
  };
};
