import { useRef } from 'react';

import { CustomRecaptcha } from '@/components/recaptcha/CustomRecaptcha';
import type { RecaptchaHandle } from '@/components/recaptcha/CustomRecaptcha';
import { AppConfig } from '@/core/config/AppConfig';

type Submission = {
  /** Gets the token; an empty one where none is asked for. */
  send: (recaptcha: string) => void;
  /** The challenge could not be held. */
  fail: () => void;
};

/** Stands before every request that sends a one-time password: each token is for one of them. */
export const useRecaptcha = () => {
  const handle = useRef<RecaptchaHandle>(null);
  const waiting = useRef<Submission>(undefined);

  const onVerifyCaptchaAndSubmit = (submission: Submission) => {
    if (!AppConfig.IS_RECAPTCHA_ENABLED) return submission.send('');
    waiting.current = submission;
    handle.current?.open();
  };
  const take = () => {
    const submission = waiting.current;
    waiting.current = undefined;
    return submission;
  };

  const recaptcha = AppConfig.IS_RECAPTCHA_ENABLED && (
    <CustomRecaptcha
      recaptcha={handle}
      onVerify={(token) => take()?.send(token)}
      onError={() => take()?.fail()}
    />
  );
  return { onVerifyCaptchaAndSubmit, recaptcha };
};
