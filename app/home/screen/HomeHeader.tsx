import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Image, Text, View } from 'react-native';

import { controlProps } from '@/components/buttons/accessibilityProps';
import { IconButton } from '@/components/buttons/IconButton';
import { UnreadDot } from '@/components/buttons/UnreadDot';
import { ChatIcon } from '@/components/icons/ChatIcon';
import { GiftIconOutline } from '@/components/icons/GiftIconOutline';
import { SmileIcon } from '@/components/icons/SmileIcon';
import { lazyPart } from '@/components/layout/lazyPart';
import { useReducedMotion } from '@/components/layout/motion';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { INITIATED } from '@/core/constants/statuses';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { answerOf } from '@/core/requests/answers';
import { useAppSelector } from '@/core/store/hooks';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { WELCOME_TEXT } from '../homeConstants';
import type { RailKind } from '../homeConstants';
import { homeLook } from '../homeLook';
import { headerIcons } from './homeLayout';
import type { HomeFacts } from './homeLayout';
import { onPressChatIcon, onPressReferralCard, onPressSmileIcon } from './taps';

const UnreadChatDot = lazyPart(async () => {
  await afterFirstScreen();
  return (await import('./chat')).UnreadChatDot;
});

const ICON = { width: 20, height: 20, color: Colors.JAGUAR };

const button = (
  name: Parameters<typeof controlProps>[0],
  onPress: () => unknown,
  icon: ReactNode,
  dot?: ReactNode,
) => (
  <IconButton
    {...controlProps(name)}
    onClick={onPress}
    containerStyle={styles.button}
    icon={
      <>
        {icon}
        {dot}
      </>
    }
  />
);

export const HomeHeader = ({ facts, railKind }: { facts: HomeFacts; railKind: RailKind }) => {
  const unreadSurveys = useAppSelector(({ utility }) => utility.surveyUnreadCount);
  const countsChats = useIsFocused() && facts.treatment?.treatment_status !== INITIATED;
  const isMotionReduced = useReducedMotion();
  const icons = headerIcons(facts);
  const name = facts.user.appFirstName || facts.user.firstName;

  return (
    <View style={homeLook.row}>
      <Text accessibilityRole="header" style={styles.welcome}>
        {name ? formatString(translations[WELCOME_TEXT[railKind]], name) : translations.hey_there}
      </Text>
      {icons.survey &&
        button(
          'survey_icon',
          onPressSmileIcon,
          <SmileIcon {...ICON} />,
          <UnreadDot count={unreadSurveys} />,
        )}
      {icons.gift &&
        button(
          'referral_gift_icon',
          () => onPressReferralCard('ICON'),
          isMotionReduced ? (
            <GiftIconOutline {...ICON} />
          ) : (
            <Image aria-hidden source={global_images.referral_gift_gif} style={styles.gift} />
          ),
        )}
      {icons.chat &&
        button(
          'chat_icon',
          () => answerOf(onPressChatIcon),
          <ChatIcon {...ICON} />,
          countsChats && <UnreadChatDot />,
        )}
    </View>
  );
};

const styles = ScaledSheet.create({
  welcome: {
    flex: 1,
    // In the browser a long word would push the icons off the screen.
    minWidth: 0,
    ...typography.heading,
  },
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Colors.WHITE_SMOKE,
  },
  gift: { width: 28, height: 28 },
});
