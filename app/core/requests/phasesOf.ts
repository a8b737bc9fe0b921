import * as types from '@/core/store/ActionTypes';

/** What the names of a request's three actions begin with. */
type Subject<Table> = {
  [Name in keyof Table]: Name extends `${infer Begin}_INIT`
    ? `${Begin}_SUCCESS` | `${Begin}_FAIL` extends keyof Table
      ? Begin
      : never
    : never;
}[keyof Table];

/** For requests with a table of their own. */
export const phasesIn =
  <Table extends Readonly<Record<string, string>>>(table: Table) =>
  (subject: Subject<Table>) => ({
    requestType: table[`${subject}_INIT`],
    successType: table[`${subject}_SUCCESS`],
    failureType: table[`${subject}_FAIL`],
  });

/** The actions that tell the store of a request: before it goes out, with its reply, and when it fails. */
export const phasesOf = phasesIn(types);
