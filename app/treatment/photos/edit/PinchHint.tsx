import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PinchGuide } from '@/components/icons/PinchGuide';
import { Colors } from '@/core/constants/Colors';
import { useTimeout } from '@/platform/device/useTimeout';
import { deviceStorage } from '@/platform/storage/deviceStorage';

/** Of the phone, not of who is signed in: signing out leaves it. */
const FLAG = 'pinchGuideShown';
const STAYS = 3000;

const checkPinchGuideStatus = async () => {
  const flag = await deviceStorage.getItem(FLAG).catch(() => null);
  return !flag || flag === 'false' || flag === 'null';
};

/** Shows for a moment that the photo can be pinched, until it has once been seen to its end. */
export const PinchHint = () => {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    void checkPinchGuideStatus().then(setIsShown);
  }, []);
  const end = () => {
    setIsShown(false);
    deviceStorage.setItem(FLAG, 'true').catch(() => undefined);
  };
  useTimeout(end, STAYS, isShown);

  return isShown ? (
    <View style={[StyleSheet.absoluteFill, styles.layer]} testID="pinch-guide">
      <PinchGuide />
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  layer: {
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
    backgroundColor: Colors.SEMI_TRANSPARENT,
  },
});
