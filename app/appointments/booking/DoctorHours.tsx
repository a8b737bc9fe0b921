import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { FilledDownArrow } from '@/components/icons/FilledDownArrow';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { translations } from '@/localization/translations';

import { AvailabilityList } from '../slotPicker/AvailabilityList';
import type { DayHours } from '../slots/doctorWeek';

type Props = { days: readonly DayHours[]; onOpen: () => void };

/** The doctor's week, folded away until it is asked for. */
export const DoctorHours = ({ days, onOpen }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const onPressDoctorsAvailability = () => {
    if (!isOpen) onOpen();
    setIsOpen(!isOpen);
  };
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={onPressDoctorsAvailability}
        style={look.touchableRow}
      >
        <Text style={[typography.small, typography.underlined, look.shrinks]}>
          {translations.Appointments_doctors_availability}
        </Text>
        <View style={isOpen && styles.turned}>
          <FilledDownArrow />
        </View>
      </TouchableOpacity>
      {isOpen && days.length > 0 && (
        <View style={[look.card, styles.week]}>
          <AvailabilityList days={days} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  turned: { transform: [{ rotate: '180deg' }] },
  week: { gap: 8, marginBottom: 8 },
});
