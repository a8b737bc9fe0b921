import { StyleSheet } from 'react-native';

/** What the photo screens have in common. */
export const photoLook = StyleSheet.create({ pressed: { opacity: 0.6 } });
