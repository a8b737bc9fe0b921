import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { TextLink } from '@/components/buttons/TextLink';
import { CloseRedFilled } from '@/components/icons/CloseRedFilled';
import { TickGreenFilled2 } from '@/components/icons/TickGreenFilled2';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import type { WarrantyDevice } from '@/core/records/Warranty';
import { isBody } from '@/core/requests/answers';
import { useSend } from '@/core/requests/useSend';
import { useAppSelector } from '@/core/store/hooks';
import { formatString, translations } from '@/localization/translations';

import { Heading } from '../Heading';
import type { PurchaseOption } from '../warrantyConstants';
import { look } from '../warrantyLook';
import { getUserWarrantyDevices, updateProductSource } from '../warrantyRequests';
import { PurchasePopup } from './PurchasePopup';
import { isCovered, writtenDay } from './warrantyStatus';

const saveSource = async (source: string, deviceId: string) => {
  const answer = await updateProductSource({ source }, deviceId);
  if (!isBody(answer)) return answer;
  logEvent(events.warranty_activation_purchased_platform_selected.id, { purchased_from: source });
  await getUserWarrantyDevices({ keepsKnown: true });
  return answer;
};

const statuses = {
  covered: {
    Icon: TickGreenFilled2,
    text: 'warranty_warranty_activated',
    color: Colors.DEEP_SEA,
  },
  expired: { Icon: CloseRedFilled, text: 'warranty_warranty_expired', color: Colors.ALIZARIN },
} as const;

const Status = ({ isActive }: { isActive: boolean }) => {
  const { Icon, text, color } = statuses[isActive ? 'covered' : 'expired'];
  return (
    <View style={[look.row, styles.details]}>
      <Icon width={13} />
      <Text style={[typography.smallStrong, { color }]}>{translations[text]}</Text>
    </View>
  );
};

const Detail = ({ label, value }: { label: string; value?: string | false }) =>
  value ? (
    <Text style={typography.small}>
      {label}: <Text style={typography.note}>{value}</Text>
    </Text>
  ) : null;

/** A device's cover, and the question where it was bought for as long as that is not known. */
export const AboutDevice = ({ device }: { device: WarrantyDevice }) => {
  const countryCode = useAppSelector(({ auth }) => auth.countryDetails.countryCode);
  const { send, isSending } = useSend();
  const [isAsking, setIsAsking] = useState(false);
  const [chosen, setChosen] = useState<PurchaseOption>();
  // Shows also where the devices could not be loaded anew.
  const [savedSource, setSavedSource] = useState('');
  const source = device.source || savedSource;
  const isActive = isCovered(device);

  const handleUpdateSource = async () => {
    if (!chosen) return;
    await send(() => saveSource(chosen.option, device.id), {
      onSuccess: () => setSavedSource(chosen.option),
    });
    setIsAsking(false);
  };

  return (
    <View style={look.group}>
      <Heading kind="section">{translations.warranty_about_this_device}</Heading>
      <View style={[look.panel, styles.details]}>
        {isActive !== undefined && (
          <>
            <Status isActive={isActive} />
            <Detail
              label={translations.warranty_date_of_activation}
              value={writtenDay(device.warrantyActivationDate)}
            />
            <Detail
              label={translations.warranty_warranty_expiration}
              value={writtenDay(device.warrantyExpirationDate)}
            />
          </>
        )}
        <Detail
          label={translations.warranty_eligible_coverage}
          value={
            device.duration !== undefined &&
            formatString(translations.warranty_duration_year, device.duration)
          }
        />
        <Detail label={translations.warranty_purchased_from} value={source} />
      </View>
      {!source && (
        <View style={[look.panel, look.row, styles.question]}>
          <Text style={[typography.small, look.fill]}>
            {translations.warranty_where_did_you_buy_it_from}
          </Text>
          <TextLink text={translations.select} onPress={() => setIsAsking(true)} />
        </View>
      )}
      <PurchasePopup
        countryCode={countryCode}
        isPurchaseModalOpen={isAsking}
        selectedPurchaseFromOption={chosen}
        isLoading={isSending}
        handleRadioButtonClick={setChosen}
        handleConfirmButtonClick={() => void handleUpdateSource()}
        onClosePurchaseModal={() => setIsAsking(false)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  details: { gap: 8 },
  question: {
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: Colors.SUNGLOW,
    backgroundColor: Colors.IVORY,
  },
});
