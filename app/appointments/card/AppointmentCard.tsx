import { Text, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';

import { dateLine, getAppointmentType } from './cardTexts';
import { SecondaryButton } from './SecondaryButton';
import { StatusRow } from './StatusRow';

/** An empty text means that there is no such button. */
export type ButtonTexts = { primaryButtonText: string; secondaryButtonText: string };

type Props = {
  appointmentStatus?: string;
  appointmentType?: string;
  /** The expected or the actual one. */
  date?: string | null;
  doctor?: string | null;
  buttonTexts?: Partial<ButtonTexts>;
  onPressSchedule?: () => void;
  onPressNoShow?: () => void;
  /** Leaves the status out. */
  comingFrom?: 'AlignersOrdered';
  isLoading?: boolean;
};

export const AppointmentCard = ({
  appointmentStatus,
  appointmentType,
  date,
  doctor,
  buttonTexts: { primaryButtonText, secondaryButtonText } = {},
  onPressSchedule,
  onPressNoShow,
  comingFrom,
  isLoading = false,
}: Props) => {
  const when = dateLine(appointmentStatus, date);
  return (
    <View style={[look.card, look.group]} testID="appointment-card">
      {comingFrom !== 'AlignersOrdered' && <StatusRow status={appointmentStatus} />}
      {when ? (
        <View style={look.row}>
          <CalendarIcon width={18} color={Colors.JAGUAR} />
          <Text style={[typography.strong, look.shrinks]}>{when}</Text>
        </View>
      ) : null}
      <View>
        <Text style={typography.caption}>{translations.doctor_in_charge}</Text>
        <Text style={typography.body}>{doctor ?? '--'}</Text>
      </View>
      <View>
        <Text style={typography.caption}>{translations.appointment_type}</Text>
        <Text style={typography.body}>{getAppointmentType(appointmentType)}</Text>
      </View>
      {primaryButtonText ? (
        <ActionButton
          text={primaryButtonText}
          onPress={() => onPressSchedule?.()}
          isLoading={isLoading}
        />
      ) : null}
      {secondaryButtonText ? (
        <SecondaryButton text={secondaryButtonText} onPress={onPressNoShow} isLoading={isLoading} />
      ) : null}
    </View>
  );
};
