import { isValidPhoneNumber } from 'libphonenumber-js';

import { nowIso } from '../clock';
import { lineIdOf } from '../lineAccounts';
import { issueMessengerToken } from '../messengerTokens';
import { sendOneTimePassword, checkOneTimePassword } from '../oneTimePasswords';
import { addPerson, isMarket, makePerson, markets, people } from '../people';
import type { Market, Person, Profile } from '../people';
import { signedAddress, storePhoto } from '../photoStorage';
import { spendRecaptchaToken } from '../recaptchaTokens';
import { isBankDetails, isReferralAddress, setReward } from '../referrers';
import { fieldsOf, perPerson, refuse, Refusal } from '../service';
import type { Call, Service } from '../service';
import { endSession, personOf, renewSession, signedIn, startSession } from '../sessions';
import { appSetting } from './outside/appSettings';

type Fields = Record<string, unknown>;

/** The user service puts its error codes under `errors`, where the forms look for them. */
const refuseWithCode = (status: number, errorCode: string, message: string): never => {
  throw new Refusal(status, { message, errors: { errorCode } });
};

const refuseField = (property: string, rule: string): never => {
  throw new Refusal(400, {
    message: rule,
    errors: { errorCode: 'VALIDATION_ERROR', validationErrors: [{ property, message: rule }] },
  });
};

const textOf = (fields: Fields, name: string): string => {
  const value = fields[name];
  return typeof value === 'string' ? value : refuseField(name, `${name} must be a text`);
};

const emailIn = (fields: Fields) => {
  const email = textOf(fields, 'email');
  return /^[\w.+-]+@([a-z\d-]+\.)+[a-z\d]{2,}$/.test(email)
    ? email
    : refuseField('email', 'email must be an email');
};

const phoneIn = (fields: Fields) => {
  const isdCode = textOf(fields, 'isdCode');
  const phoneNumber = textOf(fields, 'phoneNumber');
  if (!/^\+\d{1,7}$/.test(isdCode)) refuseField('isdCode', 'isdCode must be a calling code');
  if (!/^\d+$/.test(phoneNumber) || !isValidPhoneNumber(isdCode + phoneNumber))
    refuseWithCode(400, 'INVALID_PHONENUMBER', 'Invalid phone number');
  return { isdCode, phoneNumber };
};

const callingCodes = Object.values(markets).map(({ isdCode }) => isdCode);

type Phone = { isdCode: string; phoneNumber: string };

/** People write the same number with and without its leading 0. */
const fullNumber = ({ isdCode, phoneNumber }: Phone) => isdCode + phoneNumber.replace(/^0/, '');

const withEmail = (email: string) => people().find(({ profile }) => profile.email === email);
const withPhone = (phone: Phone) =>
  people().find(({ profile }) => fullNumber(profile) === fullNumber(phone));

type Channel = 'EMAIL' | 'MOBILE';
const channelIn = ({ type }: Fields): Channel =>
  type === 'EMAIL' || type === 'MOBILE'
    ? type
    : refuseField('type', 'type must be EMAIL or MOBILE');

const sendCode = (purpose: string, channel: Channel, to: string, isdCode?: string) => {
  if (channel === 'MOBILE' && !callingCodes.includes(isdCode ?? ''))
    refuseWithCode(400, 'SERVICE_NOT_AVAILABLE_FOR_ISDCODE', `No SMS service for ${isdCode}`);
  if (!sendOneTimePassword(purpose, to))
    refuseWithCode(429, 'TOO_MANY_REQUESTS', 'Too many requests');
  return { body: { data: { sent: true } } };
};

/** Codes are sent to people only: the app proves it with a token, unless it is built without. */
const checkRecaptcha = ({ recaptcha }: Fields) => {
  if (appSetting('ENABLE_RECAPTCHA') === 'true' && !spendRecaptchaToken(recaptcha))
    refuseWithCode(400, 'INVALID_RECAPTCHA', 'The reCAPTCHA token is not valid');
};

const checkCode = (purpose: string, to: string, code: unknown) => {
  const outcome = checkOneTimePassword(purpose, to, code);
  if (outcome === 'tooMany') refuseWithCode(429, 'TOO_MANY_REQUESTS', 'Too many requests');
  if (outcome === 'wrong') refuseWithCode(400, 'INVALID_OTP', 'Invalid OTP');
};

/** Who signs in, and the address that their code goes to. */
const signingIn = (fields: Fields) => {
  const channel = channelIn(fields);
  if (channel === 'EMAIL') {
    const email = emailIn(fields);
    const person =
      withEmail(email) ?? refuseWithCode(404, 'USER_WITH_EMAIL_NOT_FOUND', 'User not found');
    return { channel, person, to: email, isdCode: undefined };
  }
  const phone = phoneIn(fields);
  const person =
    withPhone(phone) ?? refuseWithCode(404, 'USER_WITH_PHONENUMBER_NOT_FOUND', 'User not found');
  return { channel, person, to: fullNumber(phone), isdCode: phone.isdCode };
};

/** A new person's e-mail address and number, neither of them in use. A code by e-mail needs no number. */
const registering = (fields: Fields) => {
  const channel = channelIn(fields);
  const email = emailIn(fields);
  const hasPhone = channel === 'MOBILE' || 'phoneNumber' in fields;
  const phone = hasPhone ? phoneIn(fields) : { isdCode: '', phoneNumber: '' };
  if (withEmail(email))
    refuseWithCode(409, 'USER_WITH_EMAIL_ALREADY_EXIST', 'The email is already registered');
  if (hasPhone && withPhone(phone))
    refuseWithCode(409, 'USER_WITH_PHONENUMBER_ALREADY_EXIST', 'The number is already registered');
  return {
    channel,
    email,
    phone,
    to: channel === 'EMAIL' ? email : fullNumber(phone),
  };
};

/** A name may be left out, but not be empty. */
const nameIn = (fields: Fields, name: string) =>
  name in fields
    ? textOf(fields, name).trim() || refuseField(name, `${name} should not be empty`)
    : '';

const marketFor = (countryId: unknown, isdCode: string): Market => {
  if (isMarket(countryId)) return countryId;
  const codes = Object.keys(markets).filter(isMarket);
  return codes.find((code) => markets[code].isdCode === isdCode) ?? 'SG';
};

const register = (fields: Fields) => {
  const { email, phone, to } = registering(fields);
  const name: [string, string] = [nameIn(fields, 'firstName'), nameIn(fields, 'lastName')];
  checkCode('registration', to, fields.otp);
  const person = makePerson({
    id: `new-${people().length + 1}`,
    about: 'registered in the app',
    name,
    market: marketFor(fields.countryId, phone.isdCode),
    role: 'CUSTOMER',
    email,
    ...phone,
    more: { privacyAccepted: false },
  });
  addPerson(person);
  return startSession(person);
};

const signIn = (fields: Fields) => {
  const { person, to } = signingIn(fields);
  checkCode('sign-in', to, fields.otp);
  return startSession(person);
};

/** The path names a user: only their own session may change them. */
const oneself = (call: Call): Person => {
  const person = personOf(call);
  return person.id === call.params.id ? person : refuse(403, 'Not your account');
};

const lineAccountIn = (call: Call) =>
  lineIdOf(fieldsOf(call.body).accessToken) ?? refuse(400, 'The LINE access token is not valid');

const isText = (value: unknown) => typeof value === 'string';
const isName = (value: unknown) => isText(value) && String(value).trim() !== '';
const never = () => false;

/** Whatever else the app sends (bank details, answers of a questionnaire) is kept as it comes. */
const isAnswerList = (value: unknown) =>
  Array.isArray(value) && value.every((answer) => isText(answer?.primaryAnswer));

const profileRules: Record<string, (value: unknown) => boolean> = {
  appFirstName: isName,
  appLastName: isName,
  phoneNumber: isText,
  isdCode: isText,
  address: isText,
  smileGoals: isAnswerList,
  pastPurchases: (value) => Array.isArray(value) && value.every(isText),
  stores: isAnswerList,
  bankDetails: isBankDetails,
  referralAddress: isReferralAddress,
  id: never,
  email: never,
  roles: never,
  countryId: never,
  lineId: never,
  crmCode: never,
};

const languages = ['en', 'id', 'vi', 'th', 'ja', 'zh_HK', 'zh_TW'];

const storeProfileImage = async (profile: Profile, image: File) => {
  const key = `images/profiles/${profile.id}`;
  storePhoto(key, { bytes: Buffer.from(await image.arrayBuffer()), type: image.type });
  profile.image = signedAddress('GET', key);
  return { status: 201, body: { data: profile } };
};

const accountState = perPerson(() => ({ state: 'ACTIVE', lastUsed: '' }));

export const lastUseOf = (person: Person) => accountState.of(person).lastUsed;

export const service: Service = {
  routes: {
    'POST /ums/v2/auth/generate-otp/register': ({ body, query }) => {
      if (!isMarket(query.get('countrycode'))) refuseField('countrycode', 'countrycode is missing');
      checkRecaptcha(fieldsOf(body));
      const { channel, to, phone } = registering(fieldsOf(body));
      return sendCode('registration', channel, to, phone.isdCode);
    },
    'POST /ums/v2/auth/generate-otp/signin': ({ body }) => {
      checkRecaptcha(fieldsOf(body));
      const { channel, to, isdCode } = signingIn(fieldsOf(body));
      return sendCode('sign-in', channel, to, isdCode);
    },
    'POST /ums/v1/auth/validate-otp/register': ({ body }) => ({
      status: 201,
      body: { data: register(fieldsOf(body)) },
    }),
    'POST /ums/v1/auth/validate-otp/signin': ({ body }) => ({
      body: { data: signIn(fieldsOf(body)) },
    }),
    'POST /ums/v1/auth/login/line': (call) => {
      const lineId = lineAccountIn(call);
      const person = people().find(({ profile }) => profile.lineId === lineId);
      return {
        body: {
          data: startSession(person ?? refuse(404, 'No user is linked to this LINE account')),
        },
      };
    },
    'POST /ums/v1/auth/refresh': ({ body }) => ({
      body: { data: renewSession(fieldsOf(body).refreshToken) },
    }),
    'POST /ums/v1/auth/logout': (call) => {
      personOf(call);
      endSession(call);
      return { body: { data: { signedOut: true } } };
    },

    'GET /ums/v1/users/profile': signedIn(({ profile }) => ({ body: { data: profile } })),
    'PATCH /ums/v1/users/profile': signedIn((person, { body }) => {
      const fields = fieldsOf(body);
      for (const [name, value] of Object.entries(fields))
        if (profileRules[name]?.(value) === false) refuseField(name, `${name} is not valid`);
      if ('phoneNumber' in fields || 'isdCode' in fields) {
        const owner = withPhone(phoneIn({ ...person.profile, ...fields }));
        if (owner && owner !== person)
          refuseWithCode(
            409,
            'USER_WITH_PHONENUMBER_ALREADY_EXIST',
            'The number is already registered',
          );
      }
      Object.assign(person.profile, fields);
      if ('bankDetails' in fields) setReward(person, 'PENDING');
      return { body: { data: person.profile } };
    }),
    'PATCH /ums/v1/users/language': signedIn(({ profile }, { body }) => {
      const language = textOf(fieldsOf(body), 'language');
      if (!languages.includes(language)) refuseField('language', `${language} is not a language`);
      profile.language = language;
      return { body: { data: { language } } };
    }),
    'PATCH /ums/v1/users/onboarding': signedIn(({ profile }, { body }) => {
      if (fieldsOf(body).syncedToMoEngage === true) profile.syncedToMoEngage = true;
      return { body: { data: profile } };
    }),
    'PATCH /ums/v1/users/app-last-use': signedIn((person) => {
      accountState.of(person).lastUsed = nowIso();
      return { body: { data: accountState.of(person) } };
    }),
    'PATCH /ums/v1/users/:id/accept-privacy': (call) => {
      const { profile } = oneself(call);
      profile.privacyAccepted = true;
      return { body: { data: profile } };
    },
    'POST /ums/v1/users/:id/image': (call) => {
      const { profile } = oneself(call);
      const image = call.body instanceof FormData && call.body.get('image');
      if (!(image instanceof File) || image.size === 0) return refuse(400, 'image is missing');
      return storeProfileImage(profile, image);
    },
    'PATCH /ums/v1/users/:id/line': (call) => {
      const person = oneself(call);
      const lineId = lineAccountIn(call);
      if (people().some(({ profile }) => profile.lineId === lineId && profile.id !== person.id))
        refuse(409, 'This LINE account is linked to another user');
      person.profile.lineId = lineId;
      return { body: { data: person.profile } };
    },
    'POST /ums/v1/users/:id/linkWithIntercom': (call) => {
      oneself(call);
      return { body: { data: { employeeId: fieldsOf(call.body).employeeId ?? '' } } };
    },
    'POST /ums/v1/users/intercom/jwt': signedIn((person) => ({
      body: { data: { token: issueMessengerToken(person) } },
    })),
    'POST /ums/v1/users/temp-auth-token': signedIn((person) => ({
      body: { data: { token: startSession(person).idToken } },
    })),

    'GET /control-panel/v1/users/state': signedIn((person) => ({
      body: { state: accountState.of(person).state },
    })),
    // The app asks with GET; the deletion itself is done by people, days later.
    'GET /control-panel/v1/users/delete-ever': signedIn((person) => {
      accountState.of(person).state = 'DELETED_INITIATED';
      return { body: { state: 'DELETED_INITIATED' } };
    }),
  },
};
