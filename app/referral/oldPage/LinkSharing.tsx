/*
 * Shows the referral link in a box that copies it, with tiles below for sharing it. The channel
 * named in the referral decides whether a WhatsApp or a LINE tile appears; the general share tile
 * is there in any case. useSharing finds the installed apps and fetches the banner, and the share
 * card is mounted once both have finished. Markets without a share card use the system's share
 * dialog instead.
 */
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { CopyIcon } from '@/components/icons/CopyIcon';
import { LineIconOutlined } from '@/components/icons/LineIconOutlined';
import { ShareIcon } from '@/components/icons/ShareIcon';
import { WhatsappIcon } from '@/components/icons/WhatsappIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { marketOf } from '@/core/constants/markets';
import { referralSupportedApps } from '@/core/constants/shareApps';
import { showToast } from '@/core/messages/showToast';
import type { ReferralBanner } from '@/core/records/Referral';
import { translations } from '@/localization/translations';
import { moderateScale, scale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { TOAST_STAYS } from '../referralConstants';
import { look } from '../referralLook';
import { copyAndTell } from '../sharing/copying';
import { ShareCard } from '../sharing/ShareCard';
import { shareReferralEvent } from '../sharing/shareEvent';
import { handleNativeShare, handleShareToLine, shareToWhatsApp } from '../sharing/shareOperations';
import { ShareTile } from '../sharing/ShareTile';
import { useSharing } from '../sharing/useSharing';

/**
 * One press copies the link, after which the box stays in its copied state until it is unmounted.
 */
const CopyBox = ({ link }: { link: string }) => {
  const [isCopied, setIsCopied] = useState(false);
  const handleOnPressCopy = () => {
    // The toast and the change of look wait for copyAndTell to call back.
    void copyAndTell(link, () => {
      showToast(
        { type: 'default', content: 'Copied to clipboard', toastStyle: { bottom: scale(65) } },
        TOAST_STAYS,
      );
      setIsCopied(true);
    });
    // Runs right after the copying has begun and does not wait for its outcome.
    shareReferralEvent('copy');
  };
  // Icon and label share this colour, so they change together.
  const color = isCopied ? Colors.LIGHT_BLUE : Colors.JAGUAR;
  return (
    <Pressable
      role="button"
      disabled={isCopied || !link}
      onPress={handleOnPressCopy}
      style={({ pressed }) => [
        styles.box,
        isCopied && styles.copied,
        pressed && look.pressed,
        !link && look.disabled,
      ]}
    >
      <Text numberOfLines={1} style={[typography.small, look.fill]}>
        {link}
      </Text>
      <CopyIcon width={moderateScale(20)} color={color} />
      <Text style={[typography.smallStrong, { color }]}>
        {isCopied ? translations.Referafriend_copied : translations.Referafriend_copy}
      </Text>
    </Pressable>
  );
};

/** The link, and the ways of passing it on that its market uses. */
export const LinkSharing = ({
  referral,
  country,
}: {
  referral: ReferralBanner;
  country?: string;
}) => {
  // A missing address becomes an empty string, which disables the copy box and the tiles below.
  const link = referral.url ?? '';
  // Compared below letter for letter with "WhatsApp" and "LINE"; with any other value the share
  // tile stands alone.
  const channel = referral.def_comm_channel ?? '';
  const { hasShareCard } = marketOf(country);
  // The banner is taken out because the WhatsApp message needs its picture here; all the rest is
  // spread into ShareCard as props. The country is passed on just where the market has a share
  // card.
  const { banner, ...sharing } = useSharing({
    referral,
    link,
    country: hasShareCard ? country : undefined,
    moreOption: 'Share',
  });
  const [showShareCard, setShowShareCard] = useState(false);
  // An undefined installedApps means the lookup is still running, while an empty result counts as
  // finished. hasEnded also turns true for a banner that failed or took too long, so a lost
  // picture does not block sharing.
  const isReady = sharing.installedApps !== undefined && banner.hasEnded;

  // Sends whatever picture there is at the time of the press; this tile does not wait for isReady.
  const handleShareToWhatsApp = () => {
    void shareToWhatsApp(referral, banner.image);
    shareReferralEvent('Whatsapp');
  };
  const shareToLine = () => {
    void handleShareToLine(referral);
    shareReferralEvent('Line');
  };
  // For a channel outside referralSupportedApps the tile shows no spinner, so it may be pressed
  // before isReady. The flag is then already set, and the card opens as soon as it is mounted.
  const shareForCountry = () => {
    if (hasShareCard) setShowShareCard(true);
    else void handleNativeShare(link, referral.social_share_text ?? '');
  };

  // The tile spins just for supported channels that are not ready, whereas the card waits for
  // isReady in every case, so it is not mounted with installedApps undefined.
  return (
    <View style={look.group}>
      <CopyBox link={link} />
      <View style={look.row}>
        {channel === 'WhatsApp' && (
          <ShareTile
            icon={WhatsappIcon}
            text={translations.whatsapp}
            disabled={!link}
            onPress={handleShareToWhatsApp}
          />
        )}
        {channel === 'LINE' && (
          <ShareTile
            icon={LineIconOutlined}
            text={translations.line}
            disabled={!link}
            onPress={shareToLine}
          />
        )}
        <ShareTile
          icon={ShareIcon}
          text={translations.Referafriend_share}
          disabled={!link}
          isLoading={referralSupportedApps.includes(channel) && !isReady}
          onPress={shareForCountry}
        />
      </View>
      {isReady && (
        <ShareCard
          {...sharing}
          showShareCard={showShareCard}
          closeShareCard={() => setShowShareCard(false)}
        />
      )}
    </View>
  );
};

/**
 * CopyBox lists copied after box, which lets its border and background replace the plain ones.
 */
const styles = ScaledSheet.create({
  box: {
    minHeight: '52@ms',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.GRAY_90,
    borderRadius: 12,
    backgroundColor: Colors.WHITE,
  },
  copied: { borderColor: Colors.LIGHT_BLUE, backgroundColor: Colors.ALICE_BLUE_7 },
});
