import { fireEvent, render, screen } from '@testing-library/react-native';

import { CustomModal } from './CustomModal';

const calls: string[] = [];
const common = {
  setModalVisible: (isVisible: boolean) => void calls.push(`visible: ${isVisible}`),
  title: 'Delete?',
  successButtonText: 'Delete',
  successHandler: () => void calls.push('success'),
  cancelHandler: () => void calls.push('cancel'),
};
beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
});
afterEach(() => jest.useRealTimers());

test('each button hides the dialog and then does its work', () => {
  render(<CustomModal {...common} cancelButtonText="Keep" cancelButtonText2="Later" />);
  fireEvent.press(screen.getByText('Delete'));
  fireEvent.press(screen.getByText('Keep'));
  fireEvent.press(screen.getByText('Later'));
  expect(calls).toEqual([
    'visible: false',
    'success',
    'visible: false',
    'cancel',
    'visible: false',
  ]);
});

test('a disabled button and the backdrop leave the dialog open', () => {
  render(<CustomModal {...common} successButtonDisabled cancelButtonText={false} />);
  fireEvent.press(screen.getByText('Delete'));
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  expect(calls).toEqual([]);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('the second form has one button and a close icon', () => {
  render(<CustomModal {...common} V1={false} cancelButtonText="Keep" />);
  expect(screen.queryByText('Keep')).toBeNull();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(calls).toEqual(['visible: false', 'cancel']);
});
