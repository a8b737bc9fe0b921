import { Platform, StyleSheet, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { CustomButton } from '@/components/buttons/CustomButton';
import { IconButton } from '@/components/buttons/IconButton';
import { DoubleLeftArrow } from '@/components/icons/DoubleLeftArrow';
import { NotificationIcon } from '@/components/icons/NotificationIcon';
import { GradientSurface } from '@/components/layout/GradientSurface';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { switchCardContent } from './switchCardContent';
import type { SwitchCardFacts } from './switchCardContent';
import { switchCardThemes } from './switchCardLook';

/** The least that the card takes; also the height of what stands in its place. */
export const SWITCH_CARD_HEIGHT = moderateScale(148);
const THUMB_SIZE = 46;

type Props = SwitchCardFacts & {
  swipeAction?: () => void;
  /** The card only ever sets it; the dashboard takes it back when its flow has moved on. */
  setSwiped?: (swiped: boolean) => void;
  disableReminder?: boolean;
  onPressReminder?: () => void;
  isLoading?: boolean;
  /** Holds the dashboard still while the thumb is dragged. */
  setDisableScroll?: (isDisabled: boolean) => void;
  cardStyle?: StyleProp<ViewStyle>;
  /** A card that only shows how it would look, as in the guide. */
  disabled?: boolean;
};

/** Asks for the next step with the current aligner, which a swipe confirms and the bell puts off. */
export const SwitchAlignerCard = ({
  swipeAction,
  setSwiped,
  disableReminder = false,
  onPressReminder,
  isLoading = false,
  setDisableScroll,
  cardStyle,
  disabled = false,
  ...facts
}: Props) => {
  if (isLoading) return <CustomSkeleton customStyle={[styles.skeleton, cardStyle]} />;

  const { swiped = false } = facts;
  const { look, heading, subHeading, label } = switchCardContent(facts);
  const { cardColor, swipeColor, textColor, thumbIconStyle, HeadingIcon } = switchCardThemes[look];
  const isAcross = thumbIconStyle.gradientAngle === 90;

  const handleSwipeSuccess = () => {
    setSwiped?.(true);
    swipeAction?.();
  };

  const swipeIcon = (
    <GradientSurface
      colors={[thumbIconStyle.startColor, thumbIconStyle.endColor]}
      start={{ x: 0, y: 0 }}
      end={isAcross ? { x: 1, y: 0 } : { x: 0, y: 1 }}
      style={styles.swipeIcon}
    >
      <DoubleLeftArrow width={20} />
    </GradientSurface>
  );

  return (
    <View style={[styles.card, { backgroundColor: cardColor }, cardStyle]}>
      <View style={styles.headingRow}>
        <HeadingIcon width={moderateScale(22)} />
        <Text accessibilityRole="header" style={styles.heading}>
          {translations[heading]}
        </Text>
        {!disableReminder && (
          <IconButton
            accessible
            accessibilityLabel={translations.remind_me_later}
            icon={<NotificationIcon width={24} color={Colors.FADED_RED} />}
            disabled={disabled}
            onClick={onPressReminder}
          />
        )}
      </View>
      <Text style={styles.subHeading}>{translations[subHeading]}</Text>
      {/* Once swiped the rail itself takes the colour: it stays filled, with the label on top, when the thumb goes back. */}
      <CustomButton
        buttonType="swipe"
        text={translations[label]}
        handleButtonClick={handleSwipeSuccess}
        disabled={disabled}
        shouldResetAfterSuccess
        setDisableScroll={setDisableScroll}
        image={swipeIcon}
        buttonSize={{ height: THUMB_SIZE }}
        containerStyle={styles.swipe}
        titleStyles={[typography.smallStrong, { color: swiped ? Colors.WHITE : textColor }]}
        railBackgroundColor={swiped ? swipeColor : Colors.WHITE}
        railBorderColor={Colors.WHITE}
        railBorderWidth={swiped && Platform.OS === 'android' ? 0 : 1}
        railFillBackgroundColor={swiped ? Colors.TRANSPARENT : swipeColor}
        railFillBorderColor={swipeColor}
        thumbIconBackgroundColor={swipeColor}
        thumbIconBorderColor={Colors.WHITE}
        thumbIconBorderWidth={!swiped && Platform.OS === 'ios' ? 1 : 2}
        disabledRailBackgroundColor={Colors.WHITE}
        disabledThumbIconBackgroundColor={swipeColor}
        disabledThumbIconBorderColor={Colors.WHITE}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  skeleton: { height: SWITCH_CARD_HEIGHT, borderRadius: 12 },
  card: {
    minHeight: SWITCH_CARD_HEIGHT,
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 12,
  },
  headingRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { ...typography.strong, flex: 1 },
  subHeading: { ...typography.small, marginTop: 4, marginBottom: 12 },
  swipe: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  swipeIcon: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
