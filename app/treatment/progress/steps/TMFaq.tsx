/*
 * Shows a fixed list of questions that unfold in place. The number of the open question is the
 * only state about the list, so opening one closes the one before it without further work. Each
 * row compares its own number with that state to choose its arrow, weight and answer. Questions
 * and answers come from the translations under keys built from the same number.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Pressable, ScrollView, Text, View } from 'react-native';

import { CustomHeader } from '@/components/layout/CustomHeader';
import { SlideIn } from '@/components/layout/SlideIn';
import { typography } from '@/components/text/typography';
import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';
import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { global_images } from '@/core/constants/global_images';
import { translations } from '@/localization/translations';
import { ScaledSheet } from '@/platform/screen/scaledSizes';
import { StatusBar } from '@/platform/screen/StatusBar';

import { progressLook } from '../progressLook';

/**
 * The literal types let the compiler check the keys built from each number; as plain numbers they
 * would give just a string. A number added here needs both texts: 7 reads faq_qstn_7 and
 * faq_ans_7. The order of the array is the order on the screen.
 */
const ITEMS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15] as const;

/** Questions about wearing aligners. One answer shows at a time. */
export const TMFaq = () => {
  // A screen can stay mounted beneath another one. Drawing the status bar only while focused keeps
  // its light content from lasting over the screen that comes next.
  const isFocused = useIsFocused();
  // Undefined means that all the answers are closed, as they are at first.
  const [openItem, setOpenItem] = useState<number>();

  // A second press on the open question closes it and returns before the logging, so only openings
  // are counted. With 3 open, a press on 5 logs faq_qstn_5 and leaves 5 as the one open.
  const onPressFaqItem = (item: number) => {
    if (item === openItem) return setOpenItem(undefined);
    logEvent(events.faq_opened.id, { question: `faq_qstn_${item}` });
    setOpenItem(item);
  };

  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <View style={styles.header}>
        <CustomHeader title={translations.faq} />
      </View>
      <View style={styles.behindPanel}>
        <View style={styles.panel}>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
            {ITEMS.map((item) => {
              const isOpen = item === openItem;
              return (
                <Pressable
                  key={item}
                  role="button"
                  aria-expanded={isOpen}
                  onPress={() => onPressFaqItem(item)}
                  style={({ pressed }) => [styles.item, pressed && progressLook.pressed]}
                >
                  <View style={styles.row}>
                    <Text style={[typography.note, styles.question, isOpen && styles.bold]}>
                      {translations[`faq_qstn_${item}`]}
                    </Text>
                    <Image
                      aria-hidden
                      source={isOpen ? global_images.up_arrow : global_images.down_arrow}
                      resizeMode="contain"
                      style={styles.arrow}
                    />
                  </View>
                  {isOpen && (
                    <SlideIn from={-8}>
                      <Text style={typography.note}>{translations[`faq_ans_${item}`]}</Text>
                    </SlideIn>
                  )}
                </Pressable>
              );
            })}
          </ScrollView>
        </View>
      </View>
    </View>
  );
};

/**
 * The two rounded corners depend on the colours behind them: the white page shows at the header's
 * lower right, and the dark behindPanel at the panel's upper left. The panel hides its overflow so
 * that the scrolling list is cut along that curve.
 */
const styles = ScaledSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  header: { height: '20%', borderBottomRightRadius: '70@vs', backgroundColor: Colors.DARK_BLUE },
  behindPanel: { flex: 1, backgroundColor: Colors.DARK_BLUE },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: '70@vs',
    backgroundColor: Colors.WHITE,
  },
  list: { gap: '10@vs', paddingVertical: '36@vs', paddingHorizontal: '10%' },
  item: {
    minHeight: '48@vs',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: '15@vs',
    backgroundColor: Colors.SOLITUDE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  question: { flex: 1, color: Colors.JAGUAR },
  bold: { fontFamily: fonts.PRIMARY_FONT_BOLD },
  arrow: { width: '14@ms', height: '14@ms' },
});
