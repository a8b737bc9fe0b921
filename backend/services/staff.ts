import { DAY, at, dateOnly, dayOf } from '../clock';
import type { Person } from '../people';
import { instantIn, numberIn, oneOfIn, textIn } from '../readers';
import { LARGEST_ROSTER, careTeam, rosterNumberOf, rosterPatients, setRosterSize } from '../roster';
import { fieldsOf, perPerson, refuse } from '../service';
import type { Call, Reply, Service } from '../service';
import { signedIn } from '../sessions';
import { allPatients, currentCourse, isStaff } from '../treatments';
import { lastUseOf } from './accounts';
import { command } from './outside/html';
import { lastUploadOf } from './treatmentPhotos';

type Fields = Record<string, unknown>;
type Test = (person: Person) => boolean;

const SLICE = 25;
const views = ['top', 'bottom', 'left', 'right', 'front'];

const forStaff = (handle: (reader: Person, call: Call) => Reply) =>
  signedIn((reader, call) =>
    isStaff(reader)
      ? { ...handle(reader, call), headers: { 'cache-control': 'no-store' } }
      : refuse(403, 'Only doctors and employees may ask this'),
  );

/** What the practice notes about a patient. */
const notes = perPerson((person) => {
  const number = rosterNumberOf(person);
  const every = (nth: number) => number !== undefined && number % nth === 2;
  return {
    is_flag: every(17),
    message_count: person.id === 'mei' || every(19) ? 1 : 0,
    emp_message_count: person.id === 'mei' || every(12) ? 3 : 0,
    earlierUse: at(-1 - ((number ?? 0) % 30), '20:00'),
  };
});

const treatmentOf = (person: Person) => currentCourse(person).treatment;

const dayOfWear = (person: Person) => {
  const { last_aligner_date: switched, treatment_status } = treatmentOf(person);
  if (!switched || treatment_status !== 'INPROGRESS') return undefined;
  return 1 + Math.round((Date.parse(dateOnly(0)) - Date.parse(dayOf(switched))) / DAY);
};

/** A test for each filter that is on. */
const testsOf = (fields: Fields, reader: Person): Test[] => {
  const isOn = (name: string) =>
    name in fields
      ? ![null, '', false].some((off) => off === fields[name])
      : refuse(400, `${name} is missing`);
  const by = <Wanted>(
    name: string,
    read: (fields: Fields, name: string) => Wanted,
    test: (person: Person, wanted: Wanted) => boolean,
  ): Test[] => {
    if (!isOn(name)) return [];
    const wanted = read(fields, name);
    return [(person) => test(person, wanted)];
  };
  const among = (choices: string[]) => (_: Fields, name: string) => oneOfIn(fields, name, choices);
  const truth = (_: Fields, name: string) =>
    fields[name] === true || refuse(400, `${name} must be true or false`);
  /** Both bounds name a day, and both days count. */
  const range = (name: string, instantOf: (person: Person) => string | null | undefined) => {
    if (isOn(`${name}_from`) !== isOn(`${name}_to`)) refuse(400, `${name} needs both bounds`);
    const bounds = () =>
      ['from', 'to'].map((end) => instantIn(fields, `${name}_${end}`).slice(0, 10));
    return by(`${name}_from`, bounds, (person, [from = '', to = '']) => {
      const instant = instantOf(person);
      return typeof instant === 'string' && dayOf(instant) >= from && dayOf(instant) <= to;
    });
  };
  const unread = reader.profile.roles.includes('DOCTOR') ? 'message_count' : 'emp_message_count';

  return [
    by(
      'treatment_status',
      among(['INPROGRESS', 'COMPLETED']),
      (person, status) => treatmentOf(person).treatment_status === status,
    ),
    by('keyword', textIn, ({ profile }, keyword) =>
      profile.fullName.toLowerCase().includes(keyword.trim().toLowerCase()),
    ),
    by(
      'current_aligner',
      numberIn,
      (person, aligner) => treatmentOf(person).current_aligner === aligner,
    ),
    by('country_id', textIn, ({ profile }, country) => profile.countryId === country),
    by('employee_id', textIn, (person, id) => fieldsOf(treatmentOf(person).employee).id === id),
    by('current_day', numberIn, (person, day) => dayOfWear(person) === day),
    range('start_date', (person) => treatmentOf(person).start_date),
    range('last_photo_uploaded', lastUploadOf),
    range('app_last_visited', (person) => lastUseOf(person) || notes.of(person).earlierUse),
    by(
      'is_photo',
      among(['YES', 'NO', 'ALL']),
      (person, choice) => choice === 'ALL' || choice === (lastUploadOf(person) ? 'YES' : 'NO'),
    ),
    // Despite its name, it asks for those with unread messages.
    by('is_read', truth, (person) => notes.of(person)[unread] > 0),
    by('is_flag', truth, (person) => notes.of(person).is_flag),
  ].flat();
};

const listed = (person: Person) => {
  const treatment = treatmentOf(person);
  const { is_flag, message_count, emp_message_count } = notes.of(person);
  const video = fieldsOf(treatment.treatment_plan).treatment_plan;
  return {
    id: treatment.id,
    patient: {
      id: person.id,
      first_name: person.profile.firstName,
      last_name: person.profile.lastName,
    },
    treatment_status: treatment.treatment_status,
    current_aligner: treatment.current_aligner,
    no_of_aligner: treatment.no_of_aligner,
    no_of_aligner_lumstage: treatment.no_of_aligner_lumstage,
    start_date: treatment.start_date,
    end_date: treatment.end_date,
    next_aligner_date: treatment.next_aligner_date,
    treatment_plan: video
      ? {
          ...Object.fromEntries(views.map((view) => [`${view}_view`, `${video}&view=${view}`])),
          treatment_plan: video,
        }
      : null,
    is_flag,
    message_count,
    emp_message_count,
  };
};

/** What doctors and the care team see of the practice's patients. */
export const service: Service = {
  routes: {
    'POST /control-panel/v1/users/list/filter-request/doctor/:offset': forStaff(
      (reader, { params, body }) => {
        if (!/^\d+$/.test(params.offset ?? '')) refuse(400, 'The offset must be a number');
        const offset = Number(params.offset);
        const tests = testsOf(fieldsOf(body), reader);
        const found = allPatients().filter((person) => tests.every((test) => test(person)));
        const next = offset + SLICE;
        return {
          body: {
            list: found.slice(offset, next).map(listed),
            next_offset: next < found.length ? next : -1,
          },
        };
      },
    ),
    'POST /control-panel/v1/treatment/is-flag': forStaff((_, { body }) => {
      const id = textIn(fieldsOf(body), 'patient_id');
      const patient = allPatients().find((each) => each.id === id);
      const noted = notes.of(patient ?? refuse(404, 'Patient not found'));
      noted.is_flag = !noted.is_flag;
      return { body: { data: { is_flag: noted.is_flag } } };
    }),
    'GET /control-panel/v1/users/all': forStaff((_, { query }) =>
      query.get('role') === 'EMPLOYEE' ? { body: { list: careTeam } } : refuse(400, 'Which role?'),
    ),
    /** { count }: the practice has so many patients, those to sign in as among them. */
    'POST /dev/patients': command(({ count }) => {
      const others = allPatients().length - rosterPatients().length;
      const size = Number(count) - others;
      if (!Number.isInteger(size) || size < 0 || size > LARGEST_ROSTER)
        refuse(400, `There can be ${others} to ${others + LARGEST_ROSTER} patients`);
      setRosterSize(size);
    }),
  },
};
