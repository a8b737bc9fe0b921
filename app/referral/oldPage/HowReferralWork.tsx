/*
 * Explains in three boxed steps how a referral leads to a reward. The amount comes in through the
 * route, not from a request, so the page has nothing to load.
 */
import { Text, View } from 'react-native';

import { DollarIcon } from '@/components/icons/DollarIcon';
import { ReferIcon } from '@/components/icons/ReferIcon';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { formatString, translations } from '@/localization/translations';

import { look } from '../referralLook';
import { TipRow } from '../Rows';

/**
 * The order here is the order on the screen. Each text key also serves as the React key, so no two
 * steps may share one.
 */
const steps = [
  { icon: ShareIcon, text: 'HowRefferalWork_share_your_link' },
  { icon: ReferIcon, text: 'HowRefferalWork_friend_uses_your_link' },
  { icon: DollarIcon, text: 'HowRefferalWork_receive_reward' },
] as const;

/**
 * Opened without parameters, the page still renders: the amount becomes an empty string in each
 * step.
 */
export const HowReferralWork = ({ route }: ScreenProps<'HowReferralWork'>) => (
  <Page title={translations.HowRefferalWork_title} isForm>
    <View style={look.group}>
      <Text style={typography.body}>{translations.HowRefferalWork_unlock_reward}</Text>
      {steps.map(({ icon, text }) => (
        <View key={text} style={look.greyBox}>
          <TipRow icon={icon}>
            {formatString(translations[text], route.params?.referralAmount ?? '')}
          </TipRow>
        </View>
      ))}
    </View>
  </Page>
);
