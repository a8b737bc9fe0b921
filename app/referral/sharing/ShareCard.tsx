import { use } from 'react';
import type { ComponentType } from 'react';
import { Pressable, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Sheet } from '@/components/dialogs/Sheet';
import { CopyIcon } from '@/components/icons/CopyIcon';
import { EmailIcon } from '@/components/icons/EmailIcon';
import { FacebookIcon } from '@/components/icons/FacebookIcon';
import type { IconProps } from '@/components/icons/Icon';
import { LineIconOutlined } from '@/components/icons/LineIconOutlined';
import { MessengerIcon } from '@/components/icons/MessengerIcon';
import { MoreIcon } from '@/components/icons/MoreIcon';
import { SmsIcon } from '@/components/icons/SmsIcon';
import { TelegramIcon } from '@/components/icons/TelegramIcon';
import { TwitterIcon } from '@/components/icons/TwitterIcon';
import { WhatsappIcon } from '@/components/icons/WhatsappIcon';
import { typography } from '@/components/text/typography';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import type { ShareApp } from '@/core/constants/shareApps';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../referralLook';
import type { ShareTarget } from './shareOperations';
import type { ShareMedia } from './useSharing';
import { useThrottled } from './useThrottled';

type OptionId = Exclude<ShareTarget, 'instagram'> | 'copy' | 'more';
type Option = { label: TextKey; Icon: ComponentType<IconProps>; withImage?: boolean };

const options: Record<OptionId, Option> = {
  copy: { label: 'Referafriend_share_copy_link', Icon: CopyIcon },
  line: { label: 'Referafriend_share_line', Icon: LineIconOutlined },
  whatsapp: {
    label: 'Referafriend_share_whatsapp',
    Icon: WhatsappIcon,
    withImage: AppConfig.IS_ANDROID,
  },
  telegram: { label: 'Referafriend_share_telegram', Icon: TelegramIcon },
  facebook: { label: 'Referafriend_share_facebook', Icon: FacebookIcon, withImage: true },
  messenger: { label: 'Referafriend_share_messenger', Icon: MessengerIcon },
  twitter: {
    label: 'Referafriend_share_twitter',
    Icon: TwitterIcon,
    withImage: AppConfig.IS_ANDROID,
  },
  sms: { label: 'Referafriend_share_sms', Icon: SmsIcon },
  email: { label: 'Referafriend_share_email', Icon: EmailIcon },
  more: { label: 'Referafriend_share_more', Icon: MoreIcon },
};

const isOption = (id: string): id is OptionId => id in options;

/** Longer than a double tap: some messengers are slow to open. */
const THROTTLE = 2000;

const ShareOption = ({
  option: { label, Icon },
  onPress,
}: {
  option: Option;
  onPress: () => void;
}) => {
  return (
    <Pressable
      role="button"
      onPress={useThrottled(onPress, THROTTLE)}
      style={({ pressed }) => [styles.cell, pressed && look.pressed]}
    >
      <View style={styles.circle}>
        <Icon width={moderateScale(26)} color={Colors.DARK_NAVY} />
      </View>
      <Text style={[typography.caption, typography.centred]}>{translations[label]}</Text>
    </Pressable>
  );
};

type Props = {
  showShareCard: boolean;
  closeShareCard: () => void;
  copyLink: () => void;
  shareMedia: ShareMedia;
  installedApps?: readonly ShareApp[];
};

/** Stays open after a press: people often pass the link on in more than one way. */
export const ShareCard = ({
  showShareCard,
  closeShareCard,
  copyLink,
  shareMedia,
  installedApps = [],
}: Props) => {
  const edge = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const choose = (id: OptionId) => {
    if (id === 'copy') copyLink();
    else if (id === 'more') shareMedia('other');
    else shareMedia('app', id, options[id].withImage ?? false);
  };
  return (
    <Sheet isBare isVisible={showShareCard} onClose={closeShareCard}>
      <Text accessibilityRole="header" style={[typography.section, typography.centred]}>
        {translations.Referafriend_share_title}
      </Text>
      <View style={[styles.grid, { paddingBottom: 28 + edge }]}>
        {['copy', ...installedApps, 'sms', 'email', 'more'].filter(isOption).map((id) => (
          <ShareOption key={id} option={options[id]} onPress={() => choose(id)} />
        ))}
      </View>
    </Sheet>
  );
};

const styles = ScaledSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 20,
    paddingTop: 24,
    paddingHorizontal: 12,
  },
  cell: { width: '25%', alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  circle: {
    width: '56@ms',
    height: '56@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '28@ms',
    backgroundColor: Colors.ALICE_BLUE_7,
  },
});
