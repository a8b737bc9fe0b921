import { useEffect } from 'react';
import { Image, StyleSheet, Text } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { global_images } from '@/core/constants/global_images';
import { useSend } from '@/core/requests/useSend';
import { translations } from '@/localization/translations';

import { Heading } from '../Heading';
import { look } from '../warrantyLook';
import { listActivated, loadActivated } from './activate';
import type { Activated } from './activate';
import { openActivatedDevice, showAlert } from './activationSteps';

/** The warranty is active and its serial number used up: only the devices are asked for again. */
export const DeviceNotLoaded = ({ activated }: { activated: Activated }) => {
  const { send, isSending } = useSend();
  useEffect(() => () => listActivated(activated), [activated]);
  const openDevice = () =>
    send(() => loadActivated(activated), { leadOn: openActivatedDevice, onFailure: showAlert });

  return (
    <Page>
      <AlertBox
        words={`${translations.warranty_warranty_activated}\n${translations.warranty_device_not_loaded}`}
        style={[look.groups, styles.middle]}
      >
        <Image aria-hidden source={global_images.success_tick} style={styles.tick} />
        <Heading kind="section" style={typography.centred}>
          {translations.warranty_warranty_activated}
        </Heading>
        <Text style={[typography.note, typography.centred]}>
          {translations.warranty_device_not_loaded}
        </Text>
        <ActionButton
          text={translations.try_again}
          isLoading={isSending}
          onPress={() => void openDevice()}
        />
      </AlertBox>
    </Page>
  );
};

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', gap: 16, paddingBottom: 96 },
  tick: { width: 80, height: 80, alignSelf: 'center' },
});
