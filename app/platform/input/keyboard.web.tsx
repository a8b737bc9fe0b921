import { ScrollView, View } from 'react-native';

import type * as Phone from './keyboard';

// The browser brings the field being typed in into view by itself.

export const KeyboardRoot: typeof Phone.KeyboardRoot = ({ children }) => <>{children}</>;

export const KeyboardRoom: typeof Phone.KeyboardRoom = (props) => <View {...props} />;

export const KeyboardScrollView: typeof Phone.KeyboardScrollView = ({ bottomOffset, ...props }) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);

export const KeyboardFooter: typeof Phone.KeyboardFooter = ({ bottomInset, ...props }) => (
  <View {...props} />
);
