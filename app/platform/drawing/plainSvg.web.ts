import type { SvgProps } from 'react-native-svg';
import { unstable_createElement } from 'react-native-web';

// The browser's own elements: the SVG package would add 20 kB to the start, for no more than these.

export const Svg = (props: SvgProps) => unstable_createElement('svg', props);
export const G = 'g';
export const Path = 'path';
