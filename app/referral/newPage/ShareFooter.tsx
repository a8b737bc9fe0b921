/*
 * Shows the bar at the bottom of the screen through which a referral link is passed on. The caller
 * supplies all actions and the state of the link; the footer picks which buttons the country gets
 * and whether they can be pressed. While onTryAgain is given, an alert with a retry button
 * replaces the whole row. Both versions share one frame, so they sit in the same place with the
 * same padding.
 */
import { use } from 'react';
import type { ComponentType } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CopyIcon } from '@/components/icons/CopyIcon';
import type { IconProps } from '@/components/icons/Icon';
import { LineIconOutlined } from '@/components/icons/LineIconOutlined';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { WhatsappIcon } from '@/components/icons/WhatsappIcon';
import { AlertBox } from '@/components/text/AlertBox';
import { typography } from '@/components/text/typography';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { FOOTER_ICON_LINE, FOOTER_ICON_WHATSAPP } from '../referralConstants';
import { look } from '../referralLook';
import type { ShareMedia } from '../sharing/useSharing';
import { DOUBLE_TAP, useThrottled } from '../sharing/useThrottled';

/**
 * The icon is a component, not an element, so that RoundButton can set its size and colour itself.
 */
type ButtonProps = {
  label: string;
  icon: ComponentType<IconProps>;
  onPress: () => void;
  disabled?: boolean;
};

/**
 * The icon is renamed to Icon because JSX takes a lower-case tag for a native element.
 * useThrottled is a hook although it stands among the props: it runs on every render of the
 * button, and since each button is a component of its own, pressing one does not hold back its
 * neighbour.
 */
const RoundButton = ({ label, icon: Icon, onPress, disabled }: ButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    onPress={useThrottled(onPress, DOUBLE_TAP)}
    style={({ pressed }) => [styles.circle, pressed && look.pressed, disabled && look.disabled]}
  >
    <Icon width={moderateScale(24)} color={Colors.DARK_NAVY} />
  </Pressable>
);

type Props = {
  country: string;
  /**
   * False disables the messenger buttons and the copy button. The share card button does not look
   * at it and depends on openShareCard alone.
   */
  hasLink: boolean;
  shareMedia: ShareMedia;
  copyLink: () => void;
  /** Missing until the sheet is ready. */
  openShareCard?: () => void;
  /** Given while the link could not be had. */
  onTryAgain?: () => void;
};

/**
 * Without onTryAgain the row holds up to four circles: WhatsApp and LINE by country, then copy,
 * then the share card.
 */
export const ShareFooter = ({
  country,
  hasLink,
  shareMedia,
  copyLink,
  openShareCard,
  onTryAgain,
}: Props) => {
  // The context is null where no provider surrounds the footer, and the inset then counts as 0.
  const edge = use(SafeAreaInsetsContext)?.bottom ?? 0;
  // The larger of the two is taken, not their sum: an inset of 34 gives a padding of 34, an inset
  // of 0 gives 12.
  const frame = [styles.footer, { paddingBottom: Math.max(edge, 12) }];
  // This comes before the row is built, so a retry takes precedence even if hasLink is true.
  if (onTryAgain)
    return (
      <AlertBox words={translations.something_wrong} style={frame}>
        <Text style={typography.small}>{translations.something_wrong}</Text>
        <ActionButton
          kind="outlined"
          text={translations.try_again}
          onPress={onTryAgain}
          style={styles.retry}
        />
      </AlertBox>
    );
  // The last place is never empty. Until openShareCard arrives, a spinner stands in a circle of
  // the same size, so the other buttons do not shift when the real one replaces it. The spinner is
  // no button and cannot be pressed.
  return (
    <View style={frame}>
      <Text style={[typography.smallStrong]}>{translations.Referafriend_share_on_social}</Text>
      <View style={styles.buttons}>
        {FOOTER_ICON_WHATSAPP.includes(country) && (
          <RoundButton
            label={translations.Referafriend_share_whatsapp}
            icon={WhatsappIcon}
            disabled={!hasLink}
            onPress={() => shareMedia('app', 'whatsapp', AppConfig.IS_ANDROID)}
          />
        )}
        {FOOTER_ICON_LINE.includes(country) && (
          <RoundButton
            label={translations.Referafriend_share_line}
            icon={LineIconOutlined}
            disabled={!hasLink}
            onPress={() => shareMedia('app', 'line', false)}
          />
        )}
        <RoundButton
          label={translations.Referafriend_share_copy_link}
          icon={CopyIcon}
          disabled={!hasLink}
          onPress={copyLink}
        />
        {openShareCard ? (
          <RoundButton
            label={translations.Referafriend_share}
            icon={ShareIcon}
            onPress={openShareCard}
          />
        ) : (
          <View style={styles.circle}>
            <ActivityIndicator aria-label={translations.loading} color={Colors.LIGHT_BLUE} />
          </View>
        )}
      </View>
    </View>
  );
};

/**
 * The footer lies over the page and takes no room in it, so the page must leave space at its own
 * end. Two hex digits for opacity are appended to PATTENS_BLUE, which works only while that colour
 * is written with six digits. The radius of a circle is half its side, 24 of 48; change them
 * together.
 */
const styles = ScaledSheet.create({
  footer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    minHeight: '104@s',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingTop: 12,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    // The page shimmers through the ground alone, not through the buttons.
    backgroundColor: `${Colors.PATTENS_BLUE}FA`,
  },
  buttons: { flexDirection: 'row', gap: 24 },
  circle: {
    width: '48@ms',
    height: '48@ms',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '24@ms',
    backgroundColor: Colors.WHITE,
  },
  retry: { minWidth: '160@ms' },
});
