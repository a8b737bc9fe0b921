import { Image, Platform, View } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { IconButton } from '@/components/buttons/IconButton';
import { ChatIcon } from '@/components/icons/ChatIcon';
import { GiftIconOutline } from '@/components/icons/GiftIconOutline';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { openChat } from '@/core/chat/openChat';
import { useUnreadChatCount } from '@/core/chat/useUnreadChatCount';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { navigateTo } from '@/core/navigation/navigationService';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { useAppSelector } from '@/core/store/hooks';
import { mayRefer } from '@/core/treatment/rights';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

const openReferral = () => {
  logEvent(events.referral_card_clicked.id, {
    icon_screen: 'RetainerJourney',
    card_type: 'GIF Gift Box',
  });
  navigateTo('ReferAFriend');
};

export const RetainerHeader = () => {
  const hasReferral = useAppSelector(({ auth }) => mayRefer(auth.user));
  const hasChat = !useIsChatRemoved();
  const treatmentType = useAppSelector(({ auth }) => auth.treatment?.opportunity_type);
  const unreadCount = useUnreadChatCount();

  const handleOnPressChatIcon = () => {
    logEvent(events.chat_opened.id, { screen: 'RetainerJourney', treatment_type: treatmentType });
    void openChat();
  };

  return (
    <HeaderBar title={translations.retainer_journey_My_journey}>
      {hasReferral && (
        <IconButton
          {...controlProps('referral_gift_icon')}
          onClick={openReferral}
          containerStyle={styles.circle}

          icon={
            Platform.OS === 'ios' ? (
              <Image source={global_images.referral_gift_gif} style={styles.gift} />
            ) : (
              <GiftIconOutline width={20} color={Colors.JAGUAR} />
            )
          }
        />
      )}
      {hasChat && (
        <IconButton
          {...controlProps('chat_icon')}
          onClick={handleOnPressChatIcon}
          containerStyle={styles.circle}

          icon={
            <View>
              <ChatIcon width={20} height={20} color={Colors.JAGUAR} />
              {unreadCount > 0 && <View testID="unread-dot" style={styles.dot} />}
            </View>
          }
        />
      )}
    </HeaderBar>
  );
};

const styles = ScaledSheet.create({
  circle: {
    width: 36,
    height: 36,
    marginLeft: -8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Colors.WHITE_SMOKE,
  },
  gift: { width: 26, height: 26 },
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: '6@ms',
    height: '6@ms',
    borderRadius: '3@ms',
    backgroundColor: Colors.PERSIAN_RED,
  },
});
