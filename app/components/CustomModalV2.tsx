import { Text, View } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { translations } from '@/localization/translations';
import { ScaledSheet, scale } from '@/platform/scaledSizes';
import { CustomButton } from './CustomButton';
import type { CustomModalV1Props } from './CustomModalV1';
import { CloseIconBlack } from './icons/CloseIconBlack';
import { IconButton } from './IconButton';
import { ModalOverlay } from './ModalOverlay';
import { useAppWindow } from './useAppWindow';

type Props = Pick<
  CustomModalV1Props,
  | 'isVisible'
  | 'setModalVisible'
  | 'title'
  | 'titleStyle'
  | 'message'
  | 'customStyle'
  | 'successButtonText'
  | 'successHandler'
  | 'cancelHandler'
  | 'onBackdropPress'
  | 'onModalHide'
  | 'hideModalContentWhileAnimating'
  | 'backdropTransitionOutTiming'
>;

export const CustomModalV2 = ({
  isVisible = true,
  setModalVisible,
  title,
  titleStyle,
  message,
  customStyle,
  successButtonText,
  successHandler,
  cancelHandler,
  onBackdropPress,
  onModalHide,
  hideModalContentWhileAnimating,
  backdropTransitionOutTiming,
}: Props) => {
  const { width } = useAppWindow();
  const answer = (handler?: () => void) => {
    setModalVisible(false);
    handler?.();
  };
  const close = () => answer(cancelHandler);

  return (
    <ModalOverlay
      isVisible={isVisible}
      backdropOpacity={0.65}
      onBackdropPress={onBackdropPress}
      onRequestClose={close}
      onModalHide={onModalHide}
      hideModalContentWhileAnimating={hideModalContentWhileAnimating}
      backdropTransitionOutTiming={backdropTransitionOutTiming}
    >
      <View style={[styles.card, { width: width * 0.8 }, customStyle]}>
        <View style={styles.header}>
          <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
            {title}
          </Text>
          <IconButton
            accessible
            accessibilityLabel={translations.close}
            icon={<CloseIconBlack width={scale(13)} height={scale(17)} />}
            onClick={close}
            containerStyle={styles.close}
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
      </View>
    </ModalOverlay>
  );
};

const styles = ScaledSheet.create({
  card: { padding: '20@ms', borderRadius: '14@ms', backgroundColor: Colors.WHITE },
  header: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  title: {
    flexShrink: 1,
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '20@ms',
    lineHeight: '28@ms',
    color: Colors.JAGUAR,
  },
  close: { marginLeft: '16@ms', paddingVertical: '5@ms' },
  message: {
    marginTop: '12@ms',
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '14@ms',
    lineHeight: '20@ms',
    color: Colors.JAGUAR,
  },
  buttonFrame: { flex: 0, minHeight: '48@ms', marginTop: '20@ms' },
  button: { backgroundColor: Colors.LIGHT_BLUE },
  buttonText: { fontSize: '14@ms', color: Colors.WHITE },
});
