import { at } from './clock';
import type { Person } from './people';
import { perPerson } from './service';

/** From and to, in whole hours on the clinic's own clock. */
type Hours = [number, number][];

type Doctor = {
  name: string;
  clinic: string;
  hoursAheadOfUtc: number;
  /** Monday first; no hours on a day off. */
  week: Hours[];
};

const withLunch: Hours = [
  [9, 13],
  [14, 18],
];
const long: Hours = [[10, 19]];
const morning: Hours = [[9, 13]];
const off: Hours = [];

const grace: Doctor = {
  name: 'Dr. Grace Lim',
  clinic: 'Smile Studio Orchard, 391 Orchard Road, Singapore 238872',
  hoursAheadOfUtc: 8,
  week: [withLunch, withLunch, withLunch, withLunch, withLunch, morning, off],
};

const doctors: Record<string, Doctor> = {
  hana: {
    name: 'Dr. Ken Watanabe',
    clinic: 'Aoyama Dental Clinic, 3-6-7 Kita-Aoyama, Minato-ku, Tokyo',
    hoursAheadOfUtc: 9,
    week: [withLunch, withLunch, withLunch, off, withLunch, morning, off],
  },
  ploy: {
    name: 'Dr. Anan Chaiyasit',
    clinic: 'Sathorn Smile Clinic, 98 Sathorn Road, Bangkok 10500',
    hoursAheadOfUtc: 7,
    week: [off, long, long, long, long, long, morning],
  },
  dewi: {
    name: 'Dr. Rina Hartono',
    clinic: 'Klinik Senyum Senopati, Jl. Senopati 41, Jakarta 12190',
    hoursAheadOfUtc: 7,
    week: [long, long, long, long, withLunch, off, off],
  },
  winnie: {
    name: 'Dr. Eric Wong',
    clinic: 'Central Dental Care, 30 Queen’s Road Central, Hong Kong',
    hoursAheadOfUtc: 8,
    week: [long, long, morning, long, long, morning, off],
  },
};

export const doctorOf = (person: Person) => doctors[person.id] ?? grace;

const weekdays = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];

/** The clinic's weekdays with times in UTC, in no order that a caller could rely on. */
export const timingsOf = ({ week, hoursAheadOfUtc }: Doctor) => {
  const utc = (hour: number) => `${String(hour - hoursAheadOfUtc).padStart(2, '0')}:00:00`;
  return weekdays
    .map((day, index) => {
      const hours = week[index] ?? off;
      return {
        day,
        is_working: hours.length > 0,
        available_hours: hours.map(([from, to]) => ({ start_time: utc(from), end_time: utc(to) })),
      };
    })
    .sort((one, other) => one.day.localeCompare(other.day));
};

const leave = (first: number, last: number) => ({
  start_date: at(first, '00:00'),
  end_date: at(last, '23:59'),
});

/** The person's doctor is at a congress soon, and later on holiday. */
export const leavesOf = perPerson(() => [leave(9, 10), leave(40, 46)]).of;
