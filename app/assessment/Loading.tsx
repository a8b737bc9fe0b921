/*
 * Shows a greeting while it works out where somebody left the assessment, then moves them there.
 * The search for a landing runs through useLoad: it refreshes the lead where needed, waits out the
 * greeting and turns the stored stage into a landing. The landing is acted on in a focus effect,
 * and a failed load swaps the line at the foot for a retry.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { Image, Text, View } from 'react-native';

import { GradientSurface } from '@/components/layout/GradientSurface';
import { LoadFailure } from '@/components/loading/LoadFailure';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { land } from '@/core/navigation/landings';
import type { Landing } from '@/core/navigation/routes';
import { isBody } from '@/core/requests/answers';
import type { Answer } from '@/core/requests/apiCall';
import { fetchLeadDetails } from '@/core/requests/leadRequests';
import { isSignedIn } from '@/core/requests/session/session';
import { useLoad } from '@/core/requests/useLoad';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';
import { moderateScale, ScaledSheet } from '@/platform/screen/scaledSizes';

import { readStage } from './reachedStage';
import { resumeLanding } from './resumeLanding';

const GREETING_STAYS = 500;

/** Somebody without a lead begins; one whose lead could not be loaded may have come far. */
const findLanding = async (): Promise<Answer<Landing>> => {
  // Started before the request, so the two waits overlap: a lead that takes 300 ms leaves 200 ms
  // to wait, and one that takes 800 ms adds no further wait.
  const greeting = new Promise((resolve) => setTimeout(resolve, GREETING_STAYS));
  // The lead does not outlast a restart.
  if (isSignedIn() && !store.getState().alignerAcquisition.email) {
    const answer = await fetchLeadDetails();
    // A 404 means that there is no lead yet, so it falls through to the stored stage like a
    // guest's visit. Other failures return at once, without waiting for the greeting.
    if (!isBody(answer) && answer?.statusCode !== 404) return answer;
  }
  await greeting;
  return resumeLanding(await readStage());
};

/** Greets, and sends people back to where they left the assessment. */
export const Loading = () => {
  const { status, body: landing, reload } = useLoad(findLanding, []);
  // The landing is undefined until the load succeeds, so the first run does nothing and its
  // arrival triggers the next. Tying the move to focus keeps a late answer from pulling somebody
  // off another screen. Without useCallback each render would pass a new effect and run it again.
  useFocusEffect(
    useCallback(() => {
      if (landing) land(landing);
    }, [landing]),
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
        <Text role="heading" style={[typography.heading, typography.centred, typography.onDark]}>
          {translations.hello}
        </Text>
        <Text style={[typography.body, typography.centred, typography.onDark, styles.invitation]}>
          {translations.let_us_assess_your_smile}
        </Text>
      </View>
      {status === 'failed' ? (
        <LoadFailure
          isOnDark
          message={translations.something_went_wrong}
          onTryAgain={reload}
          style={styles.foot}
        />
      ) : (
        <Text style={[typography.small, typography.onDark, styles.foot]}>
          {translations.it_takes_just_5_mins}
        </Text>
      )}
    </GradientSurface>
  );
};

/**
 * Kept apart from the styles because the height is derived from it, which holds the picture's
 * proportions at each scale.
 */
const LOGO_WIDTH = moderateScale(185);

const styles = ScaledSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: LOGO_WIDTH, height: LOGO_WIDTH / 5.6875 },
  greeting: { position: 'absolute', top: '60%', alignItems: 'center', gap: 8 },
  invitation: { width: '110@s' },
  foot: { position: 'absolute', bottom: '80@ms' },
});
