import { ScrollView, View } from 'react-native';

import type * as Phone from './keyboard';

// The browser brings the field being typed in into view by itself.

export const KeyboardRoot: typeof Phone.KeyboardRoot = ({ children }) => <>{children}</>;

export const KeyboardRoom: typeof Phone.KeyboardRoom = (props) => <View {...props} />;

export const KeyboardScrollView: typeof Phone.KeyboardScrollView = ({
  bottomOffset = 0,
  style,
  ...props
}) => {
  // What the browser brings into view keeps clear of what floats over the page's end.
  const room: object = { scrollPaddingBottom: `min(${bottomOffset}px, 40%)` };
  return <ScrollView keyboardShouldPersistTaps="handled" style={[room, style]} {...props} />;
};

export const KeyboardFooter: typeof Phone.KeyboardFooter = ({ bottomInset, ...props }) => (
  <View {...props} />
);
