import { callRegisterDeviceAPI } from '../code/callOtpVerificationApi';
import { finishSignIn } from './finishSignIn';
import { isAtSignIn } from './isAtSignIn';

/** LINE has told who this is: no code is asked for. */
export const finishLineSignIn = (source?: string, onProfileMissing = () => {}) =>
  callRegisterDeviceAPI({
    callGetUserDetailsAPI: () =>
      finishSignIn({
        isNew: false,
        context: { source, isWanted: isAtSignIn },
        setOtp: () => {},
        onProfileMissing,
      }),
  });
