import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { Storage } from '@/core/storage/Storage';
import { GET_USER_DETAILS_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { loadNumberingPlans } from '@/core/validation/phoneNumber';

import { useAssessmentForm } from './useAssessmentForm';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

test('what comes late fills only the fields that nobody has touched', async () => {
  await loadNumberingPlans();
  await Storage.storeOBTDetails({ name: 'Kept', phone: '81234567', concerns: ['Price'] });
  const { result } = renderHook(useAssessmentForm, { wrapper });

  act(() => result.current.change({ name: 'Typed', concerns: [] }));
  await waitFor(() => expect(result.current.form.phone).toBe('81234567'));
  const res = { data: { id: 'mei', firstName: 'Mei', email: 'mei@example.com' } };
  act(() => void store.dispatch({ type: GET_USER_DETAILS_SUCCESS, res }));

  expect(result.current.form).toMatchObject({
    name: 'Typed',
    concerns: [],
    email: 'mei@example.com',
  });
});
