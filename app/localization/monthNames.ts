import { translations } from './translations';

/** The twelve months in the active language, January first. */
export function getLocalizedMonthNames(): string[] {
  const { january, february, march, april, may, june } = translations;
  const { july, august, september, october, november, december } = translations;
  return [
    january,
    february,
    march,
    april,
    may,
    june,
    july,
    august,
    september,
    october,
    november,
    december,
  ];
}

/** "Jan" for "January"; names in other letters ("1月", "มกราคม") cannot be cut and stay whole. */
export function getLocalizedMonthNamesShort(): string[] {
  return getLocalizedMonthNames().map((name) =>
    /^[A-Za-z]+$/.test(name) ? name.slice(0, 3) : name,
  );
}

/** "Today" as a label of its own: the text itself ends in a comma, to stand before a date. */
export function todayLabel(): string {
  return translations.today.replace(/[,，、]\s*$/, '');
}
