import { Text, TouchableOpacity, View } from 'react-native';

import { ArrowRight } from '@/components/icons/ArrowRight';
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
      <Text style={look.name}>{device.product.name}</Text>
      <Text style={look.text}>{device.serialNumber}</Text>
      <Text style={look.caption}>{statusLine(device)}</Text>
    </View>
    <ArrowRight width={16} />
  </TouchableOpacity>
);

const styles = ScaledSheet.create({ picture: { width: '48@ms', borderRadius: 8 } });
