import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { PageTypes } from '@/core/website/openSkyTrail';
import { prepareSkyTrail } from '@/core/website/prepareSkyTrail';

import { destinationOf } from './purchasedProducts';
import type { PurchasedProduct } from './purchasedProducts';

/** What a press on a purchased product does. `isOpening` holds while the token is fetched. */
export const useNavigateToSkyTrail = () => {
  const skyTrail = useAppSelector(({ featureFlag }) => featureFlag.skyTrail);
  const roles = useAppSelector(({ auth }) => auth.user.roles);
  const { send, isSending: isOpening } = useSend();

  const navigateToSkyTrail = async (product: PurchasedProduct) => {
    if (!skyTrail) return;
    const destination = destinationOf(product, roles);
    await send(() => prepareSkyTrail(false, PageTypes.RETAINER), {
      leadOn: async (openSkyTrail) => {
        if (destination === 'RetainerJourney') navigateToProfileStack('RetainerJourney');
        if (destination === 'SkyTrail') await openSkyTrail();
      },
    });
  };

  return { navigateToSkyTrail, skyTrail, isOpening };
};
