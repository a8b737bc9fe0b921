import type { ReactNode } from 'react';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CustomModal } from '@/components/dialogs/CustomModal';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { PopupHeader } from './PopupHeader';
import { SecondaryButton } from './SecondaryButton';

type Props = {
  isPopupVisible?: boolean;
  setPopupVisible?: (isVisible: boolean) => void;
  heading?: string;
  children?: ReactNode;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  handlePrimaryButtonClick?: () => void;
  handleSecondaryButtonClick?: () => void;
  handleCloseButtonClick?: () => void;
};

/** A question with two answers. After an answer it is for the owner to hide it. */
export const Popup = ({
  isPopupVisible = false,
  setPopupVisible,
  heading = '',
  children,
  primaryButtonText = '',
  secondaryButtonText = '',
  handlePrimaryButtonClick,
  handleSecondaryButtonClick,
  handleCloseButtonClick,
}: Props) => {
  const close = () => {
    setPopupVisible?.(false);
    handleCloseButtonClick?.();
  };
  return (
    <CustomModal
      isVisible={isPopupVisible}
      setModalVisible={close}
      onBackdropPress={close}
      customStyle={styles.card}
    >
      <PopupHeader heading={heading} onClose={close} />
      {children}
      <ActionButton text={primaryButtonText} onPress={() => handlePrimaryButtonClick?.()} />
      <SecondaryButton text={secondaryButtonText} onPress={handleSecondaryButtonClick} />
    </CustomModal>
  );
};

const styles = ScaledSheet.create({ card: { width: '88%', maxWidth: 400, gap: '16@ms' } });
