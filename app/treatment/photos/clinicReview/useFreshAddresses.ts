import { useRef, useState } from 'react';

import type { UploadedKey } from '@/core/records/PhotoRecords';
import { isBody } from '@/core/requests/answers';
import { getPresignedUrl } from '@/core/requests/photos/uploadImage';

/**
 * Where uploaded photos can be seen. The addresses kept with a series run out after a while: `renew`
 * asks for new ones, once in a visit, when a photo does not show.
 */
export const useFreshAddresses = (photos: readonly (UploadedKey | null)[]) => {
  const [renewed, setRenewed] = useState<Readonly<Record<string, string>>>({});
  const hasAsked = useRef(false);

  const renew = async () => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    const kept = photos.filter((photo) => photo !== null);
    const answer = await getPresignedUrl(kept.map(({ s3Key }) => s3Key));
    if (!answer || !isBody(answer)) return;
    setRenewed(
      Object.fromEntries(
        kept.map(({ s3Key, signedUrl }) => [signedUrl, answer.get[s3Key] ?? signedUrl]),
      ),
    );
  };

  return {
    addresses: photos.map((photo) =>
      photo ? (renewed[photo.signedUrl] ?? photo.signedUrl) : undefined,
    ),
    renew: () => void renew(),
  };
};
