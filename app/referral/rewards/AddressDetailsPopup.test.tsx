/*
 * Checks that a problem report begun while the bank form is open carries no screenshot, and that
 * one begun after it closes does again.
 */
import { render } from '@testing-library/react-native';

import { draft, openForm, page } from '@/platform/outside/bugReports/report';

import { AddressDetailsPopup } from './AddressDetailsPopup';

jest.mock('react-native-view-shot', () => ({ captureScreen: async () => 'picture' }));
// Nothing of the form is drawn, so the test rests on the isOpen prop and not on visible fields.
jest.mock('@/platform/modals/Modal', () => ({ Modal: () => null }));

const form = (isOpen: boolean) => (
  <AddressDetailsPopup
    isOpen={isOpen}
    user={{}}
    setShowAddressDetailsPopup={jest.fn()}
    getReferralStatus={jest.fn()}
    displayToastMessage={jest.fn()}
  />
);

/**
 * The draft is read after the form is closed; its pictures are still there.
 */
const picturesOfNewReport = async () => {
  await openForm();
  page.set('closed');
  return draft.get().pictures;
};

// Rerendering keeps the same instance, so the second half proves that closing releases the hold
// without an unmount.
test('a problem report takes no picture of the bank details', async () => {
  const { rerender } = render(form(true));
  expect(await picturesOfNewReport()).toEqual([]);
  rerender(form(false));
  expect(await picturesOfNewReport()).toEqual(['picture']);
});
