import { Image, Pressable, Text, View } from 'react-native';
import type { ColorValue } from 'react-native';

import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { Modal } from '@/platform/modals/Modal';
import { COLUMN_WIDTH, ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  title: string;
  hasTitle?: boolean;
  description: string;
  button1Text: string;
  button1Color?: ColorValue;
  button1Handler: () => void;
  /** The address of a picture above the title. */
  headerImage?: string;
  isVisible?: boolean;
};

/** A card over everything with one way on, and no way out. */
export const OneRedButtonPopUp = ({
  title,
  hasTitle = false,
  description,
  button1Text,
  button1Color = '',
  button1Handler,
  headerImage = '',
  isVisible = true,
}: Props) => (
  <Modal visible={isVisible} animationType="fade" level="blocking">
    <View style={styles.backdrop}>
      <AlertBox words={hasTitle ? `${title}\n${description}` : description} style={styles.card}>
        {headerImage ? (
          <Image source={{ uri: headerImage }} resizeMode="cover" style={styles.picture} />
        ) : null}
        {hasTitle && (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        )}
        <Text style={styles.description}>{description}</Text>
        <Pressable
          accessibilityRole="button"
          hitSlop={4}
          onPress={button1Handler}
          style={[styles.button, { backgroundColor: button1Color }]}
        >
          <Text style={styles.buttonText}>{button1Text}</Text>
        </Pressable>
      </AlertBox>
    </View>
  </Modal>
);

const styles = ScaledSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: Colors.NEW_MIDNIGHT_BLUE,
  },
  card: {
    width: '100%',
    maxWidth: COLUMN_WIDTH - 40,
    borderRadius: 2,
    backgroundColor: Colors.WHITE,
  },
  picture: { height: 140 },
  title: { ...typography.section, marginTop: 24, paddingHorizontal: 20, textAlign: 'center' },
  description: { ...typography.small, marginTop: 8, paddingHorizontal: 20, textAlign: 'center' },
  button: { minHeight: 40, alignItems: 'center', justifyContent: 'center', margin: 20 },
  buttonText: {
    ...typography.strong,
    color: Colors.WHITE,
  },
});
