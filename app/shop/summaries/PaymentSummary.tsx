import { Image, StyleSheet, Text, View } from 'react-native';

import { typography } from '@/components/text/typography';
import { global_images } from '@/core/constants/global_images';
import { CARD_IMAGE } from '@/core/shop/cardImages';
import type { PaymentInfo } from '@/core/shop/records';
import { translations } from '@/localization/translations';

import { methodOf, PAYMENT_METHODS } from '../checkout/paymentMethods';
import { purchaseLook as look } from './purchaseLook';

const Card = ({
  paymentInstrumentData,
  last4Digits,
  expirationMonth,
  expirationYear,
}: PaymentInfo) => {
  const network = paymentInstrumentData?.binData?.network ?? '';
  return (
    <View style={[look.row, styles.wrapped]}>
      <Image
        accessible
        accessibilityLabel={network || translations.digital_payment}
        source={CARD_IMAGE[network] ?? global_images.payment_card}
        resizeMode="contain"
        style={styles.card}
      />
      <Text style={[typography.small, styles.digits]}>{last4Digits}</Text>
      {expirationMonth && expirationYear ? (
        <Text
          style={typography.note}
        >{`${translations.exp}: ${expirationMonth}/${expirationYear}`}</Text>
      ) : null}
    </View>
  );
};

type Props = { paymentMethod?: string; paymentInfo?: PaymentInfo };

export const PaymentSummary = ({ paymentMethod, paymentInfo }: Props) => {
  const method = methodOf(paymentMethod);
  return (
    <View style={look.lines}>
      <Text style={typography.smallStrong}>{translations.next_payment}</Text>
      {method && !PAYMENT_METHODS[method].isCharged ? (
        <View style={look.row}>
          {PAYMENT_METHODS[method].icon}
          <Text style={typography.small}>{translations[method]}</Text>
        </View>
      ) : (
        paymentInfo && <Card {...paymentInfo} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { width: 40, height: 26 },
  wrapped: { flexWrap: 'wrap' },
  digits: { flexGrow: 1 },
});
