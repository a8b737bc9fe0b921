import { createHash } from 'node:crypto';

import { onReset, refuse } from './service';
import type { Call, Reply } from './service';

// The real services write the same record in more ways than one. Told to, this back-end answers as the
// loosest of them: it leaves out what it may, writes numbers as texts and texts as numbers, and yes and no as 1 and 0.
// Ids it takes back as numbers alone, and browsers may keep its answers.

let isLoose = false;
/** The ids that went out as numbers, by the number. */
const idsSent = new Map<string, string>();
/** Where one of those came back as a text. */
const textsRefused: string[] = [];
onReset(() => {
  isLoose = false;
  idsSent.clear();
  textsRefused.length = 0;
});

export const answerLoosely = (wanted: boolean) => {
  isLoose = wanted;
};

export const answersLoosely = () => isLoose;

export const refusedTexts = () => textsRefused;

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const ownServices =
  /^\/(call-booking|checkout|cms|control-panel|coupon-mgmt|dleads|habit-tracker|ims|integrations|obt|ums)\//;

/** The app knows what these name; catalogues and all that editors write have such names for ids, or numbers. */
const namesNotIds = ['countryId', 'lineId', 'page_id', 'sf_id', 'catalogueId'];
const isEdited = (path: string) => /^\/cms\/|\/setting\//.test(path);

const isIdName = (name: string) =>
  /(^_?|_)ids?$|[a-z]Ids?$/.test(name) && !namesNotIds.includes(name);
const isAmountName = (name: string) => /price|amount|average|rating$|threshold/i.test(name);

/** An address can also be an id, and stays. */
const isPlainId = (id: string) => /^[\w-]+$/.test(id);
const isNumber = (id: string) => /^[1-9]\d{0,14}$/.test(id);

const numberFor = (id: string) => {
  const number = isNumber(id)
    ? Number(id)
    : parseInt(createHash('sha1').update(id).digest('hex').slice(0, 12), 16);
  idsSent.set(String(number), id);
  return number;
};

const sentFor = (id: string) => [...idsSent].find(([, sent]) => sent === id)?.[0] ?? id;

/** What is told by a photo's key, "images/treatments/7/…", is told by the key that the app gave. */
const looseName = (name: string) =>
  name.includes('/') ? name.split('/').map(sentFor).join('/') : name;

const looseField = (name: string, value: unknown, keepsIds: boolean): unknown => {
  if (value === '' || (Array.isArray(value) && value.length === 0)) return null;
  if (typeof value === 'number' && isAmountName(name)) return String(value);
  if (typeof value === 'boolean') return Number(value);
  if (typeof value === 'string' && isIdName(name) && (keepsIds ? isNumber : isPlainId)(value))
    return numberFor(value);
  if (Array.isArray(value)) return looseList(name, value, keepsIds);
  return isRecord(value) ? looseRecord(value, keepsIds || name === 'catalogue') : value;
};

const looseRecord = (record: Fields, keepsIds: boolean): Fields =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      looseName(name),
      looseField(name, value, keepsIds),
    ]),
  );

/** What editors leave empty here and there: the last entry of a list lacks it. */
const editorsTexts = { answer: null, description: null, image: null };

/** Each record has the fields of all, with null in place of what it lacks. */
const looseList = (name: string, list: unknown[], keepsIds: boolean) => {
  const nothing = Object.fromEntries(
    list.flatMap((each) => (isRecord(each) ? Object.keys(each).map((field) => [field, null]) : [])),
  );
  return list.map((each, index) => {
    if (!isRecord(each)) return looseField(name, each, keepsIds);
    const isLast = index > 0 && index === list.length - 1;
    return looseRecord({ ...nothing, ...each, ...(isLast && editorsTexts) }, keepsIds);
  });
};

/** The reply as the service gave it, or as a looser one would. */
export const loosened = (given: Reply, { method, path }: Call): Reply => {
  const { status = 200, body } = given;
  if (!isLoose || !ownServices.test(path) || status > 299) return given;
  const reply = { ...given, headers: { 'cache-control': 'max-age=600', ...given.headers } };
  if (method === 'PATCH') return { status: 204 };
  // An id alone, as of a new cart.
  if (typeof body === 'string' && given.headers?.['content-type'] === 'application/json')
    return { ...reply, body: JSON.stringify(numberFor(JSON.parse(body))) };
  if (typeof body !== 'object' || Buffer.isBuffer(body)) return reply;
  const written: unknown = JSON.parse(JSON.stringify(body));
  if (Array.isArray(written)) return { ...reply, body: looseList('', written, isEdited(path)) };
  if (!isRecord(written)) return reply;
  const loose = looseRecord(written, isEdited(path));
  // A photo that was given another date comes back without its id.
  const isNewDate = method === 'PUT' && path.includes('/treatment/images/');
  return { ...reply, body: isNewDate ? { ...loose, id: undefined } : loose };
};

/** An address or another text with the ids that the services know, where numbers went out for them. */
export const withKnownIds = (text: string) =>
  text.replace(/\d+/g, (number) => idsSent.get(number) ?? number);

const formWithKnownIds = (form: FormData) => {
  const known = new FormData();
  form.forEach((part, name) =>
    typeof part === 'string' ? known.append(name, withKnownIds(part)) : known.append(name, part),
  );
  return known;
};

/** Refuses a body with a text where a number went out. Forms and addresses hold only texts. */
export const checkIds = (path: string, value: unknown, name = ''): void => {
  if (!isLoose || !ownServices.test(path) || Buffer.isBuffer(value)) return;
  if (typeof value === 'string' && isIdName(name) && idsSent.has(value)) {
    textsRefused.push(`${path}: ${name}`);
    refuse(400, `${name} must be a number`);
  }
  if (Array.isArray(value)) value.forEach((each) => checkIds(path, each, name));
  else if (isRecord(value))
    Object.entries(value).forEach(([field, held]) => checkIds(path, held, field));
};

/** The same for all that a body holds. */
export const withKnownIdsIn = (value: unknown, name = ''): unknown => {
  if (idsSent.size === 0 || Buffer.isBuffer(value)) return value;
  if (typeof value === 'string') return withKnownIds(value);
  if (typeof value === 'number' && isIdName(name)) return idsSent.get(String(value)) ?? value;
  if (Array.isArray(value)) return value.map((each) => withKnownIdsIn(each, name));
  if (value instanceof FormData) return formWithKnownIds(value);
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([field, held]) => [field, withKnownIdsIn(held, field)]),
  );
};
