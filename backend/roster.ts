import type { Plan } from './course';
import { isMarket, makePerson, markets } from './people';
import type { Person } from './people';
import { onReset } from './service';

const employee = (id: string, first_name: string, last_name: string) => ({
  id,
  first_name,
  last_name,
  email: `${id}@example.com`,
});

export const careTeam = [
  employee('farah', 'Farah', 'Aziz'),
  employee('daniel', 'Daniel', 'Teo'),
  employee('kanya', 'Kanya', 'Chaiyasit'),
  employee('minh', 'Minh', 'Pham'),
  employee('putri', 'Putri', 'Wulandari'),
  employee('sakura', 'Sakura', 'Ito'),
  employee('vivian', 'Vivian', 'Lau'),
];

const words = (text: string) => text.trim().split(/\s+/);

// 37 and 31 of them, so that no name comes twice among the first 1,147 patients.
const firstNames = words(`
  Adam Bao Chloe Darren Emi Fajar Gwen Haruto Intan Jasmine Kenji Lan Marcus Nok Olivia Priya Quang
  Rina Somchai Thuy Umar Vanessa Wei Xuan Yuna Zara Aiden Bella Calvin Dian Elaine Faisal Giang Hui
  Isaac Joy Kiet`);
const lastNames = words(`
  Abdullah Boonmee Chan Dang Endo Foo Gunawan Ho Ismail Jaidee Kobayashi Lee Mori Ng Ooi Pillai Quek
  Rattana Santoso Tran Ueda Vo Wong Yamada Yeo Zhang Hartono Kwok Liao Menon Seah`);
const statuses = words(`
  INPROGRESS COMPLETED INPROGRESS INPROGRESS PENDING INPROGRESS COMPLETED INPROGRESS COMPLETED
  INPROGRESS ALIGNERS_ORDERED`);
const countries = Object.keys(markets).filter(isMarket);

export const LARGEST_ROSTER = firstNames.length * lastNames.length;
const USUAL_SIZE = 111;

const inTurn = <Item>(items: readonly Item[], number: number) => items[number % items.length];

const patientNumbered = (number: number) =>
  makePerson({
    id: `patient-${number}`,
    about: 'patient of the practice',
    name: [inTurn(firstNames, number) ?? '', inTurn(lastNames, number) ?? ''],
    market: inTurn(countries, number) ?? 'SG',
    phoneNumber: String(80_000_000 + number),
    role: 'PATIENT',
  });

let roster: Person[] = [];
export const setRosterSize = (size: number) => {
  roster = Array.from({ length: size }, (_, number) => patientNumbered(number));
};
setRosterSize(USUAL_SIZE);
onReset(() => setRosterSize(USUAL_SIZE));

/** The rest of the practice's patients: staff see them, but nobody signs in as one. */
export const rosterPatients = () => roster;

export const rosterNumberOf = ({ id }: Person) => {
  const number = /^patient-(\d+)$/.exec(id)?.[1];
  return number === undefined ? undefined : Number(number);
};

export const rosterPlansOf = (person: Person): Plan[] => {
  const number = rosterNumberOf(person);
  if (number === undefined) return [];
  const status = inTurn(statuses, number) ?? 'INPROGRESS';
  const aligners = 14 + (number % 6) * 2;
  const isOver = status === 'COMPLETED';
  return [
    {
      id: `treatment-${person.id}`,
      status,
      aligners,
      wearing: isOver ? aligners : status === 'INPROGRESS' ? 1 + (number % 13) : 0,
      daysAnAligner: 10,
      lastSwitch: isOver ? -20 - (number % 90) : -(number % 9),
      more: { employee: inTurn(careTeam, number) },
    },
  ];
};
