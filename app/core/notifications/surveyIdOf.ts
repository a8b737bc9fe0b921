import { fieldOf } from '@/core/records/readRecord';

const parsed = (context: unknown): unknown => {
  if (typeof context !== 'string') return context;
  try {
    return JSON.parse(context);
  } catch {
    return undefined;
  }
};

/** The survey that a notification's context names, as a record or as JSON text; false without one. */
export const surveyIdOf = (context: unknown): unknown =>
  fieldOf(fieldOf(parsed(context), 'survey'), 'surveyId') || false;
