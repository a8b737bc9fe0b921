import { refuse } from './service';

type Fields = Record<string, unknown>;

/** Readers of what a request brings: they refuse it, naming the field, where it is not right. */
export const textIn = (fields: Fields, name: string): string => {
  const value = fields[name];
  return typeof value === 'string' && value !== '' ? value : refuse(400, `${name} must be a text`);
};

export const numberIn = (fields: Fields, name: string): number => {
  const value = fields[name];
  return Number.isInteger(value) ? Number(value) : refuse(400, `${name} must be a whole number`);
};

export const oneOfIn = <Choice extends string>(
  fields: Fields,
  name: string,
  choices: readonly Choice[],
): Choice =>
  choices.find((choice) => choice === fields[name]) ??
  refuse(400, `${name} must be one of ${choices.join(', ')}`);

/** A UTC date-time to the second, as the app writes all of them: 2024-03-05T14:07:09Z. */
export const instantIn = (fields: Fields, name: string): string => {
  const text = textIn(fields, name);
  const exact = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\dZ$/.test(text) && !Number.isNaN(Date.parse(text));
  return exact ? new Date(text).toISOString() : refuse(400, `${name} must be a UTC date-time`);
};

export const dateIn = (fields: Fields, name: string): string => {
  const text = textIn(fields, name);
  return /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(Date.parse(text))
    ? text
    : refuse(400, `${name} must be a date`);
};

export const listIn = (fields: Fields, name: string): unknown[] => {
  const value = fields[name];
  return Array.isArray(value) ? value : refuse(400, `${name} must be a list`);
};

export const textsIn = (fields: Fields, name: string): string[] =>
  listIn(fields, name).map((value) =>
    typeof value === 'string' ? value : refuse(400, `${name} must hold texts`),
  );
