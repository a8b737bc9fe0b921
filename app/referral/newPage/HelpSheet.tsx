import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

import { Sheet } from '@/components/dialogs/Sheet';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import type { ReferralPage } from '@/core/records/Referral';

import { BOTTOM_SHEET_TYPES } from '../referralConstants';
import type { SheetType } from '../referralConstants';
import { look } from '../referralLook';
import { ReferralActivities } from '../rewards/ReferralActivities';
import { TipRow } from '../Rows';
import { tutorialOf } from './tutorials';

type TutorialProps = ReturnType<typeof tutorialOf> & { openProgramme: () => void };

const Tutorial = ({ heading, line, tips, openProgramme }: TutorialProps) => (
  <View style={styles.tutorial}>
    <Text accessibilityRole="header" style={typography.heading}>
      {heading}
    </Text>
    <Text style={typography.body}>
      <CustomText
        text={line}
        textStyles={{ 1: typography.link }}
        onPressHandlers={{ 1: openProgramme }}
      />
    </Text>
    <View style={[look.greyBox, styles.tips]}>
      {tips.map(({ id, icon, text }, index) => (
        <TipRow key={id} icon={icon} hasLineAbove={index > 0}>
          <CustomText text={text} textStyles={{ 1: typography.semiBold }} />
        </TipRow>
      ))}
    </View>
  </View>
);

type Props = {
  isVisible: boolean;
  type: SheetType;
  onClose: () => void;
  page: ReferralPage;
  amount: string;
  userId: string;
  openProgramme: () => void;
};

/** The tutorials and the activities. */
export const HelpSheet = ({
  isVisible,
  type,
  onClose,
  page,
  amount,
  userId,
  openProgramme,
}: Props) => {
  const { height } = useAppWindow();
  const scrollView = useRef<ScrollViewInstance>(null);
  const [offset, setOffset] = useState(0);
  if (!isVisible && offset !== 0) setOffset(0);
  const scroll = {
    ref: scrollView,
    tabIndex: 0,
    scrollEventThrottle: 32,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setOffset(nativeEvent.contentOffset.y),
  } as const;

  return (
    <Sheet
      isBare
      isVisible={isVisible}
      onClose={onClose}
      customStyle={{ height: height * (height <= 667 ? 0.9 : 0.8) }}
      scrollViewRef={scrollView}
      scrollOffset={offset}
    >
      {type === BOTTOM_SHEET_TYPES.referralActivities ? (
        <ReferralActivities userId={userId} scroll={scroll} />
      ) : (
        <ScrollView {...scroll}>
          <Tutorial {...tutorialOf(type, page, amount)} openProgramme={openProgramme} />
        </ScrollView>
      )}
    </Sheet>
  );
};

const styles = StyleSheet.create({
  tutorial: { gap: 8, paddingHorizontal: 20, paddingBottom: 48 },
  tips: { marginTop: 12 },
});
