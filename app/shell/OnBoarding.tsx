import { useEffect, useRef, useState } from 'react';
import { Image, Pressable, ScrollView, Text, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { ForwardIcon } from '@/components/icons/ForwardIcon';
import { Paginations } from '@/components/progress/Paginations';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { AppConfig } from '@/core/config/AppConfig';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { global_images } from '@/core/constants/global_images';
import { useHasFirstScreen } from '@/core/navigation/drawnScreen';
import { navigateAndReset } from '@/core/navigation/navigationService';
import { RouteNames } from '@/core/navigation/RouteNames';
import { Storage } from '@/core/storage/Storage';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

type Slide = {
  id: number;
  imageContent: ImageSourcePropType;
  caption: TextKey;
  heading: TextKey;
  body: TextKey;
};

export const onBoardingData: readonly Slide[] = [
  {
    id: 1,
    imageContent: AppConfig.IS_IOS
      ? global_images.onboard_background1_ios
      : global_images.onboard_background1,
    caption: 'onboarding_caption_1',
    heading: 'onboarding_heading_1',
    body: 'onboarding_body_1',
  },
  {
    id: 2,
    imageContent: global_images.onboard_background2,
    caption: 'onboarding_caption_2',
    heading: 'onboarding_heading_2',
    body: 'onboarding_body_2',
  },
  {
    id: 3,
    imageContent: global_images.onboard_background3,
    caption: 'onboarding_caption_3',
    heading: 'onboarding_heading_3',
    body: 'onboarding_body_3',
  },
  {
    id: 4,
    imageContent: global_images.onboard_background4,
    caption: 'onboarding_caption_4',
    heading: 'onboarding_heading_4',
    body: 'onboarding_body_4',
  },
];

/** Width to height. */
const PICTURE_PROPORTION = 1170 / 2532;
/** On a lower screen a caption of two lines reaches up into the bright part of its picture. */
const LOWEST_TALL = 760;
const LAST = onBoardingData.length - 1;
const AUTOPLAY = { delay: 1000, interval: 3000 };

const finish = async () => {
  const isAccepted = await Storage._retrieveDataItem('privacy_policy_accepted');
  navigateAndReset(isAccepted ? RouteNames.NEWHOME : RouteNames.PRIVACY_POLICY);
};

/** Four slides that present the app at its very first start. */
export const OnBoarding = () => {
  const { width } = useAppWindow();
  const { bottom } = useSafeAreaInsets();
  const carousel = useRef<CarouselHandle>(null);
  const [activeSlide, setActiveSlide] = useState(0);

  // At once, so that a start that is cut off here does not begin with it again.
  useEffect(() => {
    void Storage._storeOnboardingDisplayedStatus();
  }, []);

  const showNext = () => {
    carousel.current?.snapToItem(activeSlide + 1);
    setActiveSlide(activeSlide + 1);
  };

  return (
    <View style={styles.screen}>
      <Carousel
        ref={carousel}
        data={onBoardingData}
        renderItem={RenderItem}
        width={width}
        autoplay={AUTOPLAY}
        onSnapToItem={setActiveSlide}
      />
      <View style={[styles.footer, { paddingBottom: bottom + 24 }]}>
        <Paginations
          dotsLength={onBoardingData.length}
          activeSlide={activeSlide}
          carouselRef={carousel}
          customActiveStyle={styles.activeDot}
          customInactiveStyle={styles.dot}
        />
        {activeSlide < LAST ? (
          <View style={styles.buttons}>
            <Pressable
              accessibilityRole="button"
              onPress={() => void finish()}
              style={({ pressed }) => [styles.skip, pressed && styles.pressed]}
            >
              <Text style={styles.buttonText}>{translations.skip}</Text>
            </Pressable>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={translations.next}
              onPress={showNext}
              style={({ pressed }) => [styles.next, pressed && styles.pressed]}
            >
              <ForwardIcon color={Colors.JAGUAR} />
            </Pressable>
          </View>
        ) : (
          <Pressable
            accessibilityRole="button"
            onPress={() => void finish()}
            style={({ pressed }) => [styles.gotIt, pressed && styles.pressed]}
          >
            <Text style={[styles.buttonText, styles.gotItText]}>{translations.got_it}</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
};

export const RenderItem = (slide: Slide) => <IntroBanner {...slide} />;

export const IntroBanner = ({ id, imageContent, caption, heading, body }: Slide) => {
  const { width, height } = useAppWindow();
  // The picture of the slide that waits beside the first one does not hold up the start.
  const hasPicture = useHasFirstScreen() || id === 1;
  const isCaptionAbove = id % 2 === 0;
  // On a short phone the picture is taller than the slide: the texts need its calm lower part.
  const pictureHeight = Math.max(height, width / PICTURE_PROPORTION);
  const bottom = isCaptionAbove ? 0 : (height - pictureHeight) / 2;
  const isShort = height < LOWEST_TALL || pictureHeight > height * 1.15;
  return (
    <View style={styles.slide}>
      {hasPicture && (
        <Image
          source={imageContent}
          resizeMode="cover"
          resizeMethod="resize"
          style={[styles.picture, { bottom, height: pictureHeight }]}
        />
      )}
      <View
        style={[
          styles.caption,
          isCaptionAbove ? styles.captionAbove : styles.captionBelow,
          isShort && styles.shortCaption,
          isShort && !isCaptionAbove && styles.shortCaptionBelow,
        ]}
      >
        {translations[caption].split(' ').map((word, index) => (
          <Text
            key={index}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.captionWord, isShort && styles.shortCaptionWord]}
          >
            {word}
          </Text>
        ))}
      </View>
      <ScrollView
        style={styles.texts}
        contentContainerStyle={[styles.textsContent, isShort && isCaptionAbove && styles.lowTexts]}
      >
        <Text accessibilityRole="header" style={styles.heading}>
          {translations[heading]}
        </Text>
        <Text style={styles.body}>{translations[body]}</Text>
      </ScrollView>
    </View>
  );
};

const styles = ScaledSheet.create({
  screen: { flex: 1, backgroundColor: Colors.DARK_BLUE },
  slide: { flex: 1, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%' },
  caption: { position: 'absolute', left: '24@ms', right: '24@ms' },
  captionAbove: { top: '48@vs' },
  captionBelow: { bottom: 272 },
  // One line where the picture leaves no room for two.
  shortCaption: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  shortCaptionBelow: { bottom: 260 },
  captionWord: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '38@ms',
    lineHeight: '46@ms',
    color: Colors.WHITE,
  },
  shortCaptionWord: { fontSize: '24@ms', lineHeight: '32@ms' },
  texts: { position: 'absolute', bottom: 112, left: 0, right: 0, height: 140 },
  textsContent: { paddingHorizontal: 16 },
  lowTexts: { flexGrow: 1, justifyContent: 'flex-end' },
  heading: {
    fontFamily: fonts.PRIMARY_FONT_BOLD,
    fontSize: '20@ms0.3',
    lineHeight: '28@ms0.3',
    textAlign: 'center',
    color: Colors.WHITE,
  },
  body: {
    marginTop: 8,
    paddingHorizontal: 8,
    ...typography.body,
    textAlign: 'center',
    color: Colors.WHITE,
  },
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0, paddingHorizontal: '24@ms' },
  activeDot: {
    width: 8,
    height: 8,
    borderRadius: 4,
    borderColor: Colors.WHITE,
    backgroundColor: Colors.WHITE,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.WHITE },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  skip: { minWidth: 64, minHeight: 52, justifyContent: 'center' },
  next: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: Colors.WHITE,
  },
  gotIt: {
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    backgroundColor: Colors.WHITE,
  },
  buttonText: {
    ...typography.strong,
    color: Colors.WHITE,
  },
  gotItText: { color: Colors.JAGUAR },
  pressed: { opacity: 0.7 },
});
