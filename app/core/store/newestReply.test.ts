import { sendRequest } from '@/core/requests/sendRequest';

import * as types from './ActionTypes';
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
