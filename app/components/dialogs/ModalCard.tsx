import { View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { ModalOverlay } from './ModalOverlay';
import type { ModalOverlayProps } from './ModalOverlay';
import { useAppWindow } from '../layout/useAppWindow';

/** What both forms of the centred dialog take. */
export type DialogProps = Omit<
  ModalOverlayProps,
  'isVisible' | 'backdropOpacity' | 'onRequestClose' | 'children'
> & {
  isVisible?: boolean;
  /** Called with false by every button, before the button's own handler. */
  setModalVisible: (isVisible: boolean) => void;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  message?: string;
  customStyle?: StyleProp<ViewStyle>;
  successButtonText?: string | false;
  successHandler?: () => void;
  cancelHandler?: () => void;
};

type Props = Omit<ModalOverlayProps, 'isVisible'> &
  Pick<DialogProps, 'isVisible' | 'customStyle'> & { cardStyle?: StyleProp<ViewStyle> };

/** The white card in the middle of the dimmed screen. */
export const ModalCard = ({
  isVisible = true,
  cardStyle,
  customStyle,
  children,
  ...overlay
}: Props) => {
  const { width } = useAppWindow();
  return (
    <ModalOverlay {...overlay} isVisible={isVisible}>
      <View style={[styles.card, { width: width * 0.8 }, cardStyle, customStyle]}>{children}</View>
    </ModalOverlay>
  );
};

const styles = ScaledSheet.create({
  card: { padding: '20@ms', borderRadius: '12@ms', backgroundColor: Colors.WHITE },
});
