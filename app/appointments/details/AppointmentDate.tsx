import { Image, Text, TouchableOpacity, View } from 'react-native';

import { CustomText } from '@/components/text/CustomText';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { logEvent } from '@/core/analytics/analytics';
import { fullDayMonthTimeFormat } from '@/core/constants/dateFormats';
import { global_images } from '@/core/constants/global_images';
import { appointmentTypes } from '@/core/constants/kinds';
import { Logger } from '@/core/logging/Logger';
import { showMessage } from '@/core/messages/showMessage';
import { checkForPermission } from '@/core/permissions/permissions';
import { formatDate } from '@/localization/dates';
import dayjs from '@/localization/dayjs';
import { translations } from '@/localization/translations';
import { addCalendarEvent } from '@/platform/sharing/calendarEvents';

import { appointmentDetailsStyles as styles } from './appointmentDetailsStyles';

type Props = {
  date: Date | string | null | undefined;
  location: string;
  duration?: { time: number; unit: 'm' | 'h' };
};

/** When a visit is, and the button that puts it into the calendar. Nothing without a date. */
export const AppointmentDate = ({ date, location, duration = { time: 1, unit: 'h' } }: Props) => {
  const when = formatDate(date, fullDayMonthTimeFormat);
  if (!when) return null;

  const openNativeCalendar = async () => {
    logEvent('add_to_calendar', { booking_type: appointmentTypes.ZUZ });
    try {
      await addCalendarEvent({
        title: translations.dorvik_dental_appointment,
        startDate: dayjs(date).toISOString(),
        endDate: dayjs(date).add(duration.time, duration.unit).toISOString(),
        location,
      });
    } catch (error) {
      // Not every Android phone has a calendar app.
      Logger.error(error, 'The calendar did not open');
      showMessage({ title: translations.something_went_wrong_title });
    }
  };
  const checkForCalendarPermission = () =>
    checkForPermission('calendar', openNativeCalendar, 'Calendar Permission');

  return (
    <View style={look.group}>
      <Text style={typography.strong}>{when}</Text>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={checkForCalendarPermission}
        style={styles.calendarButton}
      >
        <Image aria-hidden source={global_images.calendar_date} style={styles.calendarPicture} />
        <Text style={styles.calendarText}>
          <CustomText
            text={translations.add_to_your_calendar}
            textStyles={{ 1: styles.calendarName }}
            disabled
          />
        </Text>
      </TouchableOpacity>
    </View>
  );
};
