import { Image, StyleSheet, Text, View } from 'react-native';

import { global_images } from '@/core/constants/global_images';
import { CARD_IMAGE } from '@/core/shop/cardImages';
import type { PaymentInfo } from '@/core/shop/records';
import { translations } from '@/localization/translations';

import { methodOf, waysToPay } from '../checkout/waysToPay';
import { shopText } from '../components/shopText';
import { purchaseLook as look } from './purchaseLook';

const Card = ({
  paymentInstrumentData,
  last4Digits,
  expirationMonth,
  expirationYear,
}: PaymentInfo) => {
  const network = paymentInstrumentData?.binData?.network ?? '';
  return (
    <View style={look.row}>
      <Image
        accessible
        accessibilityLabel={network || translations.digital_payment}
        source={CARD_IMAGE[network] ?? global_images.payment_card}
        resizeMode="contain"
        style={styles.card}
      />
      <Text style={[shopText.body, look.wide]}>{last4Digits}</Text>
      {expirationMonth && expirationYear ? (
        <Text
          style={look.quiet}
        >{`${translations.exp}: ${expirationMonth}/${expirationYear}`}</Text>
      ) : null}
    </View>
  );
};

type Props = { paymentMethod?: string; paymentInfo?: PaymentInfo | null };

export const PaymentSummary = ({ paymentMethod, paymentInfo }: Props) => {
  const method = methodOf(paymentMethod);
  return (
    <View style={look.lines}>
      <Text style={shopText.strong}>{translations.next_payment}</Text>
      {method && !waysToPay[method].isCharged ? (
        <View style={look.row}>
          {waysToPay[method].icon}
          <Text style={shopText.body}>{translations[method]}</Text>
        </View>
      ) : (
        paymentInfo && <Card {...paymentInfo} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ card: { width: 40, height: 26 } });
