// What an icon is drawn with.
export { G, Path, Svg } from 'react-native-svg';
