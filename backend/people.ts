import { savedAddresses } from './savedAddresses';
import { onReset } from './service';

type Role = 'PATIENT' | 'CUSTOMER' | 'DOCTOR' | 'EMPLOYEE';

export type Profile = {
  id: string;
  email: string;
  isdCode: string;
  phoneNumber: string;
  firstName: string;
  lastName: string;
  /** The names as the app lets them be changed; the other two belong to the CRM. */
  appFirstName: string;
  appLastName: string;
  fullName: string;
  countryId: string;
  countryName: string;
  language: string;
  roles: Role[];
  lineId: string | null;
  privacyAccepted: boolean;
  [field: string]: unknown;
};

/** Somebody to sign in as. The profile is what GET /ums/v1/users/profile answers. */
export type Person = {
  id: string;
  /** What makes this person worth signing in as; shown when the back-end starts. */
  about: string;
  profile: Profile;
};

export const markets = {
  SG: { name: 'Singapore', isdCode: '+65', language: 'en' },
  ID: { name: 'Indonesia', isdCode: '+62', language: 'id' },
  VN: { name: 'Vietnam', isdCode: '+84', language: 'vi' },
  TH: { name: 'Thailand', isdCode: '+66', language: 'th' },
  HK: { name: 'HongKong', isdCode: '+852', language: 'zh_HK' },
  MY: { name: 'Malaysia', isdCode: '+60', language: 'en' },
  TW: { name: 'Taiwan', isdCode: '+886', language: 'zh_TW' },
  JP: { name: 'Japan', isdCode: '+81', language: 'ja' },
};
export type Market = keyof typeof markets;
export const isMarket = (code: unknown): code is Market =>
  typeof code === 'string' && Object.hasOwn(markets, code);

type Facts = {
  id: string;
  about: string;
  name: [first: string, last: string];
  market: Market;
  phoneNumber: string;
  role: Role;
  email?: string;
  isdCode?: string;
  more?: Record<string, unknown>;
};

/** A whole person from what is particular about them. */
export const makePerson = ({ id, about, name, market, role, more, ...facts }: Facts): Person => {
  const [firstName, lastName] = name;
  const { isdCode, language, name: countryName } = markets[market];
  return {
    id,
    about,
    profile: {
      id,
      email: facts.email ?? `${id}@example.com`,
      isdCode: facts.isdCode ?? isdCode,
      phoneNumber: facts.phoneNumber,
      firstName,
      lastName,
      appFirstName: firstName,
      appLastName: lastName,
      fullName: `${firstName} ${lastName}`.trim(),
      countryId: market,
      countryName,
      language,
      roles: [role],
      tags: [],
      address: '',
      lineId: null,
      crmCode: `CRM-${id.toUpperCase()}`,
      isVidivUser: false,
      habitReminderTimeAM: null,
      habitReminderTimePM: null,
      defaultShippingAddress: null,
      shippingAddresses: [],
      bankDetails: null,
      referralAddress: null,
      privacyAccepted: true,
      syncedToMoEngage: false,
      ...more,
    },
  };
};

const firstPeople = (): Person[] => [
  makePerson({
    id: 'wira',
    about: 'patient in the middle of a treatment',
    name: ['Wira', 'Tan'],
    market: 'SG',
    phoneNumber: '81234567',
    role: 'PATIENT',
    more: {
      address: '12 Tiong Bahru Road, Singapore 168731',
      habitReminderTimeAM: '07:30',
      habitReminderTimePM: '21:15',
    },
  }),
  makePerson({
    id: 'hana',
    about: 'patient in treatment whose switches are decided from photos (LumSmart)',
    name: ['Hana', 'Sato'],
    market: 'JP',
    phoneNumber: '09012345678',
    role: 'PATIENT',
  }),
  makePerson({
    id: 'mei',
    about: 'patient whose switch photos were sent back (LumSmart)',
    name: ['Mei Ling', 'Goh'],
    market: 'SG',
    phoneNumber: '87651234',
    role: 'PATIENT',
  }),
  makePerson({
    id: 'yuting',
    about: 'patient in treatment who has the web application (SkyTrail); a survey is pending',
    name: ['Yu-Ting', 'Huang'],
    market: 'TW',
    phoneNumber: '0922345678',
    role: 'PATIENT',
  }),
  makePerson({
    id: 'ploy',
    about: 'patient whose aligners have arrived: starts treatment',
    name: ['Ploy', 'Srisuk'],
    market: 'TH',
    phoneNumber: '0812345678',
    role: 'PATIENT',
  }),
  makePerson({
    id: 'dewi',
    about: 'patient whose aligners are ordered',
    name: ['Dewi', 'Lestari'],
    market: 'ID',
    phoneNumber: '081234567890',
    role: 'PATIENT',
  }),
  makePerson({
    id: 'winnie',
    about: 'patient after treatment, with retainers',
    name: ['Winnie', 'Cheung'],
    market: 'HK',
    phoneNumber: '51234567',
    role: 'PATIENT',
    more: savedAddresses.winnie(),
  }),
  makePerson({
    id: 'meiling',
    about: 'patient in her second refinement; has three devices with a warranty',
    more: { isVidivUser: true },
    name: ['Mei Ling', 'Goh'],
    market: 'SG',
    phoneNumber: '82460135',
    role: 'PATIENT',
  }),
  makePerson({
    id: 'arjun',
    about: 'patient whose refinement plan waits for approval',
    name: ['Arjun', 'Nair'],
    market: 'MY',
    phoneNumber: '0162460135',
    role: 'PATIENT',
  }),
  makePerson({
    id: 'linh',
    about: 'customer after the assessment: clinic visit booked',
    name: ['Linh', 'Nguyen'],
    market: 'VN',
    phoneNumber: '0912345678',
    role: 'CUSTOMER',
    more: savedAddresses.linh(),
  }),
  makePerson({
    id: 'nadia',
    about: 'customer whose first clinic visit is today at 15:00',
    name: ['Nadia', 'Ong'],
    market: 'SG',
    phoneNumber: '83571246',
    role: 'CUSTOMER',
  }),
  makePerson({
    id: 'ethan',
    about: 'prospect with two assessment photos to retake',
    name: ['Ethan', 'Koh'],
    market: 'SG',
    phoneNumber: '84682357',
    role: 'CUSTOMER',
  }),
  makePerson({
    id: 'jiahao',
    about: 'prospect whose assessment is under review; has a LINE account',
    name: ['Jia-Hao', 'Chen'],
    market: 'TW',
    phoneNumber: '0912345678',
    role: 'CUSTOMER',
    more: { lineId: 'line-jiahao' },
  }),
  makePerson({
    id: 'aisyah',
    about: 'customer who has only just registered',
    name: ['Aisyah', 'Rahman'],
    market: 'MY',
    phoneNumber: '0123456789',
    role: 'CUSTOMER',
  }),
  makePerson({
    id: 'drlim',
    about: 'doctor',
    name: ['Grace', 'Lim'],
    market: 'SG',
    phoneNumber: '91234567',
    role: 'DOCTOR',
  }),
  makePerson({
    id: 'farah',
    about: 'employee of the care team',
    name: ['Farah', 'Aziz'],
    market: 'MY',
    phoneNumber: '0139876543',
    role: 'EMPLOYEE',
  }),
];

let everybody = firstPeople();
onReset(() => {
  everybody = firstPeople();
});

export const people = () => everybody;
export const personById = (id: string) => everybody.find((person) => person.id === id);
export const addPerson = (person: Person) => everybody.push(person);
