/*
 * Draws the page of one stage from the route params and the content table. The params name the
 * stage and say whether it is past; the table gives the image, hint, blocks and button, each of
 * which is left out when it has none. A press on the button either navigates, opens the web
 * application or asks for the camera, depending on the screen the button names and on the user.
 * The present stage is passed in for tracking alone and doesn't change what is shown.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { BulbIconNew } from '@/components/icons/BulbIconNew';
import { Page } from '@/components/layout/Page';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { askForCamera } from '@/core/permissions/photoPermissions';
import { useAppSelector } from '@/core/store/hooks';
import { useIsChatRemoved } from '@/core/treatment/useIsChatRemoved';
import { openSkyTrail } from '@/core/website/openSkyTrail';
import { useAuthHook } from '@/core/website/skyTrailToken';
import { findText, translations } from '@/localization/translations';

import { progressLook } from '../progressLook';
import { JourneyStageContent } from './JourneyStageContent';
import type { StageButton } from './JourneyStageContent';
import { stageForTracking } from './journeySteps';
import { StageBlock } from './StageBlock';

/** Explains one stage of the journey, past or present. */
export const ProgressDetails = ({ navigation, route }: ScreenProps<'ProgressDetails'>) => {
  // A name given by the caller goes first; the title is looked up from the stage key only when the
  // name is undefined.
  const {
    stage,
    stageName = findText(stage),
    progressStage,
    customText,
    isPastStage,
    currentStage,
  } = route.params;
  const isChatRemoved = useIsChatRemoved();
  const user = useAppSelector(({ auth }) => auth.user);
  const hasSkyTrail = useAppSelector(({ featureFlag }) => featureFlag.skyTrail);
  const { getAuthToken, loading } = useAuthHook();

  // The progressStage picks the page where a stage has several, such as the numbered review
  // outcomes; otherwise the stage itself does. A key without a page falls back to the empty
  // object, which leaves just the heading.
  const {
    image,
    infoBoxContent,
    blockContents = [],
    button,
  } = JourneyStageContent[progressStage ?? stage] ?? {};
  // One value settles both the label and the disabling. A past photo submission gets its text
  // about uploaded photos and a dead button, while a past stage with the FAQ button gets undefined
  // and stays usable.
  const pastText = isPastStage ? button?.disabledButtonText : undefined;

  const press = async ({ buttonNavigationScreen }: StageButton) => {
    // Logging sits together with the navigation, so the event is sent only when the app's own
    // screen is opened, not on the way to the web application.
    const goOn = () => {
      logEvent(events.journey_cta_clicked.id, {
        current_treatment_stage: stageForTracking(currentStage),
        journey_stage: stageForTracking(stage),
      });
      navigation.navigate(buttonNavigationScreen);
    };
    if (buttonNavigationScreen !== 'OffboardingCamera') return goOn();
    // Who has the web application takes the photos there.
    if (hasSkyTrail && user.id)
      return openSkyTrail(user.countryId, user.language, await getAuthToken());
    // Hands goOn over instead of calling it, so that going on to the camera screen is left to the
    // permission request.
    return askForCamera(goOn);
  };

  return (
    <Page>
      <View
        // Without a button the keys need another place from which to scroll.
        tabIndex={button && !pastText ? undefined : 0}
        style={[progressLook.inset, styles.page]}
      >
        {image && (
          <View style={styles.picture}>
            <Image
              aria-hidden
              source={global_images[image]}
              resizeMode="contain"
              style={progressLook.fill}
            />
          </View>
        )}
        <Text role="heading" style={[typography.heading, typography.centred, styles.heading]}>
          {stageName}
        </Text>
        {infoBoxContent && (
          <View style={[progressLook.card, styles.hint]}>
            <BulbIconNew width={24} />
            <Text style={[typography.note, progressLook.rest]}>
              <CustomText text={translations[infoBoxContent]} textStyles={{ 1: styles.link }} />
            </Text>
          </View>
        )}
        {blockContents
          .filter(({ opensChat }) => !(opensChat && isChatRemoved))
          .map((block) => (
            <StageBlock key={block.title} block={block} value={customText?.[stage]} />
          ))}
        {button && (
          <View style={styles.button}>
            <ActionButton
              text={translations[pastText ?? button.buttonText]}
              disabled={Boolean(pastText)}
              isLoading={loading}
              onPress={() => void press(button)}
            />
          </View>
        )}
      </View>
    </Page>
  );
};

/**
 * In a page with room to spare, flexGrow stretches the content and the button's automatic top
 * margin takes up the rest, which moves the button to the bottom. The picture keeps its height in
 * proportion: a width of 303 gives 152.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 12 },
  picture: { width: '100%', aspectRatio: 303 / 152 },
  heading: { marginVertical: 8 },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: Colors.FLORAL_WHITE,
  },
  link: { color: Colors.SUMMER_SKY, textDecorationLine: 'underline' },
  button: { marginTop: 'auto', paddingTop: 12 },
});
