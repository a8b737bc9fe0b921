import { use, useImperativeHandle, useState } from 'react';
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { ActionButton } from '@/components/buttons/ActionButton';
import { Sheet } from '@/components/dialogs/Sheet';
import { typography } from '@/components/text/typography';
import { DateWheelPicker } from '@/components/wheels/DateWheelPicker';
import { translations } from '@/localization/translations';

import { staffLook } from '../staffLook';

export type DatePickerHandle = { show: (date: Date) => void; close: () => void };

type Props = { title: string; onDateSet?: (date: Date) => void; ref: Ref<DatePickerHandle> };

/** Wheels for a day, in a sheet. Only "Done!" hands the day on. */
export const DatePickerModal = ({ title, onDateSet, ref }: Props) => {
  const edge = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const [visible, setVisible] = useState(false);
  const [chosenDate, setChosenDate] = useState(() => new Date());

  const show = (date: Date) => {
    setChosenDate(date);
    setVisible(true);
  };
  const close = () => setVisible(false);
  useImperativeHandle(ref, () => ({ show, close }));

  const finish = () => {
    close();
    onDateSet?.(chosenDate);
  };

  return (
    <Sheet
      isBare
      isVisible={visible}
      canSwipe={false}
      onClose={close}
      customStyle={{ paddingBottom: 24 + edge }}
    >
      <View style={[staffLook.row, styles.head]}>
        <Text role="heading" style={[typography.strong, staffLook.fill]}>
          {title}
        </Text>
        <ActionButton kind="plain" text={translations.done} onPress={finish} style={styles.done} />
      </View>
      <DateWheelPicker date={chosenDate} onDateChange={setChosenDate} />
    </Sheet>
  );
};

const styles = StyleSheet.create({
  head: { paddingLeft: 20, paddingRight: 8 },
  done: { minWidth: 80 },
});
