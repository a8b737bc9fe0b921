import { useEffect, useState } from 'react';

import { shareAppsByCountry } from '@/core/constants/shareApps';
import type { ShareApp } from '@/core/constants/shareApps';
import type { ReferralBanner } from '@/core/records/Referral';

import { copyAndTell, displayToastAfterCopy } from './copying';
import { shareReferralEvent } from './shareEvent';
import {
  checkInstalledApps,
  convertImageToBase64,
  handleGenericShare,
  handleNativeShare,
} from './shareOperations';
import type { ShareTarget } from './shareOperations';

export type ShareMedia = (
  ...choice: [kind: 'app', app: ShareTarget, imageSupported: boolean] | [kind: 'other']
) => void;

/** Short, since the link can be shared without its picture. */
const LONGEST_WAIT = 5000;

/** The banner as a data address, and whether the wait for it is over, with or without a picture. */
export const useBannerImage = ({ images }: ReferralBanner) => {
  const address = images?.MAIN;
  const [image, setImage] = useState('');
  const [ended, setEnded] = useState<string>();
  useEffect(() => {
    if (!address) return;
    let isWanted = true;
    void convertImageToBase64(address, (data) => isWanted && setImage(data)).then(
      () => isWanted && setEnded(address),
    );
    const timer = setTimeout(() => setEnded(address), LONGEST_WAIT);
    return () => {
      clearTimeout(timer);
      isWanted = false;
    };
  }, [address]);
  return { image, hasEnded: !address || ended === address };
};

type Shared = {
  referral: ReferralBanner;
  link: string;
  /** Whose messengers are looked for. */
  country: string | undefined;
  /** What analytics calls the system's sheet on this page. */
  moreOption: string;
};

/** What a page needs for its `ShareCard`. `installedApps` is missing until they are known. */
export const useSharing = ({ referral, link, country = '', moreOption }: Shared) => {
  const banner = useBannerImage(referral);
  const [installedApps, setInstalledApps] = useState<readonly ShareApp[]>();
  useEffect(() => {
    void checkInstalledApps(shareAppsByCountry[country] ?? [], setInstalledApps);
  }, [country]);

  const shareText = referral.social_share_text ?? '';
  const shareMedia: ShareMedia = (...choice) => {
    if (choice[0] === 'other') {
      void handleNativeShare(link, shareText);
      return shareReferralEvent(moreOption);
    }
    const [, shareApp, imageSupported] = choice;
    const request = { shareApp, imageSupported, url: link, base64Image: banner.image, shareText };
    void handleGenericShare(request, { displayToastAfterCopy });
    shareReferralEvent(shareApp);
  };

  const copyLink = () => {
    void copyAndTell(link);
    shareReferralEvent('copy');
  };

  return { banner, installedApps, shareMedia, copyLink };
};
