import { useImperativeHandle, useState } from 'react';
import type { Ref } from 'react';
import { Platform, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { useAppWindow } from '@/components/layout/useAppWindow';
import { MessagePicture } from '@/components/loading/MessagePicture';
import { AlertBox } from '@/components/text/AlertBox';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import type { ImageAlert } from '@/core/notifications/NotificationFacade';
import { translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = { onRead?: (notificationId: string) => void; ref?: Ref<ImageAlert> };

type Content = {
  /** The notification to mark as read on "OK". */
  callRead: string;
  title: string;
  message: string;
  imageSource: string;
  link: string;
  onPressLink: () => void;
};

const nothing: Content = {
  callRead: '',
  title: 'Alert',
  message: '',
  imageSource: '',
  link: '',
  onPressLink: () => {},
};

const isAndroid = Platform.OS === 'android';

/** Shows a tapped message from the care team, with its picture, over whatever screen is open. */
export const CustomAlert = ({ onRead = () => {}, ref }: Props) => {
  const { width, height } = useAppWindow();
  const [isVisible, setIsVisible] = useState(false);
  const [content, setContent] = useState(nothing);

  useImperativeHandle(ref, () => ({
    alert: (callRead = '', title = '', message = '', imageSource, link, onPressLink) => {
      setContent({ callRead, title, message, imageSource, link, onPressLink });
      setIsVisible(true);
    },
  }));

  // It stays while the card fades away.
  const { callRead, title, message, imageSource, link, onPressLink } = content;

  const close = () => {
    if (callRead) onRead(callRead);
    setIsVisible(false);
  };
  const onPressOpenLink = () => {
    setIsVisible(false);
    onPressLink();
  };

  return (
    <Modal visible={isVisible} animationType="fade" level="alert">
      <View style={styles.backdrop}>
        <AlertBox
          words={`${title}\n${message}`}
          style={[
            styles.card,
            look.card,
            { width: width - (isAndroid ? 50 : 100), maxHeight: height - 100 },
          ]}
        >
          <ScrollView style={styles.content} contentContainerStyle={styles.texts}>
            <Text accessibilityRole="header" style={look.title}>
              {title}
            </Text>
            <Text style={look.message}>{message}</Text>
          </ScrollView>
          <MessagePicture uri={imageSource} resizeMode="contain" style={styles.picture} />
          <View style={look.buttons}>
            {link ? (
              <AlertButton text={translations.open_link} onPress={onPressOpenLink} isFirst />
            ) : null}
            <AlertButton text={translations.ok} onPress={close} />
          </View>
        </AlertBox>
      </View>
    </Modal>
  );
};

type ButtonProps = { text: string; onPress: () => void; isFirst?: boolean };

const AlertButton = ({ text, onPress, isFirst = false }: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [
      look.button,
      !isAndroid && isFirst && styles.lineAfter,
      pressed && styles.pressed,
    ]}
  >
    <Text style={look.buttonText}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000066',
  },
  card: { minHeight: 90, overflow: 'hidden' },
  content: { flexGrow: 0, flexShrink: 1 },
  texts: { padding: 20 },
  picture: { width: '100%', height: 200 },
  lineAfter: { borderRightWidth: StyleSheet.hairlineWidth, borderRightColor: Colors.GRAY_76 },
  pressed: { opacity: 0.6 },
});

const androidStyles = ScaledSheet.create({
  card: { borderRadius: 2, backgroundColor: Colors.WHITE },
  title: { fontFamily: fonts.PRIMARY_FONT_MEDIUM, fontSize: 19, color: Colors.JAGUAR },
  message: {
    marginTop: 8,
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: 16,
    lineHeight: 22,
    color: Colors.JAGUAR,
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', padding: 8 },
  button: { minWidth: 48, minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  buttonText: { fontFamily: fonts.PRIMARY_FONT_MEDIUM, fontSize: 16, color: Colors.JAGUAR },
});

const iosStyles = ScaledSheet.create({
  card: { borderRadius: 12, backgroundColor: Colors.ALABASTER },
  title: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: 19,
    textAlign: 'center',
    color: Colors.JAGUAR,
  },
  message: {
    marginTop: 8,
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.JAGUAR,
  },
  buttons: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.GRAY_76,
  },
  button: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 8,
  },
  buttonText: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: 18,
    textAlign: 'center',
    color: Colors.NAVY_BLUE_2,
  },
});

const look = isAndroid ? androidStyles : iosStyles;
