// How dates and times are written. The comment shows 14:07:09 on Tuesday 5 March 2024, in English.

export const dateFormat = 'DD MMMM YYYY'; // 05 March 2024
export const hyphenDateFormat = 'YYYY-MM-DD'; // 2024-03-05
export const dateFormatWithMonthName = 'DD MMM YYYY'; // 05 Mar 2024
export const dateFormatWithDay = 'ddd, DD MMM'; // Tue, 05 Mar
export const dayDateMonthFormat = 'ddd, DD MMM'; // Tue, 05 Mar
export const dateFormatWithDay_format2 = 'DD MMM, ddd'; // 05 Mar, Tue
export const dateFomatWithFullDayName = 'dddd, DD MMM'; // Tuesday, 05 Mar
export const slashDateFormat = 'DD/MM/YYYY'; // 05/03/2024
export const dayTimeFormat = 'DD/MM HH:mm'; // 05/03 14:07
export const timeFormatAmPm = 'hh:mm A'; // 02:07 PM
export const simpleTimeFormatAmPm = 'h:mm a'; // 2:07 pm
export const formattedDateTimeString = 'D MMM YYYY, h:mm A'; // 5 Mar 2024, 2:07 PM
export const dateTimeString = 'D MMM YYYY h:mm A'; // 5 Mar 2024 2:07 PM
export const fullDayMonthTimeFormat = 'dddd, D MMMM, h:mm A'; // Tuesday, 5 March, 2:07 PM
export const dayFormat = 'dddd'; // Tuesday
export const ordinalDateformat = 'Do MMMM YYYY'; // 5th March 2024
export const zuluFormat = 'YYYY-MM-DDTHH:mm:ss'; // 2024-03-05T14:07:09
