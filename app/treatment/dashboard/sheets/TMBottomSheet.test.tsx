import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { IntercomService } from '@/core/chat/IntercomService';
import type { PhotoUploadSpecification } from '@/core/records/Treatment';
import { GET_TREATMENT_SUCCESS } from '@/core/store/ActionTypes';
import { store } from '@/core/store/store';
import { translations } from '@/localization/translations';

import { reviewInstructions } from './reviewInstructions';
import { TMBottomSheet } from './TMBottomSheet';
import type { TMBottomSheetProps } from './TMBottomSheet';

jest.mock('@/core/logging/developerConsole');
jest.useFakeTimers({ now: new Date(2024, 2, 5, 22) });

const open = (props: Partial<TMBottomSheetProps>, submission: PhotoUploadSpecification = {}) => {
  const res = { photo_upload_specifications: [submission] };
  act(() => void store.dispatch({ type: GET_TREATMENT_SUCCESS, res }));
  const dashboard = {
    timeDuration: { hr: '01', min: '00' },
    setTimeDuration: jest.fn(),
    handleDatePickerSave: jest.fn(),
    handleRemindMeSaveClick: jest.fn(),
    handleSwitchedDatePicker: () => null,
    showBottomSheet: jest.fn(),
  };
  render(
    <Provider store={store}>
      <TMBottomSheet isSheetVisible {...dashboard} {...props} />
    </Provider>,
  );
  return dashboard;
};

test.each([
  ['00', '01'],
  ['30', '30'],
])('a delay is never zero: without hours, %s minutes become %s', (min, expected) => {
  const { setTimeDuration } = open({ bottomSheetType: 'timer', timeDuration: { hr: '01', min } });
  fireEvent(screen.getByLabelText('Hr'), 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  expect(setTimeDuration.mock.calls).toEqual([[{ hr: '00', min: expected }]]);
});

test.each([
  [true, undefined, 'Save changes'],
  [true, 'COMPLETED', 'Switch now'],
  [false, undefined, 'Switch now'],
])('stream 2: %s, photos %s: the day is sent with "%s"', (isLumSmartStream2, status, name) => {
  const dashboard = open(
    { bottomSheetType: 'datePicker', isLumSmartStream2 },
    { last_submission_status: status },
  );
  fireEvent.press(screen.getByRole('button', { name }));
  expect(dashboard.handleDatePickerSave).toHaveBeenCalledTimes(1);
  expect(dashboard.showBottomSheet).not.toHaveBeenCalled();
});

test('the floss test leads to the chat, for those who have one', () => {
  const chat = jest.spyOn(IntercomService, 'displayMessenger').mockImplementation();
  const dashboard = open({ bottomSheetType: 'instructions' });
  fireEvent.press(screen.getByText(translations.chat_with_us));
  expect(chat).toHaveBeenCalled();
  expect(dashboard.showBottomSheet).toHaveBeenCalledWith(false);

  open({ bottomSheetType: 'instructions', isChatRemoved: true });
  expect(screen.queryByText(/chat/i)).toBeNull();
});

test('while the dashboard is busy nothing can be sent again', () => {
  open({ bottomSheetType: 'datePicker', isLoading: true });
  expect(screen.queryByText('Switch now')).toBeNull();
});

const wearOn = (days_to_wear: number, next_upload_date?: string): PhotoUploadSpecification => ({
  last_instruction: 'CONTINUE_IN_CURRENT_ALIGNER',
  last_instruction_args: { days_to_wear },
  next_upload_date,
});

test.each<[PhotoUploadSpecification, string[]]>([
  [
    { last_instruction: 'MOVE_TO_NEXT_ALIGNER', details: ['Use your chewies'] },
    ['Continue to next aligner', 'Use your chewies'],
  ],
  [wearOn(4), ['Wear current aligner set for 4 more days']],
  [wearOn(4, '2024-03-07'), ['Wear current aligner set for 2 more days']],
  [wearOn(4, '2024-03-06'), ['Wear current aligner set for 1 more day']],
  [wearOn(4, '2024-03-12'), ['Wear current aligner set for 4 more days']],
  [wearOn(4, '2024-03-05'), []],
  [{ last_instruction: 'BOOK_APPOINTMENT', details: ['We will call'] }, ['We will call']],
  [{ last_instruction: 'OTHERS', details: undefined }, []],
  [{ last_instruction: 'BOOK_APPOINTMENT' }, []],
  [{}, []],
])('the review %j asks for %j, and announces nothing else', (submission, bullets) => {
  const { lead, ...instructions } = reviewInstructions(submission);
  expect(instructions.bullets).toEqual(bullets);
  expect(lead.endsWith(':')).toBe(bullets.length > 0);
});

test('where the days are over and the dentist wrote nothing else, photos are what comes next', () => {
  expect(reviewInstructions(wearOn(4, '2024-03-05')).lead).toBe('Upload a progress photo now.');
});
