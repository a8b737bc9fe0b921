import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { EmptyState } from '@/components/loading/EmptyState';
import { NotLoaded } from '@/components/loading/NotLoaded';
import { allowAttachments } from '@/core/logging/allowAttachments';
import { pressBack } from '@/core/navigation/back';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { refreshProfile } from '@/core/requests/refreshProfile';
import { useLoad } from '@/core/requests/useLoad';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { bugReports } from '@/platform/outside/bugReports/bugReports';

import { loadCart } from '../cart/loadCart';
import { useKeptOrder } from '../order/keptOrder';
import { wordsOf } from '../order/orderRules';
import { holdsUpCheckout } from '../order/orderStates';
import { resumeKeptOrder } from '../order/resumeKeptOrder';
import { UnsettledOrder } from '../order/UnsettledOrder';
import { PageWithCart } from '../orders/PageWithCart';
import { CheckoutForm } from './CheckoutForm';
import { canPayIn } from './paymentMethods';

const openCart = async () => {
  await resumeKeptOrder();
  const [cart] = await Promise.all([loadCart(), refreshProfile()]);
  return cart;
};

/** Begins with the cart as the server holds it: what the store has may be old, or lost to a failed fetch. */
const FreshCheckout = ({ navigation }: Pick<ScreenProps<'Checkout'>, 'navigation'>) => {
  const cart = useLoad(openCart, []);
  return cart.status === 'loaded' ? (
    <CheckoutForm opening={cart.body} navigation={navigation} />
  ) : (
    <PageWithCart title={translations.checkout}>
      <NotLoaded load={cart} />
    </PageWithCart>
  );
};

export const Checkout = ({ navigation }: ScreenProps<'Checkout'>) => {
  const kept = useKeptOrder();
  const isHeldUp = kept && holdsUpCheckout(kept);
  // The cart's button then says "Check again".
  const [isAskedFor] = useState(
    () => isHeldUp && navigation.getState().routes.at(-2)?.name === 'Cart',
  );
  useFocusEffect(useCallback(() => bugReports.setScreen('Checkout'), []));
  useEffect(() => allowAttachments(true), []);
  const canPay = useAppSelector(({ auth }) => canPayIn(auth.countryDetails.countryCode));
  if (isHeldUp)
    return (
      <PageWithCart
        title={translations.checkout}
        // Under the cart, the bank's page would wait unseen.
        onClickCart={() => {
          pressBack();
          navigateTo('Cart');
        }}
      >
        <UnsettledOrder news={wordsOf(kept)} isAskedFor={isAskedFor} />
      </PageWithCart>
    );
  if (!canPay)
    return (
      <PageWithCart title={translations.checkout}>
        <EmptyState title={translations.payment_not_available} />
      </PageWithCart>
    );
  return <FreshCheckout navigation={navigation} />;
};
