import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import type { CalendarDay } from '@/components/calendar/calendarDays';
import { LoadFailure } from '@/components/loading/LoadFailure';
import type { CalendarMarks } from '@/core/constants/calendarLook';
import { Colors } from '@/core/constants/Colors';
import { useAskAgain } from '@/core/requests/failedLoads';
import { dayOf } from '@/core/time/days';
import dayjs from '@/localization/dayjs';
import { translations } from '@/localization/translations';

import { addDays, yesterday } from '../data/days';
import type { DayRange } from '../data/days';
import { CustomCalenderList } from './CustomCalenderList';
import { DayHeader } from './DayHeader';

/** Months that only fly past are not loaded. */
const SCROLL_REST_MS = 500;

export const CHOSEN_DAY = { selected: true, selectedColor: Colors.BLACK, textColor: Colors.WHITE };

type Props = {
  date: string;
  treatmentStartDate: string;
  marks: CalendarMarks;
  loadMonths: (days: DayRange) => Promise<boolean>;
  onChoose: (date: string) => void;
};

/** The log's calendar. Each time it opens, it loads the months that come into view, each once. */
export const LogCalendar = ({ date, treatmentStartDate, marks, loadMonths, onChoose }: Props) => {
  const asked = useRef(new Set<string>());
  const [visible, setVisible] = useState<string[]>([]);
  const [failed, setFailed] = useState<string[]>([]);
  const [isTrying, setIsTrying] = useState(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const onChangeMonth = async (months: string[]) => {
    const wanted = months.filter((month) => !asked.current.has(month));
    const [from, to] = [wanted[0], wanted.at(-1)];
    if (!from || !to) return;
    wanted.forEach((month) => asked.current.add(month));
    const hasArrived = await loadMonths({ from, to });
    if (!hasArrived) wanted.forEach((month) => asked.current.delete(month));
    setFailed((last) => [
      ...last.filter((month) => !wanted.includes(month)),
      ...(hasArrived ? [] : wanted),
    ]);
  };

  const hasFailed = visible.some((month) => failed.includes(month));
  const tryAgain = useAskAgain(hasFailed, async () => {
    setIsTrying(true);
    await onChangeMonth(visible);
    setIsTrying(false);
  });

  const markedDates = useMemo(() => ({ [date]: CHOSEN_DAY }), [date]);
  const onDayPress = useCallback(({ dateString }: CalendarDay) => onChoose(dateString), [onChoose]);

  return (
    <>
      <DayHeader date={date} />
      <CustomCalenderList
        dotedDates={marks}
        markedDates={markedDates}
        initialDate={addDays(date, -1)}
        minDate={dayOf(treatmentStartDate)}
        maxDate={yesterday()}
        pastScrollRange={dayjs().diff(treatmentStartDate, 'month') + 1}
        onDayPress={onDayPress}
        onChangeMonth={(shown) => {
          const months = shown.map(({ dateString }) => dateString);
          setVisible(months);
          clearTimeout(rest.current);
          rest.current = setTimeout(() => void onChangeMonth(months), SCROLL_REST_MS);
        }}
      />
      {hasFailed && (
        <LoadFailure
          message={translations.something_went_wrong_title}
          isTrying={isTrying}
          onTryAgain={() => void tryAgain()}
        />
      )}
    </>
  );
};
