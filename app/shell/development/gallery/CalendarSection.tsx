import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionButton } from '@/components/buttons/ActionButton';
import { MonthCalendar } from '@/components/calendar/MonthCalendar';
import { MonthList } from '@/components/calendar/MonthList';
import { CALENDAR_THEME, dummyDotObj } from '@/core/constants/calendarLook';
import { Colors } from '@/core/constants/Colors';
import { dayNamesShort } from '@/core/constants/weekdays';
import { today } from '@/core/time/days';
import dayjs from '@/localization/dayjs';
import { getLocalizedMonthNamesShort } from '@/localization/monthNames';

import { Note, Sample, Section } from './Section';

const dots = [Colors.MONALISA, Colors.POWDER_BLUE].map((color) => ({ key: color, color }));
const chosenLook = { selected: true, selectedColor: Colors.TUFT_BUSH, borderColor: Colors.TOAST };

export const CalendarSection = () => {
  const [chosen, setChosen] = useState('2024-05-14');
  const [shown, setShown] = useState(chosen);
  const [visible, setVisible] = useState('');
  const [logDay, setLogDay] = useState('2022-07-14');
  return (
    <Section title="Calendars">
      <Sample label="Working days between two bounds">
        <MonthCalendar
          current={shown}
          firstDay={1}
          minDate="2024-05-06"
          maxDate="2024-07-19"
          isClosed={(day) => day === '2024-05-22' || [0, 6].includes(dayjs(day).day())}
          markedDates={{
            '2024-05-22': { dots, label: 'Two slots' },
            [chosen]: chosenLook,
          }}
          theme={CALENDAR_THEME}
          onDayPress={({ dateString }) => setChosen(dateString)}
          onMonthChange={({ dateString }) => setShown(dateString)}
        />
        <Note>{`Chosen: ${chosen}`}</Note>
        <ActionButton kind="outlined" text="Show the chosen day" onPress={() => setShown(chosen)} />
      </Sample>
      <Sample label="A list of months">
        <View style={styles.list}>
          <MonthList
            initialDate="2022-07-13"
            pastMonths={6}
            futureMonths={24}
            firstDay={1}
            monthNames={getLocalizedMonthNamesShort()}
            markedDates={{
              ...dummyDotObj,
              [logDay]: { selected: true, selectedColor: Colors.BLACK, textColor: Colors.WHITE },
            }}
            onDayPress={({ dateString }) => setLogDay(dateString)}
            onVisibleMonthsChange={(months) => setVisible(months.map(({ month }) => month).join())}
          />
        </View>
        <Note>{`In view: ${visible}`}</Note>
      </Sample>
      <Sample label="Only to look at">
        <MonthCalendar
          dayNames={dayNamesShort}
          formatTitle={(name) => name}
          markedDates={{ [today()]: { selected: true, marked: true } }}
          theme={{ dayFontSize: 16, monthFontSize: 17 }}
        />
      </Sample>
    </Section>
  );
};

const styles = StyleSheet.create({ list: { height: 420 } });
