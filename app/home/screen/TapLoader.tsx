import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLoader } from '@/components/loading/CustomLoader';

const BLINK = 200;

/** Most taps only wait for the device's storage: a loader for those would be a flash. */
export const TapLoader = () => {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), BLINK);
    return () => clearTimeout(timer);
  }, []);

  return isLong ? (
    <View collapsable={false} style={StyleSheet.absoluteFill}>
      <CustomLoader />
    </View>
  ) : null;
};
