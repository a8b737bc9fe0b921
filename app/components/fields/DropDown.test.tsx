import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';

import { ModalHost } from '@/platform/modals/ModalHost';
import { topModal } from '@/platform/modals/topModal';

import { DropDown } from './DropDown';

const items = [
  { id: 1, option: 'Bangkok' },
  { id: 2, option: 'Singapore' },
];
const onSelectItem = jest.fn();
const toggleDropdown = jest.fn();
const handlers = { onSelectItem, toggleDropdown };

beforeEach(() => jest.clearAllMocks());

test('a choice names the drop-down and the item, and then closes the list', () => {
  render(<DropDown {...handlers} id="city" items={items} isDropdownVisible />);
  fireEvent.press(screen.getByText('Singapore'));

  expect(onSelectItem).toHaveBeenCalledWith({ id: 'city', option: 'Singapore', key: 2 });
  expect(toggleDropdown).toHaveBeenCalledWith('city');
});

test('the list lies outside the page, where Android lets it scroll, and goes by a press beside it or by Back', () => {
  render(
    <View testID="page">
      <DropDown {...handlers} id="city" items={items} isDropdownVisible />
    </View>,
    { wrapper: ModalHost },
  );
  const page = screen.getByTestId('page', { includeHiddenElements: true });
  expect(within(page).queryByText('Singapore', { includeHiddenElements: true })).toBeNull();
  expect(screen.getByText('Singapore')).toBeOnTheScreen();

  fireEvent.press(screen.getByTestId('drop-down-outside'));
  topModal()?.requestClose();
  expect(toggleDropdown.mock.calls).toEqual([['city'], ['city']]);
});

test('without options it can be pressed but shows no list', () => {
  render(<DropDown {...handlers} id="city" items={[]} isDropdownVisible />);
  const field = screen.getByRole('combobox');
  expect(field).toBeCollapsed();
  fireEvent.press(screen.getByText('Select'));
  expect(toggleDropdown).toHaveBeenCalledWith('city');
});

test('a disabled one keeps its choice and takes no press', () => {
  render(
    <DropDown
      {...handlers}
      items={items}
      selectedItem="Bangkok"
      isDropdownVisible={false}
      isDisabled
    />,
  );
  fireEvent.press(screen.getByText('Bangkok'));
  expect(toggleDropdown).not.toHaveBeenCalled();
});

test('an error is told under the field; true only marks it', () => {
  const field = { ...handlers, items, isDropdownVisible: false };
  const { rerender } = render(<DropDown {...field} error="Choose a city" />);
  expect(screen.getByText('Choose a city')).toBeVisible();
  rerender(<DropDown {...field} error />);
  expect(screen.getAllByText(/./)).toHaveLength(1);
});
