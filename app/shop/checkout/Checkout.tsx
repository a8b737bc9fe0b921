import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { NotLoaded } from '@/components/loading/NotLoaded';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLoad } from '@/core/requests/useLoad';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';
import { allowAttachments } from '@/shell/shared/allowAttachments';

import { loadCart } from '../cart/loadCart';
import { PageWithCart } from '../orders/PageWithCart';
import { CheckoutForm } from './CheckoutForm';

/** Begins with the cart as the server holds it: what the store has may be old, or lost to a failed fetch. */
export const Checkout = ({ navigation }: ScreenProps<'Checkout'>) => {
  const cart = useLoad(loadCart, []);
  useFocusEffect(useCallback(() => bugReports.setScreen('Checkout'), []));
  useEffect(() => allowAttachments(true), []);
  return cart.status === 'loaded' ? (
    <CheckoutForm opening={cart.body} navigation={navigation} />
  ) : (
    <PageWithCart title={translations.checkout}>
      <NotLoaded load={cart} />
    </PageWithCart>
  );
};
