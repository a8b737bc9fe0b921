import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps, ViewProps } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';

/** Follows the keyboard for all of the below. */
export const KeyboardRoot = ({ children }: { children: ReactNode }) => (
  <KeyboardProvider>{children}</KeyboardProvider>
);

/**
 * Gives up as much of its bottom as the keyboard covers: for sheets, dialogs and lists. Its parent
 * has to begin at the top of the window, since that is what it measures from.
 */
export const KeyboardRoom = (props: ViewProps) => (
  <KeyboardAvoidingView behavior="padding" {...props} />
);

type KeyboardScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollViewInstance>;
  /** Kept free between the keyboard and the line being typed. */
  bottomOffset?: number;
};

/** Scrolls the field being typed in clear of the keyboard. It needs no `KeyboardRoom` around it. */
export const KeyboardScrollView = ({ ref, ...props }: KeyboardScrollViewProps) => (
  <KeyboardAwareScrollView
    keyboardShouldPersistTaps="handled"
    {...props}
    ref={(view) => {
      if (typeof ref === 'function') ref(view);
      else if (ref) ref.current = view;
    }}
  />
);

type KeyboardFooterProps = ViewProps & {
  /** What it keeps free for the phone's bottom edge, which the keyboard may cover. */
  bottomInset?: number;
};

/** Stands at the bottom of the window, below a `KeyboardScrollView`, and rides up on the keyboard. */
export const KeyboardFooter = ({ bottomInset = 0, ...props }: KeyboardFooterProps) => (
  <KeyboardStickyView offset={{ opened: bottomInset }} {...props} />
);
