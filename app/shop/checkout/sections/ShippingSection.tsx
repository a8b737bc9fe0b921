import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { AcknowledgementText } from '@/components/fields/AcknowledgementText';
import { LockIcon } from '@/components/icons/LockIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { AddressSummary } from '../../summaries/AddressSummary';
import { purchaseLook as look } from '../../summaries/purchaseLook';
import { AddressCard } from '../address/AddressCard';
import type { Addresses } from '../address/useAddresses';
import { CHECKOUT_SECTIONS } from '../checkoutConstants';
import { Accordion } from './Accordion';

type Props = {
  addresses: Addresses;
  form: ReactNode;
  /** An order is on its way, or made. */
  isLocked: boolean;
  shippingCharges: number;
  currencyCode?: string;
};

const SavedAddresses = ({ addresses, form }: Pick<Props, 'addresses' | 'form'>) => (
  <>
    <View role="radiogroup" aria-label={translations.shipping_address} style={look.group}>
      {addresses.shippingAddresses.map((address) => (
        <View key={address._id} style={look.lines}>
          {address.isDefault && (
            <Text style={typography.note}>{translations.saved_address_default}</Text>
          )}
          <AddressCard
            address={address}
            isSelected={address._id === addresses.shipping.id}
            handleCardPress={addresses.onSelectAddress}
            handleEditPress={addresses.onClickEditAddress}
          />
        </View>
      ))}
      <AddressCard
        type="add"
        isSelected={addresses.isAdding}
        handleCardPress={addresses.handleAddAddress}
      />
    </View>
    {addresses.isAdding && (
      <>
        {form}
        <AcknowledgementText
          text={translations.saved_address_make_this_my_preferred_address}
          isChecked={addresses.isPreferred}
          toggleChecked={addresses.toggleChecked}
        />
      </>
    )}
  </>
);

export const ShippingSection = ({
  addresses,
  form,
  isLocked,
  shippingCharges,
  currencyCode,
}: Props) => (
  <Accordion
    id={CHECKOUT_SECTIONS.SHIPPING_SECTION}
    title={`1. ${translations.shipping}`}
    isOpen
    isEditMode={addresses.isEditShipping}
    showRightAction={!addresses.isEditShipping}
    showEditOption
    onEdit={isLocked ? undefined : addresses.handleEditShipping}
  >
    {addresses.isEditShipping ? (
      <>
        {addresses.shippingAddresses.length > 0 ? (
          <SavedAddresses addresses={addresses} form={form} />
        ) : (
          form
        )}
        <View style={look.row}>
          <LockIcon width={20} color={Colors.GRAY_40} />
          <Text style={[typography.caption, look.wide]}>
            {translations.your_privacy_is_important}
          </Text>
        </View>
      </>
    ) : (
      <AddressSummary
        address={addresses.shippingAddress}
        deliveryCharge={shippingCharges}
        currencyCode={currencyCode}
      />
    )}
  </Accordion>
);
