import { StyleSheet, Text, View } from 'react-native';

import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { ClockIcon } from '@/components/icons/ClockIcon';
import { LocationIcon } from '@/components/icons/LocationIcon';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { slashDateFormat, timeFormatAmPm } from '@/core/constants/dateFormats';
import { formatDate } from '@/localization/dates';
import { translations } from '@/localization/translations';

import { Popup } from '../card/Popup';
import type { PressedVisit } from './cardPresses';

type Props = {
  visit: PressedVisit;
  isVisible: boolean;
  setVisible: (isVisible: boolean) => void;
  onAnswer: (isConfirmed: boolean) => void;
};

const Fact = ({ FactIcon, text }: { FactIcon: typeof ClockIcon; text?: string | null }) =>
  text ? (
    <View style={look.row}>
      <FactIcon width={18} color={Colors.JAGUAR} />
      <Text style={[typography.smallStrong, look.shrinks]}>{text}</Text>
    </View>
  ) : null;

/** Asks whether the time that the clinic has booked suits. */
export const ConfirmPopup = ({ visit, isVisible, setVisible, onAnswer }: Props) => (
  <Popup
    isPopupVisible={isVisible}
    setPopupVisible={setVisible}
    heading={translations.Appointments_appointment_confirmed}
    primaryButtonText={translations.confirm}
    secondaryButtonText={translations.Appointments_cant_make_it}
    handlePrimaryButtonClick={() => onAnswer(true)}
    handleSecondaryButtonClick={() => onAnswer(false)}
  >
    <Text style={typography.small}>{translations.Appointments_your_appointment_booked_for}</Text>
    <View style={[look.card, look.group]}>
      <Fact FactIcon={LocationIcon} text={visit.clinic} />
      <View style={styles.when}>
        <Fact FactIcon={CalendarIcon} text={formatDate(visit.actualDate, slashDateFormat)} />
        <Fact FactIcon={ClockIcon} text={formatDate(visit.actualDate, timeFormatAmPm)} />
      </View>
    </View>
    <Text style={typography.small}>{translations.Appointments_please_arrive}</Text>
  </Popup>
);

const styles = StyleSheet.create({
  when: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 12 },
});
