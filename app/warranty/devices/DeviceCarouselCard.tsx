import { Text, View } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';
import { IconButton } from '@/components/buttons/IconButton';
import { PlusIconBlack } from '@/components/icons/PlusIconBlack';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { WarrantyDevice } from '@/core/records/Warranty';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../warrantyLook';
import { DevicePicture } from './DevicePicture';
import { statusLine } from './warrantyStatus';

/** After the devices comes a card to add one. */
export type CarouselItem = WarrantyDevice | { plusIcon: true };

type Props = { device: CarouselItem; handleClick?: () => void };

export const DeviceCarouselCard = ({ device, handleClick }: Props) =>
  'plusIcon' in device ? (
    <IconButton
      accessible
      accessibilityLabel={translations.warranty_activate_warranty}
      icon={<PlusIconBlack width={24} />}
      onClick={handleClick}
      containerStyle={[styles.card, styles.plus]}
    />
  ) : (
    <View style={styles.card}>
      <DevicePicture device={device} style={styles.picture} />
      <View style={styles.words}>
        <Text style={[typography.smallStrong, typography.centred, styles.name]}>
          {device.product.name}
        </Text>
        <Text style={[typography.small, typography.centred]}>{device.serialNumber}</Text>
        <Text style={[typography.caption, typography.centred, styles.status]}>
          {statusLine(device)}
        </Text>
        <CustomButton
          text={translations.warranty_device_detail}
          accessibilityLabel={`${translations.warranty_device_detail}, ${device.serialNumber ?? ''}`}
          handleButtonClick={handleClick}
          containerStyle={[look.buttonFrame, styles.buttonFrame]}
          buttonStyle={styles.button}
          textStyle={[typography.smallStrong, typography.onDark]}
        />
      </View>
    </View>
  );

const styles = ScaledSheet.create({
  card: {
    width: '172@ms',
    marginRight: 16,
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: Colors.WHITE_SMOKE,
  },
  plus: { minHeight: '172@ms', alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%' },
  words: { flexGrow: 1, padding: 12 },
  name: { flexGrow: 1, minHeight: '48@ms', lineHeight: '24@ms' },
  status: { minHeight: '34@ms', marginBottom: 4 },
  buttonFrame: { minHeight: 44 },
  button: { backgroundColor: Colors.LIGHT_BLUE },
});
