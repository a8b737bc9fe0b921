import { Image, Text, View } from 'react-native';

import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import type { SmileStep } from './alignerStory';

type Props = { cardDetails?: SmileStep; icon?: string };

/** It takes the height of its strip; the middle gives way, so that the cards' rules are in line. */
export const SmileStepCard = ({ cardDetails = {}, icon = '' }: Props) => (
  <View testID="smile-step" style={styles.card}>
    <View style={styles.badge}>
      <Text maxFontSizeMultiplier={1.3} style={[typography.smallStrong, typography.onDark]}>
        {cardDetails.stepNo}
      </Text>
    </View>
    <View style={styles.middle}>
      <View style={styles.icon}>
        {icon ? (
          <Image aria-hidden source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
        ) : null}
      </View>
      <Text style={[typography.body, typography.centred, typography.quiet]}>
        <CustomText text={cardDetails.description ?? ''} textStyles={{ 1: typography.strong }} />
      </Text>
    </View>
    <View style={styles.bottom}>
      <Text style={[typography.note, typography.centred]}>{cardDetails.priceRange}</Text>
      {cardDetails.notes ? (
        <Text style={[typography.caption, typography.centred]}>{cardDetails.notes}</Text>
      ) : null}
    </View>
  </View>
);

const styles = ScaledSheet.create({
  card: { width: '240@ms', overflow: 'hidden', borderRadius: 12, backgroundColor: Colors.WHITE },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '32@ms',
    height: '32@ms',
    alignItems: 'center',
    justifyContent: 'center',
    paddingRight: 4,
    paddingBottom: 4,
    borderBottomRightRadius: '32@ms',
    backgroundColor: Colors.JAGUAR,
  },
  middle: {
    flexGrow: 1,
    minHeight: '176@ms',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    paddingTop: 36,
  },
  icon: { width: '40@ms', height: '40@ms' },
  bottom: {
    minHeight: '88@ms',
    justifyContent: 'center',
    gap: 4,
    marginHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: Colors.WHISPER_1,
  },
});
