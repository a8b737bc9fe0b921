import { fieldOf, readJson } from '@/core/records/readRecord';

/** The survey that a notification's context names, as a record or as JSON text; false without one. */
export const surveyIdOf = (context: unknown): unknown => {
  const content = typeof context === 'string' ? readJson(context) : context;
  return fieldOf(fieldOf(content, 'survey'), 'surveyId') || false;
};
