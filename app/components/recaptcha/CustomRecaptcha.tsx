import { use, useImperativeHandle, useRef, useState } from 'react';
import type { Ref } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { AppConfig } from '@/core/config/AppConfig';
import { buildSetting } from '@/core/config/buildSettings';
import { Colors } from '@/core/constants/Colors';
import { getLanguage } from '@/localization/translations';
import { useTimeout } from '@/platform/device/useTimeout';
import { Modal } from '@/platform/modals/Modal';
import { COLUMN_WIDTH, ScaledSheet } from '@/platform/screen/scaledSizes';
import { WebPage } from '@/platform/webPages/WebPage';

import { CustomLoader } from '../loading/CustomLoader';
import { readStep, recaptchaPage } from './recaptchaPage';

export type RecaptchaHandle = {
  /** Starts a challenge; `onVerify` gets its token. */
  open: () => void;
};

type Props = {
  /** Filled by the widget. */
  recaptcha: Ref<RecaptchaHandle>;
  onVerify: (token: string) => void;
  onLoad?: () => void;
  /** The person closed the challenge. */
  onClose?: () => void;
  /** No token will come: the form says so, and may `open` again. */
  onError?: () => void;
  /** The challenge was left too long; an error like any other unless this is given. */
  onExpire?: () => void;
};

/** Longer than that, and the service will not answer. Its question may take a person as long as they like. */
const LONGEST_WAIT = 20_000;

/**
 * Asks the reCAPTCHA service whether a person is there. Mostly nothing shows but a wait; sometimes
 * the service has a question, which it draws itself.
 */
export const CustomRecaptcha = ({
  recaptcha,
  onVerify,
  onLoad,
  onClose,
  onError,
  onExpire = onError,
}: Props) => {
  const insets = use(SafeAreaInsetsContext);
  const [state, setState] = useState<'loading' | 'checking' | 'asking'>();
  const awaited = state !== 'asking' && state;
  // Messages of a challenge that has ended may still be on their way.
  const isRunning = useRef(false);
  useImperativeHandle(recaptcha, () => ({
    open: () => {
      if (isRunning.current) return;
      isRunning.current = true;
      setState('loading');
    },
  }));

  const end = (tell?: () => void) => {
    if (!isRunning.current) return;
    isRunning.current = false;
    setState(undefined);
    tell?.();
  };

  useTimeout(() => end(onError), LONGEST_WAIT, awaited);

  const follow = (message: string) => {
    const told = readStep(message);
    if (!told || !isRunning.current) return;
    if (told.step === 'verify') return end(() => onVerify(told.token));
    if (told.step === 'error') return end(onError);
    if (told.step === 'expire') return end(onExpire);
    if (told.step === 'close') return end(onClose);
    setState(told.step === 'challenge' ? 'asking' : 'checking');
    if (told.step === 'load') onLoad?.();
  };

  if (!state) return null;
  return (
    <Modal label="reCAPTCHA" animationType="fade" onRequestClose={() => end(onClose)}>
      <View
        style={[
          styles.layer,
          { paddingTop: (insets?.top ?? 0) + 20, paddingBottom: insets?.bottom },
        ]}
      >
        <WebPage
          url={AppConfig.RECAPTCHA_URL}
          html={recaptchaPage(
            AppConfig.RECAPTCHA_KEY,
            buildSetting('RECAPTCHA_SCRIPT_URL'),
            getLanguage(),
          )}
          onMessage={follow}
          onError={() => end(onError)}
          accessibilityLabel="reCAPTCHA"
          style={styles.page}
        />
        {awaited && <CustomLoader />}
      </View>
    </Modal>
  );
};

const styles = ScaledSheet.create({
  layer: { flex: 1, width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center' },
  page: { backgroundColor: Colors.TRANSPARENT },
});
