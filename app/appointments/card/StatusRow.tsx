import { Text, View } from 'react-native';

import { ActionDots } from '@/components/icons/ActionDots';
import { CloseRedFilled } from '@/components/icons/CloseRedFilled';
import { TickFilledSmall } from '@/components/icons/TickFilledSmall';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

type StatusLook = { label: TextKey; StatusIcon: typeof ActionDots; tint: string; color: string };

const { ALIZARIN, DAZZLED_BLUE, DEEP_SEA, TEALISH } = Colors;
const lightDots = { StatusIcon: ActionDots, tint: TEALISH, color: DAZZLED_BLUE };
const darkDots = { StatusIcon: ActionDots, tint: DEEP_SEA, color: DAZZLED_BLUE };
const lightTick = { StatusIcon: TickFilledSmall, tint: TEALISH, color: TEALISH };
const darkTick = { StatusIcon: TickFilledSmall, tint: DEEP_SEA, color: DEEP_SEA };
const cross = { StatusIcon: CloseRedFilled, tint: ALIZARIN, color: ALIZARIN };

const toBeScheduled: StatusLook = { ...darkDots, label: 'Appointments_to_be_scheduled' };

const looks: Partial<Record<string, StatusLook>> = {
  NONE: { ...lightDots, label: 'Appointments_to_be_scheduled' },
  PREFERRED_SLOTS_SUBMITTED: { ...lightDots, label: 'pending_confirmation' },
  COULD_NOT_MAKE_IT: { ...darkDots, label: 'pending_confirmation' },
  CONFIRMED_BY_CLINIC: { ...darkTick, label: 'Appointments_booked' },
  CONFIRMED_BY_PATIENT_AND_CLINIC: { ...darkTick, label: 'Appointments_booked' },
  NO_SHOW: { ...cross, label: 'no_show' },
  RESCHEDULED: { ...darkDots, label: 'rescheduled' },
  COMPLETED: { ...lightTick, label: 'completed_patients' },
  CANCELLED: { ...cross, label: 'Appointments_cancelled' },
};

export const getAppointmentStatus = (status: string) => looks[status] ?? toBeScheduled;

export const StatusRow = ({ status = '' }: { status?: string }) => {
  const { label, StatusIcon, tint, color } = getAppointmentStatus(status);
  return (
    <View style={look.row}>
      <StatusIcon width={16} color={tint} />
      <Text style={[typography.smallStrong, look.shrinks, { color }]}>{translations[label]}</Text>
    </View>
  );
};
