import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { IconButton } from '@/components/buttons/IconButton';
import { ChatIcon } from '@/components/icons/ChatIcon';
import { SmileIcon } from '@/components/icons/SmileIcon';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { navigateTo } from '@/core/navigation/navigationService';
import { IntercomService } from '@/core/notifications/IntercomService';
import { useAppSelector } from '@/core/store/hooks';
import { openChat } from '@/shell/shared/openChat';
import { useUnreadChatCount } from '@/shell/shared/useUnreadChatCount';
import { UnreadDot } from '@/components/buttons/UnreadDot';

const ICON = { width: 24, color: Colors.JAGUAR };

const onPressSmileIcon = () => navigateTo('Surveys', { from: 'Camera' });
const onPressReferralIcon = () => navigateTo('ReferAFriend', { comingFrom: 'Camera' });
const onPressChatIcon = () => {
  IntercomService.updateUser({ customAttributes: { retainer_flow: false } });
  void openChat();
};

const button = (
  name: Parameters<typeof controlProps>[0],
  icon: ReactNode,
  onPress: () => void,
  unread?: number,
) => (
  <IconButton
    {...controlProps(name)}
    onClick={onPress}
    icon={
      <>
        {icon}
        <UnreadDot count={unread} />
      </>
    }
  />
);

export const JournalIcons = ({ hasChat }: { hasChat: boolean }) => {
  const surveys = useAppSelector(({ utility }) => utility.surveyUnreadCount);
  const chats = useUnreadChatCount();
  const gift = <Image aria-hidden source={global_images.referral_gift_gif} style={styles.gift} />;
  return (
    <View style={styles.row}>
      {button('survey_icon', <SmileIcon {...ICON} />, onPressSmileIcon, surveys)}
      {button('referral_gift_icon', gift, onPressReferralIcon)}
      {hasChat && button('chat_icon', <ChatIcon {...ICON} />, onPressChatIcon, chats)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  gift: { width: 28, height: 28 },
});
