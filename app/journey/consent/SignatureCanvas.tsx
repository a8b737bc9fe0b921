import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { fieldLook } from '@/components/fields/formFieldLook';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { SignatureDialog, signatureBox, UndoLink } from './SignatureDialog';

type Props = {
  /** A data address or that of a picture; "" for no signature. */
  dataURL?: string;
  onChangeValue?: (field: 'signature', value: string, inputBy: string) => void;
  /** Comes back as it was given, so that one handler serves several signers. */
  inputBy?: string;
  disabled?: boolean;
  /** Of the pad. */
  backgroundColor?: string;
  buttonTextStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

/** A form's field for a handwritten signature. It keeps nothing: it shows what its host holds. */
export const SignatureCanvas = ({
  dataURL = '',
  onChangeValue,
  inputBy = 'patient',
  disabled = false,
  backgroundColor = Colors.SNOW,
  buttonTextStyle,
  labelStyle,
}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  // Each opening has a pad of its own, also while the last one is still fading.
  const [openings, setOpenings] = useState(0);
  const report = (value: string) => onChangeValue?.('signature', value, inputBy);

  const open = () => {
    setOpenings(openings + 1);
    setIsOpen(true);
  };

  return (
    <View>
      <Text style={[fieldLook.label, labelStyle]}>{translations.signature}:</Text>
      <Pressable
        role="button"
        aria-label={dataURL ? translations.signature : translations.add_signature}
        disabled={disabled}
        onPress={open}
        style={({ pressed }) => [signatureBox, styles.box, pressed && styles.pressed]}
      >
        {dataURL ? (
          <Image source={{ uri: dataURL }} resizeMode="contain" style={StyleSheet.absoluteFill} />
        ) : (
          <>
            <Image source={global_images.signature_icon} resizeMode="contain" style={styles.icon} />
            <Text style={[typography.smallStrong, buttonTextStyle]}>
              {translations.add_signature}
            </Text>
          </>
        )}
      </Pressable>
      {!disabled && (
        <UndoLink
          onPress={() => report('')}
          textStyle={[!dataURL && typography.quiet, buttonTextStyle]}
        />
      )}
      <SignatureDialog
        key={openings}
        isVisible={isOpen}
        dataURL={dataURL}
        backgroundColor={backgroundColor}
        buttonTextStyle={buttonTextStyle}
        onDone={report}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
};

export { SignatureCanvas as Signature };

const styles = ScaledSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: 8 },
  pressed: { opacity: 0.7 },
  icon: { width: '32@ms', height: '32@ms' },
});
