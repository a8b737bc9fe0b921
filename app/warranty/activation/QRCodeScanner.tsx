import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { ScanFrame } from '@/components/icons/ScanIcon';
import { BackArrow } from '@/components/layout/BackArrow';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useCameraPermission } from '@/core/permissions/useCameraPermission';
import { translations } from '@/localization/translations';
import { PhoneCamera } from '@/platform/camera/PhoneCamera';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { Heading } from '../Heading';
import { look } from '../warrantyLook';

const obstacles = {
  refused: { title: 'camera_permission', message: 'camera_permission_message', action: 'ok_small' },
  broken: {
    title: 'something_went_wrong_title',
    message: 'something_went_wrong_description',
    action: 'try_again',
  },
} as const;

export const QRCodeScanner = ({ navigation, route }: ScreenProps<'QRCodeScanner'>) => {
  const { isKnown, isGranted, grant } = useCameraPermission();
  const [isBroken, setIsBroken] = useState(false);

  // The camera reads a code many times a second, also while the screen is on its way out.
  const hasRead = useRef(false);
  const handOver = (data: string) => {
    if (hasRead.current || !navigation.isFocused()) return;
    hasRead.current = true;
    navigateTo('ActivateWarranty', { ...route.params, qrCodeData: { data } });
  };

  const refused = isKnown && !isGranted ? obstacles.refused : undefined;
  const obstacle = isBroken ? obstacles.broken : refused;
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      {isGranted && !isBroken && (
        <PhoneCamera
          side="back"
          flash="auto"
          onQrCode={handOver}
          onError={() => setIsBroken(true)}
          style={StyleSheet.absoluteFill}
        />
      )}
      {obstacle ? (
        <View style={[look.group, styles.obstacle]}>
          <Heading kind="section" style={styles.words}>
            {translations[obstacle.title]}
          </Heading>
          <Text style={[typography.small, styles.words]}>{translations[obstacle.message]}</Text>
          <ActionButton
            text={translations[obstacle.action]}
            onPress={isBroken ? () => setIsBroken(false) : grant}
          />
          <ActionButton
            kind="plain"
            isOnDark
            text={translations.cancel}
            onPress={() => navigation.goBack()}
          />
        </View>
      ) : (
        <View style={styles.aim}>
          <ScanFrame color={Colors.WHITE} />
          <View style={styles.strip}>
            <Text style={[typography.small, styles.words]}>
              {translations.warranty_scan_qr_code}
            </Text>
          </View>
        </View>
      )}
      <HeaderBar arrow={<BackArrow isOnDark style={styles.back} />} style={styles.header} />
    </View>
  );
};

const DARK_GLASS = 'rgba(0, 0, 0, 0.65)';

const styles = ScaledSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: Colors.BLACKRUSSIAN },
  aim: { alignItems: 'center', paddingHorizontal: 24 },
  strip: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: DARK_GLASS,
  },
  obstacle: { paddingHorizontal: 40 },
  words: { textAlign: 'center', color: Colors.WHITE },
  header: { position: 'absolute', top: 0, right: 0, left: 0 },
  back: { padding: 10, borderRadius: 999, backgroundColor: DARK_GLASS },
});
