import { useState } from 'react';
import { Image } from 'react-native';
import type { ImageProps } from 'react-native';

type Props = Omit<ImageProps, 'source' | 'onError'> & { uri?: string };

/** A picture that came with a message. One that cannot be loaded leaves no gap. */
export const MessagePicture = ({ uri, ...image }: Props) => {
  const [missing, setMissing] = useState<string>();
  return uri && uri !== missing ? (
    <Image aria-hidden source={{ uri }} onError={() => setMissing(uri)} {...image} />
  ) : null;
};
