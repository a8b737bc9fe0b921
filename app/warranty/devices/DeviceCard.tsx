import { Text, TouchableOpacity, View } from 'react-native';

import { ArrowRight } from '@/components/icons/ArrowRight';
import { typography } from '@/components/text/typography';
import type { WarrantyDevice } from '@/core/records/Warranty';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../warrantyLook';
import { DevicePicture } from './DevicePicture';
import { statusLine } from './warrantyStatus';

type Props = { device: WarrantyDevice; onCardPress?: () => void };

export const DeviceCard = ({ device, onCardPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.7}
    onPress={onCardPress}
    style={look.row}
  >
    <DevicePicture device={device} style={styles.picture} />
    <View style={look.fill}>
      <Text style={typography.smallStrong}>{device.product.name}</Text>
      <Text style={typography.small}>{device.serialNumber}</Text>
      <Text style={typography.caption}>{statusLine(device)}</Text>
    </View>
    <ArrowRight width={16} />
  </TouchableOpacity>
);

const styles = ScaledSheet.create({ picture: { width: '48@ms', borderRadius: 8 } });
