import * as types from '@/core/store/ActionTypes';

type TypeName = keyof typeof types;

/** What the names of a request's three actions begin with. */
type Subject = {
  [Name in TypeName]: Name extends `${infer Begin}_INIT`
    ? `${Begin}_SUCCESS` | `${Begin}_FAIL` extends TypeName
      ? Begin
      : never
    : never;
}[TypeName];

/** The actions that tell the store of a request: before it goes out, with its reply, and when it fails. */
export const phasesOf = (subject: Subject) => ({
  requestType: types[`${subject}_INIT`],
  successType: types[`${subject}_SUCCESS`],
  failureType: types[`${subject}_FAIL`],
});
