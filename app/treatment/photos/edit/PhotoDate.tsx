import { useState } from 'react';
import { Platform, Pressable, StyleSheet, Text } from 'react-native';

import { CalendarIcon } from '@/components/icons/CalendarIcon';
import { typography } from '@/components/text/typography';
import { datePartNames, partsInOrder } from '@/components/wheels/dateChoices';
import type { DatePart } from '@/components/wheels/dateChoices';
import { Colors } from '@/core/constants/Colors';
import { showToast } from '@/core/messages/showToast';
import { getLocalizedMonthNames } from '@/localization/monthNames';
import { translations } from '@/localization/translations';

import { photoLook } from '../shared/photoLook';
import { SheetWheel, WheelSheet } from '../shared/WheelSheet';
import { positionsOf, wheelsAt } from './photoDates';
import type { Bounds } from './photoDates';

type Props = {
  date: Date;
  /** The date as it is written. */
  text: string;
  bounds: Bounds;
  uploadSource: string | undefined;
  disabled: boolean;
  onConfirm: (date: Date) => void;
};

/** The photo's date as a button, and the sheet that changes it. */
export const PhotoDate = ({ date, text, bounds, uploadSource, disabled, onConfirm }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const [wanted, setWanted] = useState(() => positionsOf(date, bounds));
  const shown = wheelsAt(wanted, bounds);
  const months = getLocalizedMonthNames();
  const names = datePartNames();

  // The app's own camera knows when its photos were taken.
  const open = () =>
    uploadSource?.includes('STORAGE')
      ? setIsOpen(true)
      : showToast({
          type: 'reminder-no-icon',
          position: 'top',
          content: translations.photo_edit_date_error,
        });

  const turn = (part: DatePart, index: number) =>
    setWanted(wheelsAt({ ...shown.positions, [part]: index }, bounds).positions);

  return (
    <>
      <Pressable
        role="button"
        disabled={disabled}
        onPress={open}
        style={({ pressed }) => [styles.button, (pressed || disabled) && photoLook.pressed]}
      >
        <CalendarIcon width={18} color={Colors.WHITE} />
        <Text style={[typography.small, typography.onDark]}>{text}</Text>
      </Pressable>
      <WheelSheet
        isVisible={isOpen}
        title={translations.select_photo_date}
        onClose={() => setIsOpen(false)}
        onConfirm={() => {
          onConfirm(shown.date);
          setIsOpen(false);
        }}
      >
        {partsInOrder().map((part) => (
          <SheetWheel
            key={part}
            name={`photo ${part}`}
            label={names[part]}
            items={shown.values[part].map((value) =>
              part === 'month' ? (months[value] ?? '') : String(value),
            )}
            index={shown.positions[part]}
            onChange={(index) => turn(part, index)}
            textSize={Platform.OS === 'android' ? 24 : 16}
          />
        ))}
      </WheelSheet>
    </>
  );
};

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: Colors.JAGUAR,
  },
});
