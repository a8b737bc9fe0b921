import { render, screen } from '@testing-library/react-native';

import { WeekdaysSummaryCard } from './WeekdaysSummaryCard';

test.each([
  ['', /^Wearing your aligners/],
  ['de Vries', /^de Vries, wearing your aligners/],
])(
  'the advice to "%s" begins as a sentence, and leaves the name as it is written',
  (name, start) => {
    render(<WeekdaysSummaryCard day7Average={21} name={name} isLoading={false} />);
    expect(screen.getByText(start)).toBeOnTheScreen();
  },
);
