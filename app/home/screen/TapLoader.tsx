import { useState } from 'react';

import { CustomLoader } from '@/components/loading/CustomLoader';
import { useTimeout } from '@/platform/device/useTimeout';

const BLINK = 200;

/** Most taps only wait for the device's storage: a loader for those would be a flash. */
export const TapLoader = () => {
  const [isLong, setIsLong] = useState(false);
  useTimeout(() => setIsLong(true), BLINK, true);

  return isLong ? <CustomLoader /> : null;
};
