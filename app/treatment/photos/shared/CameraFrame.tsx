import { useIsFocused } from '@react-navigation/native';
import { use } from 'react';
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { IconButton } from '@/components/buttons/IconButton';
import { BackIcon } from '@/components/icons/BackIcon';
import { Colors } from '@/core/constants/Colors';
import { pressBack } from '@/core/navigation/back';

import { photoLook } from './photoLook';

type Props = {
  title?: string;
  /** Stands in the header, across from the arrow. */
  action?: ReactNode;
  children: ReactNode;
};

/** The dark screen of a camera, with the way back and a title. */
export const CameraFrame = ({ title, action, children }: Props) => {
  const insets = use(SafeAreaInsetsContext);
  const isFocused = useIsFocused();
  return (
    <View style={[styles.screen, { paddingBottom: insets?.bottom }]}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <View style={[styles.top, { paddingTop: insets?.top }]}>
        <View style={styles.header}>
          <IconButton
            {...controlProps('back_icon')}
            icon={<BackIcon />}
            onClick={pressBack}
            containerStyle={styles.side}
          />
          {title ? (
            <Text role="heading" aria-live="polite" style={[photoLook.strong, styles.title]}>
              {title}
            </Text>
          ) : null}
          <View style={[styles.side, styles.end]}>{action}</View>
        </View>
      </View>
      {children}
    </View>
  );
};

/** A few words over what the camera sees. */
export const CameraChip = ({ text }: { text: string }) => (
  <View style={styles.chip}>
    <Text style={photoLook.onDark}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.BLACK },
  // Over the camera's view, which Android does not cut off when it is enlarged.
  top: { zIndex: 1, backgroundColor: Colors.BLACK },
  header: { height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  side: { width: 32 },
  end: { alignItems: 'flex-end' },
  title: { flex: 1, textAlign: 'center', color: Colors.WHITE },
  chip: {
    alignSelf: 'center',
    margin: 16,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: Colors.NEW_MIDNIGHT_BLUE,
  },
});
