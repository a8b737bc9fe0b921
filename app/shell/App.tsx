import { Text } from 'react-native';

import { ScaledSheet } from '@/platform/scaledSizes';
import { PhoneColumn } from './PhoneColumn';

export const App = () => (
  <PhoneColumn>
    <Text role="button" style={styles.text}>
      Xin chào, hello, สวัสดี, こんにちは, 你好 Đặng Thị Hồng
    </Text>
  </PhoneColumn>
);
const styles = ScaledSheet.create({
  text: { fontFamily: 'SofiaProBold', fontSize: '22@ms', margin: 40 },
});
