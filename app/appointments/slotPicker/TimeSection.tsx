import { useState } from 'react';
import {
  ActivityIndicator,
  Platform,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';

import { currentProps } from '@/components/buttons/currentProps';
import { ErrorView } from '@/components/fields/ErrorView';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import type { PreferredSlot } from '@/core/records/PreferredSlot';
import { translations } from '@/localization/translations';
import { moderateScale } from '@/platform/screen/scaledSizes';

import type { SlotProblem } from '../slots/slotCheck';
import type { SlotTexts } from '../slots/slotPickerConfig';
import { formatTimeSlots } from '../slots/slotTimes';
import { withTime } from './slotDraft';
import type { TimeField } from './slotDraft';
import { SlotTimePicker, WHEELS_HEIGHT } from './SlotTimePicker';
import type { WheelLists } from './SlotTimePicker';
import { useBriefLoader } from './useBriefLoader';

type Props = WheelLists & {
  draft: PreferredSlot;
  onChange: (draft: PreferredSlot) => void;
  problem?: SlotProblem;
  texts: SlotTexts;
};

/** A slot's start and end, and the wheels that turn whichever of them was pressed. */
export const TimeSection = ({ draft, onChange, problem, texts, ...lists }: Props) => {
  const [active, setActive] = useState<TimeField>('start');
  const [areWheelsLoading, showWheelLoader] = useBriefLoader();
  const { hasLargeText } = useAppWindow();

  const activate = (field: TimeField) => {
    // There a wheel holds on to its last pick for a moment, which was meant for the other time.
    if (field !== active && Platform.OS === 'ios') showWheelLoader();
    setActive(field);
  };

  const renderTime = (field: TimeField, label: string) => (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={`${label} ${formatTimeSlots(draft[field])}`}
      {...currentProps(field === active)}
      onPress={() => activate(field)}
      style={[
        look.touchable,
        styles.box,
        !hasLargeText && styles.grows,
        field === active && styles.active,
        problem?.marks[field] && styles.faulty,
      ]}
    >
      <Text
        style={[typography.smallStrong, typography.centred, field === active && typography.accent]}
      >
        {formatTimeSlots(draft[field])}
      </Text>
    </TouchableOpacity>
  );

  const { availabilityText } = texts.popupLabels;
  return (
    <View>
      <View style={[look.row, styles.wraps]}>
        <Text style={typography.small}>{availabilityText}</Text>
        <View style={[look.row, styles.grows, hasLargeText && styles.stacked]}>
          {renderTime('start', availabilityText)}
          <Text style={typography.small}>{translations.time_to_time}</Text>
          {renderTime('end', translations.time_to_time)}
        </View>
      </View>
      {problem && <ErrorView text={texts.errorMessages[problem.message]} />}
      {areWheelsLoading ? (
        <ActivityIndicator color={Colors.LIGHT_BLUE} style={styles.loader} />
      ) : (
        <SlotTimePicker
          {...lists}
          format="AMPM"
          rollingTime={draft[active]}
          setRollingTime={(time) => onChange(withTime(draft, active, time))}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  wraps: { flexWrap: 'wrap' },
  grows: { flexGrow: 1 },
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  box: {
    // Room for the widest time, or the row would wrap, and move the wheels, while they are turned.
    minWidth: moderateScale(94),
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: Colors.GRAY_92,
    borderRadius: 8,
    backgroundColor: Colors.SNOW,
  },
  active: { borderColor: Colors.LIGHT_BLUE_50, backgroundColor: Colors.WIZARD_WHITE },
  faulty: { borderColor: Colors.ALIZARIN },
  loader: { height: WHEELS_HEIGHT, marginTop: 4 },
});
