import { View } from 'react-native';

import { CloseButton } from '@/components/buttons/CloseButton';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { BackArrow } from '@/components/layout/BackArrow';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export type ProgressBarProps = {
  /** 0 to 1 */
  progress?: number;
  caption?: string;
  handleBackClick?: () => void;
  onClosePress?: () => void;
};

export const CustomProgressBar = ({
  progress = 0,
  caption = '',
  handleBackClick,
  onClosePress,
}: ProgressBarProps) => (
  <View>
    <HeaderBar
      isOnDark
      isCentred
      title={caption}
      arrow={handleBackClick ? <BackArrow isOnDark onPress={handleBackClick} /> : null}
    >
      {onClosePress && <CloseButton icon={<CloseIcon />} onPress={onClosePress} />}
    </HeaderBar>
    <View aria-hidden style={styles.track}>
      <View style={[styles.fill, { width: `${progress * 100}%` }]} />
    </View>
  </View>
);

const styles = ScaledSheet.create({
  track: { height: 3, marginTop: '8@ms', backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  fill: { height: 3, backgroundColor: Colors.GREEN },
});
