import { Image, StyleSheet, View } from 'react-native';

import { global_images } from '@/core/constants/global_images';

export const StatusPicture = ({ name }: { name: keyof typeof global_images }) => (
  <View style={styles.frame}>
    <Image aria-hidden source={global_images[name]} resizeMode="contain" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  frame: { aspectRatio: 4 / 3 },
  picture: { width: '100%', height: '100%' },
});
