import { use, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { MAX_FONT_GROWTH } from '@/components/camera/CameraFrame';
import { Sheet } from '@/components/dialogs/Sheet';
import { ChevronUpIcon } from '@/components/icons/ChevronUpIcon';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { DottedList } from '../shared/DottedList';
import { photoLook } from '../shared/photoLook';
import { photoTipsFor } from './switchPoses';

/** The link at the foot of the live camera, and the tips that it opens. */
export const PhotoHelp = ({ pose, onOpen }: { pose: number; onOpen: () => void }) => {
  const [isOpen, setIsOpen] = useState(false);
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <>
      <Pressable
        role="button"
        onPress={() => {
          onOpen();
          setIsOpen(true);
        }}
        style={({ pressed }) => [styles.link, pressed && photoLook.pressed]}
      >
        <Text maxFontSizeMultiplier={MAX_FONT_GROWTH} style={[typography.small, typography.onDark]}>
          {translations.need_some_help}
        </Text>
        <ChevronUpIcon color={Colors.WHITE} width={16} />
      </Pressable>
      <Sheet isBare isVisible={isOpen} onClose={() => setIsOpen(false)}>
        <ScrollView
          bounces={false}
          contentContainerStyle={[styles.tips, { paddingBottom: 24 + bottom }]}
        >
          <Text role="heading" style={typography.section}>
            {translations.snap_the_perfect_smile}
          </Text>
          <Text style={typography.note}>{translations.follow_these_tips}</Text>
          <DottedList lines={photoTipsFor(pose).map((tip) => translations[tip])} />
          <View style={styles.closing}>
            <Text style={typography.strong}>{translations.questions}</Text>
            <Text style={typography.note}>{translations.we_are_here_to_help}</Text>
          </View>
        </ScrollView>
      </Sheet>
    </>
  );
};

const styles = StyleSheet.create({
  link: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    margin: 12,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Colors.NEW_MIDNIGHT_BLUE,
  },
  tips: { gap: 12, paddingHorizontal: 20 },
  closing: { gap: 4, marginTop: 12 },
});
