import { StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Page } from '@/components/layout/Page';
import { typography } from '@/components/text/typography';
import { CustomVideoPlayer } from '@/components/video/CustomVideoPlayer';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { translations } from '@/localization/translations';

import { Heading } from '../Heading';
import { WARRANTY_TROUBLESHOOT_VIDEO_URL } from '../warrantyConstants';
import { look } from '../warrantyLook';

export const Troubleshooting = ({ navigation }: ScreenProps<'Troubleshooting'>) => {
  const getHelp = () => {
    logEvent(events.warranty_activation_troubleshoot_help_clicked.id);
    navigation.navigate('GetHelp');
  };

  return (
    <Page>
      <View style={look.groups}>
        <Heading>{translations.warranty_troubleshooting}</Heading>
        <View style={look.group}>
          <Heading kind="strong">{translations.warranty_how_to_reset_toothbrush}</Heading>
          <Text style={typography.small}>{translations.warranty_troubleshooting_step_one}</Text>
          <Text style={typography.small}>{translations.warranty_troubleshooting_step_two}</Text>
          <Text style={typography.small}>{translations.warranty_troubleshooting_step_three}</Text>
        </View>
        <View style={styles.video}>
          <CustomVideoPlayer
            videoUri={WARRANTY_TROUBLESHOOT_VIDEO_URL}
            navigation={navigation}
            resizeMode="contain"
            poster={global_images.vidiv_troubleshooting_video_cover}
            showLoader
            comingFrom="WarrantyTroubleshooting"
          />
        </View>
        <View style={look.divider} />
        <View style={look.group}>
          <Heading kind="strong">{translations.warranty_still_having_trouble}</Heading>
          <ActionButton text={translations.warranty_get_help} onPress={getHelp} />
        </View>
      </View>
    </Page>
  );
};

const styles = StyleSheet.create({
  video: {
    aspectRatio: 16 / 9,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.BLACK,
  },
});
