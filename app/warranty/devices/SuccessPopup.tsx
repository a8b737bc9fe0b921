import { Animated, Image, ScrollView, StyleSheet, Text } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CloseButton } from '@/components/buttons/CloseButton';
import { CloseIconBlack } from '@/components/icons/CloseIconBlack';
import { SmileIcon } from '@/components/icons/SmileIcon';
import { useReducedMotion } from '@/components/layout/motion';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { useStatusBarShift } from '@/components/layout/useStatusBarShift';
import { CustomText } from '@/components/text/CustomText';
import { font } from '@/components/text/font';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import type { CrossSellBanner } from '@/core/records/Warranty';
import { formatString, translations } from '@/localization/translations';
import { Modal } from '@/platform/modals/Modal';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Heading } from '../Heading';
import { useSuccessTimeline } from './useSuccessTimeline';

type Props = {
  crossSellBannerContent: CrossSellBanner;
  expirationDate?: string;
  isVisible: boolean;
  handleBannerClick?: () => void;
  onClosePopup: () => void;
};

/** Where the close button's touch area begins: 10 above its frame. */
const CLOSE_REACH_TOP = 49;

const LOWEST_TALL = 760;
const ABOVE_PICTURE = 410;

const between = (step: Animated.Value, from: number, to: number) =>
  step.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

/** Celebrates an activation, then offers aligners. It plays from when it is first drawn. */
export const SuccessPopup = ({
  crossSellBannerContent: { crossSellHeader = '', crossSellBody, crossSellButtonText = '' },
  expirationDate = '',
  isVisible,
  handleBannerClick,
  onClosePopup,
}: Props) => {
  const { width, height } = useAppWindow();
  const marginTop = useStatusBarShift(CLOSE_REACH_TOP);
  const isMotionReduced = useReducedMotion();
  const { stage, message, rise, rule, offer } = useSuccessTimeline(isMotionReduced);
  const fullHeight = (width * 451) / 327;
  // On a low screen the button would lie across the face.
  const pictureHeight = height < LOWEST_TALL ? Math.max(height - ABOVE_PICTURE, 200) : fullHeight;
  const boxSize = between(rise, 150, 24);

  const handlePopupClose = () => {
    logEvent(events.cross_sell_pop_up_closed.id);
    onClosePopup();
  };
  const onBannerPress = () => {
    handleBannerClick?.();
    logEvent(events.cross_sell_pop_up_clicked.id);
    onClosePopup();
  };

  return (
    <Modal visible={isVisible} animationType={isMotionReduced ? 'none' : 'slide'} duration={500}>
      <ScrollView tabIndex={0} style={styles.page} contentContainerStyle={styles.content}>
        <Animated.View aria-hidden style={[StyleSheet.absoluteFill, { opacity: offer }]}>
          <Image source={global_images.warranty_success_popup_background} style={styles.ground} />
        </Animated.View>
        <Animated.View style={[styles.block, { marginTop: between(rise, height / 2, 92) }]}>
          <Animated.View aria-hidden style={[styles.box, { width: boxSize, height: boxSize }]}>
            {stage === 'celebrating' && (
              <Image source={global_images.warranty_success_gif} style={styles.confetti} />
            )}
            <Animated.Image
              source={global_images.success_tick}
              style={[styles.tick, { transform: [{ scale: between(rise, 1, 0.3) }] }]}
            />
          </Animated.View>
          <Animated.View
            style={[
              styles.message,
              {
                opacity: message,
                marginTop: between(rise, 10, 8),
                transform: [{ scale: between(rise, 1, 0.9) }],
              },
            ]}
          >
            <Heading kind="strong" style={styles.done}>
              {expirationDate
                ? `${translations.warranty_warranty_activated}!`
                : translations.warranty_warranty_activated_check_your_email}
            </Heading>
            {expirationDate ? (
              <Text style={[typography.note, styles.onGround]}>
                <CustomText
                  text={formatString(
                    translations.warranty_success_popup_description,
                    expirationDate,
                  )}
                  textStyles={{ 1: typography.semiBold }}
                />
              </Text>
            ) : null}
          </Animated.View>
          <Animated.View style={[styles.rule, { height: between(rule, 0, 40) }]} />
          <Animated.View style={[styles.offer, { opacity: offer }]}>
            <SmileIcon width={32} color={Colors.LIGHT_BLUE} />
            <Text style={styles.offerTitle}>{crossSellHeader}</Text>
            <Text style={[typography.note, styles.onGround]}>{crossSellBody}</Text>
            <Image
              aria-hidden
              source={global_images.cross_sell_banner_image}
              resizeMode="contain"
              style={[styles.picture, { width, height: pictureHeight }]}
            />
          </Animated.View>
        </Animated.View>
      </ScrollView>
      <Animated.View style={[styles.close, { marginTop, opacity: rise }]}>
        <CloseButton
          onPress={handlePopupClose}
          icon={<CloseIconBlack width={12} />}
          style={styles.closeReach}
        />
      </Animated.View>
      {/* Not before it can be seen: a stray tap would lead away. */}
      {stage === 'offering' && (
        <Animated.View style={[styles.button, { opacity: offer }]}>
          <ActionButton text={crossSellButtonText} onPress={onBannerPress} />
        </Animated.View>
      )}
    </Modal>
  );
};

const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  content: { flexGrow: 1 },
  ground: { width: '100%', height: '100%' },
  block: { alignItems: 'center' },
  box: { alignItems: 'center', justifyContent: 'center' },
  confetti: { position: 'absolute', width: 150, height: 150 },
  tick: { width: 80, height: 80 },
  message: { gap: 4, paddingHorizontal: 24 },
  done: { textAlign: 'center', color: Colors.DEEP_SEA },
  rule: { width: 4, marginTop: 8, borderRadius: 2, backgroundColor: Colors.LIGHT_BLUE },
  offer: { width: '80%', alignItems: 'center', gap: 8, marginTop: 12 },
  offerTitle: { ...font.semiBold(20, Colors.CERULEAN), textAlign: 'center' },
  onGround: { textAlign: 'center', color: Colors.GRAY_35 },
  picture: { marginTop: 8 },
  close: { position: 'absolute', top: CLOSE_REACH_TOP + 10, right: 23 },
  closeReach: { padding: 6 },
  button: { position: 'absolute', right: 24, bottom: '5%', left: 24 },
});
