import { useIsFocused } from '@react-navigation/native';
import { Fragment, Suspense, useEffect, useLayoutEffect, useState } from 'react';
import type { ReactElement } from 'react';
import { Keyboard, Platform } from 'react-native';

import { firstScreenIsDrawn } from '@/core/navigation/drawnScreen';
import { getLanguage } from '@/localization/translations';

import { screenIsLoaded } from '../lazyScreen';
import { SwipeBack } from './SwipeBack';

/** Tells when the screen beside it has been loaded and drawn. */
const FirstScreenMark = () => {
  useEffect(() => {
    let isOpen = true;
    void screenIsLoaded().then(() =>
      // The frame is painted after its callbacks: work begun in one of them would hold it up.
      requestAnimationFrame(() =>
        setTimeout(() => {
          if (isOpen) firstScreenIsDrawn();
        }),
      ),
    );
    return () => {
      isOpen = false;
    };
  }, []);
  return null;
};

/** A screen that comes back into view after the language has changed begins anew in the new one. */
const InLanguage = ({ children }: { children: ReactElement }) => {
  const isFocused = useIsFocused();
  const [shown, setShown] = useState({ isFocused, language: getLanguage() });
  if (shown.isFocused !== isFocused)
    setShown({ isFocused, language: isFocused ? getLanguage() : shown.language });
  return <Fragment key={shown.language}>{children}</Fragment>;
};

/** Closes the keyboard when the screen beside it is left, before the next one can ask for it. */
const KeyboardCloser = () => {
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (isFocused) return () => Keyboard.dismiss();
  }, [isFocused]);
  return null;
};

/** These only lead to a screen. */
const waystations = ['AuthLoading', 'AuthChecker'];

/** Waits for what a screen loads for itself when it is first opened. */
export const screenLayout = ({
  children,
  route,
}: {
  children: ReactElement;
  route: { name: string };
}) => (
  <Suspense fallback={null}>
    <InLanguage>{children}</InLanguage>
    <KeyboardCloser />
    {Platform.OS === 'ios' && <SwipeBack />}
    {!waystations.includes(route.name) && <FirstScreenMark />}
  </Suspense>
);

/** For a screen that holds screens itself. */
export const outerLayout = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={null}>{children}</Suspense>
);
