import { use } from 'react';
import type { ComponentType } from 'react';
import { Pressable, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { BulbIconWhite } from '@/components/icons/BulbIconWhite';
import { CloseRedFilled } from '@/components/icons/CloseRedFilled';
import { SuccessTick } from '@/components/icons/SuccessTick';
import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { ToastContent } from '@/core/records/Overlays';
import { useAppSelector } from '@/core/store/hooks';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type ToastType = NonNullable<ToastContent['type']>;
type Look = {
  box: keyof typeof boxes;
  text: keyof typeof texts;
  ToastIcon?: ComponentType;
};

const ReminderIcon = () => (
  <View style={styles.bulb}>
    <BulbIconWhite />
  </View>
);

const looks: Record<ToastType, Look> = {
  success: { box: 'success', text: 'success', ToastIcon: SuccessTick },
  'success-left': { box: 'plainSuccess', text: 'plain', ToastIcon: SuccessTick },
  reminder: { box: 'reminder', text: 'plain', ToastIcon: ReminderIcon },
  'reminder-no-icon': { box: 'reminder', text: 'plain' },
  error: { box: 'error', text: 'plain', ToastIcon: CloseRedFilled },
  default: { box: 'pill', text: 'pill' },
};

/** A short message over the screen. Whoever raises it takes it away again. */
export const CustomToast = () => {
  const toast = useAppSelector(({ utility }) => utility.customToast);
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  if (!toast?.visible) return null;

  const { type = 'default', content = '', position, toastStyle, buttonText, onButtonPress } = toast;
  const { box, text, ToastIcon } = looks[type] ?? looks.default;
  return (
    <View
      pointerEvents="box-none"
      style={[styles.wrapper, position === 'top' ? styles.top : { bottom }, toastStyle]}
    >
      <AlertBox words={content} style={[styles.box, boxes[box]]}>
        {ToastIcon && <ToastIcon />}
        <View style={[styles.texts, ToastIcon && styles.besideIcon]}>
          <Text style={texts[text]}>{content}</Text>
          {type === 'success' && buttonText ? (
            <Pressable
              accessibilityRole="button"
              hitSlop={12}
              onPress={onButtonPress}
              style={styles.button}
            >
              <Text style={styles.buttonText}>{buttonText}</Text>
            </Pressable>
          ) : null}
        </View>
      </AlertBox>
    </View>
  );
};

const styles = ScaledSheet.create({
  wrapper: { position: 'absolute', left: 0, right: 0, zIndex: 20, paddingHorizontal: '24@ms' },
  top: { top: '70@s' },
  box: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexShrink: 1 },
  besideIcon: { flexGrow: 1, marginLeft: 12 },
  bulb: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Colors.SUNGLOW,
  },
  button: { alignSelf: 'flex-end', marginTop: 8 },
  buttonText: {
    ...typography.smallStrong,
    color: Colors.EDEN,
  },
});

const card = { padding: 12, borderWidth: 1, borderRadius: 8 };

const boxes = ScaledSheet.create({
  success: {
    ...card,
    marginBottom: '65@vs',
    borderColor: Colors.SCANDAL,
    backgroundColor: Colors.HUMMING_BIRD,
  },
  plainSuccess: {
    ...card,
    marginBottom: 22,
    borderColor: Colors.SCANDAL,
    backgroundColor: Colors.HUMMING_BIRD,
  },
  reminder: {
    ...card,
    marginBottom: 22,
    borderColor: Colors.SUNGLOW,
    backgroundColor: Colors.IVORY,
  },
  error: {
    ...card,
    marginBottom: '65@vs',
    borderColor: Colors.ALIZARIN,
    backgroundColor: Colors.FIRST_DAUGHTER,
  },
  pill: {
    alignSelf: 'center',
    maxWidth: '250@s',
    marginBottom: 22,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: Colors.BLACK,
  },
});

const texts = ScaledSheet.create({
  success: { ...typography.small, color: Colors.EDEN },
  plain: typography.small,
  pill: { ...typography.caption, color: Colors.WHITE, textAlign: 'center' },
});
