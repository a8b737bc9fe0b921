import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { monthOf } from '@/components/calendar/calendarDays';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { CustomModal } from '@/components/dialogs/CustomModal';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import {
  CALENDAR_SLOT_BORDERS,
  CALENDAR_SLOT_COLORS,
  CALENDAR_THEME,
  CALENDAR_THEME_TMA,
} from '@/core/constants/calendarLook';
import type { CalendarTheme } from '@/core/constants/calendarLook';
import { Colors } from '@/core/constants/Colors';
import type { PreferredSlot, SlotType } from '@/core/records/PreferredSlot';
import type { Treatment } from '@/core/records/Treatment';
import dayjs from '@/localization/dayjs';
import { translations } from '@/localization/translations';

import { hoursOn } from '../slots/doctorWeek';
import type { DoctorLeave, DoctorWorkingDay } from '../slots/doctorRequests';
import type { SlotTexts } from '../slots/slotPickerConfig';
import { visitProperties } from '../visitProperties';
import type { NamedVisit } from '../visitProperties';
import {
  clinicVisitDays,
  getMarkedDates,
  getMarkedDatesWithDot,
  getTMACalenderMinDate,
} from './calendarMarks';
import { SlotBubbles } from './SlotBubbles';
import type { SaveMode } from './slotDraft';
import { SlotEditor } from './SlotEditor';
import { slotEvents } from './slotEvents';
import type { WheelLists } from './SlotTimePicker';
import { useBriefLoader } from './useBriefLoader';

/** `currentMonth` counts from 0; `dateString` is its first day. */
export type ShownMonth = { currentMonth: number; currentYear: number; dateString: string };

type Props = NamedVisit &
  WheelLists & {
    type?: SlotType;
    preferredSlots?: readonly PreferredSlot[];
    /** The position behind the last slot appends. */
    onSaveSlot: (slot: PreferredSlot, position: number, mode: SaveMode) => void;
    onDeleteSlot: (position: number) => void;
    maxSlots?: number;
    texts: SlotTexts;
    doctorsAvailability?: readonly DoctorWorkingDay[];
    /** Those of the month that `setCalendarMonth` was last told. */
    doctorLeaves?: readonly DoctorLeave[];
    /** No day can be picked while it is not known whether the doctor is there. */
    isDoctorLoading?: boolean;
    setCalendarMonth?: (month: ShownMonth) => void;
    expectedDate?: Date | string | null;
    treatment?: Treatment | null;
    calendarTheme?: CalendarTheme;
    slotColors?: readonly string[];
    slotBorders?: readonly string[];
    rootStyle?: StyleProp<ViewStyle>;
  };

type Opening = { turn: number; date: string; slots: readonly PreferredSlot[] };

/** Bubbles, a calendar and a pop-up to propose times with. The list of them is the host's. */
export const MultiDateTimePicker = ({
  type = 'ZUZ',
  preferredSlots: slots = [],
  maxSlots = 6,
  texts,
  minuteFormat = '30_MINUTE_FORMAT',
  doctorsAvailability = [],
  doctorLeaves = [],
  calendarTheme = CALENDAR_THEME,
  slotColors = CALENDAR_SLOT_COLORS,
  slotBorders = CALENDAR_SLOT_BORDERS,
  ...props
}: Props) => {
  const isTMA = type === 'TMA';
  const log = slotEvents(type, visitProperties(props, props.treatment));
  const [selected, setSelected] = useState(0);
  const [hasBlank, setHasBlank] = useState(slots.length <= 1);
  // It outlasts the pop-up, which still shows it while it fades.
  const [opening, setOpening] = useState<Opening>();
  const [isOpen, setIsOpen] = useState(false);
  const [isTurning, showCalendarLoader] = useBriefLoader(true);
  const isLoading = isTMA && (isTurning || props.isDoctorLoading === true);

  const minDate = getTMACalenderMinDate(props.appointmentType, props.expectedDate);
  const firstMonth = monthOf(isTMA ? minDate : undefined);
  const [shown, setShown] = useState({ firstMonth, month: firstMonth });
  if (shown.firstMonth !== firstMonth) setShown({ firstMonth, month: firstMonth });
  const { month } = shown;

  const reportMonth = useEffectEvent((dateString: string) => {
    const first = dayjs(dateString);
    props.setCalendarMonth?.({
      currentMonth: first.month(),
      currentYear: first.year(),
      dateString,
    });
  });
  useEffect(() => reportMonth(month), [month]);

  const updateCalendarDate = (day: string) => {
    setShown({ firstMonth, month: monthOf(day) });
    showCalendarLoader();
  };

  const open = (date: string, position: number, source: 'Calendar UI' | 'Bubble') => {
    log.selected(position, source);
    setSelected(position);
    setOpening({ turn: (opening?.turn ?? 0) + 1, date, slots });
    setIsOpen(true);
  };

  const handleDaySelect = (date: string) => {
    if (isLoading) return;
    const position = slots.findIndex((slot) => slot.date === date);
    if (position >= 0) open(date, position, 'Calendar UI');
    else if (slots.length < maxSlots) open(date, slots.length, 'Calendar UI');
  };

  const handleBubbleSelect = (position: number) => {
    const date = slots[position]?.date;
    if (!date) return;
    updateCalendarDate(date);
    open(date, position, 'Bubble');
  };

  const onClickAddSlot = () => {
    if (!hasBlank) log.selected(slots.length, 'Bubble');
    setHasBlank(true);
  };

  // The keys reach the buttons of a pop-up that is on its way out.
  const save: Props['onSaveSlot'] = (slot, position, mode) => {
    if (!isOpen) return;
    log.changed(mode, position, slot);
    props.onSaveSlot(slot, position, mode);
    setIsOpen(false);
    if (mode === 'add') setHasBlank(false);
  };

  const handleDeleteSlot = (slot: PreferredSlot, position: number) => {
    if (!isOpen) return;
    log.changed('delete', position, slot);
    props.onDeleteSlot(position);
    setIsOpen(false);
  };

  const { slotText, preferredSlotText, addPopupTitle } = texts.popupLabels;
  const coloured = { slots, selected, colors: slotColors, borders: slotBorders, slotText };
  const doctorsHours = (day: string) => hoursOn(day, doctorsAvailability, doctorLeaves);
  const days = isTMA
    ? {
        minDate,
        isClosed: (day: string) => doctorsHours(day).length === 0,
        markedDates: getMarkedDatesWithDot(coloured),
        theme: { ...calendarTheme, ...CALENDAR_THEME_TMA },
      }
    : { ...clinicVisitDays(), markedDates: getMarkedDates(coloured), theme: calendarTheme };

  return (
    <View style={[styles.picker, props.rootStyle]}>
      <Text role="heading" style={typography.strong}>
        {preferredSlotText}
      </Text>
      <SlotBubbles
        {...coloured}
        selected={opening ? selected : -1}
        maxSlots={maxSlots}
        hasBlank={hasBlank}
        addLabel={addPopupTitle}
        onPressSlot={handleBubbleSelect}
        onClickAddSlot={onClickAddSlot}
      />
      <View style={[look.card, styles.calendar]}>
        <MonthCalendar
          {...days}
          firstDay={1}
          current={month}
          onMonthChange={({ dateString }) => updateCalendarDate(dateString)}
          onDayPress={({ dateString }) => handleDaySelect(dateString)}
        />
        {isLoading && (
          <ActivityIndicator
            aria-label={translations.loading}
            size="large"
            color={Colors.LIGHT_BLUE}
            style={[styles.loader, { backgroundColor: calendarTheme.backgroundColor }]}
          />
        )}
      </View>
      <CustomModal isVisible={isOpen} setModalVisible={setIsOpen} customStyle={styles.popup}>
        {opening && (
          <SlotEditor
            key={opening.turn}
            type={type}
            date={opening.date}
            slots={opening.slots}
            selected={selected}
            maxSlots={maxSlots}
            hours={isTMA ? doctorsHours(opening.date) : []}
            texts={texts}
            hoursList={props.hoursList}
            minuteFormat={minuteFormat}
            log={log}
            onSelect={setSelected}
            onSave={save}
            onDelete={handleDeleteSlot}
            onClose={() => setIsOpen(false)}
          />
        )}
      </CustomModal>
    </View>
  );
};

const styles = StyleSheet.create({
  picker: { gap: 8 },
  calendar: { overflow: 'hidden', padding: 4 },
  // Below the month's name, so that its arrows stay within reach.
  loader: { position: 'absolute', top: 52, right: 0, bottom: 0, left: 0 },
  popup: { width: '92%', maxWidth: 400, padding: 0, paddingTop: 0, paddingBottom: 0 },
});
