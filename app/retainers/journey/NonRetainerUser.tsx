/*
 * Invites the user to order retainers and offers a way to more information. The order button opens
 * no form: it marks the user in Intercom and opens the messenger, so the request goes on in the
 * chat. The link below hands its press to the parent, which decides where it leads.
 */
import { Image, Pressable, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { BlueArrowRight } from '@/components/icons/BlueArrowRight';
import { cardOutline } from '@/components/layout/cardOutline';
import { typography } from '@/components/text/typography';
import { IntercomService } from '@/core/chat/IntercomService';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { look } from '../retainerLook';

type Props = { email?: string; handleMoreInfoButtonPress: () => void };

export const NonRetainerUser = ({ email, handleMoreInfoButtonPress }: Props) => {
  const orderRetainers = () => {
    // Called before the messenger is opened, so the update is asked for ahead of the chat. The
    // attribute belongs to the Intercom user and not to a single conversation.
    IntercomService.updateUser({ email, customAttributes: { retainer_flow: true } });
    IntercomService.displayMessenger();
  };

  // A fragment, so the card, the heading and the link are laid out directly by the parent. The
  // space between them comes from the card's bottom margin and the link's top margin.
  return (
    <>
      <View style={styles.card}>
        <Image
          aria-hidden
          source={global_images.non_retainer_user}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text accessibilityRole="header" style={[typography.section, typography.centred]}>
          {translations.retainer_journey_get_your_retainers}
        </Text>
        <Text style={[typography.note, typography.centred]}>
          {translations.retainer_journey_keep_your_smile_forever}
        </Text>
        <ActionButton
          text={translations.retainer_journey_order_retainers}
          onPress={orderRetainers}
          style={styles.button}
        />
      </View>
      <Text accessibilityRole="header" style={typography.section}>
        {translations.retainer_journey_wanted_more_information}
      </Text>
      <Pressable
        accessibilityRole="button"
        onPress={handleMoreInfoButtonPress}
        style={({ pressed }) => [styles.link, pressed && look.pressed]}
      >
        <Text style={[typography.smallStrong, styles.linkText]}>
          {translations.retainer_journey_find_out_more_about_retainers}
        </Text>
        <BlueArrowRight width={20} />
      </Pressable>
    </>
  );
};

/**
 * `maxWidth` keeps the picture inside the card on a narrow screen, and `contain` then shrinks it
 * without cropping. `cardOutline` is spread first, so the values after it win where both set the
 * same property. `flex` on the link's text pushes the arrow to the far edge and lets long wording
 * wrap.
 */
const styles = ScaledSheet.create({
  card: {
    gap: 8,
    marginBottom: 24,
    padding: 20,
    borderRadius: 12,
    backgroundColor: Colors.ALICE_BLUE_7,
  },
  picture: { alignSelf: 'center', width: '244@ms', maxWidth: '100%', height: '244@ms' },
  button: { marginTop: 12 },
  link: {
    ...cardOutline,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    padding: 16,
  },
  linkText: { flex: 1 },
});
