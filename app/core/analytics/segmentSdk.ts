// Loaded as one: two parts that are loaded apart would leave what they share in the app's start.
export { createClient } from '@segment/analytics-react-native';
export { AsyncStoragePersistor } from '@segment/sovran-react-native';
export { AmplitudeSessionPlugin } from '@segment/analytics-react-native-plugin-amplitude-session';
