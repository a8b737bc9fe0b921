import { useRef, useState } from 'react';
import { Text, View } from 'react-native';

import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { Page } from '@/components/layout/Page';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { Paginations } from '@/components/progress/Paginations';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { Colors } from '@/core/constants/Colors';
import { navigateTo } from '@/core/navigation/navigationService';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppSelector } from '@/core/store/hooks';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { dial } from '../visit/clinicLinks';
import { CarouselItem } from './CarouselItem';
import { slidesOf } from './topics';

const autoplay = { delay: 1000, interval: 3000 };

/** One topic about the first visit, in slides. */
export const AppointmentWelcomeScreen = ({ route }: ScreenProps<'AppointmentWelcomeScreen'>) => {
  const topic = route.params.title;
  const countryId = useAppSelector(({ auth }) => auth.user.countryId);
  const phoneNumber = useAppSelector(
    ({ alignerAcquisition }) => alignerAcquisition.customerServicePhoneNumber,
  );
  const { width } = useAppWindow();
  const carousel = useRef<CarouselHandle>(null);
  const [activeSlide, setActiveSlide] = useState(0);
  const slides = slidesOf(topic, countryId);

  const followLink = () => {
    if (topic !== 'whats_next') return navigateTo('ConsentForm', { isEditable: false });
    logEvent('appointment_welcome_contact_clicked');
    if (phoneNumber) dial(phoneNumber);
    else navigateTo('ContactUs');
  };

  return (
    <Page
      title={translations[`${topic}_title`]}
      footer={
        <Paginations
          dotsLength={slides.length}
          activeSlide={activeSlide}
          carouselRef={carousel}
          customActiveStyle={styles.activeDot}
          customInactiveStyle={styles.dot}
        />
      }
    >
      <View style={styles.description}>
        <Text style={typography.small}>{translations[`${topic}_description`]}</Text>
      </View>
      <Carousel
        ref={carousel}
        data={slides}
        width={width}
        autoplay={autoplay}
        onSnapToItem={setActiveSlide}
        renderItem={(slide) => <CarouselItem content={slide} onLinkClick={followLink} />}
      />
    </Page>
  );
};

const styles = ScaledSheet.create({
  description: { marginBottom: 24, paddingHorizontal: 20 },
  activeDot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.NERO_1 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.GRAY_58 },
});
