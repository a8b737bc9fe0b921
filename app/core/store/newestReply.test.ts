import { fieldOf } from '@/core/records/readRecord';
import { sendRequest } from '@/core/requests/sendRequest';

import * as types from './ActionTypes';
import { overtakenBy } from './newestReply';
import { rootReducer } from './rootReducer';
import { store } from './store';

jest.mock('@/core/logging/developerConsole');

/** Sends a request, and gives the way to answer it. */
const ask = (method: 'GET' | 'PATCH', name: keyof typeof types, failure?: string) => {
  let settle = (_answer: unknown) => {};
  jest
    .spyOn(globalThis, 'fetch')
    .mockReturnValueOnce(new Promise((resolve) => (settle = resolve as typeof settle)));
  const outcome = sendRequest({
    API_CALL: { method },
    TYPES: { successType: types[name], failureType: failure },
    url: '/x',
  });
  return async (body: unknown, status = 200) => {
    settle({ status, text: async () => JSON.stringify(body) });
    await outcome;
  };
};

const aligner = () => store.getState().auth.treatment?.current_aligner;
const treatments = (current_aligner: number) => [{ id: 't', current_aligner }];

test('what was asked before a change, or before another question, no longer counts', async () => {
  const [slow, slower] = [1, 2].map(() => ask('GET', 'GET_ALL_TREATMENTS_SUCCESS'));
  await ask('GET', 'GET_ALL_TREATMENTS_SUCCESS')(treatments(8));
  await slow?.(treatments(7));
  expect(aligner()).toBe(8);

  await ask('PATCH', 'UPDATE_TREATMENT_DATA_SUCCESS')({ data: treatments(9)[0] });
  await slower?.(treatments(8));
  expect(aligner()).toBe(9);

  const beforeSwitch = ask('GET', 'GET_TREATMENT_SUCCESS');
  await ask('PATCH', 'SWITCH_ALIGNER_SUCCESS')({}, 204);
  await beforeSwitch(treatments(8)[0]);
  expect(aligner()).toBe(9);
});

test('a late failure takes nothing away, and a failure makes no answer late', async () => {
  const lead = (name: string) => ({ data: { id: 'lead', name } });
  const late = ask('GET', 'LEADS_FETCH_SUCCESS', types.LEADS_FETCH_FAIL);
  const answered = ask('GET', 'LEADS_FETCH_SUCCESS');
  await ask('GET', 'LEADS_FETCH_SUCCESS', types.LEADS_FETCH_FAIL)({}, 500);
  await answered(lead('Mei'));
  const held = store.getState().alignerAcquisition;
  await late({}, 500);
  expect(store.getState().alignerAcquisition).toEqual(held);
  expect(JSON.stringify(held)).toContain('Mei');
});

/** The fields of the store, each with the requests whose success writes it. */
const writers = () => {
  const record = { id: 'x', color: 'x', count: 3, type: { SURVEY: 3 } };
  const replies = [[record], { ...record, data: record }, { ...record, data: [record] }];
  const ofSession = [types.LOGOUT_SUCCESS, types.SIGN_OUT_SUCCESS];
  const found = new Map<string, Set<string>>();
  const before = rootReducer(undefined, { type: 'start' });
  for (const [name, type] of Object.entries(types)) {
    if (!name.endsWith('SUCCESS') || ofSession.includes(type)) continue;
    for (const after of replies.map((res) => rootReducer(before, { type, res })))
      for (const [slice, fields] of Object.entries(after))
        for (const [field, value] of Object.entries(fields)) {
          const path = `${slice}.${field}`;
          if (value !== fieldOf(fieldOf(before, slice), field))
            found.set(path, (found.get(path) ?? new Set()).add(name));
        }
  }
  return [...found].map(([path, by]) => ({ path, by: [...by] }));
};

test.each(writers().filter(({ by }) => by.length > 1))(
  '$path has a row for each request that writes it',
  ({ path, by }) => {
    // What was asked for before all else comes too late for every field of its row.
    const hasRow = (name: string) =>
      overtakenBy(String(fieldOf(types, name)), -1).some((row) => path.startsWith(row));
    expect(by.filter((name) => !hasRow(name))).toEqual([]);
  },
);
