import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';

import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';

type Props = {
  text: string;
  onPress: () => void;
  backgroundColor?: string;
  textColor?: string;
  activeOpacity?: number;
  disabled?: boolean;
  isLoading?: boolean;
};

/** As wide as what it stands in. */
export const CustomBigButton = ({
  text,
  onPress,
  backgroundColor = Colors.WHITE,
  textColor = Colors.BLACK,
  activeOpacity = 1,
  disabled = false,
  isLoading = false,
}: Props) => (
  <Pressable
    role="button"
    aria-label={text}
    aria-busy={isLoading}
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      { backgroundColor },
      pressed && { opacity: activeOpacity },
    ]}
  >
    {isLoading ? (
      <ActivityIndicator aria-hidden color={Colors.BLACK} />
    ) : (
      <Text style={[typography.strong, typography.centred, { color: textColor }]}>{text}</Text>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    minHeight: 50,
    justifyContent: 'center',
    padding: 8,
    borderRadius: 12,
    boxShadow: '0 2px 8px rgba(21, 35, 72, 0.12)',
  },
});
