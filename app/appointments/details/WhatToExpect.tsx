import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { Paginations } from '@/components/progress/Paginations';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

type Texts = readonly [title: TextKey, content: TextKey];

const aboutIpr: Texts = ['appointment_details_title_ipr_1', 'Appointment_Details_content_ipr'];

const aboutType: Partial<Record<string, Texts>> = {
  MID_REVIEW: ['Appointment_Details_title_mid_review', 'Appointment_Details_content_mid_review'],
  FINAL_REVIEW: ['Appointment_Details_title_end_review', 'Appointment_Details_content_end_review'],
  FITTING: ['Appointment_Details_title_fitting', 'Appointment_Details_content_fitting'],
  RE_SCAN: ['Appointment_Details_title_rescan', 'Appointment_Details_content_rescan'],
  EXTRACTION: ['Appointment_Details_title_extraction', 'Appointment_Details_content_extraction'],
  RE_CHECK: ['Appointment_Details_title_recheck', 'Appointment_Details_content_recheck'],
  SCAN: ['Appointment_Details_title_scan', 'Appointment_Details_content_scan'],
};

export const getFirstInstructionTitle = (type: string) => (aboutType[type] ?? aboutIpr)[0];
export const getFirstInstructionContent = (type: string) => (aboutType[type] ?? aboutIpr)[1];

const slidesOf = (type: string) =>
  [
    ['appointment_details_1', getFirstInstructionTitle(type), getFirstInstructionContent(type)],
    ['appointment_details_2', 'appointment_details_title_2', 'appointment_details_content_2'],
    ['appointment_details_3', 'appointment_details_title_3', 'appointment_details_content_3'],
    ['appointment_details_4', 'appointment_details_title_4', 'appointment_details_content_4'],
  ] as const;

/** Four slides about a visit; the first is about its type. */
export const WhatToExpect = ({ type = '' }: { type?: string }) => {
  const { width } = useAppWindow();
  const carousel = useRef<CarouselHandle>(null);
  const [activeSlide, setActiveSlide] = useState(0);
  const slides = slidesOf(type);
  const [frameWidth, slideWidth] = [Math.round(width * 0.9), Math.round(width * 0.85)];

  return (
    <View style={[styles.centred, { width: frameWidth }]}>
      <Carousel
        ref={carousel}
        data={slides}
        width={frameWidth}
        onSnapToItem={setActiveSlide}
        renderItem={([image, title, content]) => (
          <View style={[styles.centred, styles.slide, { width: slideWidth }]}>
            <Image
              aria-hidden
              source={global_images[image]}
              resizeMode="contain"
              style={[styles.picture, { width: slideWidth, height: slideWidth * 0.75 }]}
            />
            <Text style={typography.strong}>{translations[title]}</Text>
            <Text style={typography.small}>{translations[content]}</Text>
          </View>
        )}
      />
      <Paginations
        dotsLength={slides.length}
        activeSlide={activeSlide}
        carouselRef={carousel}
        customActiveStyle={styles.activeDot}
        customInactiveStyle={styles.dot}
      />
    </View>
  );
};

const dot = { width: 8, height: 8, borderRadius: 4 };

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  slide: { gap: 4, paddingBottom: 8 },
  picture: { marginBottom: 8, borderRadius: 12 },
  dot,
  activeDot: { ...dot, borderColor: Colors.BLACK, backgroundColor: Colors.BLACK },
});
