import { useRef, useState } from 'react';
import type { ReactNode } from 'react';
import { Image, Pressable, Text, View } from 'react-native';

import { ChevronUpIcon } from '@/components/icons/ChevronUpIcon';
import { Carousel } from '@/components/layout/Carousel';
import type { CarouselHandle } from '@/components/layout/Carousel';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { Paginations } from '@/components/progress/Paginations';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

import { photoLook } from '../shared/photoLook';
import type { Instruction } from './guideContent';

type PageProps = { instruction: Instruction; heading: TextKey; content: TextKey };

const Marked = ({ text }: { text: string }) => (
  <Text style={typography.strong}>
    <CustomText text={text} textStyles={{ 1: typography.underlined }} />
  </Text>
);

const InstructionPage = ({ instruction: { picture, isTinted }, heading, content }: PageProps) => (
  <View style={[styles.page, isTinted && styles.tinted]}>
    {picture && <Image aria-hidden source={picture} resizeMode="contain" style={styles.picture} />}
    <Marked text={translations[heading]} />
    <Text style={[typography.note, styles.content]}>{translations[content]}</Text>
  </View>
);

const pageOf = (instruction: Instruction): PageProps => ({
  instruction,
  heading: instruction.heading ?? instruction.title,
  content: instruction.content,
});

/** The instruction, and behind it the reason for it. */
const TwoPages = ({ instruction }: { instruction: Instruction }) => {
  const { width } = useAppWindow();
  const carousel = useRef<CarouselHandle>(null);
  const [active, setActive] = useState(0);
  const pages: PageProps[] = [
    pageOf(instruction),
    { instruction, heading: 'LumSmartS2_Onboarding_why', content: instruction.reason },
  ];
  return (
    <View style={[styles.carousel, { width: width * 0.9 }]}>
      <Carousel
        ref={carousel}
        data={pages}
        width={width * 0.9}
        onSnapToItem={setActive}
        renderItem={(page) => (
          <View style={[styles.slide, { width: width * 0.87 }]}>
            <InstructionPage {...page} />
          </View>
        )}
      />
      <Paginations dotsLength={pages.length} activeSlide={active} carouselRef={carousel} />
    </View>
  );
};

type Props = {
  number: number;
  instruction: Instruction;
  isOpen: boolean;
  onToggle: () => void;
  showsReason: boolean;
  player?: ReactNode;
};

export const InstructionRow = ({
  number,
  instruction,
  isOpen,
  onToggle,
  showsReason,
  player,
}: Props) => (
  <View style={styles.row}>
    <Pressable
      role="button"
      aria-expanded={isOpen}
      onPress={onToggle}
      style={({ pressed }) => [styles.head, pressed && photoLook.pressed]}
    >
      <View style={styles.titles}>
        <Marked text={`${number}. ${translations[instruction.title]}`} />
        <Text style={typography.note}>{translations[instruction.subtitle]}</Text>
      </View>
      <View style={!isOpen && styles.pointingDown}>
        <ChevronUpIcon width={20} />
      </View>
    </Pressable>
    {isOpen && (
      <View style={styles.open}>
        {player}
        {showsReason ? (
          <TwoPages instruction={instruction} />
        ) : (
          <InstructionPage {...pageOf(instruction)} />
        )}
      </View>
    )}
  </View>
);

const styles = ScaledSheet.create({
  row: { marginHorizontal: 20, borderTopWidth: 1, borderColor: Colors.GRAY_92 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
  titles: { flex: 1, gap: 4 },
  pointingDown: { transform: [{ rotate: '180deg' }] },
  open: { gap: 12, paddingBottom: 16 },
  carousel: { alignSelf: 'center' },
  slide: { flexGrow: 1, alignSelf: 'center' },
  page: { flexGrow: 1, gap: 8, padding: 16, borderRadius: 12, backgroundColor: Colors.GHOST_WHITE },
  tinted: { backgroundColor: Colors.WIZARD_WHITE },
  picture: { width: '100%', height: '140@ms', marginBottom: 4 },
  content: { color: Colors.JAGUAR },
});
