import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { ReactNode } from 'react';
import { Image, Platform, View } from 'react-native';

import type { controlProps } from '@/components/buttons/accessibilityProps';
import { HeaderIcon } from '@/components/buttons/HeaderIcon';
import { ChatIcon } from '@/components/icons/ChatIcon';
import { GiftIconOutline } from '@/components/icons/GiftIconOutline';
import { MoreIcon } from '@/components/icons/MoreIcon';
import { HeaderBar } from '@/components/layout/HeaderBar';
import { CustomSkeleton } from '@/components/loading/CustomSkeleton';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { IntercomService } from '@/core/chat/IntercomService';
import { openChat } from '@/core/chat/openChat';
import { useUnreadChatCount } from '@/core/chat/useUnreadChatCount';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import type { Dashboard } from '../useDashboard';
import { DashboardMenu } from './DashboardMenu';

const ICON = { width: 24, color: Colors.JAGUAR };

export const DashboardHeader = ({ dashboard }: { dashboard: Dashboard }) => {
  const { navigation, state, referral, isChatRemoved } = dashboard;

  const email = useAppSelector(({ auth }) => auth.user.email);
  const notificationCount = useAppSelector(({ utility }) => utility.notificationCount);
  const unreadChatCount = useUnreadChatCount();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  useFocusEffect(useCallback(() => () => setIsMenuOpen(false), []));

  const onPressGift = () => {
    logEvent(events.referral_card_clicked.id, {
      icon_screen: 'TM Dashboard',
      card_type: 'GIF Gift Box',
    });
    navigation.navigate('ReferAFriend');
  };

  const handleOnPressChatIcon = async () => {
    const treatment_type = state.treatment.opportunity_type;
    logEvent(events.chat_opened.id, { screen: 'TM Dashboard', treatment_type });
    IntercomService.updateUser({ email, customAttributes: { retainer_flow: false } });
    await openChat();
  };

  const action = (
    name: Parameters<typeof controlProps>[0],
    icon: ReactNode,
    onPress: () => unknown,
    unread?: number,
  ) =>
    state.isLoading ? (
      <CustomSkeleton customStyle={styles.skeleton} />
    ) : (
      <HeaderIcon {...{ name, icon, onPress, unread }} />
    );

  const gift =
    Platform.OS === 'ios' ? (
      <Image source={global_images.referral_gift_gif} style={styles.gift} />
    ) : (
      <GiftIconOutline {...ICON} />
    );

  return (
    <View style={styles.header}>
      <HeaderBar title={translations.dashboard}>
        {referral.isOffered && action('referral_gift_icon', gift, onPressGift)}
        {!isChatRemoved &&
          action('chat_icon', <ChatIcon {...ICON} />, handleOnPressChatIcon, unreadChatCount)}
        {action(
          'three_dots_menu',
          <MoreIcon {...ICON} />,
          () => setIsMenuOpen(true),
          notificationCount,
        )}
      </HeaderBar>
      {isMenuOpen && (
        <DashboardMenu
          dashboard={dashboard}
          notificationCount={notificationCount}
          onClose={() => setIsMenuOpen(false)}
        />
      )}
    </View>
  );
};

const styles = ScaledSheet.create({
  // Above the loader: the way back stays open.
  header: { zIndex: 1 },
  gift: { width: 28, height: 28 },
  skeleton: { width: 24, height: 24, borderRadius: 12 },
});
