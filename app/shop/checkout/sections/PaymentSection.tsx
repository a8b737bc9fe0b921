import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { AcknowledgementText } from '@/components/fields/AcknowledgementText';
import { typography } from '@/components/text/typography';
import { ADDRESS_TYPES } from '@/core/shop/shopConstants';
import { translations } from '@/localization/translations';

import { AddressSummary } from '../../summaries/AddressSummary';
import { purchaseLook as look } from '../../summaries/purchaseLook';
import type { Addresses } from '../address/useAddresses';
import { CHECKOUT_SECTIONS } from '../checkoutConstants';
import { canPayBy, isPaidWhole, paymentMethodsIn, PAYMENT_METHODS } from '../paymentMethods';
import type { PaymentMethod } from '../paymentMethods';
import { Accordion } from './Accordion';
import { ChoiceTile } from './ChoiceTile';

type Props = {
  addresses: Addresses;
  /** For a billing address of its own. */
  form: ReactNode;
  promoCodes: ReactNode;
  selectedPaymentMethod: PaymentMethod;
  setPaymentMethod: (method: PaymentMethod) => void;
  /** An order is on its way, or made. */
  isLocked: boolean;
};

export const PaymentSection = ({
  addresses,
  form,
  promoCodes,
  selectedPaymentMethod,
  setPaymentMethod,
  isLocked,
}: Props) => (
  <Accordion
    id={CHECKOUT_SECTIONS.PAYMENT_SECTION}
    title={`2. ${translations.next_payment}`}
    isOpen={!addresses.isEditShipping}
    isEditMode={!addresses.isEditShipping}
    showRightAction={false}
  >
    {promoCodes}
    <View role="radiogroup" aria-label={translations.how_would_you_like_to_pay} style={look.group}>
      <Text style={typography.strong}>{translations.how_would_you_like_to_pay}</Text>
      {paymentMethodsIn(addresses.countryCode).map((method) => (
        <ChoiceTile
          key={method}
          isSelected={method === selectedPaymentMethod && canPayBy(method)}
          disabled={isLocked || !canPayBy(method)}
          onPress={() => setPaymentMethod(method)}
        >
          {PAYMENT_METHODS[method].icon}
          <View style={look.wide}>
            <Text style={typography.smallStrong}>{translations[method]}</Text>
            {isPaidWhole(method, addresses.countryCode) && (
              <Text style={typography.caption}>{translations.Checkout_tw_cod_description}</Text>
            )}
          </View>
        </ChoiceTile>
      ))}
      {!paymentMethodsIn(addresses.countryCode).every(canPayBy) && (
        <Text style={typography.smallStrong}>{translations.payment_not_available}</Text>
      )}
    </View>
    <AcknowledgementText
      text={translations.billing_address_same_as_shipping_address}
      isChecked={addresses.isBillingSame}
      toggleChecked={addresses.toggleBillingAcknowledgement}
      disabled={isLocked}
    />
    {addresses.isBillingSame || isLocked ? (
      <AddressSummary
        address={addresses.billingAddress}
        context={ADDRESS_TYPES.Billing}
        showAddressTitle={false}
      />
    ) : (
      form
    )}
  </Accordion>
);
