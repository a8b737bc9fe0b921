import { Text, View } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { IconButton } from '@/components/buttons/IconButton';
import { BackIcon } from '@/components/icons/BackIcon';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

export type ProgressBarProps = {
  /** 0 to 1 */
  progress?: number;
  caption?: string;
  handleBackClick?: () => void;
  onClosePress?: () => void;
};

export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    accessible
    accessibilityLabel={translations.close}
    icon={<CloseIcon />}
    onClick={onPress}
  />
);

export const CustomProgressBar = ({
  progress = 0,
  caption = '',
  handleBackClick,
  onClosePress,
}: ProgressBarProps) => (
  <View>
    <View style={styles.row}>
      <View style={styles.side}>
        {handleBackClick && (
          <IconButton
            {...controlProps('back_icon')}
            icon={<BackIcon />}
            onClick={handleBackClick}
          />
        )}
      </View>
      <Text role="heading" aria-live="polite" style={styles.caption}>
        {caption}
      </Text>
      <View style={styles.side}>{onClosePress && <CloseButton onPress={onClosePress} />}</View>
    </View>
    <View aria-hidden style={styles.track}>
      <View style={[styles.fill, { width: `${progress * 100}%` }]} />
    </View>
  </View>
);

const styles = ScaledSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  side: { width: '24@ms' },
  caption: {
    flex: 1,
    fontFamily: fonts.PRIMARY_FONT_MEDIUM,
    fontSize: '20@ms',
    lineHeight: '28@ms',
    textAlign: 'center',
    color: Colors.WHITE,
  },
  track: { height: 3, marginTop: '24@ms', backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  fill: { height: 3, backgroundColor: Colors.GREEN },
});
