import { Text, TouchableOpacity } from 'react-native';

import { habitStyles } from './habitStyles';

export const TextLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={habitStyles.touchArea}>
    <Text style={habitStyles.link}>{text}</Text>
  </TouchableOpacity>
);
