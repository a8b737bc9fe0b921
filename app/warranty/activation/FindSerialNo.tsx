import { Image, Text, View } from 'react-native';

import { HeadsetIcon } from '@/components/icons/HeadsetIcon';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { global_images } from '@/core/constants/global_images';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { Heading } from '../Heading';
import { GetHelpSection } from '../help/GetHelpSection';
import { look } from '../warrantyLook';

const groups = [
  {
    devices: ['warranty_dorvik_vidiv_pro_toothbrush', 'warranty_dorvik_waterflosser_pro'],
    description: 'warranty_how_to_find_a_serial_number_description_1',
    picture: 'find_serial_no_1',
  },
  {
    devices: ['warranty_dorvik_vidiv_go_toothbrush'],
    description: 'warranty_how_to_find_a_serial_number_description_2',
    picture: 'find_serial_no_3',
  },
] as const;

export const FindSerialNo = ({ navigation }: ScreenProps<'FindSerialNo'>) => {
  const claimMisplacedCard = () => {
    logEvent(events.warranty_card_misplaced_click.id);
    navigation.navigate('WarrantyForm', { isMisplacedWarrantyCard: true });
  };

  return (
    <Page>
      <View style={look.groups}>
        <View style={look.group}>
          <Heading>{translations.my_warranty}</Heading>
          <Heading kind="section">{translations.warranty_how_to_find_a_serial_number}</Heading>
        </View>
        {groups.map(({ devices, description, picture }) => (
          <View key={picture} style={look.group}>
            <View style={styles.devices}>
              <Text style={typography.small}>
                {translations.warranty_for_the_following_dorvik_devices}
              </Text>
              {devices.map((device, index) => (
                <Text
                  key={device}
                  style={typography.smallStrong}
                >{`${index + 1}. ${translations[device]}`}</Text>
              ))}
            </View>
            <Text style={typography.note}>{translations[description]}</Text>
            <Image
              aria-hidden
              source={global_images[picture]}
              resizeMode="contain"
              style={styles.picture}
            />
          </View>
        ))}
      </View>
      <GetHelpSection
        content={[
          {
            icon: <HeadsetIcon width={24} />,
            text: translations.warranty_i_misplaced_my_warranty_card,
            onPressHandler: claimMisplacedCard,
          },
        ]}
      />
    </Page>
  );
};

const styles = ScaledSheet.create({
  devices: { gap: 4 },
  picture: { width: '100%', height: '190@s' },
});
