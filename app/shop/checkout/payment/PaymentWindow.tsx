import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseButton } from '@/components/buttons/CloseButton';
import { CloseIconBlack } from '@/components/icons/CloseIconBlack';
import { LockIcon } from '@/components/icons/LockIcon';
import { WebPageRoom } from '@/components/layout/WebPageRoom';
import { FailedState } from '@/components/loading/FailedState';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { ProviderPage } from '@/platform/outside/payments/ProviderPage';
import type { OpenPage } from '@/platform/outside/payments/usePaymentProvider';

import { purchaseLook as look } from '../../summaries/purchaseLook';

/** The provider's page over the checkout. Closing it leaves the order unpaid. */
export const PaymentWindow = ({ page }: { page: OpenPage }) => {
  const { top } = useSafeAreaInsets();
  const close = () => page.close();
  return (
    <Modal animationType="slide" onRequestClose={close}>
      <WebPageRoom>
        <View style={[look.row, styles.header, { marginTop: top }]}>
          <LockIcon width={20} color={Colors.JAGUAR} />
          <Text role="heading" style={[typography.section, look.wide]}>
            {translations.next_payment}
          </Text>
          <CloseButton onPress={close} icon={<CloseIconBlack width={16} />} style={look.icon} />
        </View>
        <View style={look.wide}>
          <ProviderPage
            page={page}
            label={translations.next_payment}
            renderFailure={(tryAgain) => <FailedState onTryAgain={tryAgain} />}
          />
        </View>
      </WebPageRoom>
    </Modal>
  );
};

const styles = StyleSheet.create({
  header: {
    minHeight: 60,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GRAY_92,
  },
});
