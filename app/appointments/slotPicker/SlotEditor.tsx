import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ScrollViewInstance } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { ClockIcon } from '@/components/icons/ClockIcon';
import { ToggleOffIcon } from '@/components/icons/ToggleOffIcon';
import { ToggleOnIcon } from '@/components/icons/ToggleOnIcon';
import { useAppWindow } from '@/components/layout/useAppWindow';
import { typography } from '@/components/text/typography';
import { look } from '@/components/layout/visitLook';
import { Colors } from '@/core/constants/Colors';
import { global_images } from '@/core/constants/global_images';
import type { PreferredSlot, SlotType } from '@/core/records/PreferredSlot';
import { translations } from '@/localization/translations';

import { PopupHeader } from '../card/PopupHeader';
import { checkForInvalidTimeRange, hasHoursLeft } from '../slots/slotCheck';
import type { SlotProblem } from '../slots/slotCheck';
import type { SlotTexts } from '../slots/slotPickerConfig';
import { formatApptDate } from '../slots/slotTimes';
import type { Period } from '../slots/slotTimes';
import { AvailabilityList } from './AvailabilityList';
import { newDraft, withAllDayToggled } from './slotDraft';
import type { PopupMode, SaveMode } from './slotDraft';
import type { SlotEvents } from './slotEvents';
import { SlotList } from './SlotList';
import type { WheelLists } from './SlotTimePicker';
import { TimeSection } from './TimeSection';

type Props = WheelLists & {
  type: SlotType;
  date: string;
  /** As they were when the day was opened. */
  slots: readonly PreferredSlot[];
  /** The position of the slot in hand; behind the last one for a day without any. */
  selected: number;
  maxSlots: number;
  /** The doctor's on that day, where there is a doctor. */
  hours: readonly Period[];
  texts: SlotTexts;
  log: SlotEvents;
  onSelect: (position: number) => void;
  onSave: (slot: PreferredSlot, position: number, mode: SaveMode) => void;
  onDelete: (slot: PreferredSlot, position: number) => void;
  onClose: () => void;
};

/** What the dialog leaves free above and below itself. */
const MARGINS = 80;

/** What the pop-up of a day holds. Nothing is changed before Save or Delete. */
export const SlotEditor = ({ type, date, slots, selected, hours, texts, log, ...props }: Props) => {
  const [mode, setMode] = useState<PopupMode>(slots[selected] ? 'edit' : 'add');
  const [draft, setDraft] = useState({ ...newDraft(date, type), ...slots[selected] });
  const [problem, setProblem] = useState<SlotProblem>();
  const { height } = useAppWindow();

  const scroller = useRef<ScrollViewInstance>(null);
  const message = problem?.message;
  useEffect(() => {
    // Delete takes room from the wheels, and whoever edits has just read what stands above them.
    if (message || mode === 'edit-add') scroller.current?.scrollToEnd();
    else scroller.current?.scrollTo({ y: 0 });
  }, [message, mode]);

  const labels = texts.popupLabels;
  const isTMA = type === 'TMA';
  const position = mode === 'add' ? slots.length : selected;
  const otherSlots = slots.filter((slot, index) => slot.date === date && index !== position);
  // A whole day is saved unchecked, so none is offered without hours, or once they are over.
  const showAllDayButton =
    otherSlots.length === 0 && (!isTMA || draft.allDay || hasHoursLeft(hours));
  const showAddNewTime =
    isTMA &&
    slots.length < props.maxSlots &&
    !slots.some((slot) => slot.date === date && slot.allDay);

  const onEditPress = (pressed: number) => {
    setMode('edit-add');
    setDraft(slots[pressed] ?? draft);
    props.onSelect(pressed);
    log.clicked('edit', pressed);
  };

  const onAddPress = () => {
    setMode('add');
    log.clicked('add', slots.length);
  };

  const allDaySwitchToggled = () => {
    setDraft(withAllDayToggled(draft, type, hours));
    setProblem(undefined);
    log.clicked('allDay', position);
  };

  const handleSaveSlot = () => {
    if (mode === 'edit') return props.onClose();
    const found = draft.allDay
      ? undefined
      : checkForInvalidTimeRange(draft, { type, hours, otherSlots });
    setProblem(found);
    return found ? log.refused(position, found.reason) : props.onSave(draft, position, mode);
  };

  return (
    <View style={{ maxHeight: height - MARGINS }}>
      <View style={styles.header}>
        <PopupHeader
          heading={mode === 'add' ? labels.addPopupTitle : labels.editPopupTitle}
          onClose={props.onClose}
        />
      </View>
      <ScrollView ref={scroller} nestedScrollEnabled contentContainerStyle={styles.content}>
        <Text style={[typography.note]}>{labels.popupDescription}</Text>
        {isTMA && (
          <View style={styles.hours}>
            <Text style={typography.smallStrong}>
              {translations.Appointments_doctors_availability}
            </Text>
            <AvailabilityList days={[{ date, hours }]} type="day" />
          </View>
        )}
        <View style={look.divider} />
        <View style={look.row}>
          <CalendarIcon width={18} color={Colors.JAGUAR} />
          <Text style={typography.smallStrong}>{formatApptDate(date)}</Text>
        </View>
        <View style={look.divider} />
        {mode === 'edit' ? (
          <>
            <SlotList
              date={date}
              preferredSlots={slots}
              slotText={labels.slotText}
              onEditPress={onEditPress}
            />
            {showAddNewTime && (
              <TouchableOpacity
                accessibilityRole="button"
                onPress={onAddPress}
                style={look.touchableRow}
              >
                <Image aria-hidden source={global_images.plus_icon_in_circle} style={styles.plus} />
                <Text style={[typography.smallStrong, typography.accent, look.shrinks]}>
                  {translations.Appointments_AddTimePopUp_add_new_time}
                </Text>
              </TouchableOpacity>
            )}
          </>
        ) : (
          <>
            {showAllDayButton && (
              <View style={styles.allDay}>
                <TouchableOpacity
                  accessibilityRole="switch"
                  aria-checked={Boolean(draft.allDay)}
                  onPress={allDaySwitchToggled}
                  style={look.touchableRow}
                >
                  <ClockIcon width={18} color={Colors.JAGUAR} />
                  <Text style={[typography.small, look.fills]}>{labels.allDayText}</Text>
                  {draft.allDay ? <ToggleOnIcon /> : <ToggleOffIcon />}
                </TouchableOpacity>
                <View style={look.divider} />
              </View>
            )}
            {!draft.allDay && (
              <TimeSection
                draft={draft}
                onChange={setDraft}
                problem={problem}
                texts={texts}
                hoursList={props.hoursList}
                minuteFormat={props.minuteFormat}
              />
            )}
          </>
        )}
      </ScrollView>
      {/* Outside what scrolls: on a low screen a drag meant to reach them would turn a wheel. */}
      <View style={styles.buttons}>
        <ActionButton text={translations.save} onPress={handleSaveSlot} />
        {mode === 'edit-add' && (
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => props.onDelete(draft, position)}
            style={[look.touchable, styles.delete]}
          >
            <Text style={[typography.strong, typography.centred, styles.red]}>
              {translations.delete}
            </Text>
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { padding: 20, paddingBottom: 12 },
  content: { gap: 12, paddingHorizontal: 20 },
  buttons: { gap: 12, padding: 20, paddingTop: 12 },
  hours: { gap: 4 },
  plus: { width: 24, height: 24 },
  allDay: { marginTop: -12 },
  delete: { marginTop: -4, marginBottom: -12 },
  red: { color: Colors.ALIZARIN },
});
