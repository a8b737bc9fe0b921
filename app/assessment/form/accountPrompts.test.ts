import { LEADS_FETCH_SUCCESS, SAVE_OBT_USER } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';

import { changeAccount } from './accountPrompts';

jest.mock('@/core/logging/developerConsole');
jest.mock('@/core/analytics/analytics', () => ({ handleLogout: jest.fn() }));
jest.mock('@/platform/modals/systemAlert', () => ({ showSystemAlert: jest.fn() }));

// The server does not confirm this sign-out, so nothing but the clean-up empties the store.
test('whoever comes after a deleted account finds nothing of its lead', async () => {
  const gone = { status: 404, text: async () => '{"message":"User does not exist."}' };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(gone as Response);
  const email = 'aisyah@example.com';
  store.dispatch({ type: LEADS_FETCH_SUCCESS, res: { data: { email } } });
  store.dispatch({ type: SAVE_OBT_USER, payload: { email } });
  expect(store.getState().alignerAcquisition.email).toBe(email);

  await changeAccount();

  expect(JSON.stringify(store.getState())).not.toContain(email);
});
