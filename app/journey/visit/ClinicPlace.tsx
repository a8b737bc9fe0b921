import { useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { TextAlert } from '@/components/dialogs/TextAlert';
import { LocationIcon } from '@/components/icons/LocationIcon';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { logEvent } from '@/core/analytics/analytics';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { openExternalLink } from '@/core/website/externalBrowser';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet, verticalScale } from '@/platform/screen/scaledSizes';

import { dial, mapLink, staticMapAddress } from './clinicLinks';
import type { LeadWithVisit } from './useVisit';

/** The clinic on a map, with its address and its phone. */
export const ClinicPlace = ({ visit, address }: { visit: LeadWithVisit; address: string }) => {
  const { clinicName, clinicPhoneNumber, clinicLocationLink, clinicPlaceID } = visit;
  const { width } = useAppWindow();
  const [isAsking, setIsAsking] = useState(false);

  const ask = () => {
    logEvent('google_maps_open_clicked');
    setIsAsking(true);
  };

  const openMaps = () => {
    setIsAsking(false);
    logEvent('google_maps_opened');
    void openExternalLink(mapLink(clinicLocationLink, clinicPlaceID, address));
  };

  return (
    <View style={look.group}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${translations.location}: ${clinicName}`}
        activeOpacity={0.8}
        onPress={ask}
        style={styles.map}
      >
        {/* Shows until the picture covers it, and where that cannot be had. */}
        <LocationIcon color={Colors.GRAY_40} />
        <Image
          aria-hidden
          source={{ uri: staticMapAddress(address, width - moderateScale(48), verticalScale(111)) }}
          style={StyleSheet.absoluteFill}
        />
      </TouchableOpacity>
      <View style={look.row}>
        <View style={look.fills}>
          <Text style={typography.strong}>{clinicName}</Text>
          <Text style={[typography.note]}>{address}</Text>
        </View>
        {clinicPhoneNumber ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${translations.call_clinic}: ${clinicPhoneNumber}`}
            onPress={() => dial(clinicPhoneNumber)}
          >
            <Image aria-hidden source={global_images.call_icon} style={styles.call} />
          </TouchableOpacity>
        ) : null}
      </View>
      <TextAlert
        type="ios"
        isVisible={isAsking}
        title={translations.redirecting}
        description={translations.open_in_google_maps}
        primaryText={translations.yes_small}
        secondaryText={translations.cancel}
        onClickPrimary={openMaps}
        onClickSecondary={() => setIsAsking(false)}
      />
    </View>
  );
};

const styles = ScaledSheet.create({
  map: {
    height: '105@vs',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.GRAY_94,
  },
  call: { width: 44, height: 44 },
});
