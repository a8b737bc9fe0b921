import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';

import { useAccountForm } from './useAccountForm';

const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>{children}</Provider>
);

test('all fields that a phone fills in at once keep their texts', async () => {
  const { result } = renderHook(useAccountForm, { wrapper });
  await act(async () => {
    const { changeName, changeContact } = result.current;
    changeName('firstName', 'Hana');
    changeName('lastName', 'Sato');
    changeContact('email', 'hana@example.com');
  });
  const { form, errors } = result.current;
  expect(form).toMatchObject({ firstName: 'Hana', lastName: 'Sato', email: 'hana@example.com' });
  expect(errors).toEqual({});
});
