import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Whether the phone's screen reader is on. A browser tells nobody. */
export const useScreenReader = () => {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    // React Native for the browser always answers yes.
    if (Platform.OS === 'web') return;
    let isShown = true;
    const follow = (answer: boolean) => {
      if (isShown) setIsOn(answer);
    };
    void AccessibilityInfo.isScreenReaderEnabled().then((answer) => answer && follow(true));
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', follow);
    return () => {
      isShown = false;
      subscription.remove();
    };
  }, []);
  return isOn;
};
