import { Text, TouchableOpacity, View } from 'react-native';

import { ChevronRightBlack } from '@/components/icons/ChevronRightBlack';
import { FilledDownArrow } from '@/components/icons/FilledDownArrow';
import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
import type { Treatment } from '@/core/records/Treatment';
import { formatString, translations } from '@/localization/translations';
import { ScaledSheet, scale } from '@/platform/screen/scaledSizes';

import { homeLook } from '../homeLook';
import { PAD, REACH, transformAlignerArray } from './alignerWindow';

type Props = { treatment: Treatment; onPressAlignerSlider: (treatment: Treatment) => unknown };

const Slot = ({ aligner, place }: { aligner: number | typeof PAD; place: number }) => {
  if (aligner === PAD) return <View style={styles.disc} />;
  const isCurrent = place === REACH;
  const look = isCurrent ? styles.current : place < REACH ? styles.earlier : styles.later;
  return (
    <View style={isCurrent && styles.halo}>
      <View style={[styles.disc, look]}>
        <Text
          maxFontSizeMultiplier={1.2}
          style={[typography.smallStrong, isCurrent && styles.currentNumber]}
        >
          {aligner}
        </Text>
      </View>
    </View>
  );
};

/** Where the patient is among the sets of aligners. */
export const AlignerSlider = ({ treatment, onPressAlignerSlider }: Props) => {
  const current = treatment.current_aligner || 1;
  const total = treatment.no_of_aligner || 1;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={() => onPressAlignerSlider(treatment)}
      style={homeLook.card}
    >
      <View style={[homeLook.row, styles.header]}>
        <Text style={[typography.strong, homeLook.fill]}>
          {translations.view_my_dorvik_clear_journey}
        </Text>
        <ChevronRightBlack width={20} />
      </View>
      <View style={styles.body}>
        <Text style={typography.note}>
          {formatString(translations.Current_set, current, total)}
        </Text>
        <FilledDownArrow color={Colors.NAVY_BLUE_2} />
        <View aria-hidden style={styles.slots}>
          {transformAlignerArray(current, total).map((aligner, place) => (
            <Slot key={place} aligner={aligner} place={place} />
          ))}
        </View>
      </View>
    </TouchableOpacity>
  );
};

const round = (size: number) =>
  ({
    width: scale(size),
    height: scale(size),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(size) / 2,
  }) as const;

const styles = ScaledSheet.create({
  header: { padding: 16, borderBottomWidth: 1, borderBottomColor: Colors.GRAY_92 },
  body: { alignItems: 'center', gap: 2, padding: 12, paddingBottom: 16 },
  slots: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  disc: round(30),
  earlier: { backgroundColor: Colors.PATTENS_BLUE_2 },
  later: {
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.GRAY_80,
    backgroundColor: Colors.WHITE,
  },
  current: { ...round(44), backgroundColor: Colors.NAVY_BLUE_2 },
  halo: { ...round(58), backgroundColor: Colors.PATTENS_BLUE_2_30 },
  currentNumber: { ...typography.section, color: Colors.WHITE },
});
