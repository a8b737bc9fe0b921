/*
 * Introduces the assessment with three illustrated steps and a button that begins it. Pressing the
 * button makes an id for this attempt, logs the start under it and lands on the question screen
 * with the same id. Somebody without a token is also offered a link to sign in. The steps come
 * from a table whose entries are keys into the images and the translations.
 */
import { randomUUID } from 'expo-crypto';
import { Image, Pressable, ScrollView, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { aboveHome, land } from '@/core/navigation/landings';
import { navigateTo } from '@/core/navigation/navigationService';
import { useBack } from '@/core/navigation/useBack';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { assessmentLook as look } from './assessmentLook';
import { CURVE, CurvedHeader } from './frame/CurvedHeader';
import { navigateToHome } from './waysOut';

/**
 * The order here is the order on screen. `as const` keeps each entry a literal type, so that a key
 * missing from global_images or translations fails to compile; `image` also serves as the React
 * key and must stay unique.
 */
const steps = [
  { image: 'assessment_1', title: 'tell_us', description: 'get_to_know' },
  { image: 'assessment_2', title: 'answer_4_questions', description: 'we_can_understand' },
  { image: 'assessment_3', title: 'show_us_your_teeth', description: 'take_pictures' },
] as const;

const signIn = () => {
  logEvent(events.zuz_guest_signin_here_clicked.id);
  navigateTo('AuthenticationScreen');
};

export const StartAssessment = () => {
  const attributes = useAppSelector(({ analytics }) => analytics.attributes);
  // Reduced to a boolean, so replacing one token with another leaves the selected value equal.
  const isLoggedIn = useAppSelector(({ auth }) => Boolean(auth.token));
  useBack(navigateToHome);

  // The id is made on each press, not on render, so that starting again counts as a new attempt.
  // The event and the route must carry the same one: later photo and completion events are logged
  // with an OBT_form_id too, and that is what ties them together. The attributes are spread last,
  // so one of the same name would win over the id.
  const onStartAssessment = () => {
    const obtId = randomUUID();
    logEvent(events.obt_assessment_started.id, { OBT_form_id: obtId, ...attributes });
    land(aboveHome('OBTAssessment', { obtId }));
  };

  // Each picture stands between two line segments, of which only those that lead to another step
  // are coloured. With three steps, index 0 has no colour above it and index 2 none below it, so
  // the track begins and ends at a picture.
  return (
    <View style={styles.screen}>
      <CurvedHeader title={translations.what_do_you_need} hasArrow />
      <View style={styles.panel}>
        <ScrollView contentContainerStyle={styles.content}>
          {steps.map(({ image, title, description }, index) => (
            <View key={image} style={styles.step}>
              <View style={styles.track}>
                <View style={[styles.line, index > 0 && styles.drawn]} />
                <Image aria-hidden source={global_images[image]} style={styles.image} />
                <View style={[styles.line, index < steps.length - 1 && styles.drawn]} />
              </View>
              <View style={styles.words}>
                <Text style={[typography.strong]}>{translations[title]}</Text>
                <Text style={[typography.note]}>{translations[description]}</Text>
              </View>
            </View>
          ))}
          <ActionButton
            text={translations.start_assessment}
            onPress={onStartAssessment}
            style={styles.start}
          />
          {!isLoggedIn && (
            <>
              <Text style={[typography.small, typography.centred, styles.question]}>
                {translations.have_you_done_smile_assessment}
              </Text>
              <Pressable
                role="link"
                onPress={signIn}
                style={({ pressed }) => [styles.link, pressed && look.pressed]}
              >
                <Text style={[typography.small, typography.centred, typography.link]}>
                  {translations.sign_in_or_create_an_account}
                </Text>
              </Pressable>
            </>
          )}
        </ScrollView>
      </View>
    </View>
  );
};

/**
 * An uncoloured `line` still takes its space. Both segments grow equally within the stretched
 * `track`, which keeps the picture centred beside its words and lets the coloured parts of
 * neighbouring steps meet. Removing the hidden segments instead would shift the first and last
 * pictures.
 */
const styles = ScaledSheet.create({
  screen: { flex: 1, backgroundColor: Colors.WHITE },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopRightRadius: CURVE,
    backgroundColor: Colors.WHITE,
  },
  content: { paddingHorizontal: '10%', paddingTop: 14, paddingBottom: 24 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 25 },
  track: { alignSelf: 'stretch', alignItems: 'center' },
  image: { width: '104@ms', height: '104@ms', borderRadius: 8 },
  words: { flex: 1, gap: 4, paddingVertical: 12 },
  line: { flexGrow: 1, width: 1, minHeight: '14@ms' },
  drawn: { backgroundColor: Colors.CHECKBOX_GRAY },
  start: { marginTop: '16@ms' },
  question: { marginTop: 16 },
  link: { minHeight: 44, paddingTop: 4 },
});
