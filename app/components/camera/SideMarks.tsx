import { StyleSheet, View } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';

import { Colors } from '@/core/constants/Colors';

// Drawn as lines, in bold italics: they belong to the picture, not to the screen's text.
const R = 'M54 96l7-33h11c14 0 11 17-3 17H58m10 0l9 16';
const L = 'M311 62l-7 34h21';

/** The patient's right and left. They lie over a photo and grow with its frame; its file stays unmarked. */
export const SideMarks = () => (
  <View testID="side-marks" style={StyleSheet.absoluteFill}>
    <Svg width="100%" height="100%" viewBox="0 0 380 120" preserveAspectRatio="xMidYMin meet">
      <G fill="none" strokeLinecap="round" strokeLinejoin="round">
        <Path
          d={R + L}
          transform="translate(5 10)"
          stroke={Colors.BLACK}
          strokeWidth={12}
          opacity={0.25}
        />
        <Path d={R + L} stroke={Colors.WHITE} strokeWidth={7} />
      </G>
    </Svg>
  </View>
);
