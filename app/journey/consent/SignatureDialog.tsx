import { useRef, useState } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { ModalCard } from '@/components/dialogs/ModalCard';
import { ErrorView } from '@/components/fields/ErrorView';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { useSend } from '@/core/requests/useSend';
import { translations } from '@/localization/translations';
import { DrawingPad } from '@/platform/drawing/DrawingPad';
import type { DrawingPadHandle } from '@/platform/drawing/DrawingPad';
import { COLUMN_WIDTH, ScaledSheet } from '@/platform/screen/scaledSizes';

type Props = {
  isVisible: boolean;
  dataURL: string;
  backgroundColor: string;
  buttonTextStyle: StyleProp<TextStyle>;
  onDone: (signature: string) => void;
  onClose: () => void;
};

export const SignatureDialog = ({
  isVisible,
  dataURL,
  backgroundColor,
  buttonTextStyle,
  onDone,
  onClose,
}: Props) => {
  const pad = useRef<DrawingPadHandle>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const { send, isSending } = useSend();

  // The pad is read now and not after each stroke, so that the last one is never still on its way.
  const finish = () =>
    send(async () => pad.current?.read(), {
      onSuccess: (signature) => {
        onDone(signature);
        onClose();
      },
      onFailure: () => setHasFailed(true),
    });

  return (
    <ModalCard
      isVisible={isVisible}
      backdropOpacity={0.5}
      onRequestClose={onClose}
      cardStyle={styles.card}
    >
      <View style={styles.content}>
        <Text accessibilityRole="header" style={[typography.section, styles.heading]}>
          {translations.signature}
        </Text>
        <DrawingPad
          ref={pad}
          picture={dataURL}
          backgroundColor={backgroundColor}
          inkColor={Colors.JAGUAR}
          label={translations.signature}
          style={signatureBox}
        />
        {hasFailed && <ErrorView text={translations.something_went_wrong} />}
        <UndoLink onPress={() => pad.current?.clear()} textStyle={buttonTextStyle} />
      </View>
      <View style={styles.footer}>
        <TouchableOpacity
          accessibilityRole="button"
          disabled={isSending}
          onPress={onClose}
          style={styles.half}
        >
          <Text style={typography.body}>{translations.cancel}</Text>
        </TouchableOpacity>
        <View style={styles.line} />
        <TouchableOpacity accessibilityRole="button" onPress={finish} style={styles.half}>
          <Text style={[typography.strong, typography.accent]}>{translations.done_only}</Text>
        </TouchableOpacity>
      </View>
    </ModalCard>
  );
};

type UndoProps = { onPress: () => void; textStyle: StyleProp<TextStyle> };

export const UndoLink = ({ onPress, textStyle }: UndoProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[look.touchable, styles.undo]}
  >
    <Text style={[typography.small, typography.underlined, textStyle]}>
      {translations.undo_signature}
    </Text>
  </TouchableOpacity>
);

const styles = ScaledSheet.create({
  card: { width: '94%', maxWidth: COLUMN_WIDTH, padding: 0 },
  content: { paddingTop: 20, paddingHorizontal: 12, paddingBottom: 4 },
  heading: { marginBottom: 16, fontFamily: fonts.PRIMARY_FONT_BOLD, textAlign: 'center' },
  box: {
    width: '100%',
    height: '168@ms',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.GRAY_80,
    borderRadius: '8@ms',
    backgroundColor: Colors.SNOW,
  },
  undo: { alignSelf: 'flex-end' },
  footer: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: Colors.GRAY_92 },
  half: { flex: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center' },
  line: { width: 1, backgroundColor: Colors.GRAY_92 },
});

/** The field and the pad look alike. */
export const signatureBox = styles.box;
