import { Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { scale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { CloseButton } from '../buttons/CloseButton';
import { CustomButton } from '../buttons/CustomButton';
import { CloseIconBlack } from '../icons/CloseIconBlack';
import { typography } from '../text/typography';
import { ModalCard } from './ModalCard';
import type { DialogProps } from './ModalCard';

export const CustomModalV2 = ({
  setModalVisible,
  title,
  titleStyle,
  message,
  successButtonText,
  successHandler,
  cancelHandler,
  ...frame
}: DialogProps) => {
  const answer = (handler?: () => void) => {
    setModalVisible(false);
    handler?.();
  };
  const close = () => answer(cancelHandler);

  return (
    <ModalCard {...frame} backdropOpacity={0.65} onRequestClose={close}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
          {title}
        </Text>
        <CloseButton
          onPress={close}
          icon={<CloseIconBlack width={scale(13)} height={scale(17)} />}
          style={styles.close}
        />
      </View>
      <Text style={styles.message}>{message}</Text>
      {successButtonText ? (
        <CustomButton
          text={successButtonText}
          handleButtonClick={() => answer(successHandler)}
          containerStyle={styles.buttonFrame}
          buttonStyle={styles.button}
          textStyle={styles.buttonText}
        />
      ) : null}
    </ModalCard>
  );
};

const styles = ScaledSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  title: { ...typography.section, flexShrink: 1 },
  close: { marginLeft: '12@ms', marginRight: '-6@ms', padding: '6@ms' },
  message: { ...typography.small, marginTop: '12@ms' },
  buttonFrame: { flexGrow: 0, flexBasis: 'auto', minHeight: '48@ms', marginTop: '20@ms' },
  button: { backgroundColor: Colors.LIGHT_BLUE },
  buttonText: { ...typography.strong, color: Colors.WHITE },
});
