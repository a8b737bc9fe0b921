import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { CustomCalendar } from '@/components/calendar/CustomCalendar';
import type { Id } from '@/core/records/Id';

import { getHabitLogs } from '../requests';
import { HabitCard } from './HabitCard';

jest.mock('../requests');
jest.mock('@/components/calendar/CustomCalendar', () => ({
  CustomCalendar: jest.fn(() => null),
}));

const habit = { _id: 'floss', habit: { title: 'Floss' }, createdAt: '2025-01-01T00:00:00.000Z' };

const Card = () => {
  const [id, setId] = useState<Id>();
  return (
    <HabitCard habitData={habit} habitExpanded={id === habit._id} setExpandedHabitId={setId} />
  );
};

const pressTitle = () => act(async () => fireEvent.press(screen.getByText('Floss')));
const marks = () => jest.mocked(CustomCalendar).mock.lastCall?.[0].markedDates;

test('the calendar invents no days when the log fails, and shows the logged ones once it comes', async () => {
  render(<Card />);
  jest.mocked(getHabitLogs).mockResolvedValue(undefined);
  await pressTitle();
  expect(marks()).toEqual({});

  const updatedAt = new Date(2025, 0, 3, 12).toISOString();
  jest.mocked(getHabitLogs).mockResolvedValue({ data: [{ updatedAt }] });
  await pressTitle();
  await pressTitle();
  expect(marks()).toMatchObject({ '2025-01-03': { marked: true } });
});
