import { Image, StyleSheet, View } from 'react-native';

import { HeaderIcon } from '@/components/buttons/HeaderIcon';
import { ChatIcon } from '@/components/icons/ChatIcon';
import { SmileIcon } from '@/components/icons/SmileIcon';
import { IntercomService } from '@/core/chat/IntercomService';
import { openChat } from '@/core/chat/openChat';
import { useUnreadChatCount } from '@/core/chat/useUnreadChatCount';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { navigateTo } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/hooks';

const ICON = { width: 24, color: Colors.JAGUAR };

const onPressSmileIcon = () => navigateTo('Surveys', { from: 'Camera' });
const onPressReferralIcon = () => navigateTo('ReferAFriend');
const onPressChatIcon = () => {
  IntercomService.updateUser({ customAttributes: { retainer_flow: false } });
  void openChat();
};

export const JournalIcons = ({ hasChat }: { hasChat: boolean }) => {
  const surveys = useAppSelector(({ utility }) => utility.surveyUnreadCount);
  const chats = useUnreadChatCount();
  const gift = <Image aria-hidden source={global_images.referral_gift_gif} style={styles.gift} />;
  return (
    <View style={styles.row}>
      <HeaderIcon
        name="survey_icon"
        icon={<SmileIcon {...ICON} />}
        onPress={onPressSmileIcon}
        unread={surveys}
      />
      <HeaderIcon name="referral_gift_icon" icon={gift} onPress={onPressReferralIcon} />
      {hasChat && (
        <HeaderIcon
          name="chat_icon"
          icon={<ChatIcon {...ICON} />}
          onPress={onPressChatIcon}
          unread={chats}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  gift: { width: 28, height: 28 },
});
