import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, Text, View } from 'react-native';

import { GradientSurface } from '@/components/layout/GradientSurface';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { fetchLeadDetails } from '@/core/requests/leadRequests';
import { Storage } from '@/core/storage/Storage';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';
import { land } from '@/shell/shared/navigationFunctions';

import { assessmentLook as look } from './assessmentLook';
import { resumeLanding } from './resumeLanding';

const GREETING_STAYS = 500;

const findDropOff = async () => {
  const { auth, alignerAcquisition } = store.getState();
  if (!auth.token) return Storage._retrieveDataItem('OBT_stage');
  // The lead does not outlast a restart.
  if (!alignerAcquisition.email) await fetchLeadDetails();
  return store.getState().alignerAcquisition.OBTDropOff;
};

/** Greets, and sends people back to where they left the assessment. */
export const Loading = () => {
  useFocusEffect(
    useCallback(() => {
      let isShown = true;
      const timer = setTimeout(async () => {
        const dropOff = await findDropOff();
        if (isShown) land(resumeLanding(dropOff));
      }, GREETING_STAYS);
      return () => {
        isShown = false;
        clearTimeout(timer);
      };
    }, []),
  );

  return (
    <GradientSurface colors={[Colors.DARK_SKY_BLUE, Colors.LIGHT_SKY_BLUE]} style={styles.screen}>
      <Image
        aria-hidden
        source={global_images.DorvikLogo}
        resizeMode="contain"
        style={styles.logo}
      />
      <View style={styles.greeting}>
        <Text role="heading" style={[look.heading, styles.white]}>
          {translations.hello}
        </Text>
        <Text style={[look.text, look.centred, styles.white, styles.invitation]}>
          {translations.let_us_assess_your_smile}
        </Text>
      </View>
      <Text style={[look.note, styles.white, styles.foot]}>
        {translations.it_takes_just_5_mins}
      </Text>
    </GradientSurface>
  );
};

const LOGO_WIDTH = moderateScale(185);

const styles = ScaledSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: LOGO_WIDTH, height: LOGO_WIDTH / 5.6875 },
  greeting: { position: 'absolute', top: '60%', alignItems: 'center', gap: 8 },
  invitation: { width: '110@s' },
  foot: { position: 'absolute', bottom: '80@ms' },
  white: { color: Colors.WHITE },
});
