import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet, Text, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';

import { Modal } from '@/platform/modals/Modal';
import { KeyboardRoom } from '@/platform/input/keyboard';
import { COLUMN_WIDTH, ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../../shared/look';

const useReducedMotion = () => {
  const [isReduced, setIsReduced] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isReduceMotionEnabled().then(setIsReduced);
  }, []);
  return isReduced;
};

type SheetProps = {
  visible: boolean;
  title: string;
  closeLabel: string;
  onClose: () => void;
  children: ReactNode;
};

/** A page over the whole app, as wide as a phone, with its title and a way to close it. */
export const Sheet = ({ visible, title, closeLabel, onClose, children }: SheetProps) => {
  const isReduced = useReducedMotion();
  return (
    <Modal visible={visible} animationType={isReduced ? 'none' : 'slide'} onRequestClose={onClose}>
      <SafeAreaProvider>
        <KeyboardRoom style={styles.window}>
          <SafeAreaView style={styles.page}>
            <View style={styles.header}>
              <Text style={styles.title} accessibilityRole="header" numberOfLines={1}>
                {title}
              </Text>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={closeLabel}
                onPress={onClose}
                style={({ pressed }) => [styles.close, pressed && styles.closePressed]}
              >
                <Svg width={20} height={20} viewBox="0 0 20 20">
                  <Path
                    d="M4 4l12 12M16 4L4 16"
                    stroke={look.text}
                    strokeWidth={2}
                    strokeLinecap="round"
                  />
                </Svg>
              </Pressable>
            </View>
            <View style={sheet.fill}>{children}</View>
          </SafeAreaView>
        </KeyboardRoom>
      </SafeAreaProvider>
    </Modal>
  );
};

export const sheet = StyleSheet.create({ fill: { flex: 1 } });

const styles = ScaledSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: look.shade },
  page: { flex: 1, width: '100%', maxWidth: COLUMN_WIDTH, backgroundColor: look.ground },
  header: {
    minHeight: '56@ms',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: '20@ms',
    paddingRight: '8@ms',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: look.line,
  },
  title: {
    flexShrink: 1,
    fontFamily: look.semiBold,
    fontSize: '18@ms',
    lineHeight: '25@ms',
    color: look.text,
  },
  close: {
    width: '44@ms',
    height: '44@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '22@ms',
  },
  closePressed: { backgroundColor: look.quietGround },
});
