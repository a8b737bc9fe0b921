import { useRef } from 'react';

import { navigateToProfileStack } from '@/core/navigation/navigateToProfileStack';
import { openSkyTrail, PageTypes } from '@/core/skyTrail/openSkyTrail';
import { useAuthHook } from '@/core/skyTrail/useAuthHook';
import { useAppSelector } from '@/core/store/hooks';

import { destinationOf } from './purchasedProducts';
import type { PurchasedProduct } from './purchasedProducts';

/** What a press on a purchased product does. `isOpening` holds while the token is fetched. */
export const useNavigateToSkyTrail = () => {
  const skyTrail = useAppSelector(({ featureFlag }) => featureFlag.skyTrail);
  const user = useAppSelector(({ auth }) => auth.user);
  const { getAuthToken, loading: isOpening } = useAuthHook();
  const isPressed = useRef(false);

  const navigateToSkyTrail = async (product: PurchasedProduct) => {
    if (!skyTrail || isPressed.current) return;
    isPressed.current = true;
    const token = await getAuthToken();
    isPressed.current = false;

    const destination = destinationOf(product, user.roles);
    if (destination === 'RetainerJourney')
      navigateToProfileStack('RetainerJourney', { comingFrom: 'NewHome' });
    if (destination === 'SkyTrail')
      await openSkyTrail(user.countryId, user.language, token, false, PageTypes.RETAINER);
  };

  return { navigateToSkyTrail, skyTrail, isOpening };
};
