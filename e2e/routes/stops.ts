import type { Routes } from '@/core/navigation/params/Routes';
import { table as english } from '@/localization/tables/en/table';
import type { TextTable } from '@/localization/tables/en/table';

import type { clientFor } from '../../backend/testClient';
import type { Phone } from '../phones/phone';

type Texts = Readonly<TextTable>;
type Ask = ReturnType<typeof clientFor>['ask'];

/** Asks the back-end as the stop's person and gives the answer's body; a refusal fails the stop. */
export type AskBackend = (
  method: string,
  path: string,
  body?: unknown,
) => Promise<Awaited<ReturnType<Ask>>['body']>;

type Given<Params> = Params | ((ask: AskBackend) => Params | Promise<Params>);

/** One visit to a route, from a fresh start of the app against a fresh back-end. */
type Stop<Params> = {
  /** One of backend/people.ts; null for somebody who is not signed in. */
  person: string | null;
  /** Changes the back-end before the app starts. */
  setUp?: (ask: AskBackend) => Promise<unknown>;
  /** What else earlier visits left in the phone's storage. */
  stored?: Record<string, string>;
  /** A text, label, placeholder or field's value of the loaded screen, in the person's language. */
  shows: string | RegExp | ((texts: Texts) => string | RegExp);
  /** For a route that only leads on to another. */
  leadsTo?: keyof Routes;
  /** On phones, goes on to what a press brings up: a sheet, the camera, a web page. */
  andThen?: (phone: Phone, texts: Texts) => Promise<unknown>;
} & (undefined extends Params ? { params?: Given<Params> } : { params: Given<Params> });

export type AnyStop = Stop<object | undefined>;

export type Stops<Feature> = {
  [Name in keyof Feature]-?: Stop<Feature[Name]> | Stop<Feature[Name]>[];
};

export const ofEarlierVisits = {
  isOnboardingDisplayed: 'true',
  privacy_policy_accepted: 'true',
  instabug_guided: 'true',
  camera_feature_popup_shown: 'true',
};

export type ListedStop = { title: string; route: string; stop: AnyStop };

/** Each stop with its route, and a title that tells the stops of one route apart. */
export const listed = <Feature>(stops: Stops<Feature>): ListedStop[] =>
  (Object.entries(stops) as [string, AnyStop | AnyStop[]][]).flatMap(([route, entry]) =>
    [entry].flat().map((stop, index) => ({
      title: index === 0 ? route : `${route} (${index + 1})`,
      route,
      stop,
    })),
  );

/** Sets a fresh back-end up for the stop, and gives its person's session and its params. */
export const prepare = async (
  { person, setUp, params }: AnyStop,
  askAs: (token?: string) => AskBackend,
) => {
  const session = person && (await askAs()('POST', '/dev/sign-in', { person }));
  const ask = askAs(session?.idToken);
  await setUp?.(ask);
  return {
    secrets: session
      ? { userToken: `Bearer ${session.idToken}`, refreshToken: session.refreshToken }
      : undefined,
    params: typeof params === 'function' ? await params(ask) : params,
  };
};

/** The texts of a language, under the name that the app keeps when somebody has chosen it. */
export const textsIn = async (language = 'en'): Promise<Texts> => {
  if (['en', 'en-ID', 'en-TH'].includes(language)) return english;
  const file = language.startsWith('en') ? language : `${language}/table`;
  return { ...english, ...(await import(`../../app/localization/tables/${file}`)).table };
};

export const wordsOf = ({ shows }: AnyStop, texts: Texts) =>
  typeof shows === 'function' ? shows(texts) : shows;
