import { render, screen } from '@testing-library/react-native';

import { Colors } from '@/core/constants/Colors';

import { CustomCalendar } from './CustomCalendar';

beforeAll(() => jest.useFakeTimers({ now: new Date(2024, 2, 20, 10) }));

const dots = () => JSON.stringify(screen.toJSON()).split(Colors.GREEN).length - 1;

test('only a calendar without a day map marks invented days', () => {
  render(<CustomCalendar />);
  expect(dots()).toBe(5);
  screen.rerender(<CustomCalendar markedDates={{}} />);
  expect(dots()).toBe(0);
});

test('its title is the month, or the short month and the year', () => {
  render(<CustomCalendar current="2023-09-02" />);
  expect(screen.getByText('September')).toBeTruthy();
  screen.rerender(<CustomCalendar current="2023-09-02" hasYear />);
  expect(screen.getByText('Sep 2023')).toBeTruthy();
});
